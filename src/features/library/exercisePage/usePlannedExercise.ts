/*
 * Derives from the snapshot and the page's `planned` parameter which pending sessions contain an
 * exercise, and which of them the address points at. Both results are computed from one list of
 * occurrences, so a new snapshot or address updates them together. Opening a session and moving
 * the focus are left to the navigation controller.
 */
import { computed, watch } from 'vue'
import { useRouter } from 'vue-router'
import { currentLocale } from '@/core/locale/textAccess'
import { useCompanionNavigation } from '@/core/navigation/companionNavigationController'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { planBlockSummary } from '@/features/today/planDetails/planBlockSummary'
import { usePageQuery } from '@/foundation/storage/useQueryParam'
import { completionTargetText, plannedOccurrences } from '../exercises/exerciseOccurrences'
import { pendingExerciseOccurrences } from '../exercises/pendingExerciseOccurrences'

/** Where an exercise stands in the plans, and the one place among them that the address names. */
export function usePlannedExercise(exerciseCode: () => string, now: () => number) {
  const { state } = useCompanionStore()
  const router = useRouter()
  const navigation = useCompanionNavigation()
  const { query } = usePageQuery()

  // Anything but a single string, such as the array of a repeated parameter, counts as no name.
  const named = computed(() => (typeof query.value.planned === 'string' ? query.value.planned : null))
  const occurrences = computed(() =>
    pendingExerciseOccurrences(plannedOccurrences(state.bootstrap?.items ?? [], exerciseCode()), now(), named.value),
  )
  // Searches only the listed occurrences, so an id whose session is no longer pending finds
  // nothing.
  const occurrenceOf = (id: string | null) => occurrences.value.find((each) => each.plannedExerciseInstanceId === id)

  // Null unless the named occurrence is in the list. The repeat count comes from the block and the
  // rest of the target from the exercise, while the state version is that of the whole plan item.
  const context = computed(() => {
    const occurrence = occurrenceOf(named.value)
    if (!occurrence) return null
    const { item, block, exercise, plannedExerciseInstanceId } = occurrence
    const { completionKind, completionValue, completionUnit } = exercise
    const target = { completionKind, completionValue, completionUnit, repeatCount: block.repeatCount }
    return { planItemId: item.id, stateVersion: item.stateVersion, plannedExerciseInstanceId, ...target }
  })

  const sessions = computed(() =>
    occurrences.value.map(({ item, block, exercise, status, scheduledAt, plannedExerciseInstanceId: id }) => {
      // Reading the locale in here makes the texts follow a change of language.
      const completion = completionTargetText(exercise, currentLocale.value)
      const summary = planBlockSummary(
        { itemTitle: item.title, blockLabel: block.label, repeatCount: block.repeatCount, completion },
        currentLocale.value,
      )
      return { id, status, scheduledAt, title: item.title, summary }
    }),
  )

  async function open(instanceId: string): Promise<void> {
    // Does nothing for an id that has left the list.
    const occurrence = occurrenceOf(instanceId)
    if (occurrence) await navigation.openPlanItem(occurrence.item.id)
  }

  // The named session may come with a later snapshot. Any other snapshot must not take the focus away again.
  watch(
    () => context.value?.plannedExerciseInstanceId,
    (id) => id && navigation.focusRouteTarget(router.currentRoute.value),
  )

  return { context, sessions, open }
}
