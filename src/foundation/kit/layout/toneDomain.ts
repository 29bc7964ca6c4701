import type { CalendarItemType, PlanItemKind } from '@/contract/records/vocabulary'

/** The area of life that a part of the screen belongs to. */
export const ToneDomain = {
  Overall: 'overall',
  Nutrition: 'nutrition',
  Movement: 'movement',
  Medication: 'medication',
  Mindfulness: 'mindfulness',
  Social: 'social',
  Other: 'other',
  Measurements: 'measurements',
  Wellbeing: 'wellbeing',
  Cycle: 'cycle',
  Care: 'care',
  Plans: 'plans',
  Goals: 'goals',
} as const
export type ToneDomain = (typeof ToneDomain)[keyof typeof ToneDomain]

export function toneClass(domain: ToneDomain): string {
  return `tone-${domain}`
}

const itemDomains: Readonly<Record<PlanItemKind, ToneDomain>> = {
  meal: ToneDomain.Nutrition,
  training: ToneDomain.Movement,
  recovery: ToneDomain.Movement,
  care: ToneDomain.Care,
  preparation: ToneDomain.Plans,
  shopping: ToneDomain.Plans,
  general: ToneDomain.Plans,
}

/** A plan's category comes first: every item of a mindfulness plan belongs to mindfulness. */
export function planItemDomain(kind: PlanItemKind, category?: CalendarItemType | null): ToneDomain {
  return category === 'mindfulness' ? ToneDomain.Mindfulness : itemDomains[kind]
}
