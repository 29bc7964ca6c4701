/*
 * English texts for a person's first steps: basic details, an optional handle and what stays off
 * without one.
 */
import type { MessageTree } from '../messageTree'

/**
 * `basicsNeeded` takes the missing fields as one finished piece of text in `fields`; joining
 * several names is up to the caller.
 */
export const welcome = {
  basics: 'A few basics',
  basicsNeeded: 'For personal recommendations, add your {fields}.',
  chooseHandle: 'Choose a handle',
  continue: 'Continue',
  finishFailed: 'This step could not be saved. Your details are still here. Try again.',
  later: 'Your details are saved. You can add more now or at any time in your profile.',
  moreDetails: 'Add more details',
  skip: 'Continue without a handle',
  skipTitle: 'Continue without a handle?',
  skipWarning:
    'Sharing, following and kudos stay off until you choose a handle. You can do that later in your profile.',
  social: 'Your social profile',
  start: 'Use Zorvel Health',
  title: 'Welcome',
  toSocial: 'Continue',
} satisfies MessageTree
