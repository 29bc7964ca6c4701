import { shallowReactive } from 'vue'
import type { KudosSummary, KudosTarget, ReactionKind } from '@/contract/social/social'
import { Latest } from '@/foundation/async/latest'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'
import { socialErrorKey } from '../host/socialErrorKey'
import type { SocialPort } from '../host/socialHost'
import { isAnswer, type SocialAnswer } from '../host/socialSession'

const initialState = () => ({
  /** Of the first two who reacted. */
  names: [] as readonly string[],
  /** Whose reactions are listed; null stands for all. */
  kind: null as ReactionKind | null,
  people: [] as SocialAnswer<'kudos_people'>['people'],
  nextCursor: null as string | null,
  loading: false,
  errorKey: null as MessageKey | null,
})

/** Who reacted to one thing: the first names at once, the list page by page. */
export class ReactionPeople {
  readonly state = shallowReactive(initialState())
  private target: KudosTarget | null = null
  private readonly latest = new Latest()

  constructor(private readonly port: Pick<SocialPort, 'read'>) {}

  /** Forgets what was shown; what is still being read comes too late. */
  clear(): void {
    this.latest.cancel()
    Object.assign(this.state, initialState())
  }

  async show(target: KudosTarget, withNames: boolean): Promise<void> {
    this.clear()
    this.target = target
    if (!withNames) return
    const ticket = this.latest.join()
    try {
      const answer = await this.port.read({ op: 'kudos_people', target, limit: 2 })
      if (!ticket.current || !isAnswer(answer, 'kudos_people')) return
      this.state.names = answer.people.slice(0, 2).map(({ displayName }) => displayName)
    } catch {
      // The count says enough.
    }
  }

  async select(kind: ReactionKind | null): Promise<void> {
    this.latest.cancel()
    Object.assign(this.state, { kind, people: [], nextCursor: null })
    await this.more()
  }

  /** Reads the next page, or the first while there is none. */
  async more(): Promise<void> {
    const { state, target } = this
    const ticket = this.latest.join()
    if (!target) return
    state.loading = true
    state.errorKey = null
    try {
      const { kind, nextCursor } = state
      const answer = await this.port.read({
        op: 'kudos_people',
        target,
        reaction: kind ?? undefined,
        cursor: nextCursor ?? undefined,
      })
      if (!ticket.current) return
      if (isAnswer(answer, 'kudos_people')) {
        state.people = [...state.people, ...answer.people]
        state.nextCursor = answer.nextCursor
      }
    } catch (error) {
      if (!ticket.current) return
      state.errorKey = socialErrorKey(error)
    }
    state.loading = false
  }
}

/** Names who reacted as far as the names are known; otherwise it counts. */
export function reactedByText({ count }: KudosSummary, names: readonly string[], text: TextFunction): string {
  const [first, second] = names
  if (first === undefined) return String(count)
  if (count === 1) return text('social.reactedByOne', { name: first })
  if (count === 2 && second !== undefined) return text('social.reactedByTwo', { first, second })
  return text('social.reactedByMany', { name: first, count: count - 1 })
}
