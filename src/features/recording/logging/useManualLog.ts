/*
 * Holds the form for writing down a past session and takes it from its start questions to a saved
 * record. begin loads a draft for every selection, replaces the whole form and asks the start
 * stages; add appends exercises to the open form; submit asks the save stages, builds one
 * recording from the drafts and sends it through useCommand. Tickets from one shared Latest are
 * checked after the waits, so an answer for a form that was left or replaced is dropped. A further
 * session needs begin first, since form.saved blocks submit until then.
 */
import { computed, onScopeDispose, reactive, ref } from 'vue'
import type { ExerciseRecording } from '@/contract/exercises/exerciseRecords'
import { SessionDomain } from '@/contract/records/timelineEntity'
import type { ExercisePickerOption } from '@/features/library/picker/exercisePickerList'
import { Latest } from '@/foundation/async/latest'
import { useCommand } from '@/foundation/async/useCommand'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { useListEditor } from '@/foundation/kit/forms/useListEditor'
import { isClimbingKind } from '../fields/entryRules'
import { useRecordCelebration } from '../recorded/recordCelebration'
import { type AfterSave, SessionFlow, SessionStagePhase, type SessionStageSubject } from '../stages/sessionStage'
import { type LoggedExercise, type RecordingCommand, recordingCommand } from './recordingCommand'
import {
  draftFromSelection,
  draftStageExercise,
  type LoadPrevious,
  type RecordingDefinition,
  type RecordingSelection,
} from './recordingDraft'

export interface RecordingAnswer {
  readonly recordId: number
}

/** What logging by hand needs of the account. */
export interface ManualLogPort {
  loadPrevious?: LoadPrevious
  /**
   * offerChoices does nothing without this loader, and add does nothing without loadExercise.
   */
  loadOptions?: () => Promise<readonly ExercisePickerOption[]>
  loadExercise?: (exerciseCode: string) => Promise<RecordingDefinition>
  save: (command: ExerciseRecording) => Promise<RecordingAnswer>
  timezone?: string
  now?: () => string | number
}

export interface ManualLogSetup extends ManualLogPort {
  sessionTitle?: string
  /** The recorded session that the exercises join. */
  recordId?: number
  domain?: SessionDomain
}

interface ManualLogScreen {
  /**
   * False stops what was going on: begin reports that the form is not to be shown, and review
   * keeps submit from saving. After add the answer is ignored, and the added exercises stay.
   */
  ask(phase: SessionStagePhase, subject: SessionStageSubject): Promise<boolean>
  /**
   * Handed to the save stages as a bare function, so it must not rely on `this`.
   */
  celebrate(): void
  /** Settles when the person has seen what they climbed. */
  showClimbs?(exercises: readonly LoggedExercise[], sessionSeconds: number | undefined): Promise<void>
  onSaved(answer: RecordingAnswer): void
}

