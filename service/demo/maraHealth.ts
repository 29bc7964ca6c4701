/*
 * Works out how the demo person fares on a day: conditions told to the assistant, supplements, the
 * weight on Mondays, and how they feel. The helpers that draw have a random stream of their own,
 * keyed by subject and day, so a change to one leaves the draws of the others alone. The returned
 * events do the writing, and a condition looks at that moment for an earlier record to correct.
 */
import { ConditionStatus } from '@/contract/records/profileFacts'
import { RecordType } from '@/contract/records/timelineEntity'
import { SubjectiveKind } from '@/contract/records/vocabulary'
import { weekdayOf } from '@/foundation/dates/dayKeys'
import { clamp } from '@/foundation/numbers/statistics'
import { checkIns } from '../health/checkIns'
import { type ConditionData, conditions } from '../health/conditions'
import { observations } from '../health/observations'
import { addRecord, correctRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import { type DiaryEvent, shifted } from './diary'
import { fixedRandom } from './fixedRandom'
import { maraNight } from './maraNights'
import { coldBegan, coldEnded, isIll, saturday, supplementsBegan, trendDays } from './maraStory'

interface ToldCondition extends ConditionData {
  readonly severity: number
  readonly reason?: string
}

/**
 * Both entries about the knee share this title, which is how the second finds the condition to
 * correct.
 */
const kneePain = { title: 'Runner’s knee, left', clinicalStatus: ConditionStatus.Active }

/** By days since the first; what is told of a known condition corrects it. */
const toldConditions: Readonly<Record<number, ToldCondition>> = {
  [coldBegan]: {
    title: 'Cold',
    clinicalStatus: ConditionStatus.Active,
    severity: 3,
    notes: 'Fever, a sore throat and no appetite.',
  },
  [coldEnded]: {
    title: 'Cold',
    clinicalStatus: ConditionStatus.Resolved,
    severity: 0,
    reason: 'No fever for two days.',
  },
  124: { ...kneePain, severity: 3, notes: 'Hurts on the way downstairs.' },
  146: { ...kneePain, severity: 1, reason: 'Much better since the strength exercises.' },
}

function conditionEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const told = toldConditions[age]
  if (!told) return []
  // The reason explains the correction and is kept out of the condition's own data.
  const { reason, ...condition } = told
  const hasEnded = condition.clinicalStatus === ConditionStatus.Resolved
  return [
    {
      time: '20:40',
      write(at) {
        // Titles must match to the letter, or a second condition is added instead of a correction.
        const known = conditions.list(workspace).find(({ body }) => body.data.title === condition.title)
        // Later parts win. When the cold ends, the status, severity 0 and the end day are written
        // over, while the start and the notes from its first day stay.
        const data = { ...known?.body.data, ...condition, ...(hasEnded && { endedOn: day }) }
        if (known) correctRecord(workspace, known.id, data, { ...(reason && { reason }), changedAt: at })
        else {
          const circumstances = { source: demoSources.assistant, changedAt: at }
          conditions.add(workspace, at, { ...data, startedOn: day }, circumstances)
        }
      },
    },
  ]
}

function supplementEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (age < supplementsBegan) return []
  // Iron is forgotten on about one day in eight; vitamin D is taken each day.
  const forgotten = fixedRandom(`supplements ${day}`)() < 0.12
  return [
    {
      time: '08:10',
      write(at) {
        const vitaminD = { name: 'Vitamin D', kind: 'supplement', doseValue: 1000, doseUnitCode: 'IU' }
        const iron = { name: 'Iron with vitamin C', kind: 'supplement', doseValue: 1, doseUnitCode: 'tablet' }
        const taken = { status: 'taken', takenAt: at }
        const items = [
          { ...vitaminD, ...taken },
          { ...iron, ...(forgotten ? { status: 'missed', takenAt: null } : taken) },
        ]
        addRecord(workspace, RecordType.DailyIntake, at, { items }, { changedAt: at })
      },
    },
  ]
}

/** Each Monday, and now and then once more without the shoes. */
function weighingEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  if (weekdayOf(day) !== 1) return []
  const random = fixedRandom(`weight ${day}`)
  // With 100 trend days 1.2 comes off, so the weight lies between 64.2 and 65.0 kg. The scatter is
  // drawn before the chance of a correction, and swapping the two draws would change both.
  const kilograms = 65.4 - trendDays(age) * 0.012 + random() * 0.8
  const isCorrected = random() < 0.2
  const weight = (value: number) => ({
    metricCode: 'body_weight',
    value: Math.round(value * 10) / 10,
    unit: 'kg',
  })
  return [
    {
      time: shifted(maraNight(day).waking, 10),
      write(at) {
        const id = observations.add(workspace, at, weight(kilograms), { source: demoSources.scale, changedAt: at })
        if (!isCorrected) return
        // The 0.6 comes off before rounding: 64.57 was recorded as 64.6 and becomes 64.0.
        correctRecord(workspace, id, weight(kilograms - 0.6), { changedAt: at, reason: 'Weighed again without shoes.' })
      },
    },
  ]
}

const moods = [
  { title: 'Rested and in a good mood', notes: 'A quiet day, and a walk at lunchtime.' },
  { title: 'A little tired', notes: 'Flagged in the afternoon. An early night should do it.' },
  { title: 'Tense shoulders after a long day', notes: 'Too many hours at the desk without a break.' },
]

function checkInEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const random = fixedRandom(`wellbeing ${day}`)
  // The scatter is at most 1.2 each way, so a middle of 3.6 gives 2 to 5 on a healthy day. Illness
  // takes off another 1.2: a draw that gave 3.6, and so 4, now gives 2.4, and so 2. The clamp
  // keeps the score from 1 to 5.
  const score = (middle: number) => clamp(Math.round(middle + (random() - 0.5) * 2.4 - (isIll(age) ? 1.2 : 0)), 1, 5)
  const events: DiaryEvent[] = []
  const rate = (chance: number, time: string, kind: SubjectiveKind, title: string, middle: number) => {
    // The score is drawn even if the check-in is then dropped, so each call takes two draws and
    // the later values do not shift when a chance is changed.
    const data = { kind, title, score: score(middle) }
    if (random() < chance) events.push({ time, write: (at) => checkIns.add(workspace, at, data, { changedAt: at }) })
  }
  const { waking } = maraNight(day)
  rate(1, shifted(waking, 20), SubjectiveKind.Energy, 'Energy this morning', 3.6)
  rate(0.6, shifted(waking, 22), SubjectiveKind.Sleep, 'How I slept', 3.7)
  rate(0.6, '20:50', SubjectiveKind.Stress, 'Stress today', weekdayOf(day) < saturday ? 2.9 : 1.9)
  // Drawn each day but used only on Wednesdays, in about three of five.
  const mood = moods[Math.floor(random() * moods.length)]
  if (weekdayOf(day) === 3 && mood && random() < 0.6) {
    const { assistant: source } = demoSources
    events.push({ time: '20:30', write: (at) => checkIns.add(workspace, at, mood, { source, changedAt: at }) })
  }
  return events
}

/** How the demo person feels, what they weigh and what they take. */
export const maraHealthEvents = (workspace: Workspace, day: string, age: number): DiaryEvent[] => [
  ...conditionEvents(workspace, day, age),
  ...supplementEvents(workspace, day, age),
  ...weighingEvents(workspace, day, age),
  ...checkInEvents(workspace, day, age),
]
