/*
 * Gathers what the hangboard page shows from the workspace: preferences, saved routines, the
 * programme, recent logs and planned sessions. Most parts come ready from their own modules, while
 * the planned sessions are worked out here. Plan items with a hangboard exercise are found through
 * an index, and each such exercise is turned into a routine, whichever way it was planned. One
 * that yields no valid routine is left out.
 */
import { HangboardContextSchema } from '@/contract/hangboard/context'
import type { HangboardingState, HangboardPlannedSession } from '@/contract/hangboard/hangboardingState'
import type { HangboardPreferences } from '@/contract/hangboard/programmes'
import { type HangboardRoutine, HangboardRoutineSchema } from '@/contract/hangboard/routine'
import type { PlannedExercise } from '@/contract/sync/planItem'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { guidedDefaults } from '@/foundation/timing/guidedDefaults'
import { numberOf } from '../movement/fieldNumbers'
import { planItemKind, type StoredPlanItem } from '../plans/plans'
import { savedRoutines } from '../routines/savedRoutines'
import { recordIndex } from '../storage/recordIndex'
import { kind, type Workspace } from '../storage/workspace'
import { contextOf, recentHangboardLogs } from './hangboardLogs'
import { hangboardProgramme } from './hangboardProgramme'

export const hangboardPreferencesKind = kind<HangboardPreferences>('hangboard_preferences')
export const hangboardPreferences = (workspace: Workspace): HangboardPreferences =>
  workspace.setting(hangboardPreferencesKind) ?? { boards: [] }

/**
 * Sessions are listed from 30 days ago on, with no upper date, so that those still to come are
 * included.
 */
const lookBackMilliseconds = 30 * dayMilliseconds
const mostSessions = 100

const hangsOf = ({ workout }: StoredPlanItem): PlannedExercise[] =>
  (workout?.blocks ?? []).flatMap(({ exercises }) =>
    exercises.filter(({ exerciseCode }) => exerciseCode === hangboardExerciseCode),
  )

/**
 * Indexes each plan item under the codes of its hangboard exercises, so items without one are
 * never read by the query in `plannedSessions`.
 */
const planItemsOnBoard = recordIndex(planItemKind, 'hangboard', (item) =>
  hangsOf(item).map(({ exerciseCode }) => exerciseCode),
)

/** What was planned elsewhere than on the hangboard's page brings its fields, or nothing, in place of a routine. */
function routineOf({ prescription, hangboard }: PlannedExercise): HangboardRoutine | undefined {
  if (prescription?.hangboarding) return prescription.hangboarding
  const values = [...(prescription?.entries?.[0]?.values ?? []), ...(prescription?.values ?? [])]
  const usual = guidedDefaults(hangboardExerciseCode)
  // Each number comes from the first source that has it: the exercise's own hangboard fields, then
  // the prescription, then the usual defaults. A `rest` of 0 is kept by `??`, whereas `||` takes a
  // prescribed rest of 0 as not given and falls back to the usual rest between sets.
  const settings = {
    prepare: hangboard?.prepareSeconds ?? usual.prepare,
    hang: hangboard?.hangSeconds ?? numberOf(values, 'hang_duration') ?? usual.hang,
    rest: hangboard?.restSeconds ?? numberOf(values, 'rest_duration') ?? usual.rest,
    setRest: hangboard?.setRestSeconds ?? (prescription?.restSeconds || usual.setRest),
    repetitions: hangboard?.repetitions ?? numberOf(values, 'repetitions') ?? usual.repetitions,
    sets: hangboard?.sets ?? prescription?.entries?.length ?? usual.sets,
  }
  const context = HangboardContextSchema.safeParse(hangboard).data ?? contextOf(values)
  // Undefined when the numbers break the schema's rules, which makes `plannedSessions` skip this
  // exercise without failing the whole page.
  return HangboardRoutineSchema.safeParse({ settings, context }).data
}

function plannedSessions(workspace: Workspace): HangboardPlannedSession[] {
  const from = new Date(workspace.now.getTime() - lookBackMilliseconds).toISOString()
  const where = [planItemsOnBoard.is(hangboardExerciseCode)]
  return workspace.list(planItemKind, { where, from, limit: mostSessions }).flatMap(({ id, at, body }) =>
    hangsOf(body).flatMap((exercise) => {
      const setup = routineOf(exercise)
      const { title, status, stateVersion } = body
      // Recording a session sends this back, and a state version that no longer matches is
      // refused.
      const plan = {
        planItemId: id,
        stateVersion,
        plannedExerciseInstanceId: Number(exercise.plannedExerciseInstanceId),
      }
      return setup ? { plan, title, status, scheduledAt: at, setup } : []
    }),
  )
}

export const readHangboarding = (workspace: Workspace): HangboardingState => ({
  preferences: hangboardPreferences(workspace),
  routines: savedRoutines(workspace).filter(({ exercises }) => exercises[0]?.prescription.hangboarding),
  programme: hangboardProgramme(workspace),
  records: recentHangboardLogs(workspace),
  sessions: plannedSessions(workspace),
})
