/*
 * Gives a card the line that describes its contents, by mapping the card's code to a message key
 * and passing that key to the caller's text function. A code without an entry gives null.
 */
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'

/** One line for each card that can collapse: what it holds. */
export const overviewCardContentKeys: Readonly<Record<string, MessageKey>> = Object.freeze({
  nutrients: 'overview.contents.nutrients',
  training_status: 'overview.contents.training',
  strength_status: 'overview.contents.strengthTraining',
  hangboard_status: 'overview.contents.hangboardTraining',
  next_plan: 'overview.contents.schedule',
  goals_summary: 'overview.contents.goals',
  care: 'overview.contents.care',
  recent_updates: 'overview.contents.updates',
  running: 'overview.contents.endurance',
  records: 'overview.contents.records',
  exercise_progress: 'overview.contents.exercises',
  climbing_grades: 'overview.contents.climbingGrades',
  climbing_projects: 'overview.contents.projects',
})

export function overviewCardContent(code: string, text: TextFunction): string | null {
  // Only own entries count: a code such as "toString" would otherwise find an inherited function
  // and pass it on as a key.
  const key = Object.hasOwn(overviewCardContentKeys, code) ? overviewCardContentKeys[code] : undefined
  return key === undefined ? null : text(key)
}
