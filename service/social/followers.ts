import { dayMilliseconds } from '@/foundation/dates/instants'
import type { AlsoChanges } from '../http/endpoint'
import { trainings } from '../movement/trainings'
import { othersOf, writtenThrough } from '../movement/sessions'
import type { Workspace } from '../storage/workspace'
import { accessTo } from './access'
import { Circle } from './circle'
import { notify } from './socialNotifications'

const newsForMilliseconds = dayMilliseconds

/** The workouts that were added, corrected, removed or brought back, each with whether it is newer than a record. */
const touchedWorkouts = (workspace: Workspace, since: number) =>
  writtenThrough(workspace).flatMap((id) => {
    const training = workspace.get(trainings.kind, id)
    const isNew = id > since
    // Once the person has removed a session, a further recording of it is no news to anyone.
    return training && !(isNew && training.body.retracted) ? { training, isNew } : []
  })

/**
 * To be called before a write; what it returns, after it. Only followers who may see a workout hear of it: to anyone
 * else even a signal without content would tell when the person trains.
 */
export function watchWorkouts(workspace: Workspace): (alsoChanges: AlsoChanges) => void {
  const { database, account, now } = workspace
  const newest = Number(database.get('SELECT max(id) AS id FROM record')?.['id'] ?? 0)
  return (alsoChanges) => {
    const touched = touchedWorkouts(workspace, newest)
    if (touched.length === 0) return
    for (const { follower } of database.all('SELECT follower FROM social_follow WHERE owner = ?', account)) {
      const circle = new Circle(workspace.of(Number(follower)))
      const owner = circle.visible().find((member) => member.account === account)
      if (!owner) continue
      const { shownFor } = accessTo(circle, owner)
      const seen = touched.filter(({ training }) => shownFor(training))
      if (seen.length === 0) continue
      const { displayName, handle, profileRef } = owner.profile
      const news = seen.filter(({ training, isNew }) => isNew && +now - Date.parse(training.at) < newsForMilliseconds)
      // Without a word of what was done: a phone may go on showing it when the workout has been made private.
      for (const { training } of news) {
        const destination = { kind: 'social-session', id: `${profileRef}:${training.id}` } as const
        // Another recording of the same session is no news.
        const first = Math.min(training.id, ...othersOf(workspace, training.id).map(({ id }) => id))
        const once = `${account} trained ${first}`
        notify(circle.workspace, displayName, { kind: 'social_activity', body: `@${handle}`, destination, once })
      }
      // What is removed takes its comments out of their notifications.
      const snapshot = news.length > 0 || seen.some(({ training }) => training.body.retracted)
      alsoChanges(circle.account, { domains: [], social: true, snapshot })
    }
  }
}
