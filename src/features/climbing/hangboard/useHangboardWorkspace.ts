/*
 * Joins the page address, the queue with the person's data and the routine being prepared into one
 * reactive object. After the first read the address is followed: a pending planned session is
 * attached, or else a saved routine or preset named there is selected. Both ways replace entry,
 * routine and plan link together and bring the address into line. Commands go out through `send`,
 * while `record` passes a finished guided session straight to the repository and then reads again.
 */
import { computed, reactive, ref, shallowRef, watch } from 'vue'
import { type LocationQueryRaw, useRouter } from 'vue-router'
import type { HangboardContext } from '@/contract/hangboard/context'
import type { HangboardPlannedSession } from '@/contract/hangboard/hangboardingState'
import { findHangboardPreset } from '@/contract/hangboard/presets'
import { hangboardRoutineFromPreset, HangboardRoutineSchema } from '@/contract/hangboard/routine'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import type { AssistantSubject } from '@/core/assistant/assistantDiscussion'
import { text } from '@/core/locale/textAccess'
import { tabStorage } from '@/foundation/storage/deviceStorage'
import { jsonClone } from '@/foundation/storage/json'
import { usePageQuery } from '@/foundation/storage/useQueryParam'
import type { MessageKey } from '@/messages/messageKey'
import { useBoardSuggestion } from './board/useBoardSuggestion'
import { hangboardView, plannedInAddress, trainQuery } from './hangboardAddress'
import { type HangboardCommand, HangboardCommandQueue, type HangboardingRepository } from './hangboardCommandQueue'
import {
  type HangboardLibraryEntry,
  hangboardRoutineTitle,
  presetOrFirst,
  savedHangboardRoutines,
  savedPrefix,
} from './hangboardLibrary'

function successMessage({ kind, input }: HangboardCommand): MessageKey | undefined {
  if (kind === 'programme')
    return input.action === 'end' ? 'hangboarding.programmeEnded' : 'hangboarding.programmeSaved'
  if (kind === 'boards') return undefined
  // Only `routine` and `schedule` get this far; a further kind would be given the message of a
  // planned session unless it is handled above.
  return kind === 'routine' ? 'hangboarding.routineSaved' : 'hangboarding.sessionPlanned'
}

