import type { DemoChapter } from './diary'
import { jonasEvents } from './jonasDiary'
import { maraBloodTestEvents } from './maraBloodTests'
import { maraDocumentEvents } from './maraDocuments'
import { maraGoalEvents } from './maraGoals'
import { maraHealthEvents } from './maraHealth'
import { maraMealEvents } from './maraMeals'
import { maraMeasurementEvents } from './maraMeasurements'
import { maraProfileEvents } from './maraProfile'
import { maraTrainingEvents } from './maraTrainings'

/** Events of the same minute happen in this order. */
export const maraChapters: readonly DemoChapter[] = [
  { name: 'profile', eventsOn: maraProfileEvents },
  { name: 'goals', eventsOn: maraGoalEvents },
  { name: 'health', eventsOn: maraHealthEvents },
  { name: 'blood tests', eventsOn: maraBloodTestEvents },
  { name: 'documents', eventsOn: maraDocumentEvents },
  { name: 'meals', eventsOn: maraMealEvents },
  { name: 'trainings', eventsOn: maraTrainingEvents },
  { name: 'measurements', eventsOn: maraMeasurementEvents },
]

export const jonasChapters: readonly DemoChapter[] = [{ name: 'first weeks', eventsOn: jonasEvents }]
