import type { DemoChapter } from './diary'
import { finishJonasTutorials, jonasEvents } from './jonasDiary'
import { maraActivityTargetEvents } from './maraActivityTargets'
import { maraBloodTestEvents } from './maraBloodTests'
import { maraClimbingEvents } from './maraClimbing'
import { maraDocumentEvents } from './maraDocuments'
import { maraGoalEvents } from './maraGoals'
import { maraHealthEvents } from './maraHealth'
import { maraMealEvents } from './maraMeals'
import { maraMeasurementEvents } from './maraMeasurements'
import { maraProfileEvents, maraRemarkEvents } from './maraProfile'
import { maraTrainingEvents } from './maraTrainings'
import { maraFingerStrengthEvents } from './maraFingerStrength'

/** Events of the same minute happen in this order. */
export const maraChapters: readonly DemoChapter[] = [
  { name: 'profile', eventsOn: maraProfileEvents },
  { name: 'profile remarks', eventsOn: maraRemarkEvents },
  { name: 'goals', eventsOn: maraGoalEvents },
  { name: 'health', eventsOn: maraHealthEvents },
  { name: 'blood tests', eventsOn: maraBloodTestEvents },
  { name: 'documents', eventsOn: maraDocumentEvents },
  { name: 'meals', eventsOn: maraMealEvents },
  { name: 'trainings', eventsOn: maraTrainingEvents },
  { name: 'routes and projects', eventsOn: maraClimbingEvents },
  { name: 'measurements', eventsOn: maraMeasurementEvents },
  { name: 'finger strength', eventsOn: maraFingerStrengthEvents },
  { name: 'activity targets', eventsOn: maraActivityTargetEvents },
]

export const jonasChapters: readonly DemoChapter[] = [
  { name: 'first weeks', eventsOn: jonasEvents, once: finishJonasTutorials },
]
