import { BodyAreaRole } from '@/contract/exercises/guidance'
import { muscleRegionIds } from '@/contract/records/muscles'
import {
  ActivityEstimateBasis,
  type MuscleLoad,
  type MuscleLoadContribution,
  MuscleLoadModelVersion,
  MuscleLoadStatus,
  MuscleLoadSupport,
} from '@/contract/records/muscleLoad'
import { TrainingStatusKind } from '@/contract/reads/trainingStatus'
import { sum } from '@/foundation/numbers/statistics'
import { muscleAreas } from '../catalogue/muscleAreas'
import { rounded } from '../snapshot/workspaceValue'
import { textOf } from '../wording/texts'
import type { Workspace } from '../storage/workspace'
import { exerciseMinutes, numberOf, numbersOf, type SessionContext } from './movementSession'
import { trainingKindOf } from './trainingKinds'
import { assumedEffort, loadedSets, setWeight } from './trainingLoad'
import { instanceIdOf, type RecordedExercise, type Training } from './trainings'

const hour = 3_600_000
const assumptions = {
  halfLifeHours: 24,
  lookbackDays: 7,
  defaultEffort: assumedEffort,
  supportingWeight: 0.5,
  moderateThreshold: 2,
  highThreshold: 5,
  loadUnit: 'weighted_set_equivalent',
  forecastAssumesNoFurtherTraining: true,
  loggingCompleteness: 'unknown',
} as const
const hoursBetweenPoints = 6
const forecastHours = 72
/** So long a stretch of climbing asks as much of the muscles as one set. */
const climbingMinutesInSet = 8

type Effect = Omit<MuscleLoadContribution, 'role' | 'initialLoad' | 'remainingLoad'> & { load: number }

const remaining = (load: number, hours: number) => (hours < 0 ? 0 : load * 0.5 ** (hours / assumptions.halfLifeHours))

function effectOf(training: Training, exercise: RecordedExercise, context: SessionContext): Effect | undefined {
  const kind = trainingKindOf(exercise.exerciseCode, context)
  const definition = context.exercises.get(exercise.exerciseCode)
  if (!definition || !kind || kind === TrainingStatusKind.Endurance) return undefined
  const shared = {
    recordId: training.id,
    instanceId: instanceIdOf(training.id, exercise),
    exerciseCode: exercise.exerciseCode,
    variantCode: exercise.variant ?? null,
    label: definition.label,
    occurredAt: training.at,
  }
  if (kind === TrainingStatusKind.Climbing) {
    const ownMinutes = exerciseMinutes(exercise)
    const minutes = ownMinutes ?? training.body.data.durationMinutes
    const effort = numbersOf(exercise, 'perceived_exertion')[0]
    if (!minutes) return undefined
    return {
      ...shared,
      recordedSets: 0,
      modeledSets: 0,
      workingSets: 0,
      unclassifiedSets: 0,
      effortKnownSets: 0,
      activityEstimate: {
        basis: ownMinutes ? ActivityEstimateBasis.InstanceDuration : ActivityEstimateBasis.SessionDuration,
        durationMinutes: minutes,
        attempts: null,
        effort: effort ?? assumedEffort,
        effortAssumed: effort === undefined,
      },
      load: (minutes / climbingMinutesInSet) * setWeight(effort ?? assumedEffort),
    }
  }
  const sets = loadedSets(exercise)
  const efforts = sets.map(({ values }) => numberOf(values, 'perceived_exertion'))
  const marked = sets.filter(({ values }) => values.some(({ fieldCode }) => fieldCode === 'set_role')).length
  return {
    ...shared,
    recordedSets: exercise.entries.length,
    modeledSets: sets.length,
    workingSets: marked,
    unclassifiedSets: sets.length - marked,
    effortKnownSets: efforts.filter((effort) => effort !== null).length,
    load: sum(efforts.map((effort) => setWeight(effort ?? assumedEffort))),
  }
}

const statusOf = (load: number): MuscleLoadStatus =>
  load >= assumptions.highThreshold
    ? MuscleLoadStatus.High
    : load >= assumptions.moderateThreshold
      ? MuscleLoadStatus.Moderate
      : MuscleLoadStatus.Low

