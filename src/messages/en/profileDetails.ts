/*
 * Provides the English text for the profile's details: conditions, medication, targets and earlier
 * entries.
 */
import type { MessageTree } from '../messageTree'

/**
 * An earlier entry with both dates fits historyRange, and one without an end fits historyOpen. The
 * keys of conditionStatus keep recurrence apart from relapse, and remission from resolved, so
 * these labels should not be merged.
 */
export const profileDetails = {
  sources: 'Sources',
  started: 'Started',
  conditions: 'Conditions',
  since: 'since {date}',
  regimen: 'Medication and supplements',
  tailoringParameters: 'What this is based on',
  history: 'Earlier entries · {count}',
  historyRange: '{from} to {until}',
  historyOpen: 'Since {from}',
  targets: 'Personal targets · {count}',
  empty: 'Your profile is still empty. Add a few facts so that targets and suggestions fit you.',
  changePhoto: 'Change photo',
  conditionStatus: {
    active: 'Active',
    recurrence: 'Recurred',
    relapse: 'Relapse',
    inactive: 'Not active',
    remission: 'In remission',
    resolved: 'Resolved',
  },
  regimenKinds: {
    medication: 'Medication',
    supplement: 'Supplement',
  },
} satisfies MessageTree
