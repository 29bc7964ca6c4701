/*
 * Provides the English text for removing, deleting, undoing and restoring entries, from the
 * question to the consequence. The wording separates a removal that can be brought back in the
 * timeline from a deletion that is final.
 */
import type { MessageTree } from '../messageTree'

/**
 * The groups heading and effect share the same seven keys, one asking the question and the other
 * stating the result, so a new case needs an entry in both. In otherRecordings the singular form
 * leaves out {count}: one reads "Another recording", three reads "3 other recordings".
 */
export const removal = {
  exerciseRemoved: 'Exercise removed',
  remove: 'Remove',
  delete: 'Delete',
  deletePlanEntry: 'Delete plan entry',
  undo: 'Undo',
  removeEntry: 'Remove entry',
  undoEntry: 'Undo entry',
  failed: 'This may not have worked. Check your connection and try again.',
  bringBack: 'You can bring it back in the timeline.',
  forGood: 'This cannot be undone.',
  otherRecordings:
    'Another recording of the same session is removed with it. | {count} other recordings of the same session are removed with it.',
  showInTimeline: 'Timeline',
  stale: {
    reviews:
      '{count} saved review used this entry and should be checked again | {count} saved reviews used this entry and should be checked again',
  },
  heading: {
    retract: 'Remove this entry?',
    remove_exercise: 'Remove this exercise?',
    retract_emptied_session: 'Remove the whole session?',
    purge_create: 'Delete for good?',
    purge_correction: 'Undo this correction?',
    restore_retracted: 'Bring this entry back?',
    delete_plan_item: 'Delete this plan entry?',
  },
  effect: {
    retract: 'It no longer counts towards your totals and history.',
    remove_exercise: 'The other exercises of this session stay as they are.',
    retract_emptied_session: 'This is its only exercise, so the whole session is removed with it.',
    purge_create: 'Undoing the entry deletes it, as if it had never been recorded. It cannot be restored.',
    purge_correction: 'The earlier version comes back. The correction is deleted for good.',
    restore_retracted: 'It counts again as if it had never been removed.',
    delete_plan_item: 'The plan entry is deleted for good. What you recorded for it stays in your history.',
  },
} satisfies MessageTree