/** What the last days' training has left in each muscle. `trainings` are oldest first. */
export function muscleLoad(workspace: Workspace, trainings: readonly Training[], context: SessionContext): MuscleLoad {
  const asOf = workspace.now.getTime()
  const start = asOf - assumptions.lookbackDays * 24 * hour
  const recent = trainings.filter(({ at }) => Date.parse(at) >= start && Date.parse(at) <= asOf)
  const recorded = recent.flatMap((training) =>
    training.body.data.details.exercises.map((exercise) => ({
      exercise,
      muscles: context.exercises.get(exercise.exerciseCode)?.guidance?.muscles ?? [],
      effect: effectOf(training, exercise, context),
    })),
  )
  const modeled = recorded.flatMap(({ muscles, effect }) => (effect && muscles.length > 0 ? [{ muscles, effect }] : []))
  const total = (count: (effect: Effect) => number) => sum(modeled.map(({ effect }) => count(effect)))
  const instants = (from: number, through: number) =>
    Array.from({ length: Math.round((through - from) / (hoursBetweenPoints * hour)) + 1 }, (_, index) =>
      Math.min(through, from + index * hoursBetweenPoints * hour),
    )

  return {
    modelVersion: MuscleLoadModelVersion.V3,
    estimated: true,
    asOf: new Date(asOf).toISOString(),
    windowStartsAt: new Date(start).toISOString(),
    coverage: {
      recordedWorkouts: recent.length,
      workoutsWithoutExercises: recent.filter(({ body }) => body.data.details.exercises.length === 0).length,
      recordedExercises: recorded.length,
      modeledExercises: modeled.length,
      unmappedExercises: recorded.filter(({ muscles }) => muscles.length === 0).length,
      unsupportedExercises: recorded.filter(({ muscles, effect }) => muscles.length > 0 && !effect).length,
      recordedSets: total(({ recordedSets }) => recordedSets),
      modeledSets: total(({ modeledSets }) => modeledSets),
      effortKnownSets: total(({ effortKnownSets }) => effortKnownSets),
      roleKnownSets: total(({ workingSets }) => workingSets),
    },
    muscles: Object.entries(muscleAreas).map(([muscleCode, bodyArea]) => {
      const contributions = modeled.flatMap(({ muscles, effect: { load, ...effect } }): MuscleLoadContribution[] => {
        const use = muscles.find(({ code }) => code === muscleCode)
        if (!use) return []
        const initialLoad = use.role === BodyAreaRole.Primary ? load : load * assumptions.supportingWeight
        const hours = (asOf - Date.parse(effect.occurredAt)) / hour
        return [
          {
            ...effect,
            role: use.role,
            initialLoad: rounded(initialLoad),
            remainingLoad: rounded(remaining(initialLoad, hours)),
          },
        ]
      })
      const loadAt = (instant: number) =>
        sum(
          contributions.map(({ initialLoad, occurredAt }) =>
            remaining(initialLoad, (instant - Date.parse(occurredAt)) / hour),
          ),
        )
      const isTrained = contributions.length > 0
      const trainedAt = contributions.map(({ occurredAt }) => Date.parse(occurredAt))
      const pointsAt = (list: readonly number[]) =>
        isTrained
          ? [...new Set(list)]
              .sort((first, second) => first - second)
              .map((instant) => ({ at: new Date(instant).toISOString(), load: rounded(loadAt(instant)) }))
          : []
      const totalOf = (count: (contribution: MuscleLoadContribution) => number) => sum(contributions.map(count))
      const current = loadAt(asOf)
      return {
        muscleCode,
        label: textOf(context.locale, `recovery.muscleNames.${muscleCode}`),
        bodyArea,
        vendrelRegions: [...(muscleRegionIds[muscleCode] ?? [])],
        status: isTrained ? statusOf(current) : MuscleLoadStatus.Unknown,
        support: !isTrained
          ? MuscleLoadSupport.None
          : contributions.some(({ activityEstimate }) => activityEstimate)
            ? MuscleLoadSupport.Limited
            : MuscleLoadSupport.Supported,
        remainingLoad: isTrained ? rounded(current) : null,
        recentLoad: isTrained ? rounded(totalOf(({ initialLoad }) => initialLoad)) : null,
        recordedExercises: contributions.length,
        recordedSets: totalOf(({ recordedSets }) => recordedSets),
        modeledSets: totalOf(({ modeledSets }) => modeledSets),
        workingSets: totalOf(({ workingSets }) => workingSets),
        unclassifiedSets: totalOf(({ unclassifiedSets }) => unclassifiedSets),
        lastTrainedAt: contributions.at(-1)?.occurredAt ?? null,
        // With the moment before each workout, or the load would seem to rise for hours ahead of it.
        history: pointsAt([...instants(start, asOf), ...trainedAt.flatMap((at) => [Math.max(start, at - 60_000), at])]),
        forecast: pointsAt(instants(asOf, asOf + forecastHours * hour)),
        contributions,
      }
    }),
    assumptions: { ...assumptions },
  }
}
