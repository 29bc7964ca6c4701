import { GuidedCuePlayer } from '@/foundation/timing/guidedCuePlayer'
import type { SessionSound } from '@/foundation/timing/sessionSound'
import { GuidedBellPlayer } from './guidedBellPlayer'
import type { GuidedSessionTimer } from './guidedTimers'

const countdownSeconds = 3

/** What sounds when: tones on the board, bells for the breath. Nothing sounds twice in one displayed second. */
export class GuidedCues {
  readonly tones = new GuidedCuePlayer()
  readonly bells = new GuidedBellPlayer()
  private lastIndex: number | undefined
  private lastSecond: number | undefined

  constructor(private readonly isHangboard: boolean) {}

  get player(): SessionSound {
    return this.isHangboard ? this.tones : this.bells
  }

  restart(): void {
    this.lastIndex = undefined
    this.resume()
  }

  /** The phase stays known, so one that changed during the pause is announced. */
  resume(): void {
    this.lastSecond = undefined
  }

  follow({ index, phase, remaining }: GuidedSessionTimer): void {
    const second = Math.ceil(remaining)
    const isNewPhase = index !== this.lastIndex
    if (!phase || (!isNewPhase && second === this.lastSecond)) return
    const { kind } = phase
    if (kind === 'prepare' && !this.isHangboard) this.bells.ring('tap')
    else if (kind === 'prepare' || kind === 'hang' || kind === 'rest' || kind === 'setRest') {
      if (isNewPhase && this.lastIndex !== undefined) this.tones.cue(kind === 'hang' ? 'work' : 'rest')
      else if (second >= 1 && second <= countdownSeconds) this.tones.cue('tick')
    } else if (isNewPhase) this.bells.ring(kind)
    this.lastIndex = index
    this.lastSecond = second
  }
}
