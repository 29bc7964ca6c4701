/*
 * Makes the store's editors for recorded entries, and its celebration of new records, available to
 * components by injection. It also keeps the address in step with the exercise and session
 * editors: when either one reports that a record moved to another id, `follow` rewrites the
 * `session` query of the current route.
 */
import { watch } from 'vue'
import type { AppContext } from '@/app/startup/appContext'
import { pauseLastRecordings } from '@/features/recording/workout/recordingOwner'
import { RecordCelebration } from './recordCelebration'
import type { RecordLocation } from './recordedEditor'
import { RecordedExerciseEditor, RecordedMealEditor, RecordedSessionEditor } from './recordedEditors'

export function installRecordedEntries({ app, store, router, onSessionEnd }: AppContext): void {
  onSessionEnd((how) => how === 'signed_out' && pauseLastRecordings())
  app
    .provide(RecordedExerciseEditor, store.exerciseEditor)
    .provide(RecordedSessionEditor, store.sessionEditor)
    .provide(RecordedMealEditor, store.mealEditor)
    .provide(RecordCelebration, store.recordCelebration)

  // A page that shows a session goes on showing it when a save or an undo gives it another id.
  function follow(moved: RecordLocation | null): void {
    const { path, query } = router.currentRoute.value
    // Ids are compared as text because a query value is a string. After a move from 7 to 9, only a
    // page at `session=7` is rewritten; replacing the route leaves no history entry for the old
    // id.
    if (!moved || query.session !== String(moved.from) || query.session === String(moved.to)) return
    void router.replace({ path, query: { ...query, session: String(moved.to) } })
  }
  watch(() => store.exerciseEditor.state.recordLocation, follow)
  watch(() => store.sessionEditor.state.recordLocation, follow)
}
