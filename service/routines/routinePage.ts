/*
 * Answers reads of a person's routines: one by its id, or a searched list of saved routines cut
 * into pages, with the ready-made ones beside it. Both kinds of answer can also carry the exercise
 * catalogue. Paging keeps no state: the cursor is the sort key of the last routine handed out, and
 * the next page takes what compares less, which relies on the list being ordered by last change,
 * newest first.
 */
import { exerciseSearchNames, matchesSearch } from '@/contract/exercises/exerciseSearch'
import type { RoutinePage, RoutineQuery } from '@/contract/workouts/routinePage'
import { builtinRoutines } from '../catalogue/builtinRoutines'
import { personExercises } from '../catalogue/personExercises'
import { recordingSchemas } from '../catalogue/recordingSchemas'
import { trainingsByExercise } from '../movement/trainings'
import type { Workspace } from '../storage/workspace'
import { savedRoutine, savedRoutines } from './savedRoutines'

const routinesOnAPage = 30

export function routinePage(workspace: Workspace, query: RoutineQuery): RoutinePage {
  const catalogue = query.catalogue === 'true' ? { catalogue: routineCatalogue(workspace) } : {}
  // An id overrules scope, search and cursor. An unknown one gives an empty list, not a refusal.
  if (query.routineId !== undefined) {
    const routine = savedRoutine(workspace, query.routineId)
    return { routines: routine ? [routine] : [], builtIns: [], nextCursor: null, ...catalogue }
  }
  const { scope = 'all', search = '', builtInCode } = query
  const exercises = personExercises(workspace)
  // An exercise that the person's catalogue lacks adds no names, so its routine can still be found
  // by title.
  const matches = (routine: { exercises: readonly { exerciseCode: string }[] }, titles: readonly string[]) => {
    const names = routine.exercises.flatMap(({ exerciseCode }) => {
      const exercise = exercises.get(exerciseCode)
      return exercise ? exerciseSearchNames(exercise) : []
    })
    return matchesSearch(search, [...titles, ...names])
  }

  const saved =
    scope === 'builtin' ? [] : savedRoutines(workspace).filter((routine) => matches(routine, [routine.title]))
  const builtIns = builtinRoutines(workspace.person().locale).filter(
    (routine) =>
      (builtInCode === undefined || routine.code === builtInCode) &&
      matches(routine, [routine.title, routine.metadata.translations.de.title]),
  )
  // Ready-made routines are not paged: they come whole beside any page of saved ones.
  return { ...routinesAfter(saved, query.after), builtIns: scope === 'mine' ? [] : builtIns, ...catalogue }
}

/** One page of routines that are in the order of `savedRoutines`. */
export function routinesAfter(
  saved: RoutinePage['routines'],
  after: string | undefined,
): Pick<RoutinePage, 'routines' | 'nextCursor'> {
  // Compares text, which is why the id in the cursor is padded: unpadded, 9 would sort after 10.
  // The routine behind the cursor may be gone by now without upsetting the page.
  const rest = after === undefined ? saved : saved.filter((routine) => cursorOf(routine) < after)
  const routines = rest.slice(0, routinesOnAPage)
  const last = routines.at(-1)
  // With 31 routines left, the page holds 30 and the cursor names the 30th; with exactly 30 it is
  // null.
  return { routines, nextCursor: last && rest.length > routines.length ? cursorOf(last) : null }
}

/** Later changes compare greater, also for two routines of the same instant. */
const cursorOf = ({ updatedAt, routineId }: RoutinePage['routines'][number]) =>
  `${updatedAt} ${String(routineId).padStart(12, '0')}`

function routineCatalogue(workspace: Workspace): NonNullable<RoutinePage['catalogue']> {
  const latest = workspace.latestOfEach(trainingsByExercise)
  return {
    exercises: [...personExercises(workspace).values()].flatMap(
      ({ code, label, domain, schema, entryKind, variants = [] }) =>
        schema
          ? {
              exerciseCode: code,
              label,
              domainCode: domain,
              schemaCode: schema.code,
              entryKind,
              lastUsedAt: latest.get(code)?.at,
              variants: variants.map((variant) => ({ code: variant.code, label: variant.label })),
            }
          : [],
    ),
    schemas: recordingSchemas(workspace.person().locale).map(({ code, fields }) => ({
      schemaCode: code,
      fields: fields.map(({ code: fieldCode, description: _description, ...field }) => ({ fieldCode, ...field })),
    })),
  }
}
