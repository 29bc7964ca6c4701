/*
 * Sums up recorded hangboard logs, picks those that may be set side by side, and turns a log into
 * a library entry. The logs have to come newest first, since the comparison takes the first usable
 * key and the first matches.
 */
import type { HangboardLog } from '@/contract/hangboard/hangboardingState'
import { hangboardComparabilityKey } from '@/contract/hangboard/holdSwitching'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { sum } from '@/foundation/numbers/statistics'
import { jsonEqual } from '@/foundation/storage/json'
import { type HangboardLibraryEntry, presetOrFirst, recordPrefix } from '../hangboardLibrary'

const mostCompared = 8

export const hangSeconds = ({ hangs }: Pick<HangboardLog, 'hangs'>): number => sum(hangs.map(({ seconds }) => seconds))

export function hangSummary(logs: readonly HangboardLog[], text: TextFunction): string {
  // One incomplete log would make the total too low, so no number is given at all. A missing flag
  // counts as known.
  if (logs.some(({ entriesKnown }) => entriesKnown === false)) return text('hangboarding.hangsUnknown')
  const hangs = logs.flatMap((log) => log.hangs)
  return text('hangboarding.actualHangs', { count: hangs.length, seconds: hangSeconds({ hangs }) })
}

/** The newest log that can be compared, with those of the same holds, load and timing; the oldest first. */
export function recentProtocolSessions(logs: readonly HangboardLog[]): HangboardLog[] {
  const keys = logs.map(hangboardComparabilityKey)
  const newest = keys.find((key) => key !== undefined)
  // The test of `newest` matters when no log is comparable: without it, logs lacking a key would
  // match each other as `undefined`.
  return logs
    .filter((_, index) => newest && keys[index] === newest)
    .slice(0, mostCompared)
    .reverse()
}

/**
 * The length is checked because `every` also holds for an empty list.
 */
export const isSingleProtocolSession = ({ protocolKnown, entriesKnown, hangs }: HangboardLog): boolean =>
  protocolKnown === true &&
  entriesKnown !== false &&
  hangs.length > 0 &&
  hangs.every(({ context }) => jsonEqual(context, hangs[0]?.context))

/**
 * The first hang's context stands for all of them, which is true only of logs that pass
 * `isSingleProtocolSession`.
 */
export const entryFromLog = ({ id, title, settings, hangs }: HangboardLog): HangboardLibraryEntry => ({
  ...presetOrFirst(),
  id: `${recordPrefix}${id}`,
  title,
  settings,
  context: hangs[0]?.context ?? {},
})
