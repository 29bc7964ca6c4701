/*
 * Mirrors the running workout in one ongoing notification, plus a second one timed for the end of
 * the rest. Updates go through a chain of promises, and each is compared with what was last shown,
 * so equal content causes no call to the plugin. The channels are created on the first content
 * shown, and null content removes both notifications.
 */
import { LocalNotifications, type LocalNotificationSchema } from '@capacitor/local-notifications'
import { isAndroidPlatform } from '@/core/native/platform'
import {
  ongoingWorkoutNotificationId,
  restOverNotificationId,
  workoutChannelId,
  workoutRestChannelId,
} from './notificationIdentifiers'
import type { WorkoutNotificationContent } from './workoutNotificationContent'

const extra = { workout: true }

/** Shows the running workout on an Android phone for as long as it lasts. */
export class WorkoutNotification {
  private prepared = false
  /** What the phone shows; null once it is known to show nothing. */
  private shown: string | undefined
  /**
   * The tail of the chain. It cannot reject, because show catches what the plugin throws, so one
   * failure does not hold up later updates.
   */
  private updates: Promise<void> = Promise.resolve()

  constructor(
    private readonly channelNames: { readonly workout: string; readonly rest: string },
    private readonly native = isAndroidPlatform(),
  ) {}

  /** Updates follow one another, so that an ended workout never comes back; never fails. */
  update(content: WorkoutNotificationContent | null): Promise<void> {
    // Elsewhere than on Android the update resolves at once and the plugin is never called.
    if (!this.native) return Promise.resolve()
    this.updates = this.updates.then(() => this.show(content))
    return this.updates
  }

  async prepare(): Promise<void> {
    if (this.prepared) return
    const { workout, rest } = this.channelNames
    await LocalNotifications.createChannel({
      id: workoutChannelId,
      name: workout,
      importance: 2,
      visibility: 0,
      vibration: false,
    })
    await LocalNotifications.createChannel({
      id: workoutRestChannelId,
      name: rest,
      importance: 4,
      visibility: 0,
      vibration: true,
    })
    // Set only after both channels exist, so a failure halfway leads to another attempt with the
    // next content.
    this.prepared = true
  }

  private async show(content: WorkoutNotificationContent | null): Promise<void> {
    // Null turns into the text 'null', which differs from the initial undefined. A first update
    // with null therefore still cancels what an earlier run of the app may have left on the phone.
    const wanted = JSON.stringify(content)
    if (wanted === this.shown) return
    // Recorded before the calls; the catch below takes it back if one of them fails.
    this.shown = wanted
    try {
      if (content) await this.schedule(content)
      else await this.cancel(ongoingWorkoutNotificationId, restOverNotificationId)
    } catch {
      // Forgotten, so that the next update tries again.
      this.shown = undefined
    }
  }

  private async schedule({ title, body, rest }: WorkoutNotificationContent): Promise<void> {
    await this.prepare()
    const notifications: LocalNotificationSchema[] = [
      {
        id: ongoingWorkoutNotificationId,
        title,
        body,
        channelId: workoutChannelId,
        ongoing: true,
        autoCancel: false,
        extra,
      },
    ]
    // With a rest, both notifications go out in one call. Without one, the alert scheduled earlier
    // is cancelled, or it would still ring after the rest was skipped or the page came into view.
    if (rest) {
      notifications.push({
        id: restOverNotificationId,
        title: rest.title,
        body: rest.body,
        channelId: workoutRestChannelId,
        schedule: { at: new Date(rest.at), allowWhileIdle: true },
        extra,
      })
    } else await this.cancel(restOverNotificationId)
    await LocalNotifications.schedule({ notifications })
  }

  private async cancel(...ids: number[]): Promise<void> {
    await LocalNotifications.cancel({ notifications: ids.map((id) => ({ id })) })
  }
}
