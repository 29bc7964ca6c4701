/*
 * Reads, writes and changes the comments on a workout, as far as the asking account sees it.
 * Threads are one level deep: an opening comment has a null thread, and replies carry the id of
 * the comment that opened theirs. Reads are limited to authors among the people in view of the
 * workout. Commands find the workout or comment first, then check what the account may do, then
 * write, and last collect in the circle whom to notify or refresh.
 */
import { randomUUID } from 'node:crypto'
import type { SocialComment } from '@/contract/social/socialReads'
import { Refusal } from '../http/refusal'
import type { Row } from '../storage/database'
import { type Answer, type Asked, type Circle, type Command, type Receipt, unavailable } from './circle'
import { kudosSummary, saveKudos } from './kudos'
import { nextPage, numberInCursor, pageSize } from './paging'
import {
  accountsIn,
  commentInView,
  commentsSeenBy,
  destinationOf,
  tellOfReaction,
  workoutAt,
  type WorkoutInView,
} from './workoutInView'

/**
 * The other replies are read by asking again with the opening comment as parent. Of five visible
 * replies, three come along and the reply count says five.
 */
const repliesWithThread = 3
/**
 * Stands after FROM. A query that uses it has to bind the session first and a JSON array of the
 * accounts second, and numbers its own parameters from ?3.
 */
const seenComments = 'social_comment WHERE session = ?1 AND author IN (SELECT value FROM json_each(?2))'

export function commentCount({ database }: Circle, workout: WorkoutInView): number {
  // A reply counts only while the comment that opened its thread is seen too, because the list
  // shows replies beneath their opening comment. Two visible replies under a hidden one add
  // nothing.
  const sql = `SELECT count(*) AS count FROM ${seenComments} AND (thread IS NULL OR thread IN (SELECT id FROM ${seenComments}))`
  return Number(database.get(sql, workout.session, accountsIn(workout))?.['count'])
}

/** The owner, and the people whom the owner follows. */
const canComment = (circle: Circle, { owner }: WorkoutInView): boolean =>
  circle.me?.profile.enabled === true &&
  (owner === circle.account || circle.follow(owner, circle.account) !== undefined)

function checkMayComment(circle: Circle, workout: WorkoutInView): void {
  if (!canComment(circle, workout)) throw new Refusal(422, 'Only people whom the owner follows can comment here.')
}

function shownComment(circle: Circle, workout: WorkoutInView, row: Row): SocialComment {
  // An author outside the view refuses the whole read, whereas a hidden addressee merely leaves
  // the reply without one.
  const author = workout.people.get(Number(row['author']))
  if (!author) throw unavailable()
  const replyTo = workout.people.get(Number(row['reply_to']))
  const own = author.account === circle.account
  return {
    commentRef: String(row['ref']),
    author: circle.shown(author),
    replyTo: replyTo ? circle.shown(replyTo) : null,
    body: String(row['body']),
    createdAt: String(row['created_at']),
    editedAt: row['edited_at']?.toString() ?? null,
    canDelete: own || workout.owner === circle.account,
    own,
    nice: kudosSummary(circle, workout, Number(row['id'])),
  }
}

/**
 * Without a parent it pages through the opening comments, each with its first replies. With a
 * parent it pages through the replies of that one thread.
 */
export function readComments(circle: Circle, request: Asked<'comments'>): Answer<'comments'> {
  const { target, parentRef, cursor, limit = pageSize } = request
  const workout = workoutAt(circle, target)
  const parent = parentRef === undefined ? undefined : commentInView(circle, parentRef)
  // IS also matches a null thread, which an equals sign never would. In SQLite a limit of -1 means
  // no limit. Ids rise from page to page, and the id given as the start is itself left out.
  const inThread = (thread: number | null, after = 0, most = -1) =>
    circle.database.all(
      `SELECT * FROM ${seenComments} AND thread IS ?3 AND id > ?4 ORDER BY id LIMIT ?5`,
      workout.session,
      accountsIn(workout),
      thread,
      after,
      most,
    )
  // One row more than the page holds is asked for, so that it can be told whether another page
  // follows.
  const rest = inThread(parent?.thread ?? null, numberInCursor(cursor), limit + 1)
  const { items, nextCursor } = nextPage(rest, limit, (row) => String(row['id']))
  const comments = items.map((row) => {
    // Read in full, with one query for each opening comment on the page, because the count needs
    // them all. Replies have no replies of their own and get a count of 0.
    const replies = parent ? [] : inThread(Number(row['id']))
    return {
      ...shownComment(circle, workout, row),
      replyCount: replies.length,
      replies: replies.slice(0, repliesWithThread).map((reply) => shownComment(circle, workout, reply)),
    }
  })
  return { kind: 'comments', canComment: canComment(circle, workout), comments, nextCursor }
}

