import type { InjectionKey } from 'vue'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** What a grid tells the card in one of its places, so that the card can remember whether it is expanded. */
export interface CardDisclosureContext {
  /** Nothing when the grid's cards do not collapse. */
  scope(): string | undefined
  code(): string
  /** Stands in place of the collapsed card; one without it does not collapse. */
  description(): string | null
  /** Whether the card is collapsed until the person expands it. */
  startsCollapsed(): boolean
  readonly text: TextFunction
}

export const cardDisclosureContext: InjectionKey<CardDisclosureContext | null> = Symbol('overview-card-disclosure')
