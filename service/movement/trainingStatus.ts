/*
 * Reckons for each kind of training how the load of the last seven full days compares with the
 * four weeks before, and adds what helps to read that figure. trainingStatus fixes the days and
 * the body weight once; entryOf then picks the sessions of a kind, turns them into loads week by
 * week and derives the ratio and its band. A load that can't be reckoned stays null and takes its
 * week out of the comparison, while the coverage counts still report it. The other functions each
 * supply one side figure, or null where the records don't reach.
 */
import { TrainingLoadBand, TrainingStatusKind, MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import type {
  TrainingEnergy,
  TrainingProgress,
  TrainingStatus,
  TrainingStatusEntry,
} from '@/contract/reads/trainingStatus'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import { TargetMetric } from '@/contract/records/target'
import { SubjectiveKind } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { entriesBetween, spanOfDays } from '@/foundation/dates/wallClock'
import { meanOfKnown, sum } from '@/foundation/numbers/statistics'
import { checkIns } from '../health/checkIns'
import { comparableReadings } from '../health/countedReadings'
import { readingsOf } from '../health/observations'
import { factToldOn } from '../profile/profileFacts'
import { rounded } from '../snapshot/workspaceValue'
import type { Workspace } from '../storage/workspace'
import type { SessionContext } from './movementSession'
import { minutesWithin } from './sessionParts'
import { type KindSession, sessionsOfKind } from './trainingKinds'
import { type SessionLoad, sessionLoad, usualVolumes } from './trainingLoad'
import { progressIn } from './trainingProgress'
import type { Training } from './trainings'

const daysInWeek = 7
const weeksToCompare = 4
/**
 * Counted with today in it, unlike the load weeks, so an answer given after today's hang shows at
 * once.
 */
const discomfortDays = 14
/** An older VO2 max says nothing about today's fitness. */
const vo2MaxDays = 90
const bodyWeightDays = 90
/** An energy check-in older than these is too old to tell anything. */
const latestCheckIns = 50
const scoreScale = { scaleMin: 1, scaleMax: 5 }

/**
 * The edges belong to the band nearer to usual: 0.8 and 1.2 are both usual, 0.5 is less and 1.5 is
 * more.
 */
function bandOf(ratio: number): TrainingLoadBand {
  if (ratio < 0.5) return TrainingLoadBand.MuchLess
  if (ratio < 0.8) return TrainingLoadBand.Less
  if (ratio <= 1.2) return TrainingLoadBand.Usual
  return ratio <= 1.5 ? TrainingLoadBand.More : TrainingLoadBand.MuchMore
}

function energyCheckIn(workspace: Workspace): TrainingEnergy | null {
  // One millisecond is added so that a check-in made at this very moment still lies before the
  // limit. Check-ins of other kinds use up the limit too, because energy is looked for only among
  // those returned.
  const latest = checkIns
    .list(workspace, {
      before: new Date(workspace.now.getTime() + 1).toISOString(),
      newestFirst: true,
      limit: latestCheckIns,
    })
    .find(({ body }) => body.data.kind === SubjectiveKind.Energy && body.data.score !== undefined)
  const value = latest?.body.data.score
  if (!latest || value === undefined) return null
  // On the scale of 1 to 5 only the middle is normal: 2 is low and 4 is high.
  return {
    on: latest.at,
    recordId: latest.id,
    level: value < 3 ? 'low' : value > 3 ? 'high' : 'normal',
    value,
    ...scoreScale,
    higherIsBetter: true,
  }
}

/** The week's average beside what was usual in the month before. */
function hrvOf(workspace: Workspace, today: string, timezone: string): TrainingStatusEntry['hrv'] {
  // This week includes today: it starts six days ago, and the 30 days before it don't overlap with
  // it.
  const weekStart = addDays(today, 1 - daysInWeek)
  const from = addDays(weekStart, -30)
  const through = addDays(today, 1)
  const measured = comparableReadings(workspace, 'heart_rate_variability', spanOfDays(from, through, timezone))
  const valuesBetween = (start: string, end: string) =>
    entriesBetween(measured, start, end, timezone).map(({ body }) => body.data.value)
  const week = valuesBetween(weekStart, through)
  const before = valuesBetween(from, weekStart).sort((a, b) => a - b)
  // Cuts off the outer tenths so that single odd nights don't widen the usual range. Of 30 sorted
  // values it takes those at index 2 and 26. With one value both ends are the same; with none the
  // index is -1, both are undefined and the result is null.
  const [low, high] = [0.1, 0.9].map((share) => before[Math.floor(share * (before.length - 1))])
  const average = meanOfKnown(week)
  if (average === null || low === undefined || high === undefined) return null
  return { average: rounded(average), low, high, days: week.length }
}

/** The latest VO2 max, against the last one that is four weeks older. */
function vo2MaxOf(workspace: Workspace, today: string, timezone: string): TrainingProgress | null {
  // Reaches back as far as the two lookups below can go: 90 days to the latest reading, 28 more to
  // the comparison day and 90 before that, 208 in all.
  const from = addDays(today, -2 * vo2MaxDays - weeksToCompare * daysInWeek)
  const measured = comparableReadings(workspace, 'vo2_max', spanOfDays(from, addDays(today, 1), timezone))
  const lastThrough = (day: string) => {
    const reading = entriesBetween(measured, addDays(day, -vo2MaxDays), addDays(day, 1), timezone).at(-1)
    return reading && { value: reading.body.data.value, on: formatZonedDate(reading.at, timezone) }
  }
  const latest = lastThrough(today)
  if (!latest) return null
  // Counted from the day of the latest reading, not from today: if that is 10 days old, the
  // previous one is at least 38 days old.
  const previous = lastThrough(addDays(latest.on, -weeksToCompare * daysInWeek))
  return {
    ...latest,
    exerciseCode: null,
    label: 'VO₂ max',
    unit: 'ml/kg/min',
    previousValue: previous?.value ?? null,
    previousOn: previous?.on ?? null,
    edgeMm: null,
  }
}

/** What the person last said about their fingers after hanging. `sessions` are oldest first. */
function lastDiscomfort(sessions: readonly KindSession[], timezone: string): TrainingStatusEntry['discomfort'] {
  // Sessions without an answer are skipped, so an older answer stands until a newer one is given.
  // A single yes among a session's answers makes it reported.
  const answered = sessions.flatMap(({ training, exercises }) => {
    const answers = exercises.flatMap(({ hangGuide }) => hangGuide?.feedback?.discomfort ?? [])
    const on = formatZonedDate(training.at, timezone)
    return answers.length > 0 ? { on, recordId: training.id, reported: answers.includes('yes') } : []
  })
  return answered.at(-1) ?? null
}

function mostLoaded({ muscles }: MuscleLoad): TrainingStatusEntry['muscle'] {
  // Filtering first also makes a new array, so the sort leaves the order of the caller's muscles
  // alone.
  const [first] = muscles
    .filter(({ remainingLoad, status }) => remainingLoad !== null && status !== MuscleLoadStatus.Unknown)
    .sort((a, b) => (b.remainingLoad ?? 0) - (a.remainingLoad ?? 0))
  return first ? { code: first.muscleCode, label: first.label, status: first.status, lowInHours: null } : null
}

/** A weight from long ago says nothing about what hangs on the fingers now. */
function isWeighed(workspace: Workspace, today: string): boolean {
  const [weighing] = readingsOf(workspace, TargetMetric.BodyWeight, { newestFirst: true, limit: 1 })
  // The weight told in the profile is consulted only where there is no weighing at all.
  const toldOn = weighing ? workspace.dayOf(weighing.at) : factToldOn(workspace, 'baseline_weight')
  return toldOn !== undefined && toldOn >= addDays(today, -bodyWeightDays)
}

/** Each kind of training: the last seven completed days against the weeks before them. `trainings` are oldest first. */
export function trainingStatus(
  workspace: Workspace,
  trainings: readonly Training[],
  muscleLoad: MuscleLoad,
  context: SessionContext,
): TrainingStatus {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const fromOn = addDays(today, -daysInWeek)
  const throughOn = addDays(today, -1)
  // Without a recent weight, hangs with something added or taken off have no load, and their
  // session none either; plain hangs still count by their seconds.
  const bodyWeight = isWeighed(workspace, today) ? context.weight : null

  const entryOf = (kind: TrainingStatusKind): TrainingStatusEntry => {
    const sessionsBetween = (from: string, before: string) =>
      sessionsOfKind(entriesBetween(trainings, from, before, timezone), kind, context)
    const monthBefore = addDays(fromOn, -weeksToCompare * daysInWeek)
    // The whole span, with the last week, decides whether sets count by weight or by effort, but
    // the averages come from the earlier weeks alone. Otherwise a heavy last week would raise the
    // very measure it is held against. An exercise without an earlier average counts by effort.
    const basis = {
      bodyWeight,
      usualVolumes:
        kind === TrainingStatusKind.Strength
          ? usualVolumes(sessionsBetween(monthBefore, today), sessionsBetween(monthBefore, fromOn))
          : undefined,
    }
    const loadsFrom = (day: string) =>
      sessionsBetween(day, addDays(day, daysInWeek)).map((session) => sessionLoad(session, kind, basis))
    // A missing load adds 0 here, so the sum stands for a week only if isWhole holds for it.
    const total = (loads: readonly SessionLoad[]) => sum(loads.map(({ load }) => load ?? 0))
    const quantified = (loads: readonly SessionLoad[]) => loads.filter(({ load }) => load !== null).length
    // True for a week without sessions as well, which is why the comparison also asks for at least
    // one session.
    const isWhole = (loads: readonly SessionLoad[]) => quantified(loads) === loads.length
    const assumed = (loads: readonly SessionLoad[]) => loads.filter(({ effortAssumed }) => effortAssumed).length
    const withoutWeights = (loads: readonly SessionLoad[]) => loads.filter(({ lacksWeights }) => lacksWeights).length

    const lastWeek = loadsFrom(fromOn)
    // Index 0 is the week right before the recent one, 14 to 8 days ago.
    const weeks = Array.from({ length: weeksToCompare }, (_, index) =>
      loadsFrom(addDays(fromOn, -(index + 1) * daysInWeek)),
    )
    const baseline = weeks.flat()
    // A week that lacks some of its load would make any other look like more than usual.
    const comparable = weeks.filter((week) => week.length > 0 && isWhole(week))
    // A week without training is 0 and not null, so it can still be compared and falls into the
    // lowest band.
    const recent = isWhole(lastWeek) ? rounded(total(lastWeek)) : null
    // Divides by the weeks that count, not by four: with loads of 400 and 600, an empty week and
    // an incomplete one, the usual is 500.
    const usual = comparable.length > 0 ? rounded(total(comparable.flat()) / comparable.length) : null
    // A usual load of 0 gives no ratio, which keeps the division from running into zero.
    const ratio = recent !== null && usual ? rounded(recent / usual) : null

    const active = sessionsBetween(fromOn, today)
    // Sessions of unknown length drop out here, yet the average is still spread over all seven
    // days; completeSessions tells how many gave a length.
    const minutes = active.flatMap(({ training, exercises }) => minutesWithin(training.body.data, exercises) ?? [])
    const isEndurance = kind === TrainingStatusKind.Endurance
    return {
      kind,
      fromOn,
      throughOn,
      recent,
      usual,
      ratio,
      band: ratio === null ? null : bandOf(ratio),
      activity: {
        fromOn,
        throughOn,
        sessions: active.length,
        duration:
          minutes.length > 0
            ? { dailyMinutes: rounded(sum(minutes) / daysInWeek), completeSessions: minutes.length }
            : null,
      },
      coverage: {
        sessions: lastWeek.length,
        quantifiedSessions: quantified(lastWeek),
        estimatedSessions: assumed(lastWeek),
        baselineWeeks: comparable.length,
        baselineSessions: baseline.length,
        baselineQuantifiedSessions: quantified(baseline),
        baselineEstimatedSessions: assumed(baseline),
        unquantifiedSessions: lastWeek.length - quantified(lastWeek),
        baselineUnquantifiedSessions: baseline.length - quantified(baseline),
        fallbackBasisSessions: withoutWeights(lastWeek),
        baselineFallbackBasisSessions: withoutWeights(baseline),
        missingEntries: 0,
        baselineMissingEntries: 0,
        loggingCompleteness: 'unknown',
      },
      hrv: isEndurance ? hrvOf(workspace, today, timezone) : null,
      muscle: kind === TrainingStatusKind.Strength ? mostLoaded(muscleLoad) : null,
      discomfort:
        kind === TrainingStatusKind.Hangboard
          ? lastDiscomfort(sessionsBetween(addDays(today, 1 - discomfortDays), addDays(today, 1)), timezone)
          : null,
      progress: isEndurance
        ? vo2MaxOf(workspace, today, timezone)
        : progressIn(kind, sessionsBetween, { today, timezone }, context),
    }
  }
  // Energy belongs to the person and not to a kind, so it is read once. Each kind gets an entry,
  // even one without any sessions.
  return {
    asOf: workspace.now.toISOString(),
    timezone,
    energy: energyCheckIn(workspace),
    statuses: Object.values(TrainingStatusKind).map(entryOf),
  }
}
