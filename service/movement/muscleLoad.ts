/*
 * Estimates how much load the training of the last seven days has left in each muscle, halving it
 * every 24 hours. Trainings become effects through effectsOf, effects become contributions to the
 * muscles that the exercise's guidance names, and status, history and forecast are all calculated
 * from those contributions. The personal baselines look at the whole list of trainings, so it
 * should reach back further than the seven days. Nothing is stored; each call works from
 * workspace.now.
 */
import { BodyAreaRole } from '@/contract/exercises/guidance'
import { MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import { muscleRegionIds } from '@/contract/records/muscles'
import {
  type MuscleLoad,
  type MuscleLoadContribution,
  MuscleLoadModelVersion,
  MuscleLoadSupport,
} from '@/contract/records/muscleLoad'
import { sum } from '@/foundation/numbers/statistics'
import { muscleAreas } from '../catalogue/muscleAreas'
import { rounded } from '../snapshot/workspaceValue'
import { textOf } from '../wording/texts'
import type { Workspace } from '../storage/workspace'
import type { SessionContext } from './movementSession'
import { type Effect, effectsOf } from './muscleEffects'
import { personalBaselines } from './personalBaseline'
import { assumedEffort } from './trainingLoad'
import type { Training } from './trainings'

const hour = 3_600_000
/**
 * These values steer the calculation and are also returned with the result, so a change here shows
 * up in both.
 */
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

/**
 * Negative hours mean that the workout is still ahead of the instant asked about, so it adds
 * nothing. A load of 10 is 5 after 24 hours and 2.5 after 48.
 */
const remaining = (load: number, hours: number) => (hours < 0 ? 0 : load * 0.5 ** (hours / assumptions.halfLifeHours))

/**
 * An effect for shared climbing time stands for all its members, and any other for one exercise.
 */
const exercisesIn = ({ activityEstimate }: Pick<Effect, 'activityEstimate'>) => activityEstimate?.members?.length ?? 1

/**
 * Both thresholds belong to the higher status: 5 is high and 2 is moderate.
 */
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
  // Both ends are included, and a training dated after now is left out.
  const recent = trainings.filter(({ at }) => Date.parse(at) >= start && Date.parse(at) <= asOf)
  const musclesOf = ({ exerciseCode }: { exerciseCode: string }) =>
    context.exercises.get(exerciseCode)?.guidance?.muscles ?? []
  const recorded = recent.flatMap(({ body }) => body.data.details.exercises)
  const mapped = recorded.filter((exercise) => musclesOf(exercise).length > 0)
  // Takes all trainings, not just the recent ones: with seven days alone, most of the weeks that a
  // baseline compares would be missing.
  const personalize = personalBaselines(trainings, context)
  // An effect that several climbs share carries the code of its lead, so the lead's muscles
  // receive all of it.
  const modeled = recent
    .flatMap((training) => effectsOf(training, context, personalize))
    .map((effect) => ({ effect, muscles: musclesOf(effect) }))
    .filter(({ muscles }) => muscles.length > 0)
  // Counts each effect once, however many muscles it reaches; totalOf further down counts within
  // one muscle instead.
  const total = (count: (effect: Effect) => number) => sum(modeled.map(({ effect }) => count(effect)))
  // The added one includes both ends: seven days in steps of 6 hours give 29 points, and 72 hours
  // give 13. Math.min keeps a rounded number of steps from running past the end.
  const instants = (from: number, through: number) =>
    Array.from({ length: Math.round((through - from) / (hoursBetweenPoints * hour)) + 1 }, (_, index) =>
      Math.min(through, from + index * hoursBetweenPoints * hour),
    )

  // The unsupported exercises are held at 0 or above, because shared climbing time can count
  // members without muscles of their own: a mapped lead with one unmapped member gives 1 minus 2.
  return {
    modelVersion: MuscleLoadModelVersion.V3,
    estimated: true,
    asOf: new Date(asOf).toISOString(),
    windowStartsAt: new Date(start).toISOString(),
    coverage: {
      recordedWorkouts: recent.length,
      workoutsWithoutExercises: recent.filter(({ body }) => body.data.details.exercises.length === 0).length,
      recordedExercises: recorded.length,
      modeledExercises: total(exercisesIn),
      unmappedExercises: recorded.length - mapped.length,
      unsupportedExercises: Math.max(0, mapped.length - total(exercisesIn)),
      recordedSets: total(({ recordedSets }) => recordedSets),
      modeledSets: total(({ modeledSets }) => modeledSets),
      effortKnownSets: total(({ effortKnownSets }) => effortKnownSets),
      roleKnownSets: total(({ workingSets }) => workingSets),
    },
    muscles: Object.entries(muscleAreas).map(([muscleCode, bodyArea]) => {
      // Takes load out of the effect, so that a contribution carries just its own initial and
      // remaining load.
      const contributions = modeled.flatMap(({ muscles, effect: { load, ...effect } }): MuscleLoadContribution[] => {
        const use = muscles.find(({ code }) => code === muscleCode)
        if (!use) return []
        // A muscle that merely supports gets half: 4 sets leave 2 for it.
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
      // Starts from the rounded initial loads and rounds again only at the end, so the total may
      // differ slightly from the sum of the rounded remaining loads.
      const loadAt = (instant: number) =>
        sum(
          contributions.map(({ initialLoad, occurredAt }) =>
            remaining(initialLoad, (instant - Date.parse(occurredAt)) / hour),
          ),
        )
      // Keeps a muscle without contributions, whose status is unknown and whose loads are null,
      // apart from one whose load has faded to almost 0.
      const isTrained = contributions.length > 0
      const trainedAt = contributions.map(({ occurredAt }) => Date.parse(occurredAt))
      // The times of workouts are appended after the regular points and may coincide with them,
      // hence the removal of duplicates and the sorting.
      const pointsAt = (list: readonly number[]) =>
        isTrained
          ? [...new Set(list)]
              .sort((first, second) => first - second)
              .map((instant) => ({ at: new Date(instant).toISOString(), load: rounded(loadAt(instant)) }))
          : []
      const totalOf = (count: (contribution: MuscleLoadContribution) => number) => sum(contributions.map(count))
      const current = loadAt(asOf)
      // One contribution estimated from time or attempts is enough to make the support limited.
      // The latest training is read from the end of the contributions, which holds because
      // trainings come oldest first. Math.max keeps the moment before a workout from falling ahead
      // of the window.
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
        recordedExercises: totalOf(exercisesIn),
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
