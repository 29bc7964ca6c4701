/*
 * Lines up the chapters from which the demo diaries of Mara and Jonas are put together. Each
 * chapter has a name and brings `eventsOn`, `once` or both, and the functions themselves live in
 * the modules of their subjects. The lists hold no data, but their order carries meaning, since it
 * settles which of two events in the same minute comes first: a meal goes before a training, and a
 * training before an outdoor session. A new chapter of Mara's therefore belongs after those it
 * builds on and before `readiness`, which needs the others to be there.
 */
import { gatherCircle } from './demoCircle'
import { connectMaraToHevy, jonasConnectionEvents, maraConnectionEvents } from './demoConnections'
import { countRecordedSessions } from './demoGoals'
import type { DemoChapter } from './diary'
import { jonasEvents } from './jonasDiary'
import { maraActivityTargetEvents } from './maraActivityTargets'
import { maraBloodTestEvents } from './maraBloodTests'
import { maraClimbingEvents } from './maraClimbing'
import { maraCycleEvents } from './maraCycle'
import { maraDocumentEvents } from './maraDocuments'
import { maraGoalEvents } from './maraGoals'
import { maraHealthEvents } from './maraHealth'
import { maraMealEvents } from './maraMeals'
import { maraMeasurementEvents } from './maraMeasurements'
import { maraNutritionTargetEvents } from './maraNutritionTargets'
import { saveMaraClimbingSession } from './maraOwnClimbingSession'
import { maraOutdoorEvents, recordLatestRunTwice } from './maraOutdoors'
import { maraSittingEvents } from './maraSittings'
import { maraProfileEvents, maraRemarkEvents } from './maraProfile'
import { beginMaraProgramme, saveMaraRoutines } from './maraRoutines'
import { putMaraOnRunningProgramme } from './maraRunningProgramme'
import { morningEstimateEvents, writeFirstEstimates } from './maraSleep'
import { maraTrainingEvents } from './maraTrainings'
import { maraVitalEvents } from './maraVitals'
import { maraFingerStrengthEvents, setUpMaraHangboard } from './maraFingerStrength'

/** Events of the same minute happen in this order. */
export const maraChapters: readonly DemoChapter[] = [
  { name: 'profile', eventsOn: maraProfileEvents },
  { name: 'profile remarks', eventsOn: maraRemarkEvents },
  { name: 'goals', eventsOn: maraGoalEvents },
  { name: 'goals by sessions', once: countRecordedSessions },
  { name: 'health', eventsOn: maraHealthEvents },
  { name: 'blood tests', eventsOn: maraBloodTestEvents },
  { name: 'documents', eventsOn: maraDocumentEvents },
  { name: 'meals', eventsOn: maraMealEvents },
  { name: 'trainings', eventsOn: maraTrainingEvents },
  { name: 'outdoors', eventsOn: maraOutdoorEvents, once: recordLatestRunTwice },
  { name: 'routes and projects', eventsOn: maraClimbingEvents },
  { name: 'routines', once: saveMaraRoutines },
  { name: 'programme', once: beginMaraProgramme },
  { name: 'running programme', once: putMaraOnRunningProgramme },
  { name: 'measurements', eventsOn: maraMeasurementEvents },
  { name: 'finger strength', eventsOn: maraFingerStrengthEvents },
  { name: 'nutrition targets', eventsOn: maraNutritionTargetEvents },
  { name: 'vitals', eventsOn: maraVitalEvents },
  { name: 'cycle', eventsOn: maraCycleEvents },
  { name: 'hangboard', once: setUpMaraHangboard },
  { name: 'own climbing session', once: saveMaraClimbingSession },
  { name: 'sittings', eventsOn: maraSittingEvents },
  { name: 'activity targets', eventsOn: maraActivityTargetEvents },
  { name: 'connections', eventsOn: maraConnectionEvents, once: connectMaraToHevy },
  { name: 'circle', once: gatherCircle },
  // Stays last: it is computed from all the others.
  { name: 'readiness', eventsOn: morningEstimateEvents, once: writeFirstEstimates },
]

/**
 * The order counts here in the same way, so an event of the first weeks goes before a connection
 * event of the same minute. Both chapters consist of events alone: there is no `once` step, and no
 * readiness chapter that would have to stay at the end, so a further chapter can follow the
 * connections.
 */
export const jonasChapters: readonly DemoChapter[] = [
  { name: 'first weeks', eventsOn: jonasEvents },
  { name: 'connections', eventsOn: jonasConnectionEvents },
]
