import { TrainingLoadBand, TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { MovementVisualization } from '@/contract/records/movementVisualization'
import { exercisePath, paths } from '@/contract/sync/paths'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import type { MessageKey } from '@/messages/messageKey'
import { movementSectionLink } from '../routes'

/** The kinds of training that each training-status card shows. */
export const trainingStatusCardKinds = Object.freeze({
  training_status: Object.values(TrainingStatusKind),
  endurance_status: [TrainingStatusKind.Endurance],
  strength_status: [TrainingStatusKind.Strength],
  hangboard_status: [TrainingStatusKind.Hangboard],
  climbing_status: [TrainingStatusKind.Climbing],
} as const satisfies Readonly<Record<string, readonly TrainingStatusKind[]>>)
export type TrainingStatusCardCode = keyof typeof trainingStatusCardKinds

export const trainingStatusCardTitles: Readonly<Record<TrainingStatusCardCode, MessageKey>> = Object.freeze({
  training_status: 'trainingStatus.title',
  endurance_status: 'trainingStatus.enduranceTitle',
  strength_status: 'trainingStatus.strengthTitle',
  hangboard_status: 'trainingStatus.hangboardTitle',
  climbing_status: 'trainingStatus.climbingTitle',
})

interface TrainingStatusSport {
  readonly label: MessageKey
  readonly icon: NavigationIconName
  /** Divides the service's load amounts for display. */
  readonly scale: number
  readonly method: MessageKey
  readonly linkText: MessageKey
  readonly link: string
}

export const trainingStatusSports: Readonly<Record<TrainingStatusKind, TrainingStatusSport>> = Object.freeze({
  endurance: {
    label: 'trainingStatus.endurance',
    icon: 'movement',
    scale: 60,
    method: 'trainingStatus.enduranceMethod',
    linkText: 'trainingStatus.enduranceProgress',
    link: movementSectionLink('sessions'),
  },
  strength: {
    label: 'trainingStatus.strength',
    icon: 'exercises',
    scale: 1,
    method: 'trainingStatus.strengthMethod',
    linkText: 'trainingStatus.muscles',
    link: paths.recovery,
  },
  climbing: {
    label: 'trainingStatus.climbing',
    icon: 'climbing',
    scale: 60,
    method: 'trainingStatus.climbingMethod',
    linkText: 'trainingStatus.climbingProgress',
    link: exercisePath('climbing'),
  },
  hangboard: {
    label: 'trainingStatus.hangboard',
    icon: 'hangboarding',
    scale: 60,
    method: 'trainingStatus.hangboardMethod',
    linkText: 'trainingStatus.hangboardProgress',
    link: exercisePath(hangboardExerciseCode),
  },
})

/** From much less than usual to much more. */
export const trainingStatusBands: Readonly<Record<TrainingLoadBand, MessageKey>> = Object.freeze({
  [TrainingLoadBand.MuchLess]: 'trainingStatus.band.muchLess',
  [TrainingLoadBand.Less]: 'trainingStatus.band.less',
  [TrainingLoadBand.Usual]: 'trainingStatus.band.usual',
  [TrainingLoadBand.More]: 'trainingStatus.band.more',
  [TrainingLoadBand.MuchMore]: 'trainingStatus.band.muchMore',
})

export const trainingStatusBandLabels = (text: TextFunction): string[] =>
  Object.values(trainingStatusBands).map((key) => text(key))

export const isTrainingStatusCard = (code: string): code is TrainingStatusCardCode =>
  Object.hasOwn(trainingStatusCardKinds, code)

interface KnownStatus {
  readonly kind: TrainingStatusKind
  readonly activity: { readonly sessions: number }
  readonly progress: object | null
}

export const hasTrainingStatusActivity = ({ activity, progress }: Omit<KnownStatus, 'kind'>): boolean =>
  activity.sessions > 0 || progress !== null

/** Whether a training-status card has anything to show. */
export function hasTrainingStatusCard(
  status: { readonly statuses: readonly KnownStatus[] } | null | undefined,
  code: string,
): boolean {
  if (!isTrainingStatusCard(code)) return false
  const kinds: readonly TrainingStatusKind[] = trainingStatusCardKinds[code]
  return status?.statuses.some((entry) => kinds.includes(entry.kind) && hasTrainingStatusActivity(entry)) ?? false
}

/** Strength and hangboard progress are shown by the one view of exercise progress. */
export const progressVisualization = (visualization: MovementVisualization): MovementVisualization =>
  visualization === 'strength' || visualization === 'hangboard' ? 'exercise_progress' : visualization

type NumberFormatting = Pick<Formatter, 'number'>

/** Small amounts need their fraction, larger ones are easier to read without. */
export const formatScaledNumber = (value: number, formatting: NumberFormatting): string =>
  formatting.number(value, { maximumFractionDigits: value > 0 && value < 10 ? 1 : 0 })

export const formatTrainingStatusAmount = (
  kind: TrainingStatusKind,
  amount: number,
  formatting: NumberFormatting,
): string => formatScaledNumber(amount / trainingStatusSports[kind].scale, formatting)