/** Someone who wrote a comment may have lost sight of its workout since, and then hears no more of it. */
const stillSees = ({ workspace }: Circle, account: number, commentRef: string): boolean =>
  commentsSeenBy(workspace.of(account), [commentRef]).has(commentRef)

export function addComment(circle: Circle, { target, body, parentRef }: Command<'comment'>): Receipt {
  const workout = workoutAt(circle, target)
  checkMayComment(circle, workout)
  const parent = parentRef === undefined ? undefined : commentInView(circle, parentRef)
  // The parent is looked up by its own reference, apart from the target. Without this comparison a
  // reply could join a thread of another session.
  if (parent && parent.workout.session !== workout.session) throw unavailable()
  const commentRef = randomUUID()
  // An answer to a reply joins that reply's thread, and the addressee is kept apart from it. If
  // Ann opens, Ben replies and Cy answers Ben, Cy's row has Ann's thread and Ben as the addressee.
  circle.database.run(
    'INSERT INTO social_comment (ref, session, author, thread, reply_to, body, created_at) VALUES (?, ?, ?, ?, ?, ?, ?)',
    commentRef,
    workout.session,
    circle.account,
    parent?.thread ?? null,
    parent?.author ?? null,
    body,
    circle.workspace.now.toISOString(),
  )
  tellOfReaction(circle, workout)
  const tell = (account: number, kind: 'social_comment' | 'social_reply') =>
    circle.tell(account, { kind, comment: commentRef, destination: destinationOf(circle, workout, account) })
  // Has to follow the insert, since the check looks up the new comment itself from the parent
  // author's side.
  if (parent && stillSees(circle, parent.author, commentRef)) tell(parent.author, 'social_reply')
  // An owner who wrote the parent isn't told a second time. With no parent the comparison holds,
  // so the owner hears of each new thread, except of their own, which the circle drops.
  if (parent?.author !== workout.owner) tell(workout.owner, 'social_comment')
  return { commentRef }
}

/** Whose notifications show a comment or its replies; the owner of the workout hears of it anyway. */
function tellNotified(circle: Circle, id: number): void {
  // Matches the comment itself and, where it opened a thread, the replies in it. The union names
  // each person once, whether as author or as addressee.
  const inThread = 'FROM social_comment WHERE ?1 IN (id, thread)'
  const sql = `SELECT author ${inThread} UNION SELECT reply_to ${inThread} AND reply_to IS NOT NULL`
  for (const account of circle.accounts(sql, id)) circle.outdated.add(account)
}

export function changeComment(
  circle: Circle,
  command: Command<'edit_comment' | 'react_comment' | 'delete_comment' | 'report_comment'>,
): Receipt {
  const { account, database } = circle
  const { commentRef } = command
  const { workout, id, author } = commentInView(circle, commentRef)
  switch (command.op) {
    case 'edit_comment': {
      if (author !== account) throw unavailable()
      checkMayComment(circle, workout)
      // Saving the same text again changes no row, so the comment isn't marked as edited.
      const sql = 'UPDATE social_comment SET body = ?1, edited_at = ?2 WHERE id = ?3 AND body <> ?1'
      database.run(sql, command.body, circle.workspace.now.toISOString(), id)
      tellNotified(circle, id)
      break
    }
    case 'react_comment':
      checkMayComment(circle, workout)
      saveKudos(circle, workout, id, command)
      // Taking a reaction back notifies nobody. Repeating it gives the same value for `once`, as
      // that is made of the account and the comment.
      if (command.nice && stillSees(circle, author, commentRef)) {
        circle.tell(author, {
          kind: 'social_comment_reaction',
          comment: commentRef,
          destination: destinationOf(circle, workout, author),
          once: `${account} on ${commentRef}`,
        })
      }
      break
    case 'delete_comment':
      if (author !== account && workout.owner !== account) throw unavailable()
      // Before the deletion, because the people concerned are found through the rows that it
      // removes.
      tellNotified(circle, id)
      database.run('DELETE FROM social_comment WHERE id = ?', id)
      break
    case 'report_comment':
      database.run('INSERT OR IGNORE INTO social_report (comment, reporter) VALUES (?, ?)', id, account)
      // Returns before the signal below, so a report reaches neither the author nor the owner from
      // here.
      return { commentRef }
  }
  tellOfReaction(circle, workout)
  return { commentRef }
}
