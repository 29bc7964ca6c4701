/*
 * Provides the English text for choosing who can see a single recording, including what happens to
 * its route.
 */
import type { MessageTree } from '../messageTree'

/**
 * Inheriting is a choice of its own: it follows later changes to the sharing settings, unlike a
 * fixed choice with the same audience. The two route texts are alternatives, and both promise that
 * notes stay private.
 */
export const recordingVisibility = {
  apply: 'Apply',
  conflict: 'Who can see this recording has been changed. Reload it before you save.',
  currentDefault: 'Currently: {audience}',
  inherit: 'As in your sharing settings',
  inheritHelp: 'Follows your settings, even if you change them later.',
  menuLabel: 'Who can see this',
  onlyThis: 'Applies only to this session.',
  private: 'Only you',
  privateHelp: 'Nobody else can see this recording.',
  profileRequired: 'Set up or enable your social profile to share this recording publicly.',
  public: 'Everyone',
  publicHelp: 'Anyone can see this recording on your profile.',
  reload: 'Reload',
  routePrivate: 'Your route is not shown. Notes and other private data are never shared.',
  routeShared: 'Your route is shown on a map. Notes and other private data are never shared.',
  save: 'Save',
  selected: 'Selected people',
  summary: 'Who can see this: {audience}',
  title: 'Who can see this recording?',
} satisfies MessageTree
