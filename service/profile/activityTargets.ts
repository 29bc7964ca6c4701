/*
 * Works out a daily target for active energy and active minutes, and stores what the person
 * chooses instead. Each reading computes a fresh suggestion from age, weight, programme and
 * recorded sessions, then lays the stored choice over it. Only choices are stored, so automatic
 * targets follow new facts by themselves. Saving changes one metric, notes the day, adds a
 * timeline entry and answers with the targets computed anew.
 */
import {
  ActivityTargetBasis,
  ActivityTargetMetric,
  ActivityTargetMode,
  type ActivityTargets,
  type ActivityTargetUpdate,
} from '@/contract/records/activityTargets'
import { TargetPeriod, ThresholdOperator } from '@/contract/records/target'
import { SessionDomain, TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { paths } from '@/contract/sync/paths'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { sum } from '@/foundation/numbers/statistics'
import { Refusal } from '../http/refusal'
import { listSessions } from '../movement/sessions'
import { trainingsByDomain } from '../movement/trainings'
import { currentProgramChange } from '../programmes/personalProgram'
import { kind, type Workspace } from '../storage/workspace'
import { addChange } from '../timeline/changes'
import { targetText } from '../wording/targetText'
import { textOf } from '../wording/texts'
import { currentBasics } from './currentBasics'
import { isMinor, type PersonBasics } from './personBasics'

type Entry = ActivityTargets[number]
type Bounds = NonNullable<ActivityTargetUpdate['target']>

/** What the person chose; null is no target, and a metric that is missing is automatic. */
const chosenKind = kind<Partial<Record<ActivityTargetMetric, Bounds | null>>>('activity_targets')

/** The day on which each was last chosen. */
export const chosenOnKind = kind<Partial<Record<ActivityTargetMetric, string>>>('activity_target_days')

/**
 * The unit goes into each target, and most is the highest daily value that saveActivityTarget
 * accepts.
 */
const metrics = {
  active_energy: { unit: 'kcal', most: 10_000, label: 'activityTargets.energy', unitKey: 'activityTargets.kcalPerDay' },
  active_minutes: {
    unit: 'min',
    most: 1440,
    label: 'activityTargets.minutes',
    unitKey: 'activityTargets.minutesPerDay',
  },
} as const

/** World Health Organization, guidelines on physical activity, 2020: the young need an hour each day. */
const weeklyModerateMinutes = { adults: 150, young: 7 * 60 }
const { General, History, Program } = ActivityTargetBasis
/**
 * Used when no weight is known; the suggestion then says so in assumedWeight.
 */
const assumedWeightKg = 70
/** Kilocalories beyond rest that a kilogram uses in an hour of moderate walking. */
const walkingRate = 2.5
/**
 * The person's own rate needs at least three usable sessions within 56 days.
 */
const calibration = { days: 56, leastSessions: 3 }

/**
 * The nulls come first so that bounds overwrite just the values they have: a minimum keeps both
 * range ends null, and a range keeps value null.
 */
const dailyTarget = (metric: ActivityTargetMetric, bounds: Bounds): Entry['automatic']['target'] => ({
  value: null,
  lowerValue: null,
  upperValue: null,
  ...bounds,
  period: TargetPeriod.Day,
  unit: metrics[metric].unit,
})

/** What a minute of the person's own training uses, once enough sessions have recorded both. */
function recordedRate(workspace: Workspace) {
  const { timezone } = workspace.person()
  // The span reaches to tomorrow in the person's own time zone, so that today's sessions count.
  const tomorrow = addDays(formatZonedDate(workspace.now, timezone), 1)
  const span = spanOfDays(addDays(tomorrow, -calibration.days), tomorrow, timezone)
  const inMovement = { ...span, where: [trainingsByDomain.is(SessionDomain.Movement)] }
  // Sessions with energy or duration missing or zero are dropped, as they would distort the rate.
  const sessions = listSessions(workspace, inMovement).flatMap(({ body: { data } }) =>
    data.energyKcal && data.durationMinutes ? [{ kcal: data.energyKcal, minutes: data.durationMinutes }] : [],
  )
  if (sessions.length < calibration.leastSessions) return null
  // Totals are divided, so longer sessions weigh more: 300 kcal in 30 minutes and 300 in 60 give
  // 600 / 90 = 6.7 a minute, not the 7.5 that averaging both rates would give.
  const perMinute = sum(sessions.map(({ kcal }) => kcal)) / sum(sessions.map(({ minutes }) => minutes))
  return { perMinute, sessions: sessions.length }
}

/** What is suggested; none at all while a programme asks for rest. */
function suggestion(
  workspace: Workspace,
  metric: ActivityTargetMetric,
  { age, weight }: Pick<PersonBasics, 'age' | 'weight'>,
  programMinutes: number | null | undefined,
): Entry['automatic'] {
  const isYoung = isMinor({ age })
  // Undefined means the programme sets nothing and the general guideline holds. Null means rest
  // and counts as zero minutes.
  const weeklyMinutes =
    programMinutes === undefined ? weeklyModerateMinutes[isYoung ? 'young' : 'adults'] : (programMinutes ?? 0)
  // Rounded up so that seven days reach the weekly amount: 150 / 7 becomes 22, which makes 154.
  const dailyMinutes = Math.ceil(weeklyMinutes / 7)
  const isEnergy = metric === ActivityTargetMetric.Energy
  const weightKg = weight || assumedWeightKg
  // An hour a day as hard as one trains would be too much.
  const recorded = isEnergy && !isYoung && weeklyMinutes > 0 ? recordedRate(workspace) : null
  // Without a recorded rate the weight decides: at 84 kg, 2.5 × 84 / 60 = 3.5 kcal a minute, so 22
  // minutes make 77, shown as 80.
  const kcal = (recorded?.perMinute ?? (walkingRate * weightKg) / 60) * dailyMinutes
  const value = isEnergy ? Math.round(kcal / 10) * 10 : dailyMinutes
  return {
    target: dailyTarget(metric, { operator: ThresholdOperator.Minimum, value }),
    basis: recorded ? History : programMinutes === undefined ? General : Program,
    weightKg,
    assumedWeight: !weight,
    usesWeight: isEnergy && !recorded,
    weeklyModerateMinutes: weeklyMinutes,
    historySessions: recorded?.sessions ?? 0,
  }
}

export function dailyActivityTargets(workspace: Workspace): ActivityTargets {
  const chosen = workspace.setting(chosenKind) ?? {}
  const basics = currentBasics(workspace)
  const { minutes } = currentProgramChange(workspace, basics)
  return Object.values(ActivityTargetMetric).map((metricCode) => {
    const automatic = suggestion(workspace, metricCode, basics, minutes)
    // Undefined and null differ here: undefined leaves the metric automatic, null switches its
    // target off.
    const bounds = chosen[metricCode]
    if (bounds === undefined) {
      // During rest the target itself is null, although the suggestion beside it still carries a
      // minimum of zero.
      const target = minutes === null ? null : automatic.target
      return { metricCode, mode: ActivityTargetMode.Automatic, target, automatic }
    }
    const mode = bounds ? ActivityTargetMode.Custom : ActivityTargetMode.None
    return { metricCode, mode, target: bounds && dailyTarget(metricCode, bounds), automatic }
  })
}

export function saveActivityTarget(
  workspace: Workspace,
  { metricCode, mode, target }: ActivityTargetUpdate,
): ActivityTargets {
  const { locale, timezone } = workspace.person()
  const { unit, most, label, unitKey } = metrics[metricCode]
  // A range is checked by its upper end, other targets by their single value.
  if (target && ('value' in target ? target.value : target.upperValue) > most) {
    const range = { min: 0, max: most.toLocaleString(locale), unit: textOf(locale, unitKey) }
    throw new Refusal(422, textOf(locale, 'profile.editor.outOfRange', range))
  }
  // The metric is taken out of the stored choices, so that saving the others alone puts it back to
  // automatic.
  const { [metricCode]: before, ...others } = workspace.setting(chosenKind) ?? {}
  // For the other modes the target is stored as given, so a null target is what records that none
  // is wanted.
  const after = mode === ActivityTargetMode.Automatic ? undefined : target
  workspace.saveSetting(chosenKind, after === undefined ? others : { ...others, [metricCode]: after })
  const today = formatZonedDate(workspace.now, timezone)
  // The day is noted for a return to automatic as well.
  workspace.saveSetting(chosenOnKind, { ...workspace.setting(chosenOnKind), [metricCode]: today })
  // The timeline tells the three states apart in words: bounds as a target text, null as unset,
  // undefined as automatic.
  const described = (bounds: Bounds | null | undefined) => ({
    title: textOf(locale, label),
    description: bounds
      ? targetText(dailyTarget(metricCode, bounds), unit, locale)
      : textOf(locale, bounds === null ? 'activityTargets.unset' : 'activityTargets.automatic'),
  })
  addChange(workspace, {
    entityType: TimelineEntityType.Target,
    action: TimelineChangeAction.TargetChange,
    beforeData: described(before),
    afterData: described(after),
    destination: paths.profile,
  })
  return dailyActivityTargets(workspace)
}