/** What the tabs share: the person's data with its one pending write, and the routine that is being prepared. */
export function useHangboardWorkspace(repository: HangboardingRepository, storageKey: string) {
  const router = useRouter()
  const { query } = usePageQuery()
  const queue = new HangboardCommandQueue(repository, storageKey, tabStorage)
  const status = ref<MessageKey>()
  /** Where the routine came from; edits change only the routine. */
  const entry = shallowRef<HangboardLibraryEntry>(presetOrFirst())
  // A shallow ref notices only a new object, so an edit has to replace the routine, as
  // `setContext` does; changing a field in place would update nothing.
  const routine = shallowRef(hangboardRoutineFromPreset(entry.value))
  const plannedId = ref<number>()
  /** Counts the routines that the person has chosen. */
  const selections = ref(0)
  const setContext = (context: HangboardContext) => (routine.value = { ...routine.value, context })
  const board = useBoardSuggestion(() => routine.value.context, setContext)

  const view = computed(() => hangboardView(query.value))
  const boards = computed(() => queue.data?.preferences.boards ?? [])
  const saved = computed(() => savedHangboardRoutines(queue.data))
  const title = computed(() => hangboardRoutineTitle(entry.value, text))
  const isValid = computed(() => HangboardRoutineSchema.safeParse(routine.value).success)
  // Compared as text, since the address gives a string and `plannedId` holds a number.
  const plannedSession = (id: string | number | undefined) =>
    queue.data?.sessions.find(({ plan }) => String(plan.plannedExerciseInstanceId) === String(id))
  /** Always from the newest read: with an older state version the record would be refused for ever. */
  const planned = computed(() => plannedSession(plannedId.value))

  const subject = computed((): AssistantSubject => ({
    kind: 'hangboarding',
    context: JSON.stringify({
      routine: entry.value.title,
      setup: routine.value,
      availableBoards: boards.value,
      programme: queue.data?.programme,
      plan: planned.value?.plan,
      recentRecordIds: queue.data?.records.slice(0, 6).map(({ recordId, id }) => recordId ?? id),
    }),
  }))

  const train = (named: LocationQueryRaw, replace = false) =>
    router.push({ query: trainQuery(query.value, named), replace })

  /** `restored` is for a routine that the address names already. */
  async function select(chosen: HangboardLibraryEntry, restored = false): Promise<void> {
    // Read before the routine is replaced, so that the board in use carries over to the next one;
    // without one, the first of the person's boards is taken.
    const carriedBoard = routine.value.context.boardId ?? boards.value[0]
    routine.value = hangboardRoutineFromPreset(chosen)
    entry.value = { ...chosen, ...hangboardRoutineFromPreset(chosen) }
    // Without this, a record of the newly chosen routine would go out with the link of the planned
    // session.
    plannedId.value = undefined
    status.value = undefined
    // An open proposal was made for the replaced routine, so it goes before a new one is made. A
    // routine that names its own board gets no proposal.
    board.cancel()
    if (carriedBoard && !routine.value.context.boardId) board.choose(carriedBoard)
    const { id } = chosen
    // The entry `saved:7` is named by both `routineId=7` and `session=saved:7`, a preset by
    // `session` alone; spreading `false` adds nothing.
    await train(
      { ...(id.startsWith(savedPrefix) && { routineId: id.slice(savedPrefix.length) }), session: id },
      restored,
    )
    if (!restored) selections.value += 1
  }

  function attach({ plan, title: plannedTitle, setup }: HangboardPlannedSession): void {
    const id = plan.plannedExerciseInstanceId
    const { templateId, context } = setup
    entry.value = { ...presetOrFirst(templateId), id: `planned:${id}`, title: plannedTitle, templateId }
    // A copy of its own, so the routine shares no objects with the data held by the queue.
    routine.value = jsonClone(setup)
    plannedId.value = id
    // An address with the short key `planned` does not count as naming the session, so it is
    // rewritten to the long one.
    const isNamed = query.value.plannedExerciseInstanceId === String(id) && view.value === 'train'
    // In place of the link that led here, or the way back would lead here again.
    if (!isNamed) void train({ plannedExerciseInstanceId: String(id) }, true)
    board.cancel()
    if (context.boardId) board.choose(context.boardId)
  }

  function followAddress(): void {
    const { routineId, session } = query.value
    const due = plannedSession(plannedInAddress(query.value))
    // A session that is no longer pending is passed over, and the search goes on with the routine
    // named in the address.
    if (due?.status === PlanItemStatus.Pending) return attach(due)
    // `routineId` goes before `session`: if the saved routine no longer exists, no preset is put
    // in its place. `session` counts only on the training tab.
    const named =
      typeof routineId === 'string'
        ? saved.value.find(({ id }) => id === savedPrefix + routineId)
        : view.value === 'train' && findHangboardPreset(session?.toString())
    if (named) void select(named, true)
  }
  // Planned sessions and saved routines are unknown until the first read. `once` keeps later reads
  // from replacing what the person has chosen since.
  watch(() => queue.data !== null, followAddress, { once: true })
  // Serves links followed while the page is already open. When the id leaves the address no
  // session is found, and the routine stays as it is.
  watch(
    () => plannedInAddress(query.value),
    (id) => {
      const session = plannedSession(id)
      if (session) attach(session)
    },
  )

  /** Without a command, the pending one goes out again. */
  async function send(command?: HangboardCommand): Promise<boolean> {
    // The pending command goes before a new one, which is then not sent at all; the result and the
    // message belong to the command that went out.
    const sent = queue.pending ?? command
    if (!sent || queue.busy) return false
    status.value = undefined
    const isDone = await queue.execute(sent)
    if (isDone) status.value = successMessage(sent)
    return isDone
  }

  // A warm-up carries no link, so recording it leaves the planned session open for the main part.
  const planOf = (isWarmup: boolean) => (isWarmup ? undefined : planned.value?.plan)

  async function record(request: GuidedSessionRequest, isWarmup: boolean) {
    try {
      // Without `await` the `finally` block would start its read before the record had been
      // answered.
      return await repository.record({ request, plan: planOf(isWarmup) })
    } finally {
      // Also after a failure: the read brings the newest state version, with which another try can
      // succeed.
      await queue.refresh()
    }
  }

  function leaveRecordedPlan(): void {
    // A planned session that the newest read no longer contains is let go as well, since only a
    // pending one is kept.
    if (plannedId.value === undefined || planned.value?.status === PlanItemStatus.Pending) return
    plannedId.value = undefined
    void train({}, true)
  }

  // `reactive` unwraps the refs, so users read `workspace.title` without `.value`; taking a field
  // out by destructuring gives its value at that moment.
  return reactive({
    // A getter keeps the class's own type, which `reactive` would flatten.
    queue: computed(() => queue),
    status,
    entry,
    routine,
    selections,
    board,
    view,
    boards,
    saved,
    title,
    isValid,
    canStart: computed(() => isValid.value && !board.pending && !queue.blocked),
    planned,
    subject,
    setContext,
    select,
    send,
    planOf,
    record,
    leaveRecordedPlan,
  })
}

export type HangboardWorkspace = ReturnType<typeof useHangboardWorkspace>
