/*
 * Drives the comment list against a small server held in memory, whose threads and replies change
 * with each command. The tests compare the bodies shown, in order, with the number reported to the
 * callback. Together they cover paging, retries, lost answers and a change of workout while a
 * command is under way.
 */
import { commentOf, pageOf, receipt } from '@tests/support/socialAnswers'
import { expect, it, vi } from 'vitest'
import type { SocialPort } from '../host/socialHost'
import { SocialComments } from './socialComments'

/**
 * Opens a workout with five threads, of which "a" has three replies but brings one along. Pages
 * hold two items, so the list starts as "a r1 b".
 */
async function opened() {
  const replies = ['r1', 'r2', 'r3'].map((body) => commentOf(body))
  const thread = commentOf('a', { replyCount: 3, replies: replies.slice(0, 1) })
  const threads = [thread, ...['b', 'c', 'd', 'e'].map((body) => commentOf(body))]
  const read = vi.fn<SocialPort['read']>(async (request) => {
    if (request.op !== 'comments') throw new Error(request.op)
    const { items, nextCursor } = pageOf(request.parentRef ? replies : threads, request.cursor)
    // Cloned, so that later changes to the server's own objects don't reach the list that is being
    // tested.
    return { kind: 'comments', canComment: true, comments: structuredClone(items), nextCursor }
  })
  const command = vi.fn<SocialPort['command']>(async (sent) => {
    if (sent.op === 'comment') (sent.parentRef ? replies : threads).push(commentOf(sent.body))
    // Takes away the first thread whatever the command names, so tests delete "a".
    if (sent.op === 'delete_comment') threads.shift()
    thread.replyCount = replies.length
    return receipt
  })
  const changed = vi.fn()
  const comments = new SocialComments({ read, command }, changed)
  await comments.open({ recordId: 1 })
  const shown = () => comments.state.comments.flatMap((one) => [one, ...one.replies].map(({ body }) => body)).join(' ')
  return { comments, thread, read, command, changed, shown }
}

it('pages replies from their start, and keeps them through a refresh', async () => {
  const { comments, shown } = await opened()
  await comments.moreReplies('a')
  // No reply cursor exists yet, so the first page replaces the r1 that came with the thread;
  // adding to it would show r1 twice.
  expect(shown()).toBe('a r1 r2 b')
  await comments.refreshInPlace()
  // The refresh read two replies again and kept their cursor, so this goes on at r3.
  await comments.moreReplies('a')
  expect(shown()).toBe('a r1 r2 r3 b')
  expect(comments.state.comments.some((thread) => comments.hasMoreReplies(thread))).toBe(false)
})

it('reads on until a new reply is in sight', async () => {
  const { comments, command, changed, shown } = await opened()
  expect(await comments.comment('mine', { to: 'r1', thread: 'a' })).toBe(true)
  expect(command.mock.calls).toMatchObject([[{ parentRef: 'r1' }]])
  // After a post, all threads are read, and then all replies of the thread that was answered.
  // Otherwise "mine", the fourth reply, would lie beyond the page.
  expect([shown(), changed.mock.calls]).toEqual(['a r1 r2 r3 mine b c d e', [[1]]])
})

it('counts the replies of a deleted comment, and leaves the list as long as it was', async () => {
  const { comments, thread, changed, shown } = await opened()
  await comments.moreComments()
  await comments.changeComment('delete_comment', thread)
  // Four threads were shown, so four are read again. The count falls by the comment and its three
  // replies: -1 - 3 = -4.
  expect([shown(), changed.mock.calls]).toEqual(['b c d e', [[-4]]])
})

it('repeats a failed post under its key, and keeps the field through a failed retry', async () => {
  const { comments, command, read, shown } = await opened()
  command.mockRejectedValue(new TypeError('Failed to fetch'))
  read.mockRejectedValue(new TypeError('Failed to fetch'))
  for (const body of ['same', 'same', 'other']) expect(await comments.comment(body)).toBe(false)
  const [first, second, third] = command.mock.calls.map(([sent]) => sent.idempotencyKey)
  // The key belongs to the content of the command: the same body repeats it, another body gets a
  // new one.
  expect([second === first, third === first]).toEqual([true, false])
  expect(comments.textError).toBe('common.saveUnconfirmed')
  // A failed read takes over the error, which then no longer stands at the text field. Comments
  // and the right to comment stay, since this was no refusal.
  await comments.load()
  expect(comments.state).toMatchObject({ canComment: true, errorKey: 'social.error' })
  expect(comments.textError).toBe('')
  expect(shown()).toBe('a r1 b')
})

it('has the comments counted anew when the first answer to one was lost', async () => {
  const { comments, command, changed } = await opened()
  // A replayed answer means that an earlier try was carried out. A read since then may have
  // counted it, so null asks for the number instead of adding 1.
  command.mockResolvedValueOnce({ ...receipt, replayed: true })
  await comments.comment('mine')
  expect(changed.mock.calls).toEqual([[null]])
})

it('takes one change at a time, and drops what arrives for another workout', async () => {
  const { comments, changed } = await opened()
  const posting = comments.comment('first')
  // The second post finds the first one busy and gives up at once. Opening workout 2 then outdates
  // the first, which still reports true but leaves the callback alone.
  expect(await Promise.all([comments.comment('second'), comments.open({ recordId: 2 }), posting])).toEqual([
    false,
    undefined,
    true,
  ])
  expect(changed).not.toHaveBeenCalled()
})
