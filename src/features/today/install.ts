/*
 * Once the app has started, passes taps on notifications to their handler and opens the workout
 * page for workout notifications. An action that fails is shown as an error message.
 */
import type { AppContext } from '@/app/startup/appContext'
import { paths } from '@/contract/sync/paths'
import { text } from '@/core/locale/textAccess'
import { NotificationActionHandler } from './notifications/delivery/notificationActionHandler'

export function installToday({ router, store, navigation, notifications, onStarted, onPageEnd }: AppContext): void {
  const actions = new NotificationActionHandler(store, navigation)
  const showFailure = () => void store.messages.showError(text('mobile.feedback.reminderOpenFailed'))
  onStarted(() => {
    const stopListening = notifications.listenForActions(
      (action) => actions.handle(action).catch(showFailure),
      () => void router.push(paths.workout),
    )
    // Ties the listener to the page, so it is removed when the page ends.
    onPageEnd(stopListening)
  })
}
