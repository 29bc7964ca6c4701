/*
 * Counts, lists and saves the reactions to a workout or to one of its comments. Reading goes
 * through one shared condition that leaves out authors whom the reader can't see in that workout,
 * so the count and the list of people rest on the same rows. A null comment stands for the workout
 * itself throughout.
 */
import { type KudosSummary, type ReactionKind, reactionKinds } from '@/contract/social/social'
import { Refusal } from '../http/refusal'
import { trainings } from '../movement/trainings'
import type { Answer, Asked, Circle, Command, Receipt } from './circle'
import { nextPage, numberInCursor, pageSize } from './paging'
import {
  accountsIn,
  commentInView,
  destinationOf,
  inView,
  tellOfReaction,
  workoutAt,
  type WorkoutInView,
} from './workoutInView'

/**
 * `IS` is needed for the comment: with `=`, null would match nothing, and kudos for the workout
 * itself would vanish. The three values follow in the order session, comment, accounts.
 */
const seenKudos = 'social_kudos WHERE session = ? AND comment IS ? AND author IN (SELECT value FROM json_each(?))'

export function kudosSummary(circle: Circle, workout: WorkoutInView, comment: number | null = null): KudosSummary {
  // `author = ?` is 1 or 0 for each row, so the maximum is 1 as soon as one is the reader's: 0, 1,
  // 0 gives 1. Kinds are ordered by their earliest reaction.
  const sql = `SELECT kind, count(*) AS count, max(author = ?) AS mine FROM ${seenKudos} GROUP BY kind ORDER BY min(id)`
  const rows = circle.database.all(sql, circle.account, workout.session, comment, accountsIn(workout))
  const kinds = rows.map((row) => ({ kind: row['kind'] as ReactionKind, count: Number(row['count']) }))
  // Without a reaction of the reader's own, `findIndex` gives -1, no kind is found there, and the
  // result is null.
  const mineKind = kinds[rows.findIndex(({ mine }) => mine === 1)]?.kind ?? null
  return { count: kinds.reduce((sum, { count }) => sum + count, 0), mine: mineKind !== null, mineKind, kinds }
}

export const readKudosSummaries = (
  circle: Circle,
  { recordIds }: Asked<'kudos_summaries'>,
): Answer<'kudos_summaries'> => ({
  kind: 'kudos_summaries',
  summaries: recordIds.flatMap((recordId) => {
    const training = trainings.find(circle.workspace, recordId)
    return training ? { recordId, nice: kudosSummary(circle, inView(circle, circle.account, training)) } : []
  }),
})

export function readKudosPeople(circle: Circle, request: Asked<'kudos_people'>): Answer<'kudos_people'> {
  const { target, reaction = null, cursor, limit = pageSize } = request
  const { workout, id } =
    'commentRef' in target ? commentInView(circle, target.commentRef) : { workout: workoutAt(circle, target), id: null }
  const sql = `SELECT id, author, kind FROM ${seenKudos} AND kind = ifnull(?, kind) AND id > ? ORDER BY id LIMIT ?`
  const values = [workout.session, id, accountsIn(workout), reaction, numberInCursor(cursor), limit + 1]
  // The cursor is taken from the rows, not from the people: an author without a member entry is
  // dropped below, which may shorten a page but doesn't upset the next one.
  const { items, nextCursor } = nextPage(circle.database.all(sql, ...values), limit, (row) => String(row['id']))
  const people = items.flatMap((row) => {
    const member = workout.people.get(Number(row['author']))
    return member ? { ...circle.shown(member), reaction: row['kind'] as ReactionKind } : []
  })
  return { kind: 'kudos_people', people, nextCursor }
}

export function saveKudos(
  circle: Circle,
  { session }: WorkoutInView,
  comment: number | null,
  { nice, kind = reactionKinds[0] }: Command<'react' | 'react_comment'>,
): void {
  const { database } = circle
  const key = [session, comment, circle.enabledMe().account]
  // Deleting first keeps one reaction per author and target: choosing another kind replaces the
  // old one, and `nice` false leaves it deleted.
  database.run('DELETE FROM social_kudos WHERE session = ? AND comment IS ? AND author = ?', ...key)
  if (nice) database.run('INSERT INTO social_kudos (session, comment, author, kind) VALUES (?, ?, ?, ?)', ...key, kind)
}

export function react(circle: Circle, command: Command<'react'>): Receipt {
  const workout = workoutAt(circle, command)
  // Only giving is refused, so taking back passes even on one's own workout.
  if (command.nice && workout.owner === circle.account) throw new Refusal(422, 'Kudos are for the workouts of others.')
  saveKudos(circle, workout, null, command)
  tellOfReaction(circle, workout)
  if (command.nice) {
    const { id, body } = workout.training
    const destination = destinationOf(circle, workout, workout.owner)
    // The key names the account and the workout but not the kind: "7 on 120" stays the same when
    // account 7 changes its reaction to workout 120.
    circle.tell(workout.owner, {
      kind: 'social_reaction',
      body: body.data.title,
      destination,
      once: `${circle.account} on ${id}`,
    })
  }
  return {}
}
