/*
 * Sorts stage codes into known, asleep and awake, so that callers needn't list the codes
 * themselves.
 */
import { isSleepStageCode, SleepStage } from '@/contract/reads/sleepVocabulary'

export const isKnownSleepStage = (stage: unknown): stage is Exclude<SleepStage, typeof SleepStage.Unknown> =>
  isSleepStageCode(stage) && stage !== SleepStage.Unknown

/**
 * Holds unknown values so that unchecked input can be looked up; a string such as '2' doesn't
 * match the number.
 */
const asleepStages = new Set<unknown>([SleepStage.Sleeping, SleepStage.Light, SleepStage.Deep, SleepStage.Rem])

export const isAsleepStage = (stage: unknown): boolean => asleepStages.has(stage)

/** The three kinds of waking as one. */
export const collapseAwakeStage = <Stage extends SleepStage | null>(stage: Stage): Stage | typeof SleepStage.Awake =>
  stage === SleepStage.OutOfBed || stage === SleepStage.AwakeInBed ? SleepStage.Awake : stage

export const isAwakeStage = (stage: SleepStage | null): boolean => collapseAwakeStage(stage) === SleepStage.Awake
