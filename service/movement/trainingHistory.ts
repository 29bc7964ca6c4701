/*
 * Answers a query for past trainings with one page of movement sessions. An exercise instance is
 * first traced back to its recording, then the remaining filters become conditions for the page,
 * and one shared context serves both the category lookup and the conversion of each session.
 */
import type { z } from 'zod'
import type { TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import type { TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { Workspace } from '../storage/workspace'
import { toMovementSession } from './movementSession'
import { personContext } from './personContext'
import { holdingDomain } from './sessionParts'
import { instanceIdOf, recordOfInstance, trainingPage, trainings, trainingsByExercise } from './trainings'

function sessionWith(workspace: Workspace, instance: number): number | undefined {
  const training = trainings.find(workspace, recordOfInstance(instance))
  // The id alone proves nothing: the recording must still hold an exercise that yields this same
  // instance id.
  const holdsIt = training?.body.data.details.exercises.some(
    (recorded) => instanceIdOf(training.id, recorded) === instance,
  )
  return holdsIt ? training?.id : undefined
}

export function trainingHistoryPage(
  workspace: Workspace,
  query: TrainingHistoryQuery,
): z.input<typeof TrainingHistoryPageSchema> {
  const { instance, domain, category, exercise } = query
  const record = instance === undefined ? query.record : sessionWith(workspace, instance)
  // Without `query.record` the record is compared with itself and passes; an instance of another
  // recording than the one asked for gives an empty page.
  if (instance !== undefined && (record === undefined || record !== (query.record ?? record))) {
    return { items: [], next: null, total: 0 }
  }
  const context = personContext(workspace)
  const inCategory = [...context.exercises.values()].filter(({ categoryCode }) => categoryCode === category)
  const where = [
    ...(exercise === undefined ? [] : [trainingsByExercise.is(exercise)]),
    ...(category === undefined ? [] : [trainingsByExercise.is(...inCategory.map(({ code }) => code))]),
    ...(domain === undefined ? [] : [holdingDomain(domain, context.exercises)]),
  ]
  // `record` comes after the spread so that the one found through the instance takes effect.
  return trainingPage(workspace, { ...query, record }, where, (training) => toMovementSession(training, context))
}
