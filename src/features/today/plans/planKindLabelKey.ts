import type { CalendarItemType, PlanItemKind } from '@/contract/records/vocabulary'
import type { MessageKey } from '@/messages/messageKey'

const keys: Readonly<Record<PlanItemKind, MessageKey>> = {
  meal: 'current.kindMeal',
  training: 'current.kindTraining',
  preparation: 'current.kindPreparation',
  shopping: 'current.kindShopping',
  recovery: 'current.kindRecovery',
  care: 'current.kindCare',
  general: 'current.kindPlan',
}

/** What a plan item is called; everything in a mindfulness plan is a practice. */
export const planKindLabelKey = (kind: PlanItemKind, category?: CalendarItemType | null): MessageKey =>
  category === 'mindfulness' ? 'current.kindPractice' : keys[kind]
