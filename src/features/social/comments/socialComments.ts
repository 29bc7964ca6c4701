import { shallowReactive } from 'vue'
import type { ReactionKind, SocialRecordTarget } from '@/contract/social/social'
import type { SocialComment } from '@/contract/social/socialReads'
import { Latest } from '@/foundation/async/latest'
import { isRefusal } from '@/foundation/async/refusal'
import { RequestIds } from '@/foundation/async/requestIds'
import type { MessageKey } from '@/messages/messageKey'
import type { SocialCommandDraft } from '../host/socialCommandDraft'
import { socialErrorKey } from '../host/socialErrorKey'
import type { SocialPort } from '../host/socialHost'
import { isAnswer, type SocialAnswer } from '../host/socialSession'
import { updateKudos } from '../kudos/kudosSummary'

export type CommentThread = SocialAnswer<'comments'>['comments'][number]

const initialState = () => ({
  comments: [] as readonly CommentThread[],
  commentsCursor: null as string | null,
  /** A thread has no entry until its replies are paged, and null once they are all there. */
  replyCursors: {} as Readonly<Record<string, string | null>>,
  canComment: false,
  loaded: false,
  loading: false,
  busy: false,
  errorKey: '' as MessageKey | '',
  /** The error is that of a text which could not be saved, and stands at its field. */
  isTextUnsaved: false,
  notice: '' as MessageKey | '',
})
type Change = Partial<ReturnType<typeof initialState>>

/** The comments under one workout. Only a refusal empties them: a lost connection must not take a half-written one along. */
export class SocialComments {
  readonly state = shallowReactive(initialState())
  private target: SocialRecordTarget | null = null
  private readonly targets = new Latest()
  private readonly reads = new Latest()
  private readonly requestIds = new RequestIds()

  constructor(
    private readonly port: SocialPort,
    /** By how many there are more now; null when the number has to be read. */
    private readonly changed: (delta: number | null) => void,
  ) {}

  clear(): void {
    this.targets.cancel()
    this.reads.cancel()
    this.requestIds.forget()
    this.target = null
    Object.assign(this.state, initialState())
  }

  open(target: SocialRecordTarget): Promise<void> {
    this.clear()
    this.target = target
    return this.load()
  }

  /** Reads what is shown again, or with `more` the next page. */
  load(more = false): Promise<void> {
    const { comments: shown, commentsCursor: cursor } = this.state
    return this.read(async (target) => {
      if (!more || !cursor) return this.readAgain(target, shown.length)
      const { comments, nextCursor, canComment } = await this.readPages({ target, cursor })
      return { comments: [...this.state.comments, ...comments], commentsCursor: nextCursor, canComment }
    })
  }

  moreComments(): Promise<void> {
    return this.load(true)
  }

  /** A refresh that nobody asked for: it shows no progress and says nothing of a lost connection. */
  async refreshInPlace(): Promise<void> {
    const { busy, loading, loaded, comments } = this.state
    if (!busy && !loading) await this.read((target) => this.readAgain(target, comments.length), loaded)
  }

  get textError(): MessageKey | '' {
    return this.state.isTextUnsaved ? this.state.errorKey : ''
  }

  hasMoreReplies({ commentRef, replies, replyCount }: CommentThread): boolean {
    return replies.length < replyCount && this.state.replyCursors[commentRef] !== null
  }

  moreReplies(parentRef: string, wanted = 0): Promise<void> {
    const cursor = this.state.replyCursors[parentRef] ?? undefined
    return this.read(async (target) => {
      const page = await this.readPages({ target, parentRef, cursor }, wanted)
      const { comments, replyCursors } = this.state
      const withPage = (thread: CommentThread) => ({
        ...thread,
        replies: [...(cursor ? thread.replies : []), ...page.comments],
      })
      return {
        comments: comments.map((thread) => (thread.commentRef === parentRef ? withPage(thread) : thread)),
        replyCursors: { ...replyCursors, [parentRef]: page.nextCursor },
      }
    })
  }

  async revealReplies(commentRef: string): Promise<void> {
    const thread = this.state.comments.find((held) => held.commentRef === commentRef)
    if (thread && this.hasMoreReplies(thread) && !this.state.errorKey) await this.moreReplies(commentRef, Infinity)
  }

  /** The field keeps the id, because other commands may come between two tries. */
  async comment(body: string, reply?: { to: string; thread: string }, requestId?: string): Promise<boolean> {
    const { target } = this
    const isSaved =
      target !== null && (await this.mutate({ op: 'comment', target, body, parentRef: reply?.to }, 1, requestId))
    if (isSaved && reply) await this.revealReplies(reply.thread)
    return isSaved
  }

  async edit({ commentRef, body: before }: SocialComment, typed: string): Promise<boolean> {
    const isSaved = await this.mutate({ op: 'edit_comment', commentRef, body: typed }, 0)
    const body = typed.trim()
    if (isSaved && body !== before) this.update(commentRef, () => ({ body, editedAt: new Date().toISOString() }))
    return isSaved
  }

