/*
 * Provides the English text for starting, recording and browsing mindfulness practices, with the
 * section names and the practice library in nested groups of their own.
 */
import type { MessageTree } from '../messageTree'

/**
 * Placeholder names in braces are part of the contract with the caller and must survive rewording.
 * In library.instances the form before the pipe is for one, so 1 reads "1 session" and 4 reads "4
 * sessions".
 */
export const mindfulness = {
  start: 'Start a practice',
  recordPast: 'Record a past practice',
  choosePractice: 'Choose a practice',
  openLibrary: 'Open practice library',
  backToLibrary: 'Back to practices',
  sessions: 'Sessions',
  planned: 'Planned',
  history: 'Practice history',
  yourPractices: 'Your practices',
  openPractice: 'Open practice',
  browseAll: 'See all practices',
  sections: {
    label: 'Mindfulness sections',
    meditations: 'Meditations',
    breathwork: 'Breathwork',
    practices: 'Practices',
  },
  library: {
    title: 'Mindfulness practices',
    caption: 'Browse {count} meditations and breathing practices.',
    search: 'Search practices',
    placeholder: 'Name or effect',
    noMatches: 'No practice matches “{query}”.',
    myPractices: 'My practices',
    openCategory: 'Open category',
    instances: '{count} session | {count} sessions',
  },
} satisfies MessageTree