/** A past session while it is being written down, from its first questions to its record. */
export function useManualLog(setup: Readonly<ManualLogSetup>, screen: ManualLogScreen) {
  const celebration = useRecordCelebration()
  const visits = new Latest()
  onScopeDispose(() => visits.dispose())

  const now = () => zonedDateAndTime(setup.now?.() ?? Date.now(), setup.timezone)
  // Has to list all the form's members, because begin resets the form by assigning a fresh copy
  // over it. A member left out here would carry its value into the next session.
  const blank = () => ({
    ...now(),
    latest: now(),
    duration: '',
    title: '',
    adding: false,
    addFailed: false,
    saved: false,
  })
  const form = reactive(blank())
  const exercises = ref<LoggedExercise[]>([])
  const list = useListEditor<LoggedExercise>(
    () => exercises.value,
    (changed) => (exercises.value = changed),
  )
  const domain = computed(() => setup.domain ?? SessionDomain.Movement)

  const draftsSignature = () => JSON.stringify(exercises.value.map(({ draft }) => draft))
  // Date, time and title are not part of it, so isTouched answers for the drafts and the duration
  // only.
  const signature = () => draftsSignature() + form.duration
  let untouched = ''
  let reviewed:
    { readonly drafts: string; readonly afterSave: readonly AfterSave[]; readonly foreground: boolean } | undefined

  const command = useCommand((recording: RecordingCommand, requestId) => setup.save({ ...recording, requestId }), {
    async onSaved(answer, { durationSeconds }) {
      // Taken before the wait below, because a begin in the meantime sets reviewed to undefined
      // and the callbacks would be lost.
      const afterSave = reviewed?.afterSave ?? []
      leave()
      form.saved = true
      if (!reviewed?.foreground && exercises.value.some(({ draft }) => isClimbingKind(draft.entryKind)))
        await screen.showClimbs?.(exercises.value, durationSeconds)
      // Exercises that join a recorded session are not celebrated again. The celebration is not
      // awaited, so the screen hears of the save at once.
      if (setup.recordId === undefined && domain.value !== SessionDomain.Mindfulness)
        void celebration?.celebrate(answer.recordId)
      screen.onSaved(answer)
      for (const callback of afterSave) callback(answer.recordId)
    },
  })

  const subjectOf = (logged: readonly LoggedExercise[]): SessionStageSubject => ({
    flow: SessionFlow.Log,
    domain: domain.value,
    exercises: logged.map(({ selection, draft }) => draftStageExercise(selection, draft)),
  })

  // The random key tells two entries of the same exercise apart.
  const logged = async (selection: RecordingSelection): Promise<LoggedExercise> => ({
    key: crypto.randomUUID(),
    selection,
    draft: reactive(await draftFromSelection(selection, setup.loadPrevious)),
  })

  /** Whether the form is to be shown. Fails when last time's sets can't be read. */
  async function begin(selections: readonly RecordingSelection[], isWanted: () => boolean): Promise<boolean> {
    const visit = visits.take()
    const chosen = await Promise.all(selections.map(logged))
    // Nothing has been changed up to here, so a failed or outdated load leaves the form as it was.
    if (!visit.current || !isWanted()) return false
    list.removal.clear()
    command.reset()
    Object.assign(form, blank())
    exercises.value = chosen
    reviewed = undefined
    const goOn = await screen.ask(SessionStagePhase.Start, subjectOf(chosen))
    // Taken after the start stages, so what they changed in the drafts does not count as touched.
    untouched = signature()
    return goOn && visit.current && isWanted()
  }

  function leave(): void {
    visits.cancel()
    list.removal.clear()
  }

  /** One load at a time for adding exercises; what it answers counts only while the form is the same. */
  async function whileAdding<Result>(load: () => Promise<Result>, use: (result: Result) => unknown): Promise<void> {
    // A second call is dropped, not queued. form.adding stays true until `use` has settled too,
    // which for add means that the start stages are answered.
    if (form.adding || command.pending) return
    const visit = visits.join()
    Object.assign(form, { adding: true, addFailed: false })
    try {
      const result = await load()
      if (visit.current) await use(result)
    } catch {
      // An outdated visit leaves the flags alone, as they belong to another form by then.
      if (visit.current) form.addFailed = true
    } finally {
      if (visit.current) form.adding = false
    }
  }

  async function offerChoices(show: (options: readonly ExercisePickerOption[]) => void): Promise<void> {
    if (setup.loadOptions) await whileAdding(setup.loadOptions, show)
  }

  async function add(choices: readonly ExercisePickerOption[], onAdded: () => void): Promise<void> {
    const { loadExercise } = setup
    if (!loadExercise) return
    await whileAdding(
      () =>
        Promise.all(choices.map(async (choice) => logged({ ...(await loadExercise(choice.exerciseCode)), ...choice }))),
      (added) => {
        // The exercises join the list before the stages are asked, and only the new ones are asked
        // about. If one of the chosen definitions fails to load, none is added.
        exercises.value = [...exercises.value, ...added]
        onAdded()
        return screen.ask(SessionStagePhase.Start, subjectOf(added))
      },
    )
  }

  /** The save stages are asked again only when a draft has changed since they were answered. */
  async function review(): Promise<boolean> {
    // Sending again after a failed save finds the same drafts here and goes straight on.
    if (reviewed?.drafts === draftsSignature()) return true
    const visit = visits.join()
    const afterSave: AfterSave[] = []
    let foreground = false
    const goOn = await screen.ask(SessionStagePhase.Save, {
      ...subjectOf(exercises.value),
      scales: exercises.value.flatMap(({ selection }) => selection.scales ?? []),
      afterSave(callback, options) {
        afterSave.push(callback)
        foreground ||= options?.foreground === true
      },
      celebrate: screen.celebrate,
    })
    if (!goOn || !visit.current) return false
    // The drafts are read again after the stages, so a change made by the stages themselves does
    // not cause another round. The new callbacks replace those of an earlier round, so none runs
    // twice.
    reviewed = { drafts: draftsSignature(), afterSave, foreground }
    return true
  }

  async function submit(): Promise<void> {
    if (command.busy || form.saved || !(await review())) return
    // Read after the review, so that what was typed during it is included.
    const { date, time, duration, title } = form
    const session = {
      occurredAt: { date, time },
      duration,
      sessionTitle: title || setup.sessionTitle,
      recordId: setup.recordId,
    }
    await command.run(recordingCommand(exercises.value, session))
  }

  // Falls back on the distinct labels: Squat, Plank, Squat gives "Squat, Plank". submit does not
  // pass this fallback on.
  const title = computed(
    () =>
      form.title ||
      setup.sessionTitle ||
      [...new Set(exercises.value.map(({ selection }) => selection.label))].join(', '),
  )

  return {
    form,
    exercises,
    list,
    command,
    title,
    domain,
    begin,
    leave,
    offerChoices,
    add,
    submit,
    isTouched: () => signature() !== untouched,
  }
}