  async react({ commentRef }: SocialComment, kind: ReactionKind | null): Promise<boolean> {
    const isSaved = await this.mutate(
      { op: 'react_comment', commentRef, nice: kind !== null, ...(kind && { kind }) },
      0,
    )
    if (isSaved) this.update(commentRef, ({ nice }) => ({ nice: updateKudos(nice, kind) }))
    return isSaved
  }

  changeComment(
    op: 'delete_comment' | 'report_comment',
    { commentRef, replyCount = 0 }: SocialComment & { replyCount?: number },
  ): Promise<boolean> {
    return this.mutate({ op, commentRef }, op === 'delete_comment' ? -1 - replyCount : 0)
  }

  /** True once the server has confirmed it, also when the person has moved on meanwhile. */
  private async mutate(command: SocialCommandDraft, delta: number, requestId?: string): Promise<boolean> {
    const { state } = this
    if (state.busy) return false
    const ticket = this.targets.join()
    // A read that began before the change would undo it on the screen.
    this.reads.cancel()
    Object.assign(state, { busy: true, loading: false, errorKey: '', isTextUnsaved: false, notice: '' })
    try {
      const idempotencyKey = requestId ?? this.requestIds.idFor(command)
      const { replayed } = await this.port.command({ ...command, idempotencyKey })
      if (!ticket.current) return true
      this.requestIds.forget()
      if (command.op === 'report_comment') state.notice = 'social.commentReported'
      // The first try had arrived, and its answer alone was lost: a read since then may have counted it.
      this.changed(replayed ? null : delta)
      if (delta !== 0) await this.read((target) => this.readAgain(target, delta > 0 ? Infinity : state.comments.length))
      return true
    } catch (error) {
      const isTextUnsaved = 'body' in command
      const errorKey = isTextUnsaved && !isRefusal(error) ? 'common.saveUnconfirmed' : socialErrorKey(error)
      if (ticket.current) Object.assign(state, { errorKey, isTextUnsaved })
      return false
    } finally {
      if (ticket.current) state.busy = false
    }
  }

  private update(commentRef: string, change: (comment: SocialComment) => Partial<SocialComment>): void {
    const updated = <Held extends SocialComment>(held: Held): Held =>
      held.commentRef === commentRef ? { ...held, ...change(held) } : held
    this.state.comments = this.state.comments.map((thread) => ({
      ...updated(thread),
      replies: thread.replies.map(updated),
    }))
  }

  private async read(task: (target: SocialRecordTarget) => Promise<Change>, quietly = false): Promise<void> {
    const { state, target } = this
    if (!target) return
    const ticket = this.reads.take()
    if (!quietly) Object.assign(state, { loading: true, errorKey: '' })
    try {
      const change = await task(target)
      if (ticket.current) Object.assign(state, change, { loaded: true })
    } catch (error) {
      if (!ticket.current) return
      if (isRefusal(error)) Object.assign(state, { comments: [], commentsCursor: null, canComment: false })
      if (isRefusal(error) || !quietly) Object.assign(state, { errorKey: socialErrorKey(error), isTextUnsaved: false })
    }
    if (ticket.current) state.loading = false
  }

  /** At least `wanted` threads from the start, each with as many replies as it shows now. */
  private async readAgain(target: SocialRecordTarget, wanted: number): Promise<Change> {
    const shownReplies = new Map(this.state.comments.map(({ commentRef, replies }) => [commentRef, replies.length]))
    const { comments: threads, nextCursor, canComment } = await this.readPages({ target }, wanted)
    const replyCursors: Record<string, string | null> = {}
    const withReplies = async (thread: CommentThread): Promise<CommentThread> => {
      const shown = Math.min(shownReplies.get(thread.commentRef) ?? 0, thread.replyCount)
      if (thread.replies.length >= shown) return thread
      const replies = await this.readPages({ target, parentRef: thread.commentRef }, shown)
      replyCursors[thread.commentRef] = replies.nextCursor
      return { ...thread, replies: replies.comments }
    }
    return {
      comments: await Promise.all(threads.map(withReplies)),
      commentsCursor: nextCursor,
      replyCursors,
      canComment,
    }
  }

  /** One page, and further ones until `wanted` comments are there. */
  private async readPages(
    from: { target: SocialRecordTarget; parentRef?: string; cursor?: string },
    wanted = 0,
  ): Promise<SocialAnswer<'comments'>> {
    const page = await this.port.read({ op: 'comments', ...from })
    if (!isAnswer(page, 'comments')) throw new Error('Comments unavailable.')
    if (!page.nextCursor || page.comments.length >= wanted) return page
    const rest = await this.readPages({ ...from, cursor: page.nextCursor }, wanted - page.comments.length)
    return { ...rest, comments: [...page.comments, ...rest.comments] }
  }
}
