import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { totalOf } from '../movement/fieldNumbers'
import { type Training, trainings } from '../movement/trainings'
import { isImported } from '../records/recordOrigin'
import type { Workspace } from '../storage/workspace'
import type { EnduranceActivity } from './enduranceActivities'
import { pausedSecondsOf } from './activity/measuredActivity'

/** What two recordings have in common at least, of their time and of their distance, to be one activity for sure. */
const clearShare = 0.9

interface Outing extends EnduranceActivity {
  readonly start: number
  readonly end: number
}

/** Nothing for a session of several exercises, which doesn't tell when each of them was done. */
function outingOf(training: Training): Outing | undefined {
  const { at, body } = training
  const [exercise, another] = body.data.details.exercises
  if (!exercise || another || !enduranceSportForExercise(exercise.exerciseCode)) return undefined
  const seconds = (totalOf(exercise, 'duration') ?? 0) + pausedSecondsOf(body, exercise)
  // A live workout is dated by when it was opened, which may be long before the first step.
  const recorded = isImported(body) ? null : body.measured?.[exercise.number]?.span
  const [start, end] = recorded ?? [Date.parse(at), Date.parse(at) + seconds * 1000]
  return { training, exercise, start, end }
}

const share = (one: number, other: number) => Math.min(one, other) / Math.max(one, other)

function isTwin(own: Outing, imported: Outing): boolean {
  const shared = Math.min(own.end, imported.end) - Math.max(own.start, imported.start)
  if (shared <= 0 || shared < clearShare * Math.max(own.end - own.start, imported.end - imported.start)) return false
  if (isImported(own.training.body) || !isImported(imported.training.body) || imported.exercise.mergedFrom) return false
  const [sport, importedSport] = [own, imported].map(({ exercise }) => enduranceSportForExercise(exercise.exerciseCode))
  const [metres, importedMetres] = [own, imported].map(({ exercise }) => totalOf(exercise, 'distance'))
  return sport === importedSport && (!metres || !importedMetres || share(metres, importedMetres) >= clearShare)
}

/** An own recording and its import, which nobody has merged yet. */
export function areClearTwins(own: Training, imported: Training): boolean {
  const [one, other] = [own, imported].map(outingOf)
  return one !== undefined && other !== undefined && isTwin(one, other)
}

/** What every sum counts: of a clear twin the import alone, which is also what stays after a merge. */
export function withoutTwins(list: readonly Training[]): Training[] {
  const imports = list.flatMap((training) => (isImported(training.body) ? (outingOf(training) ?? []) : []))
  if (imports.length === 0) return [...list]
  return list.filter((training) => {
    const own = isImported(training.body) ? undefined : outingOf(training)
    return !own || !imports.some((imported) => isTwin(own, imported))
  })
}

/** Whether sums leave an own recording out for its import. */
export function isLeftToImport(workspace: Workspace, training: Training): boolean {
  const own = isImported(training.body) ? undefined : outingOf(training)
  if (!own) return false
  const margin = own.end - own.start
  return trainings
    .list(workspace, { from: new Date(own.start - margin).toISOString(), before: new Date(own.end).toISOString() })
    .some((other) => areClearTwins(training, other))
}
