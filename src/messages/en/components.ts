/*
 * English wording for a 14-day label and for number entry, where range messages name the limit as
 * allowed.
 */
import type { MessageTree } from '../messageTree'

/**
 * Placeholder names must survive edits: with whole 75 and decimal 7.5, numberQuestion reads "75 or
 * 7.5? Enter the one you mean."
 */
export const components = {
  last14Days: '{label}, last 14 days',
  when: 'When',
  slip: 'Counts as {value}. Is that right?',
  numberQuestion: '{whole} or {decimal}? Enter the one you mean.',
  numberOnly: 'Enter just the number.',
  numberWhole: 'Enter a whole number.',
  numberLeast: 'Enter {limit} or more.',
  numberMost: 'Enter {limit} or less.',
} satisfies MessageTree
