/*
 * Works out the content of a notification from the running workout and from whether the page is
 * hidden, and passes it on at each change of either. Nothing is carried over between updates
 * except the notification object itself.
 */
import { useDocumentVisibility } from '@vueuse/core'
import { computed, type Ref, watch } from 'vue'
import { contentLanguages } from '@/contract/exercises/contentLanguage'
import { currentLocale, text } from '@/core/locale/textAccess'
import type { WorkoutResume } from '@/features/recording/workout/workoutResume'
import { WorkoutNotification } from '@/features/today/notifications/delivery/workoutNotification'
import { workoutNotificationContent } from '@/features/today/notifications/delivery/workoutNotificationContent'
import { cachedDateTimeFormat } from '@/foundation/dates/formatterCache'

/** Keeps the running workout on the phone's lock screen, with a sound at the end of a rest while the app is away. */
export function useWorkoutNotification(workout: Readonly<Ref<WorkoutResume | null>>): void {
  const notification = new WorkoutNotification({ workout: text('workout.title'), rest: text('workout.rest') })
  const visibility = useDocumentVisibility()
  const hidden = computed(() => visibility.value === 'hidden')

  // The language is looked up at each call, so a time formatted after a change of language follows
  // the new one.
  const timeOf = (instant: number) =>
    cachedDateTimeFormat(contentLanguages[currentLocale.value].languageTag, {
      hour: '2-digit',
      minute: '2-digit',
    }).format(instant)
  // `immediate` covers a workout that is already running at setup, which would otherwise wait for
  // its next change.
  watch(
    [workout, hidden],
    () => void notification.update(workoutNotificationContent(workout.value, hidden.value, Date.now(), text, timeOf)),
    { immediate: true },
  )
}
