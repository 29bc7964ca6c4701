/*
 * Maps the codes of sleep stages, issues, baseline states and duration kinds to message keys, and
 * stages also to colours. The tables are typed as full records, so a new code does not compile
 * until it has an entry. Stages are read through `lookOf`, which also accepts values that are no
 * known code.
 */
import type { SleepBaselineState } from '@/contract/reads/sleep'
import { isSleepStageCode, SleepDurationKind, type SleepIssue, SleepStage } from '@/contract/reads/sleepVocabulary'
import type { MessageKey } from '@/messages/messageKey'

/**
 * Being awake, awake in bed and out of bed have labels of their own but share one colour.
 */
const stageLooks: Readonly<Record<SleepStage, { readonly label: MessageKey; readonly color: string }>> = {
  [SleepStage.Unknown]: { label: 'sleep.stages.unknown', color: 'var(--control-line)' },
  [SleepStage.Awake]: { label: 'sleep.stages.awake', color: 'var(--sleep-awake)' },
  [SleepStage.Sleeping]: { label: 'sleep.stages.sleeping', color: 'var(--sleep-unstaged)' },
  [SleepStage.OutOfBed]: { label: 'sleep.stages.outOfBed', color: 'var(--sleep-awake)' },
  [SleepStage.Light]: { label: 'sleep.stages.light', color: 'var(--sleep-light)' },
  [SleepStage.Deep]: { label: 'sleep.stages.deep', color: 'var(--sleep-deep)' },
  [SleepStage.Rem]: { label: 'sleep.stages.rem', color: 'var(--sleep-rem)' },
  [SleepStage.AwakeInBed]: { label: 'sleep.stages.awakeInBed', color: 'var(--sleep-awake)' },
}

/**
 * Takes `unknown` because a stage may be a code that this table lacks; such a value looks like the
 * unknown stage instead of failing on a missing entry.
 */
const lookOf = (stage: unknown) => stageLooks[isSleepStageCode(stage) ? stage : SleepStage.Unknown]

export const sleepStageLabelKey = (stage: unknown): MessageKey => lookOf(stage).label
export const sleepStageColor = (stage: unknown): string => lookOf(stage).color

/** Of a night's issues, the one with the lowest number is told. */
export const sleepIssueLabels: Readonly<Record<SleepIssue, { readonly key: MessageKey; readonly priority: number }>> = {
  conflicting_stages: { key: 'sleep.overview.issues.conflicting_stages', priority: 0 },
  mixed_devices: { key: 'sleep.overview.issues.mixed_devices', priority: 1 },
  long_period: { key: 'sleep.overview.issues.long_period', priority: 2 },
  duration_mismatch: { key: 'sleep.overview.issues.duration_mismatch', priority: 3 },
  incomplete_stages: { key: 'sleep.overview.issues.incomplete_stages', priority: 4 },
}

/**
 * A baseline that was used needs no remark, hence the null. Callers must handle it before they ask
 * for a text.
 */
export const heartRateStatusLabels: Readonly<Record<SleepBaselineState, MessageKey | null>> = {
  used: null,
  sparse: 'sleepScore.heartRateStatus.sparse',
  building_baseline: 'sleepScore.heartRateStatus.building_baseline',
}

/**
 * Only a duration of kind `Asleep` may be called sleep; any other kind is labelled as the length
 * of the session.
 */
export const durationKindLabelKey = (kind: SleepDurationKind): MessageKey =>
  kind === SleepDurationKind.Asleep ? 'sleep.recordedAsleep' : 'sleep.sessionDuration'
