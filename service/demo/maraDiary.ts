import { ReadinessProfile } from '@/contract/reads/readiness'
import type { RecordSource } from '@/contract/records/recordSource'
import { ConnectedService, PlanItemStatus, RecordSourceType, SubjectiveKind } from '@/contract/records/vocabulary'
import { PlanItemKind } from '@/contract/sync/planItem'
import { instantAt, weekdayOf } from '../days'
import { checkIns } from '../health/checkIns'
import { dailyEnergyKind } from '../health/dailyEnergy'
import { type ObservationData, observations } from '../health/observations'
import { type TrainingData, trainings } from '../movement/trainings'
import { type MealData, meals } from '../nutrition/meals'
import { planItemKind } from '../plans/plans'
import type { Workspace } from '../workspace'
import { cookedMeal, guessedMeal, snack } from './demoDishes'
import { demoHistoryEvents } from './demoHistory'
import { demoMeals } from './demoMeals'
import { recordNight } from './demoNight'
import { demoRunOn } from './demoRuns'
import { demoEntriesOn } from './demoSchedule'
import { boulderingSession, breathingSession, runSession, strengthSession } from './demoSessions'
import { demoTrainings } from './demoTrainings'
import { maraProfileEvents } from './maraProfile'
import { type DiaryEvent, minutesAfter, shifted, writeDiary } from './diary'
import { fixedRandom } from './fixedRandom'

const daysBack = 160
const weight = 64
const watch: RecordSource = {
  type: RecordSourceType.Integration,
  label: 'Polar',
  connectedService: ConnectedService.Polar,
  quote: null,
  reason: null,
}
const assistant: RecordSource = {
  type: RecordSourceType.Conversation,
  label: 'ChatGPT',
  recordingClient: 'ChatGPT',
  quote: null,
  reason: null,
}
const overnight = { device: 'Wrist sensor', protocol: 'Average of the night', conditions: 'Asleep' }

/** A week in bed with a cold: no training, poor nights and little food. */
const isIll = (age: number) => age >= 96 && age <= 102
const friday = 5
const saturday = 6

/** Somebody who records a meal themselves at that time ate that one. */
const ownMealWithin = 45

function addMeal(workspace: Workspace, at: string, meal: MealData, source: RecordSource | null = null): void {
  const near = { from: minutesAfter(at, -ownMealWithin), before: minutesAfter(at, ownMealWithin) }
  if (meals.list(workspace, near).length > 0) return
  meals.add(workspace, at, meal, { source, changedAt: at, confidence: meal.details.confidence })
}

/** Adds a session and marks the plan item that it fulfils. */
function addTraining(workspace: Workspace, at: string, training: TrainingData, source: RecordSource | null = null) {
  const dayLong = { from: minutesAfter(at, -180), before: minutesAfter(at, 180) }
  const item = workspace
    .list(planItemKind, dayLong)
    .find(({ body }) => body.kind === PlanItemKind.Training && body.title === training.title)
  const details = { ...training.details, ...(item && { planItemId: item.id }) }
  const recordId = trainings.add(workspace, at, { ...training, details }, { source, changedAt: at })
  if (item?.body.status === PlanItemStatus.Completed) {
    workspace.save(planItemKind, item.id, { ...item.body, outcomeRecordIds: [String(recordId)] })
  }
}

function mealEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const { locale } = workspace.person()
  const random = fixedRandom(`food ${day}`)
  const events: DiaryEvent[] = []
  for (const { meal, time } of demoEntriesOn(day)) {
    if (!meal || random() > (isIll(age) ? 0.5 : 0.94)) continue
    const at = shifted(time, random() * 30 - 5)
    const eatsOut = weekdayOf(day) === saturday && time > '19:00' && random() < 0.6
    events.push({
      time: at,
      write: (instant) =>
        eatsOut
          ? addMeal(
              workspace,
              instant,
              guessedMeal(
                'Pizza with friends',
                { 'Pizza Margherita': 380, 'Red wine': 150 },
                'A whole pizza of the usual size and one glass of wine.',
                locale,
              ),
              assistant,
            )
          : addMeal(workspace, instant, cookedMeal(demoMeals[meal], locale)),
    })
  }
  const snacks = [
    ['Apple and almonds', { Apple: 150, Almonds: 25 }],
    ['Coffee and dark chocolate', { Coffee: 200, 'Dark chocolate': 20 }],
    ['Banana', { Banana: 115 }],
    ['Yogurt with berries', { 'Plain yogurt': 150, Raspberries: 80 }],
  ] as const
  const chosen = snacks[Math.floor(random() * snacks.length)]
  if (chosen && random() < 0.65) {
    const [title, portions] = chosen
    events.push({
      time: shifted('15:45', random() * 50),
      write: (at) => addMeal(workspace, at, snack(title, portions, locale)),
    })
  }
  return events
}

function trainingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (isIll(age)) return []
  const { locale } = workspace.person()
  const random = fixedRandom(`training ${day}`)
  const events: DiaryEvent[] = []
  for (const { training: key, time } of demoEntriesOn(day)) {
    if (!key || key === 'run') continue
    const training = demoTrainings[key]
    if (key === 'boxBreathing') {
      if (random() < 0.55) {
        const practice = breathingSession(training.title[locale], 'box_breathing', training.minutes)
        events.push({ time, write: (at) => addTraining(workspace, at, practice) })
      }
    } else if (random() < 0.92) {
      const session = strengthSession(training, age / daysBack, random, locale)
      events.push({
        time: shifted(time, random() * 15),
        write: (at) => addTraining(workspace, at, session),
      })
    }
  }
  const run = demoRunOn(day, age)
  if (run) {
    const session = runSession(run, run.isLong ? 'Long run' : 'Easy run', weight, random)
    events.push({ time: run.time, write: (at) => addTraining(workspace, at, session, watch) })
  }
  if (weekdayOf(day) === friday && random() < 0.5) {
    const session = boulderingSession('Bouldering', 4 + Math.floor((age / daysBack) * 3), random)
    events.push({ time: '19:00', write: (at) => addTraining(workspace, at, session) })
  }
  return events
}

function measurementEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const random = fixedRandom(`body ${day}`)
  const around = (middle: number, spread: number) => middle + (random() - 0.5) * 2 * spread
  const progress = Math.min(1, age / daysBack)
  const ill = isIll(age) ? 1 : 0
  const run = isIll(age) ? undefined : demoRunOn(day, age)
  const measured = (time: string, data: ObservationData): DiaryEvent => ({
    time,
    write: (at) => observations.import(workspace, at, data, watch),
  })
  const waking = shifted(weekdayOf(day) >= saturday ? '07:35' : '06:40', around(0, 20))
  const pulse = Math.round(around(58 - 3 * progress + 6 * ill, 1.5))
  const minutes = Math.round(around(weekdayOf(day) >= saturday ? 505 : 468, 38))
  const steps = Math.round(around(7600 - 5000 * ill, 2200) + (run?.kilometres ?? 0) * 1150)
  const isRecorded = random() < 0.95
  const night: DiaryEvent = {
    time: waking,
    write: (endedAt) =>
      recordNight(workspace, {
        service: ConnectedService.Polar,
        device: overnight.device,
        source: watch,
        endedAt,
        minutes,
        minutesToSleep: 6 + Math.floor(random() * 14),
        pulse: pulse + 3,
      }),
  }
  const context = { context: overnight }
  const hrv = Math.round(around(52 + 6 * progress - 14 * ill, 6))
  const dayPulse = Math.round(around(74, 3))
  return [
    ...(isRecorded
      ? [
          night,
          measured(waking, { metricCode: 'heart_rate_variability', value: hrv, unit: 'ms', details: context }),
          measured(waking, { metricCode: 'resting_heart_rate', value: pulse, unit: 'bpm', details: context }),
        ]
      : []),
    {
      time: '21:45',
      write(at) {
        const recording = {
          startedAt: instantAt(day, waking, workspace.person().timezone),
          endedAt: at,
          sampleCount: 800 + Math.floor(random() * 90),
          minimum: pulse - 2,
          maximum: run ? 168 : 121,
        }
        observations.import(
          workspace,
          at,
          { metricCode: 'heart_rate', value: dayPulse, unit: 'bpm', details: { recording } },
          watch,
        )
      },
    },
    measured('21:50', { metricCode: 'step_count', value: Math.max(900, steps), unit: 'steps' }),
    measured('21:50', {
      metricCode: 'active_energy',
      value: Math.round(Math.max(900, steps) * 0.034 + around(130, 40)),
      unit: 'kcal',
    }),
    ...(weekdayOf(day) === 1
      ? [
          measured(waking, {
            metricCode: 'vo2_max',
            value: Math.round((37.5 + 4 * progress) * 10) / 10,
            unit: 'ml_kg_min',
          }),
        ]
      : []),
  ]
}

function wellbeingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const random = fixedRandom(`wellbeing ${day}`)
  const score = (middle: number) =>
    Math.min(5, Math.max(1, Math.round(middle + (random() - 0.5) * 2.4 - (isIll(age) ? 1.2 : 0))))
  const rated = (time: string, kind: SubjectiveKind, title: string, value: number): DiaryEvent => ({
    time,
    write: (at) => checkIns.add(workspace, at, { kind, title, score: value }, { changedAt: at }),
  })
  const isWorkday = weekdayOf(day) < saturday
  return [
    ...(random() < 0.8 ? [rated('07:10', SubjectiveKind.Energy, 'Energy this morning', score(3.6))] : []),
    ...(random() < 0.6 ? [rated('07:12', SubjectiveKind.Sleep, 'How I slept', score(3.7))] : []),
    ...(random() < 0.6 ? [rated('20:50', SubjectiveKind.Stress, 'Stress today', score(isWorkday ? 2.9 : 1.9))] : []),
  ]
}

/** The estimate that the service kept each morning. */
function morningEnergy(workspace: Workspace, day: string, age: number): DiaryEvent {
  const random = fixedRandom(`energy ${day}`)
  const score = Math.round(66 + (random() - 0.5) * 34 - (isIll(age) ? 28 : 0))
  return {
    time: '09:00',
    write: (at) =>
      workspace.add(dailyEnergyKind, at, {
        model: 'daily_readiness_v1',
        score,
        profile: ReadinessProfile.SleepHeartCheckIn,
        comparisonKey: JSON.stringify(['daily_readiness_v1', ReadinessProfile.SleepHeartCheckIn, overnight]),
      }),
  }
}

/** The demo person's months of food, training, nights, measurements and goals. */
export function extendMaraDiary(workspace: Workspace): void {
  writeDiary(workspace, daysBack, (day, age) => [
    ...demoHistoryEvents(workspace, day, age),
    ...mealEvents(workspace, day, age),
    ...trainingEvents(workspace, day, age),
    ...measurementEvents(workspace, day, age),
    ...wellbeingEvents(workspace, day, age),
    morningEnergy(workspace, day, age),
    ...maraProfileEvents(workspace, day, age),
  ])
}
