/*
 * Supplies the English text for browsing, joining, changing and leaving a program. It tells users
 * that one program runs at a time, and that switching or leaving keeps their goals and recorded
 * data.
 */
import type { MessageTree } from '../messageTree'

/**
 * The texts in left and switchNote make the same promise about kept data, so they have to change
 * together. The wording of saveFailed leaves open whether the choice was stored, while
 * changedElsewhere asks the user to look at the current state before trying again.
 */
export const programs = {
  browse: 'Available programs',
  changedElsewhere:
    'Your enrolment was changed elsewhere. Check the current program and its phase before you try again.',
  choosePhase: 'Choose a phase',
  description: 'Guidance for a phase of life or a training block',
  effect:
    'When you enrol, targets and suggestions follow the program. What you have recorded stays unchanged. In a pregnancy, after a birth and around a race, the phase moves on by itself.',
  effectsHeading: 'What a program does',
  enroll: 'Enrol',
  enrolled: 'Enrolled',
  goalsLink: 'Your goals',
  introduction:
    'You can take part in one program at a time. It decides what comes first under Today; your goals stay your own.',
  leave: 'Leave program',
  left: 'You have left the program. Your goals and recorded data are kept.',
  loadFailed: 'The programs could not be loaded. Check your connection and try again.',
  loading: 'Loading programs…',
  manage: 'Manage program',
  none: 'You are not enrolled in a program.',
  phase: 'Phase',
  phaseHelp: 'Choose the phase you are in. You can change it at any time.',
  programsLink: 'Programs',
  saveFailed: 'Your choice could not be confirmed. Check your connection and try again.',
  saved: 'Program saved',
  saving: 'Saving…',
  switch: 'Change program?',
  switchNote: 'Your current program ends. Goals and recorded data are kept.',
  title: 'Programs',
} satisfies MessageTree
