/*
 * Turns recorded trainings into hangboard logs, for the recent overview and for the paged history.
 * Each hangboard exercise in a training becomes a log of its own: logOf reads the typed field
 * values into a context, expands the sets into single hangs, and adds the plan and board details
 * it can find. Values that are missing or don't fit are left out or flagged, so old or hand-typed
 * records can still be shown.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { findHangboardBoard, findHangboardHold } from '@/contract/hangboard/boards'
import { activeHands, type HangboardContext, HangboardContextSchema } from '@/contract/hangboard/context'
import type { HangboardHistoryPage, HangboardLog } from '@/contract/hangboard/hangboardingState'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import { mostHangs } from '@/contract/records/limits'
import { HangResistance } from '@/contract/records/vocabulary'
import { hangboardExerciseCode, singleGuidedExercise } from '@/contract/workouts/guidedExercises'
import { numberOf } from '../movement/fieldNumbers'
import {
  instanceIdOf,
  type RecordedExercise,
  recordOfInstance,
  type Training,
  trainingPage,
  trainings,
  trainingsByExercise,
} from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import type { Workspace } from '../storage/workspace'

/** Enough for the comparison and for the week of a programme. */
const recentSessions = 40
const onTheBoard = [trainingsByExercise.is(hangboardExerciseCode)]

/** The context that these field values tell. One typed by hand may say what no context can; that part is left out. */
export function contextOf(values: readonly FieldValue[]): HangboardContext {
  // The first match wins, so callers put the more specific values first.
  const told = (code: string) => values.find(({ fieldCode }) => fieldCode === code)?.value
  const hand = (side: string) => ({
    holdId: told(`hangboard_hold_${side}`),
    edgeMm: told(`edge_depth_${side}`),
    fingerCount: told(`finger_count_${side}`),
  })
  const resistance = told('resistance_mode')
  const parts = Object.entries({
    boardId: told('hangboard_model'),
    grip: told('grip_type'),
    arms: told('arm_configuration'),
    resistance,
    loadKg: told(resistance === HangResistance.Assisted ? 'assistance_load' : 'added_load'),
    edgeMm: told('edge_depth'),
    leftHand: hand('left'),
    rightHand: hand('right'),
  })
  // Each part is parsed on its own. One that fails has undefined as its data, which Object.assign
  // skips, so a bad grip doesn't cost the board or the load.
  return Object.assign({}, ...parts.map(([name, value]) => HangboardContextSchema.safeParse({ [name]: value }).data))
}

function logOf(
  workspace: Workspace,
  { id: recordId, at, body: { data } }: Training,
  exercise: RecordedExercise,
): HangboardLog {
  const { protocol, feedback } = exercise.hangGuide ?? {}
  // The set's own values come before those of the whole exercise and so take precedence. A missing
  // time or count becomes 0, which marks the entries as not fully known below.
  const runs = exercise.entries.map(({ values }) => ({
    seconds: numberOf(values, 'hang_duration') ?? 0,
    count: numberOf(values, 'repetitions') ?? 0,
    context: contextOf([...values, ...exercise.values]),
  }))
  // A set of 6 repetitions at 7 seconds becomes six hangs of 7 seconds. One more than mostHangs is
  // enough to notice that there are too many, without building a huge list from a mistyped count.
  const hangs = runs.flatMap(({ count, ...hang }) =>
    Array.from({ length: hang.seconds > 0 ? Math.min(count, mostHangs + 1) : 0 }, () => ({
      ...hang,
      plannedSeconds: protocol?.hang,
    })),
  )
  // The first set speaks for the whole exercise when the board and holds are named.
  const context = runs[0]?.context ?? contextOf(exercise.values)
  // A hold that isn't found becomes an empty list, which flatMap drops.
  const holds = activeHands(context).flatMap((hand) => findHangboardHold(context.boardId, context[hand]?.holdId) ?? [])
  const { planItemId } = data.details
  // Gives null too when the item is gone or its workout holds more than this one exercise, and the
  // log then names no programme.
  const planned =
    planItemId === undefined ? null : singleGuidedExercise(workspace.get(planItemKind, planItemId)?.body.workout)
  const instanceId = instanceIdOf(recordId, exercise)
  // Without a stored protocol the settings are all 0, and protocolKnown tells this apart from real
  // ones. Equal holds are named once: 20 mm on both hands gives "20 mm", while 20 and 15 give "20
  // mm / 15 mm".
  return {
    id: instanceId,
    recordId,
    instanceId,
    title: data.title,
    date: at,
    settings: protocol ?? { prepare: 0, hang: 0, rest: 0, setRest: 0, repetitions: 0, sets: 0 },
    protocolKnown: protocol !== undefined,
    entriesKnown:
      runs.length > 0 && hangs.length <= mostHangs && runs.every(({ seconds, count }) => seconds > 0 && count > 0),
    hangs: hangs.slice(0, mostHangs),
    feedback: {
      ...feedback,
      confirmed: exercise.hangGuide !== undefined,
      note: exercise.description || data.notes || undefined,
    },
    programme: planned?.prescription?.hangboarding?.programme,
    holdKind: holds[0]?.kind,
    board: findHangboardBoard(context.boardId)?.name,
    holds:
      [...new Set(holds.map(({ depthMm, label }) => (depthMm ? `${depthMm} mm` : label)))].join(' / ') || undefined,
  }
}

/**
 * A training can hold other exercises as well, and several on the hangboard, so the result has one
 * log for each of the latter.
 */
const logsOf = (workspace: Workspace, training: Training): HangboardLog[] =>
  training.body.data.details.exercises
    .filter(({ exerciseCode }) => exerciseCode === hangboardExerciseCode)
    .map((exercise) => logOf(workspace, training, exercise))

/**
 * The limit counts trainings and not logs, so the list can be longer than recentSessions.
 */
export const recentHangboardLogs = (workspace: Workspace): HangboardLog[] =>
  trainings
    .list(workspace, { where: onTheBoard, newestFirst: true, limit: recentSessions })
    .flatMap((training) => logsOf(workspace, training))

export function hangboardHistoryPage(workspace: Workspace, query: TrainingHistoryQuery): HangboardHistoryPage {
  // A query for one exercise instance is answered by way of the record that contains it.
  const record = query.instance === undefined ? query.record : recordOfInstance(query.instance)
  return trainingPage(workspace, { ...query, record }, onTheBoard, (training) => ({
    id: training.id,
    occurredAt: training.at,
    records: logsOf(workspace, training),
  }))
}
