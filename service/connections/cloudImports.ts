/*
 * Connects a workspace directly to a cloud source and brings its records in. A connection is made
 * after its key has been checked, and a sync feeds either workouts or health records into one
 * import run, whose counts are saved with the connection. Workouts become the person's own
 * sessions on the way, with weights in kilograms.
 */
import type { ConnectedService } from '@/contract/records/vocabulary'
import { IntegrationTransport } from '@/contract/sync/connectedServices'
import { HealthConnectCategory } from '@/contract/sync/healthImport'
import { CloudAccountChoice, type CloudCommand } from '@/contract/sync/integrations'
import { importWindowDays, sampleHealthRecords } from '@/foundation/health/sampleHealthRecords'
import { unitTable } from '@/foundation/units/unit'
import { Refusal } from '../http/refusal'
import {
  checkKey,
  type LoggedWorkout,
  loggedWorkouts,
  setsOfExercise,
  type SourceCloud,
  sourceClouds,
} from '../outside/sourceClouds'
import type { Workspace } from '../storage/workspace'
import { directOrigin, exerciseOf, ownSession } from './importedRecords'
import { RecordImport } from './recordImport'
import { finished, renewed, type Route, saveConnection, type StoredConnection } from './storedConnections'

export const cloudRoute = (service: ConnectedService): Route => ({ service, transport: IntegrationTransport.CloudApi })

export function cloudOf(service: ConnectedService): SourceCloud {
  const cloud = sourceClouds.find((each) => each.service === service)
  if (!cloud) throw new Refusal(422, 'This source has no direct connection.')
  return cloud
}

export function takeWorkouts(
  workspace: Workspace,
  into: RecordImport,
  workouts: readonly LoggedWorkout[],
  weightUnit: 'kg' | 'lb' = 'kg',
): void {
  // The id is taken out of the workout because it identifies the record to the import, while the
  // rest becomes the session.
  for (const { id, exercises: logged, ...workout } of workouts) {
    const exercises = logged.map(({ exerciseCode, repetitions, weight }) => {
      const set = { repetitions, weight: unitTable[weightUnit].convert(weight, unitTable.kg) }
      // The source gives one set per exercise; it is repeated here, so all sets of an exercise
      // have the same repetitions and weight.
      const sets = Array.from({ length: setsOfExercise }, () => set)
      return exerciseOf(exerciseCode, sets)
    })
    into.take(id, ownSession(workspace, { ...workout, exercises }), workout.startedAt, directOrigin)
  }
}

export function syncCloud(workspace: Workspace, connection: StoredConnection): StoredConnection {
  const { now } = workspace
  const { timezone } = workspace.person()
  const run = new RecordImport(workspace, connection)
  // With exercise among its categories, a connection takes workouts alone; the other branch serves
  // connections without it.
  if (connection.categories.includes(HealthConnectCategory.Exercise)) {
    takeWorkouts(workspace, run, loggedWorkouts(now, timezone), connection.weightUnit)
  } else {
    const origin = { packageName: directOrigin, timezone }
    for (const record of sampleHealthRecords(origin, connection.categories, importWindowDays, now)) run.add(record)
  }
  return finished(workspace, connection, run.counts)
}

export function connectByKey(
  workspace: Workspace,
  { service, apiKey, account, weightUnit }: Extract<CloudCommand, { action: 'cloud_connect' }>,
): StoredConnection {
  const { categories, weightUnitRequired } = cloudOf(service)
  // The key is checked and then goes no further: the connection saved below doesn't contain it.
  checkKey(apiKey)
  if (weightUnitRequired && !weightUnit) throw new Refusal(422, 'Choose the unit in which this app keeps weights.')
  const connection = renewed(workspace, cloudRoute(service), categories)
  // Choosing a different account raises the number by one, so a first connection goes from none to
  // 1. Any other choice keeps it, or sets 0 where there was none.
  const remoteAccount = (connection.remoteAccount ?? 0) + (account === CloudAccountChoice.Different ? 1 : 0)
  return saveConnection(workspace, { ...connection, remoteAccount, weightUnit })
}
