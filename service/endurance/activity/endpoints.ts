import { z } from 'zod'
import { EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { EnduranceMergePreviewSchema } from '@/contract/endurance/mergePreview'
import { RouteImportSchema } from '@/contract/endurance/routeImport'
import { EnduranceMergeCommandSchema, EnduranceMergePreferenceSchema } from '@/contract/exercises/exerciseRecords'
import { RouteExportSchema } from '@/contract/reads/routeExport'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { type Endpoint, read, write } from '../../http/endpoint'
import { enduranceWorkout } from './activityDetail'
import { importRoute } from './importedSeries'
import { mergePreview } from './mergeCandidates'
import { mergePreference, mergePreferenceKind, mergeRecordings } from './mergeRecordings'
import { routeExport } from './routeExport'

const oneActivity = z.object({ instanceId: z.coerce.number().int().positive() })

const detail: Endpoint = {
  file: 'endurance-workout.php',
  get: read({
    query: oneActivity,
    answer: EnduranceActivityDetailSchema,
    run: (workspace, { instanceId }) => enduranceWorkout(workspace, instanceId),
  }),
}

const exportedRoute: Endpoint = {
  file: 'running-route-export.php',
  get: read({
    query: oneActivity,
    answer: RouteExportSchema,
    run: (workspace, { instanceId }) => routeExport(workspace, instanceId),
  }),
}

const importedRoute: Endpoint = {
  file: 'imported-exercise-route.php',
  post: write({
    request: RouteImportSchema,
    answer: oneActivity,
    domains: [PlanReadDomain.Movement],
    social: true,
    run: (workspace, route) => ({ instanceId: importRoute(workspace, route) }),
  }),
}

const merge: Endpoint = {
  file: 'endurance-merge.php',
  get: read({
    query: oneActivity,
    answer: EnduranceMergePreviewSchema,
    run: (workspace, { instanceId }) => mergePreview(workspace, instanceId),
  }),
  post: write({
    request: EnduranceMergeCommandSchema,
    answer: oneActivity,
    domains: Object.values(PlanReadDomain),
    social: true,
    run: (workspace, command) => ({ instanceId: mergeRecordings(workspace, command) }),
  }),
}

const mergePreferences: Endpoint = {
  file: 'endurance-merge-preferences.php',
  get: read({ answer: EnduranceMergePreferenceSchema, run: mergePreference }),
  post: write({
    request: EnduranceMergePreferenceSchema,
    answer: EnduranceMergePreferenceSchema,
    domains: [],
    snapshot: false,
    run(workspace, preference) {
      workspace.saveSetting(mergePreferenceKind, preference)
      return preference
    },
  }),
}

export const activityEndpoints: readonly Endpoint[] = [detail, exportedRoute, importedRoute, merge, mergePreferences]
