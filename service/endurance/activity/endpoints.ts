/*
 * Ties the operations on a single activity to the functions that carry them out: its detail, the
 * export and import of its route, and merging with its candidates and preferences. Loading
 * operations pass a plain function, while those that change something pass an object whose `run`
 * does the work beside its settings.
 */
import { operations } from '@/contract/operations/operations'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { answering, type Endpoint } from '../../http/endpoint'
import { enduranceWorkout } from './activityDetail'
import { importRoute } from './importedSeries'
import { mergePreview } from './mergeCandidates'
import { mergePreference, mergePreferenceKind, mergeRecordings } from './mergeRecordings'
import { routeExport } from './routeExport'

export const activityEndpoints: readonly Endpoint[] = [
  answering(operations.loadEnduranceWorkout, (workspace, { instanceId }) => enduranceWorkout(workspace, instanceId)),

  answering(operations.loadRunningRouteExport, (workspace, { instanceId }) => routeExport(workspace, instanceId)),
  answering(operations.importExerciseRoute, {
    domains: ['movement'],
    social: true,
    // `importRoute` gives a bare id; the wrapping makes it the answer's `instanceId`, as for a
    // merge.
    run: (workspace, route) => ({ instanceId: importRoute(workspace, route) }),
  }),

  answering(operations.loadEnduranceMergeCandidates, (workspace, { instanceId }) =>
    mergePreview(workspace, instanceId),
  ),
  answering(operations.mergeEndurance, {
    domains: Object.values(PlanReadDomain),
    social: true,
    run: (workspace, command) => ({ instanceId: mergeRecordings(workspace, command) }),
  }),
  answering(operations.loadEnduranceMergePreferences, mergePreference),
  answering(operations.saveEnduranceMergePreferences, {
    domains: [],
    snapshot: false,
    // Answers with the preference it was given, without reading the setting back.
    run(workspace, preference) {
      workspace.saveSetting(mergePreferenceKind, preference)
      return preference
    },
  }),
]
