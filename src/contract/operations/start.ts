import { z } from 'zod'
import {
  MeasurementOptionsSchema,
  MeasurementPreferencesSchema,
  MeasurementPreferencesUpdateSchema,
} from '@/contract/exercises/measurementSchemas'
import { TutorialProgressSchema, TutorialsSchema } from '@/contract/records/tutorialSchemas'
import { PlanItemEventSchema, PlanItemStateSchema } from '@/contract/sync/planItemEventSchemas'
import { reads, writes } from './operation'

const WriteMarkerSchema = z.object({ marker: z.number() })

/** What a start asks for as soon as its first screen is drawn. Their schemas have to be small. */
export const startOperations = {
  loadWriteMarker: reads('write_marker.php', {
    answer: WriteMarkerSchema,
    ask: (_signal?: AbortSignal) => ({}),
    checked: false,
    result(answer) {
      const { data } = WriteMarkerSchema.safeParse(answer)
      if (!data) throw new Error('Invalid write marker')
      return data.marker
    },
  }),
  loadEventTicket: reads('events_ticket.php', {
    /** The short-lived address of the event stream; null while the server offers none. */
    answer: z.object({ url: z.string().min(1).nullable() }),
    ask: (_signal?: AbortSignal) => ({}),
  }),
  appendPlanItemEvent: writes('companion_plan_item_event.php', {
    request: PlanItemEventSchema,
    answer: PlanItemStateSchema,
  }),
  loadTutorials: reads('tutorials.php', { answer: TutorialsSchema }),
  saveTutorial: writes('tutorials.php', {
    request: TutorialProgressSchema,
    answer: TutorialsSchema,
    ask: (progress: z.input<typeof TutorialProgressSchema>) => TutorialProgressSchema.parse(progress),
  }),
  loadMeasurementPreferences: reads('measurement-preferences.php', {
    answer: z.object({ preferences: MeasurementPreferencesSchema, options: MeasurementOptionsSchema }),
  }),
  /** Fields that are left out keep the values saved before. */
  saveMeasurementPreferences: writes('measurement-preferences.php', {
    request: z.object({ preferences: MeasurementPreferencesUpdateSchema }),
    answer: MeasurementPreferencesSchema,
    ask: (preferences: z.input<typeof MeasurementPreferencesUpdateSchema>) => ({ preferences }),
  }),
}
