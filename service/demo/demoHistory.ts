/*
 * Invents the health history of the demo person, one day at a time. Recurring events follow the
 * weekday, the date and a random sequence seeded by the day; single events are looked up by the
 * number of days since the first. Both kinds are lists of times with write functions, so building
 * a day stores nothing. Several of those functions read what earlier ones stored, such as a weight
 * to correct or a condition to update, so days and events have to be written in order.
 */
import { GoalAssessment } from '@/contract/records/goal'
import type { RecordSource } from '@/contract/records/recordSource'
import { RecordType, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { Confidence, ConnectedService, RecordSourceType } from '@/contract/records/vocabulary'
import { addDays, weekdayOf } from '../days'
import { changeGoalStatus } from '../goals/goals'
import { enroll } from '../programs/programs'
import { addRecord, correctRecord, listRecords, retractRecord } from '../records/records'
import { addChange } from '../timeline/changes'
import type { Workspace } from '../workspace'
import { addDemoGoal, checkIn, type DemoGoalKey, demoGoals, findDemoGoal, reviewGoal } from './demoGoals'
import { demoRunOn, longRunKilometres } from './demoRuns'
import type { DiaryEvent } from './diary'
import { fixedRandom } from './fixedRandom'

/**
 * Quote and reason start as null, and whatever is passed in more overrides them, since it is
 * spread last.
 */
const sourceOf = (type: RecordSourceType, label: string, more: Partial<RecordSource> = {}): RecordSource => ({
  type,
  label,
  quote: null,
  reason: null,
  ...more,
})
const assistant = sourceOf(RecordSourceType.Conversation, 'ChatGPT', { recordingClient: 'ChatGPT' })
const scale = sourceOf(RecordSourceType.Integration, 'Withings', { connectedService: ConnectedService.Withings })
const watch = sourceOf(RecordSourceType.Integration, 'Polar', { connectedService: ConnectedService.Polar })
const labReport = sourceOf(RecordSourceType.Document, 'Lab report, Dr Weber')

const oneDecimal = (value: number) => Math.round(value * 10) / 10

/** What comes again and again, by weekday and by chance. */
function everydayEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  // The draws below are taken in a fixed order from one sequence. Adding, removing or moving one
  // changes the outcome of those after it on the same day.
  const random = fixedRandom(`everyday ${day}`)
  const weekday = weekdayOf(day)
  const goals = demoGoals(day)
  const running = goals.running.title
  const evenings = goals.evenings.title
  const events: DiaryEvent[] = []
  // Only queues the observation. The value is settled now, the record is written when the event
  // gets its instant.
  const observe = (time: string, metricCode: string, value: number, unit: string, source: RecordSource | null) =>
    events.push({
      time,
      write: (at) =>
        addRecord(workspace, RecordType.Observation, at, { metricCode, value, unit }, { source, changedAt: at }),
    })

  if (random() < 0.62) {
    // Gives 15 to 54, so the minute has two digits and the time stays before 23:00. It is drawn
    // only on a morning with a check-in.
    const minute = 15 + Math.floor(random() * 40)
    events.push({
      time: '07:05',
      write: (at) => checkIn(workspace, evenings, 'early_nights', at, `Lights out at 22:${minute}`),
    })
  }
  // Drawn outside the write function, so the outcome belongs to the day and writing can't change
  // it.
  const missed = random() < 0.12
  events.push({
    time: '08:10',
    write(at) {
      // A missed dose is still listed, with null as its time; leaving it out would lose the
      // difference between missed and not planned.
      const items = [
        { name: 'Vitamin D', kind: 'supplement', doseValue: 1000, doseUnitCode: 'IU', status: 'taken', takenAt: at },
        {
          name: 'Iron with vitamin C',
          kind: 'supplement',
          doseValue: 1,
          doseUnitCode: 'tablet',
          status: missed ? 'missed' : 'taken',
          takenAt: missed ? null : at,
        },
      ]
      addRecord(workspace, RecordType.DailyIntake, at, { items }, { changedAt: at })
    },
  })
  if (weekday === 1) {
    // Mondays only. The trend falls by 12 g a day under up to 0.8 kg of chance: at age 100 the
    // base is 64.2 kg, and a draw of 0.5 makes it 64.6.
    observe('07:15', 'body_weight', oneDecimal(65.4 - age * 0.012 + random() * 0.8), 'kg', scale)
  }
  const run = demoRunOn(day, age)
  if (run) {
    const { isLong, kilometres } = run
    const text = `${isLong ? 'Long run' : 'Easy run'}, ${kilometres} km`
    const time = isLong ? '11:30' : '19:30'
    // The check-in and the observation of a long run share one time, so they appear together in
    // the day.
    events.push({ time, write: (at) => checkIn(workspace, running, 'runs', at, text) })
    if (isLong) observe(time, 'long_run', kilometres, 'km', watch)
    const whole = Math.floor(kilometres)
    // A milestone needs a new whole kilometre compared with the distance of a week before. 7.1 km
    // after 6.8 km counts, since 7 is above 6; 7.4 km after 7.1 km doesn't.
    if (isLong && whole > Math.floor(longRunKilometres(age - 7))) {
      events.push({
        time,
        write: (at) =>
          addRecord(workspace, RecordType.Milestone, at, { title: `First run of ${whole} km` }, { changedAt: at }),
      })
    }
  }
  // The weekday is tested first, so other days take no number from the sequence here.
  if (weekday === 3 && random() < 0.6) {
    const title = ['Rested and in a good mood', 'A little tired', 'Tense shoulders after a long day'][
      Math.floor(random() * 3)
    ]
    events.push({
      time: '20:30',
      write: (at) => addRecord(workspace, RecordType.Subjective, at, { title }, { source: assistant, changedAt: at }),
    })
  }
  // Follows the weighing at 07:15 on the same Monday, which must be written before this runs.
  if (weekday === 1 && random() < 0.2) {
    events.push({
      time: '07:45',
      write(at) {
        // Ferritin and long runs are observations as well, so the newest one isn't necessarily a
        // weight. The upper bound keeps later days out of reach.
        const latest = listRecords(workspace, RecordType.Observation, { before: at, newestFirst: true }).find(
          ({ body }) => body.data['metricCode'] === 'body_weight',
        )
        if (!latest) return
        // 64.6 kg becomes 64 kg. Rounding again removes the binary remainder of the subtraction,
        // and the other fields are carried over.
        const data = { ...latest.body.data, value: oneDecimal(Number(latest.body.data['value']) - 0.6) }
        correctRecord(workspace, latest.id, data, { changedAt: at, reason: 'Weighed again without shoes.' })
      },
    })
  }
  if (day.endsWith('-01')) {
    events.push({
      time: '09:30',
      // Writes a timeline entry only; no plan is stored or changed here.
      write(at) {
        const title = 'Everyday plan'
        const afterData = { title, summary: 'Next month’s meals and training days, adjusted to my calendar.' }
        const change = { entityType: TimelineEntityType.Plan, action: TimelineChangeAction.PlanChange }
        addChange(
          workspace,
          { ...change, beforeData: { title }, afterData, destination: '/plans', source: assistant },
          at,
        )
      },
    })
  }
  // Days are compared by the end of their key, which is the day of the month.
  if (day.endsWith('-03')) events.push(...monthlyReviews(workspace, running, evenings, age))
  return events
}

