/*
 * Describes the requests for endurance training, progress, history, single activities, routes and
 * merging. Reads of a whole sport put the sport into the address, while reads of one activity
 * share a single query schema and a single `ask`. Import and merge answer with an activity id in
 * that same shape, which can then be used to load the activity. Changing a programme and importing
 * a route share one refusal class.
 */
import { z } from 'zod'
import { EnduranceActivitiesSchema, EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { EnduranceMergePreviewSchema } from '@/contract/endurance/mergePreview'
import { EnduranceProgrammeCommandSchema } from '@/contract/endurance/programmes'
import { RouteImportSchema } from '@/contract/endurance/routeImport'
import { EnduranceSport } from '@/contract/endurance/sports'
import { EnduranceTrainingReadSchema } from '@/contract/endurance/trainingRead'
import { EnduranceMergeCommandSchema, EnduranceMergePreferenceSchema } from '@/contract/exercises/exerciseRecords'
import { EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { EnduranceHistoryPageSchema } from '@/contract/reads/historyPage'
import { type HistoryQuery, HistoryQuerySchema } from '@/contract/reads/historyQuery'
import { toQueryParams } from '@/contract/reads/queryParams'
import { RouteExportSchema } from '@/contract/reads/routeExport'
import { parseQuickly } from '@/contract/sync/parseQuickly'
import { ExerciseRecordingError } from '@/contract/workouts/refusals'
import { historyAddress, idInAddress, type RecordId, weeksInAddress } from './address'
import { noAnswer, reads, writes } from './operation'

/**
 * Shared by the queries for training, progress, history and activities, so a new sport in the enum
 * reaches all four.
 */
const sport = z.enum(EnduranceSport)
/**
 * As a query it turns the text `42` into the number 42 and refuses 0, negative and fractional ids.
 * As the answer of an import or merge it is not checked, so there it only gives the type.
 */
const oneActivity = z.object({ instanceId: idInAddress })
/**
 * Ids may be numbers or text, because the query's schema coerces either one to a number.
 */
const askForActivity = (instanceId: RecordId) => ({ instanceId })

export const enduranceOperations = {
  loadEnduranceTraining: reads('endurance-training.php', {
    query: z.object({ sport, after: z.string().optional() }),
    answer: EnduranceTrainingReadSchema,
    // The parameter is called `asked` because `sport` already names the schema above. Without
    // `after`, the field is undefined, which the query allows.
    ask: (asked: EnduranceSport, after?: string) => ({ sport: asked, after }),
    checked: false,
  }),
  changeEnduranceProgramme: writes('endurance-programme.php', {
    request: EnduranceProgrammeCommandSchema,
    refusal: ExerciseRecordingError,
    ...noAnswer,
  }),
  loadEnduranceProgress: reads('endurance-progress.php', {
    query: z.object({ sport, weeks: weeksInAddress }),
    answer: EnduranceProgressSchema,
    // The range is not checked here; the query's schema accepts whole weeks from 1 to 520, also
    // when they arrive as text. The answer goes through `parseQuickly`, the way meant for large
    // ones.
    ask: (asked: EnduranceSport, weeks: number) => ({ sport: asked, weeks }),
    checked: parseQuickly,
  }),
  loadEnduranceHistory: reads('endurance-history.php', {
    query: HistoryQuerySchema.extend({ ...historyAddress, sport }),
    answer: EnduranceHistoryPageSchema,
    // The query is parsed before it is converted, so one outside the schema throws here instead of
    // reaching the address. The sport is added separately, since `HistoryQuerySchema` gets that
    // field only in the extended query above.
    ask: (asked: EnduranceSport, query: HistoryQuery) => ({
      sport: asked,
      ...toQueryParams(HistoryQuerySchema.parse(query)),
    }),
  }),
  loadEnduranceActivities: reads('endurance-activities.php', {
    query: z.object({ sport, before: z.string().optional() }),
    answer: EnduranceActivitiesSchema,
    // `before` is optional, so the first page can be asked for with the sport alone.
    ask: (asked: EnduranceSport, before?: string) => toQueryParams({ sport: asked, before }),
  }),
  loadEnduranceWorkout: reads('endurance-workout.php', {
    query: oneActivity,
    answer: EnduranceActivityDetailSchema,
    ask: askForActivity,
  }),

  loadRunningRouteExport: reads('running-route-export.php', {
    query: oneActivity,
    answer: RouteExportSchema,
    ask: askForActivity,
  }),
  importExerciseRoute: writes('imported-exercise-route.php', {
    request: RouteImportSchema,
    answer: oneActivity,
    checked: false,
    refusal: ExerciseRecordingError,
  }),

  loadEnduranceMergeCandidates: reads('endurance-merge.php', {
    query: oneActivity,
    answer: EnduranceMergePreviewSchema,
    ask: askForActivity,
    checked: false,
  }),
  mergeEndurance: writes('endurance-merge.php', {
    request: EnduranceMergeCommandSchema,
    answer: oneActivity,
    checked: false,
  }),
  loadEnduranceMergePreferences: reads('endurance-merge-preferences.php', {
    answer: EnduranceMergePreferenceSchema,
    checked: false,
  }),
  saveEnduranceMergePreferences: writes('endurance-merge-preferences.php', {
    request: EnduranceMergePreferenceSchema,
    answer: EnduranceMergePreferenceSchema,
    checked: false,
  }),
}
