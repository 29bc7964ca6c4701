/*
 * German wording for reusable input and confirmation widgets: a 14-day label, a "when" caption,
 * and the prompts shown when a typed number is ambiguous or out of range.
 */
import type { MessageTree } from '../messageTree'

/**
 * Names in braces are slots filled at display time, so a translation may move them but must not
 * rename them. Both bounds are inclusive: with limit 5, numberLeast reads "Gib 5 oder mehr ein."
 * and accepts 5 itself, and numberMost likewise permits the limit. numberQuestion needs both
 * readings of one entry, {whole} and {decimal}, because it asks the user which was meant instead
 * of picking one.
 */
export const components: MessageTree = {
  last14Days: '{label}, letzte 14 Tage',
  when: 'Wann',
  slip: 'Zählt als {value}. Stimmt das?',
  numberQuestion: '{whole} oder {decimal}? Gib ein, was du meinst.',
  numberOnly: 'Gib nur die Zahl ein.',
  numberWhole: 'Gib eine ganze Zahl ein.',
  numberLeast: 'Gib {limit} oder mehr ein.',
  numberMost: 'Gib höchstens {limit} ein.',
}
