/*
 * Answers questions about training programmes and their plans without keeping any state: which
 * ones pass a filter, which short texts describe them, how far a plan has come, and what follows
 * when a block ends. Wording comes from the `text` function that is passed in. For a follow-up,
 * `nextBlock` builds the content from the template and the person's review, while `nextBlockStart`
 * works out the day from the sessions of the finished plan.
 */
import { EnduranceReviewResponse } from '@/contract/endurance/programmes'
import { matchesEquipmentFilter } from '@/contract/exercises/equipment'
import type { Prescription } from '@/contract/exercises/prescription'
import {
  programmeDayRange,
  programmeEquipment,
  type TrainingProgramme,
  type TrainingProgrammePlans,
} from '@/contract/programmes/trainingProgrammes'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { plannedNumber, sessionDurationEstimate } from '@/foundation/planning/sessionDuration'
import {
  joinParagraphs,
  trainingPlanFromProgramme,
  type TrainingPlanTemplate,
} from '@/foundation/planning/trainingPlanTemplate'
import { type PlanSessionStatus, planSessionStatusOf } from '../plans/planSessionStatus'

export type ProgrammePlan = TrainingProgrammePlans[number]

/** An empty list filters nothing. */
export interface ProgrammeFilters {
  readonly goals: readonly string[]
  readonly difficulty: readonly string[]
  readonly equipment: readonly string[]
  readonly days: readonly number[]
  readonly search?: string
}

/**
 * The kinds of filter must all pass, while one match is enough within goals, difficulty or days.
 * For a programme of 2 to 3 days, the choice [3, 5] passes because of the 3, and [4] fails.
 * `search` isn't read here.
 */
export function programmeMatchesFilters(
  programme: TrainingProgramme,
  { goals, difficulty, equipment, days }: ProgrammeFilters,
): boolean {
  const { minDays, maxDays } = programmeDayRange(programme)
  const needed = programmeEquipment(programme)
  return (
    (goals.length === 0 || goals.some((goal) => goal === programme.goal)) &&
    (difficulty.length === 0 || difficulty.includes(programme.experience)) &&
    matchesEquipmentFilter({ equipment: needed && [...needed] }, equipment) &&
    (days.length === 0 || days.some((count) => count >= minDays && count <= maxDays))
  )
}

export function programmeCommitmentText(programme: TrainingProgramme, text: TextFunction): string {
  const { minDays: min, maxDays: max } = programmeDayRange(programme)
  return min === max
    ? text('trainingProgrammes.commitmentFixed', { count: min })
    : text('trainingProgrammes.commitmentRange', { min, max })
}

/**
 * The goal takes precedence. Without one, only the three listed progressions give a text, and a
 * supporting programme gets none.
 */
export function programmeEyebrow(
  { goal, progression, supporting }: TrainingProgramme,
  text: TextFunction,
): string | undefined {
  if (goal) return text(`routines.builtIn.goals.${goal}`)
  const climbs = progression === 'volume' || progression === 'technique' || progression === 'project'
  return climbs && !supporting ? text(`trainingProgrammes.kind.${progression}`) : undefined
}

export function exerciseDose(prescription: Prescription, text: TextFunction): string {
  const { endurance, entries = [] } = prescription
  // Only the first entry is asked for its repetitions, and they stand for all sets: three entries
  // that start with 8 read as 3 sets of 8. Endurance skips this and is given in minutes.
  const repetitions = endurance ? undefined : plannedNumber(entries[0]?.values, 'repetitions')
  return repetitions === undefined
    ? text('trainingProgrammes.dose.minutes', { minutes: Math.round(sessionDurationEstimate(prescription) / 60) })
    : text('trainingProgrammes.dose.sets', { sets: entries.length, repetitions })
}

/**
 * The total includes cancelled sessions. What the status function calls `planned` is handed out as
 * `pending`.
 */
export function planSessionCounts({
  sessions,
}: {
  readonly sessions: readonly Parameters<typeof planSessionStatusOf>[0][]
}) {
  const count = (status: PlanSessionStatus) =>
    sessions.filter((session) => planSessionStatusOf(session) === status).length
  return {
    total: sessions.length,
    recorded: count('recorded'),
    completed: count('completed'),
    skipped: count('skipped'),
    pending: count('planned'),
    cancelled: count('cancelled'),
  }
}

/** The same four weeks again, or four light ones after a demanding block. */
export function nextBlock(
  templateId: string,
  response: EnduranceReviewResponse,
  text: TextFunction,
): TrainingPlanTemplate {
  const template = trainingPlanFromProgramme(templateId, text)
  // The template's last week serves as the light one. It stays undefined for other responses, and
  // that alone decides below between repeating and lightening.
  const light = response === EnduranceReviewResponse.Demanding ? template.weeks.at(-1) : undefined
  const review = text('trainingProgrammes.savedReview', {
    response: text(`trainingProgrammes.${response}`),
    decision: text(light ? 'trainingProgrammes.lighter' : 'trainingProgrammes.repeat'),
  })
  // The number of weeks stays that of the template. In a light block each week keeps its other
  // fields but takes over the sessions of the last week.
  return {
    ...template,
    notes: joinParagraphs(template.notes, review),
    weeks: template.weeks.map((week) =>
      light ? { ...week, focus: text('trainingProgrammes.lighterHint'), sessions: light.sessions } : week,
    ),
  }
}

/** After a day of rest. */
export function nextBlockStart({ sessions }: Pick<ProgrammePlan, 'sessions'>, now: string, timezone: string): string {
  // Sessions without a time and cancelled ones don't count, so a cancelled last session can't push
  // the start back.
  const times = sessions.flatMap(({ status, scheduledAt }) =>
    scheduledAt && status !== PlanItemStatus.Cancelled ? scheduledAt : [],
  )
  // `now` is in the list too, so it is not empty and the start can't lie in the past. The instant
  // becomes a day in the person's time zone before days are added: 23:30 UTC on 20 March is
  // already 21 March in Berlin, which gives 23 March.
  return addDays(formatZonedDate(Math.max(...[now, ...times].map((time) => Date.parse(time))), timezone), 2)
}
