import {
  type ImportedRouteRead,
  ImportedRouteReadSchema,
  type ImportedRouteStatus,
  ImportedRouteStatusSchema,
  RouteAvailability,
  type RouteImport,
  RouteImportSchema,
  type RouteImportSource,
} from '@/contract/endurance/routeImport'
import { CorvaneHealthConnect, type HealthConnectPlugin } from '@/core/native/corvaneHealthConnect'

/** Asks the phone for the route of a run that was imported without one. */
export class ExerciseRouteRequester {
  constructor(
    private readonly plugin: Pick<
      HealthConnectPlugin,
      'getExerciseRouteStatus' | 'requestExerciseRoute'
    > = CorvaneHealthConnect,
  ) {}

  async status(request: RouteImportSource): Promise<ImportedRouteStatus> {
    return ofSameRun(request, ImportedRouteStatusSchema.parse(await this.plugin.getExerciseRouteStatus(request)))
  }

  async request(request: RouteImportSource): Promise<ImportedRouteRead> {
    return ofSameRun(request, ImportedRouteReadSchema.parse(await this.plugin.requestExerciseRoute(request)))
  }
}

function ofSameRun<Answer extends { externalRecordId: string }>(request: RouteImportSource, answer: Answer): Answer {
  if (answer.externalRecordId !== request.externalRecordId) {
    throw new Error('The exercise source changed. Open the recorded run again.')
  }
  return answer
}

/** Tells what became of the route; only an available one reaches the receiver. */
export async function importExerciseRoute(
  request: RouteImportSource,
  receive: (route: RouteImport) => Promise<unknown>,
  requester: Pick<ExerciseRouteRequester, 'request'> = new ExerciseRouteRequester(),
): Promise<RouteAvailability> {
  const answer = await requester.request(request)
  if (answer.state === RouteAvailability.Available) {
    // The schema drops the state, which the import does not have.
    await receive(RouteImportSchema.parse({ ...answer, service: request.service }))
  }
  return answer.state
}
