import { movementVisualizations } from '@/contract/records/movementVisualization'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import { overviewCardDomain, overviewCardRegistry, type RegisteredCard } from './overviewCardRegistry'

/** The cards about movement, on the home screen and on the movement page. */
export const movementToneCardCodes: ReadonlySet<string> = new Set([
  ...movementVisualizations,
  'records',
  'exercises',
  'planned',
  'last_session',
])

/** What a card's surface shows: its domain, unless the card has a look of its own. */
export const overviewCardSurfaces: Readonly<Record<string, string>> = Object.freeze({
  ...Object.fromEntries(
    Object.entries<RegisteredCard>(overviewCardRegistry).map(([code, { surface, domain }]) => [
      code,
      surface ?? domain,
    ]),
  ),
  running: 'endurance',
  climbing_grades: 'climbing',
  climbing_projects: 'climbing',
  planned: 'plans',
  targets: 'goals',
  records: 'records',
})

function toneOf(code: string): string {
  if (code === 'sleep') return 'sleep'
  return movementToneCardCodes.has(code) ? ToneDomain.Movement : overviewCardDomain(code)
}

export function overviewCardToneClass(code: string): string {
  const own = Object.hasOwn(overviewCardSurfaces, code) ? overviewCardSurfaces[code] : undefined
  const surface = own ?? (movementToneCardCodes.has(code) ? ToneDomain.Movement : undefined)
  return [`tone-${toneOf(code)}`, ...(surface ? ['overview-surface', `surface-${surface}`] : [])].join(' ')
}