/**
 * The reached distance is worked out from age, not read from recorded runs, so the summary holds
 * even when no run fell on that day.
 */
function monthlyReviews(workspace: Workspace, running: string, evenings: string, age: number): DiaryEvent[] {
  return [
    {
      time: '19:10',
      write: (at) =>
        reviewGoal(
          workspace,
          running,
          at,
          {
            assessment: GoalAssessment.OnTrack,
            summary: `Your runs are regular and the long run has reached ${longRunKilometres(age)} km at an easy pace.`,
            nextStep: 'Keep the long run on Sundays and add about 300 metres each week.',
          },
          assistant,
        ),
    },
    {
      time: '19:15',
      write: (at) =>
        reviewGoal(
          workspace,
          evenings,
          at,
          {
            assessment: GoalAssessment.AtRisk,
            summary: 'You reach four early nights in most weeks. Thursdays after training are the hardest.',
            nextStep: 'On Thursdays, start winding down half an hour earlier.',
          },
          assistant,
        ),
    },
  ]
}

/** What happened once, by days since the first. */
function singleEvents(workspace: Workspace, first: string, age: number): DiaryEvent[] {
  const goals = demoGoals(first)
  // Each goal appears on exactly one day, the one whose age equals its setAfter.
  const setGoals = Object.values(goals)
    .filter(({ setAfter }) => setAfter === age)
    .map((goal) => ({ time: '20:05', write: (at: string) => addDemoGoal(workspace, goal, at, assistant) }))
  const goalStatus = (key: DemoGoalKey, action: 'pause' | 'complete' | 'retire'): DiaryEvent => ({
    time: '20:15',
    // The goal is looked up at the moment of writing, because it may not exist yet when the day is
    // built. A missing goal is passed over.
    write(at) {
      const goal = findDemoGoal(workspace, goals[key].title)
      if (goal) changeGoalStatus(workspace, { goalId: goal.id, action }, at)
    },
  })
  // One test makes two events: the appointment in the morning and the lab value in the afternoon.
  // The calls below let ferritin climb from 18 to 29 and then 37.
  const bloodTest = (ferritin: number): DiaryEvent[] => [
    {
      time: '08:00',
      write: (at) =>
        addRecord(
          workspace,
          RecordType.MedicalEvent,
          at,
          { title: 'Blood test', provider: 'Dr Weber', scheduledFor: at },
          { changedAt: at },
        ),
    },
    {
      time: '16:20',
      write: (at) =>
        addRecord(
          workspace,
          RecordType.Observation,
          at,
          { metricCode: 'ferritin', value: ferritin, unit: 'ug_l' },
          { source: labReport, confidence: Confidence.High, changedAt: at },
        ),
    },
  ]
  const condition = (time: string, change: object, reason: string): DiaryEvent => ({
    time,
    // Corrects the first condition listed, which works as long as the story has a single one.
    // Fields not named in the change keep their values, so lowering the severity leaves title and
    // notes alone.
    write(at) {
      const knee = listRecords(workspace, RecordType.Condition)[0]
      if (knee) correctRecord(workspace, knee.id, { ...knee.body.data, ...change }, { reason, changedAt: at })
    },
  })
  // Keyed by days since the first. The whole table is built for each day, but just the entry for
  // that day's age is returned, so the others never write.
  const events: Partial<Record<number, DiaryEvent[]>> = {
    12: [
      {
        time: '20:30',
        write: (at) => enroll(workspace, { programCode: 'running_foundations', phaseCode: 'run_walk' }, at),
      },
    ],
    21: bloodTest(18),
    38: [
      {
        time: '21:00',
        // Recorded on day 38 with a start on day 36, because the pain began two days before it was
        // mentioned. The corrections on days 52 and 66 build on this record.
        write: (at) =>
          addRecord(
            workspace,
            RecordType.Condition,
            at,
            {
              title: 'Runner’s knee, left',
              notes: 'Hurts on the way downstairs.',
              severity: 3,
              clinicalStatus: 'active',
              startedOn: addDays(first, 36),
            },
            { source: assistant, changedAt: at },
          ),
      },
    ],
    47: [goalStatus('crawl', 'retire')],
    52: [condition('20:40', { severity: 1 }, 'Much better since the strength exercises.')],
    60: [
      {
        time: '20:30',
        write: (at) => enroll(workspace, { programCode: 'running_foundations', phaseCode: 'continuous_running' }, at),
      },
    ],
    66: [condition('20:40', { clinicalStatus: 'resolved', endedOn: addDays(first, 66) }, 'No pain for two weeks.')],
    80: bloodTest(29),
    95: [goalStatus('pushUps', 'complete')],
    104: [
      {
        time: '12:00',
        write(at) {
          // The milestone is added and withdrawn at the same instant, which gives the history an
          // example of a retracted record.
          const id = addRecord(workspace, RecordType.Milestone, at, { title: 'First pull-up' }, { changedAt: at })
          retractRecord(workspace, id, { reason: 'Recorded twice.', changedAt: at })
        },
      },
    ],
    118: [goalStatus('meditation', 'pause')],
    142: bloodTest(37),
  }
  // Goals come before status changes, at 20:05 and 20:15, so one set and changed on the same day
  // would already exist. Most ages have no entry and add nothing.
  return [...setGoals, ...(events[age] ?? [])]
}

/** What belongs to the demo person's goals and to the story around them. */
export const demoHistoryEvents = (workspace: Workspace, day: string, age: number): DiaryEvent[] => [
  ...everydayEvents(workspace, day, age),
  ...singleEvents(workspace, addDays(day, -age), age),
]
