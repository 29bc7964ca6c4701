/*
 * Gathers the movement page's state as computed values over the store's snapshot, next to a
 * separately loaded progress read. Sessions, plans and exercise rows follow the snapshot by
 * themselves, while the progress read is loaded again when the movement read version changes or
 * the page is refreshed. hasContent joins both sources. The composable registers a watcher and a
 * disposal hook, so it has to be called within an active effect scope such as a component's setup.
 */
import { computed, onScopeDispose, watch } from 'vue'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { ExerciseLabels } from '@/features/library/exercises/exerciseLabels'
import { exerciseHistory } from '@/features/library/exercises/exerciseOccurrences'
import { narrowSessions } from '@/features/library/exercises/narrowSessions'
import { usePageRefresh } from '@/foundation/async/pageRefresh'
import { compareInstants, dayMilliseconds, parseInstant } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import { ExerciseOverviewRow } from '../exercise/exerciseOverviewRow'
import { MovementInsightsStore } from './movementInsightsStore'
import { movementOverviewCards } from './movementOverviewCards'
import { plannedSessions, UpcomingSessionsSummary } from './upcomingSessionsSummary'

/**
 * The limit is inclusive: an age of exactly 14 days still passes, and one millisecond more does
 * not.
 */
const longestAge = 14 * dayMilliseconds

/** The newest session, unless even that one is more than two weeks old. */
export function recentLastSession<Session extends { readonly occurredAt: string }>(
  sessions: readonly Session[],
  now: Date,
): Session | undefined {
  // Compares instants, not text, because offsets differ: 01:00+05:00 on 2 March is 20:00Z on 1
  // March, before 22:00Z that day. On a tie the session listed first stays.
  const newest = sessions.reduce<Session | undefined>(
    (latest, session) => (latest && compareInstants(session.occurredAt, latest.occurredAt) <= 0 ? latest : session),
    undefined,
  )
  // A session later than now has a negative age and therefore passes.
  return newest && now.getTime() - parseInstant(newest.occurredAt).getTime() <= longestAge ? newest : undefined
}

/** What the movement page shows, from the snapshot and from its progress read. */
export function useMovementPage(formatting: Formatter) {
  const store = useCompanionStore()
  const snapshot = computed(() => store.state.bootstrap)
  const timeZone = computed(() => snapshot.value?.timezone ?? 'UTC')
  const version = computed(() => store.readVersion(PlanReadDomain.Movement))

  const progress = new MovementInsightsStore({ load: store.loadMovementProgress, workout: store.loadEnduranceWorkout })
  // The immediate run makes the first load; without it nothing would be read until the version
  // changed.
  watch(version, () => progress.load(), { immediate: true })
  usePageRefresh(() => progress.load())
  // Ties the progress store's life to the scope that called this composable.
  onScopeDispose(() => progress.dispose())

  const sessions = computed(() =>
    narrowSessions(snapshot.value?.workspace?.movement.sessions ?? [], SessionDomain.Movement),
  )
  // Age is measured against the snapshot's server time, not the device clock, so the answer
  // changes with a new snapshot and not as time passes on an open page.
  const lastSession = computed(() =>
    snapshot.value ? recentLastSession(sessions.value, new Date(snapshot.value.serverTime)) : undefined,
  )
  const trainingStatus = computed(() => snapshot.value?.workspace?.current.trainingStatus)
  const planned = computed(
    () =>
      snapshot.value &&
      new UpcomingSessionsSummary(
        plannedSessions(snapshot.value),
        timeZone.value,
        snapshot.value.serverTime,
        formatting,
      ),
  )
  // The filter makes a new array, so the sort leaves the snapshot's own list in its order.
  const exercises = computed(() =>
    (snapshot.value?.workspace?.movement.exerciseSummaries ?? [])
      .filter(({ domainCode }) => domainCode === SessionDomain.Movement)
      .map((summary) => new ExerciseOverviewRow(summary, formatting, timeZone.value))
      .sort((a, b) => a.label.localeCompare(b.label, formatting.localeTag)),
  )
  // One recorded session settles it without building cards. Otherwise a loaded progress read with
  // at least one card that isn't empty is needed, so this stays false while the insights are null.
  const hasContent = computed(() => {
    if (sessions.value.length > 0) return true
    const context = {
      planned: Boolean(planned.value?.sessions.length),
      exercises: exercises.value.length > 0,
      trainingStatus: trainingStatus.value,
    }
    return (
      progress.insights !== null &&
      movementOverviewCards(progress.insights, formatting, context).some(({ empty }) => !empty)
    )
  })

  // A code the store doesn't know gives null before anything is requested; a failed evidence load
  // rejects to the caller.
  async function readExercise(code: string): Promise<ExerciseHistory | null> {
    const exercise = store.exercise(code)
    if (!exercise) return null
    const { occurrences } = await store.loadExerciseEvidence(code)
    return exerciseHistory(new ExerciseLabels(formatting.text).definition(exercise), [], timeZone.value, occurrences)
  }

  return {
    snapshot,
    timeZone,
    version,
    progress,
    sessions,
    lastSession,
    trainingStatus,
    planned,
    exercises,
    hasContent,
    readExercise,
  }
}
