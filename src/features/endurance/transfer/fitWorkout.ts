/*
 * Turns a planned running workout into the bytes of a FIT workout file, or refuses it if the
 * format can't hold it exactly. The prescription is validated and expanded into a flat list of
 * steps, each is checked for issues, and only a list without issues is encoded. The issue check
 * and the encoder share the same expansion and the same pace conversion, so what is checked is
 * what gets written. Request values outside the format's ranges throw a RangeError before any
 * record is built.
 */
import {
  type EndurancePrescription,
  EndurancePrescriptionSchema,
  type EnduranceRange,
} from '@/contract/endurance/endurancePrescription'
import { type ExpandedEnduranceStep, expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import {
  fitBaseType,
  fitCustomTargetFields,
  fitEnumField,
  type FitField,
  fitIntegerField,
  fitInvalidUint32,
  fitStringField,
  isFitUint32,
} from './fitField'
import { fitFile, fitMessage } from './fitProtocol'

/**
 * The key is that of an expanded step, so a step within a repeat can be reported once for each
 * repetition.
 */
export interface FitExportIssue {
  readonly code: 'duration_range' | 'distance_range' | 'goal_precision' | 'heart_rate_precision'
  readonly stepKey: string
}

/**
 * Carries all issues of the workout, not just the first, so a caller can point at each step.
 */
export class RunningWorkoutExportError extends Error {
  override readonly name = 'RunningWorkoutExportError'

  constructor(readonly issues: readonly FitExportIssue[]) {
    super('Choose an exact step duration or distance supported by FIT before downloading this workout.')
  }
}

export interface FitWorkoutRequest {
  readonly title: string
  readonly prescription: EndurancePrescription
  readonly createdAt: Date | string
  readonly serialNumber: number
}

// The numbers of the FIT profile.
const GlobalMessage = { FileId: 0, Workout: 26, WorkoutStep: 27 } as const
const DurationType = { Time: 0, Distance: 1, Open: 5 } as const
const TargetType = { Speed: 0, HeartRate: 1, Open: 2 } as const
/**
 * Three of the kinds and both other entries are reached by key; rest comes from the activity, not
 * from the kind.
 */
const intensities = { work: 0, rest: 1, warm_up: 2, cool_down: 3, recovery: 4 } as const
const workoutFileType = 5
const developmentManufacturer = 255
const runningSport = 1
/**
 * The number of the first field of a target; the custom low and high values follow in later
 * fields.
 */
const primaryTarget = 3
const secondaryTarget = 19
/** A target up to this is a percentage of the maximum heart rate. */
const heartRateOffset = 100
/**
 * Zero of the format's timestamps, 31 December 1989 in UTC: Date.UTC counts months from 0.
 */
const fitEpoch = Date.UTC(1989, 11, 31)

const millisecondsInSecond = 1000
const centimetresInMetre = 100

/** English in every language, since a watch's font may have no other letters. */
const kindLabels = { warm_up: 'Warm-up', work: 'Work', recovery: 'Recovery', cool_down: 'Cool-down' } as const
const activityLabels = { move: 'Run', walk: 'Walk', rest: 'Rest' } as const

/** Millimetres per second: the slowest pace is the lowest speed. */
const speedsOf = (pace: EnduranceRange): EnduranceRange => ({
  lower: Math.round(1_000_000 / pace.upper),
  upper: Math.round(1_000_000 / pace.lower),
})

/**
 * Collects every problem of one step, so a step can yield several issues with the same key.
 */
function issuesOf(step: ExpandedEnduranceStep): FitExportIssue[] {
  const codes: FitExportIssue['code'][] = []
  // An absent goal is fine. A range is reported as such and its precision is not looked at; an
  // exact goal must fit the field once scaled, as 400 m does with 40,000 cm.
  const checkGoal = (goal: EnduranceRange | undefined, scale: number, rangeCode: FitExportIssue['code']) => {
    if (!goal) return
    if (goal.lower !== goal.upper) codes.push(rangeCode)
    else if (!isFitUint32(goal.lower * scale)) codes.push('goal_precision')
  }
  checkGoal(step.durationSeconds, millisecondsInSecond, 'duration_range')
  checkGoal(step.distanceMetres, centimetresInMetre, 'distance_range')
  const { heartRateBpm: pulse, paceSecondsPerKm: pace } = step
  if (pulse && !(Number.isInteger(pulse.lower) && Number.isInteger(pulse.upper))) codes.push('heart_rate_precision')
  // Checked after rounding, since the rounded values are written. A pace above 2,000,000 s/km
  // would round to a speed of 0, and a very fast one would reach the value that marks a field as
  // invalid.
  const speeds = pace && speedsOf(pace)
  if (speeds && (speeds.lower < 1 || speeds.upper >= fitInvalidUint32)) codes.push('goal_precision')
  return codes.map((code) => ({ code, stepKey: step.key }))
}

/**
 * Parsing throws for a prescription that breaks the schema, before any step is expanded.
 */
const stepsOf = (prescription: EndurancePrescription) =>
  expandEnduranceSteps(EndurancePrescriptionSchema.parse(prescription))

/** What keeps a workout from being written exactly as it was planned. */
export const fitExportIssues = (prescription: EndurancePrescription): FitExportIssue[] =>
  stepsOf(prescription).flatMap(issuesOf)

/**
 * Pace takes the first target if there is one and moves the heart rate to the second; otherwise
 * the heart rate comes first.
 */
function targetFields({ paceSecondsPerKm: pace, heartRateBpm: pulse }: ExpandedEnduranceStep): FitField[] {
  // Gives undefined without a heart rate, which the fallbacks below rely on. 130 bpm is written as
  // 230.
  const pulseFrom = (first: number) =>
    pulse &&
    fitCustomTargetFields(first, TargetType.HeartRate, pulse.lower + heartRateOffset, pulse.upper + heartRateOffset)
  if (!pace) return pulseFrom(primaryTarget) ?? [fitEnumField(primaryTarget, TargetType.Open), fitIntegerField(4, 0, 4)]
  const { lower, upper } = speedsOf(pace)
  return [
    ...fitCustomTargetFields(primaryTarget, TargetType.Speed, lower, upper),
    ...(pulseFrom(secondaryTarget) ?? []),
  ]
}

/**
 * Reads just the lower end, which equals the upper one in a step that passed issuesOf. Duration
 * wins if both goals are set.
 */
function goalOf({ durationSeconds, distanceMetres }: ExpandedEnduranceStep) {
  if (durationSeconds) return { type: DurationType.Time, value: durationSeconds.lower * millisecondsInSecond }
  if (distanceMetres) return { type: DurationType.Distance, value: distanceMetres.lower * centimetresInMetre }
  return { type: DurationType.Open, value: 0 }
}

/**
 * Does no checks of its own: a range passed in directly would be written as its lower end.
 */
export function fitWorkoutStep(step: ExpandedEnduranceStep): FitField[] {
  const activity = activityLabels[step.activity]
  const goal = goalOf(step)
  return [
    fitIntegerField(254, step.index, 2),
    fitStringField(0, `${kindLabels[step.kind]}: ${activity}`),
    fitEnumField(1, goal.type),
    fitIntegerField(2, Math.round(goal.value), 4),
    fitEnumField(7, intensities[step.activity === 'rest' ? 'rest' : step.kind]),
    fitStringField(8, step.effort ? `${activity}. Effort: ${step.effort}.` : `${activity}.`),
    ...targetFields(step),
  ]
}

export function encodeFitWorkout(request: FitWorkoutRequest): Uint8Array<ArrayBuffer> {
  const { title, serialNumber } = request
  const steps = stepsOf(request.prescription)
  const issues = steps.flatMap(issuesOf)
  if (issues.length > 0) throw new RunningWorkoutExportError(issues)
  // The largest 32-bit number is allowed here but not for the timestamp, because a uint32z field
  // uses 0 as its invalid value.
  if (!Number.isInteger(serialNumber) || serialNumber < 1 || serialNumber > fitInvalidUint32)
    throw new RangeError('Use a nonzero unsigned 32-bit workout file identity.')
  const created = Math.floor((new Date(request.createdAt).getTime() - fitEpoch) / millisecondsInSecond)
  // Written as a negated condition so that NaN, from a date that can't be parsed, is refused too.
  if (!(created >= 0 && created < fitInvalidUint32))
    throw new RangeError('The export date is outside the FIT timestamp range.')

  // Each step brings its own definition under local number 2, because text lengths and target
  // fields differ between steps.
  return fitFile([
    ...fitMessage(0, GlobalMessage.FileId, [
      fitEnumField(0, workoutFileType),
      fitIntegerField(1, developmentManufacturer, 2),
      fitIntegerField(2, 0, 2),
      fitIntegerField(3, serialNumber, 4, fitBaseType.uint32z),
      fitIntegerField(4, created, 4),
    ]),
    ...fitMessage(1, GlobalMessage.Workout, [
      fitEnumField(4, runningSport),
      fitIntegerField(6, steps.length, 2),
      fitStringField(8, title),
    ]),
    ...steps.flatMap((step) => fitMessage(2, GlobalMessage.WorkoutStep, fitWorkoutStep(step))),
  ])
}

export function runningWorkoutFile(title: string, prescription: EndurancePrescription, createdAt: Date | string): File {
  // The random number can be 0, which the encoder refuses, so 1 takes its place.
  const serialNumber = crypto.getRandomValues(new Uint32Array(1))[0] || 1
  const bytes = encodeFitWorkout({ title, prescription, createdAt, serialNumber })
  const name = title.replaceAll(/[^\p{L}\p{N} -]/gu, '').trim() || 'running'
  return new File([bytes], `${name}.fit`, { type: 'application/octet-stream' })
}
