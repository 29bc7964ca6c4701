/*
 * Remembers the minutes and pace of the last start for each exercise code, in one stored record
 * per scope. Reading checks an entry against the options offered now; writing merges it into what
 * is stored.
 */
import { z } from 'zod'
import { isMeditationExercise } from '@/contract/workouts/guidedSession'
import { deviceStorage, type StorageSource } from '@/foundation/storage/deviceStorage'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'
import {
  breathingCountOptions,
  breathingMinuteOptions,
  meditationMinuteOptions,
} from '@/foundation/timing/guidedDefaults'

const ChoiceSchema = z.object({ minutes: z.number(), pace: z.number() })
type GuidedChoice = z.infer<typeof ChoiceSchema>

/**
 * Entries stay unknown here and are parsed one by one in choice, so a malformed one does not void
 * the others.
 */
const PreferencesSchema = z.looseObject({ choices: z.record(z.string(), z.unknown()).catch({}) })

export const offeredMinutes = (code: string): readonly number[] =>
  isMeditationExercise(code) ? meditationMinuteOptions : breathingMinuteOptions

/** The length and the count with which each practice was last started. */
export class GuidedPreferences {
  private readonly stored: StoredValue<z.infer<typeof PreferencesSchema>>

  constructor(storage: StorageSource, scope: string) {
    this.stored = storedValue(`lithmore:guided:v1:${scope}`, PreferencesSchema, storage)
  }

  static forBrowser(scope: string): GuidedPreferences {
    return new GuidedPreferences(deviceStorage, scope)
  }

  choice(code: string): GuidedChoice | undefined {
    // With nothing stored this parses undefined, which fails and gives no choice. A pace of 1.25
    // counts as offered when 1.25 * 4 = 5 is among the counts.
    const { data } = ChoiceSchema.safeParse(this.stored.read()?.choices[code])
    const isOffered =
      data && offeredMinutes(code).includes(data.minutes) && breathingCountOptions.includes(data.pace * 4)
    return isOffered ? data : undefined
  }

  remember(code: string, { minutes, pace }: GuidedChoice): void {
    const before = this.stored.read()
    this.stored.write({ ...before, choices: { ...before?.choices, [code]: { minutes, pace } } })
  }
}
