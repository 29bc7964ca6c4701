import { isSleepStageCode, SleepStage } from '@/contract/reads/sleep'

export const isKnownSleepStage = (stage: unknown): stage is Exclude<SleepStage, typeof SleepStage.Unknown> =>
  isSleepStageCode(stage) && stage !== SleepStage.Unknown

const asleepStages = new Set<unknown>([SleepStage.Sleeping, SleepStage.Light, SleepStage.Deep, SleepStage.Rem])

export const isAsleepStage = (stage: unknown): boolean => asleepStages.has(stage)
