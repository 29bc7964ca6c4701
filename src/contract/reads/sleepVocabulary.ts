export const SleepStage = {
  Unknown: 0,
  Awake: 1,
  Sleeping: 2,
  OutOfBed: 3,
  Light: 4,
  Deep: 5,
  Rem: 6,
  AwakeInBed: 7,
} as const
export type SleepStage = (typeof SleepStage)[keyof typeof SleepStage]

const stageCodes = new Set<unknown>(Object.values(SleepStage))
export const isSleepStageCode = (value: unknown): value is SleepStage => stageCodes.has(value)

/** What makes the measurement of a night doubtful. */
export const SleepIssue = {
  IncompleteStages: 'incomplete_stages',
  ConflictingStages: 'conflicting_stages',
  DurationMismatch: 'duration_mismatch',
  MixedDevices: 'mixed_devices',
  LongPeriod: 'long_period',
} as const
export type SleepIssue = (typeof SleepIssue)[keyof typeof SleepIssue]

/** Whether a sleep's duration is that of the whole session or only the time asleep. */
export const SleepDurationKind = { Session: 'session', Asleep: 'asleep' } as const
export type SleepDurationKind = (typeof SleepDurationKind)[keyof typeof SleepDurationKind]
