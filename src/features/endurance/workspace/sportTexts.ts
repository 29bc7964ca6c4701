/*
 * Picks the title's message by sport; running has a key outside the pattern of the others.
 */
import { EnduranceSport } from '@/contract/endurance/sports'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export const sportTitle = ({ sport }: { readonly sport: EnduranceSport }, text: TextFunction): string =>
  text(sport === EnduranceSport.Running ? 'running.title' : `endurance.sports.${sport}.title`)
