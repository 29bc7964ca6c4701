import type { InjectionKey } from 'vue'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** What a grid tells the card in one of its places, so that the card can remember whether it is expanded. */
export interface CardDisclosureContext {
  /** Nothing when the grid's cards do not collapse. */
  scope(): string | undefined
  code(): string
  description(): string | null
  readonly text: TextFunction
}

export const cardDisclosureContext: InjectionKey<CardDisclosureContext | null> = Symbol('overview-card-disclosure')
