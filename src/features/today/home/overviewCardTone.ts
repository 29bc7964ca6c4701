import { movementVisualizations } from '@/contract/records/movementVisualization'
import { ToneDomain } from '@/foundation/kit/layout/toneDomain'
import { overviewCardDomain } from './overviewCardRegistry'

/** The cards about movement, on the home screen and on the movement page. */
export const movementToneCardCodes: ReadonlySet<string> = new Set([
  ...movementVisualizations,
  'records',
  'exercises',
  'planned',
  'last_session',
])

/** What a card's surface shows, for cards that have a look of their own within their tone. */
export const overviewCardSurfaces: Readonly<Record<string, string>> = Object.freeze({
  orientation: 'care',
  care: 'care',
  next_plan: 'plans',
  goals_summary: 'goals',
  sleep: 'sleep',
  stress: 'stress',
  readiness: 'recovery',
  training_status: 'movement',
  cycle: 'cycle',
  endurance_status: 'endurance',
  running: 'endurance',
  strength_status: 'strength',
  climbing_status: 'climbing',
  hangboard_status: 'climbing',
  climbing_grades: 'climbing',
  climbing_projects: 'climbing',
  energy_balance: 'nutrition',
  nutrients: 'nutrition',
  body_context: 'measurements',
  recent_updates: 'other',
  week_review: 'review',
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
