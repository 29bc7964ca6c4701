import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import type { Filter } from '../storage/recordIndex'
import { exerciseMinutes } from './fieldNumbers'
import {
  type RecordedExercise,
  type Training,
  type TrainingData,
  trainingsByDomain,
  trainingsByExercise,
} from './trainings'

type Catalogue = ReadonlyMap<string, ExerciseDefinition>

/** The sessions that hold something of a domain: a workout may have a practice in it. */
export function holdingDomain(domain: SessionDomain, catalogue: Catalogue): Filter {
  if (domain === SessionDomain.Movement) return trainingsByDomain.is(domain)
  const practices = [...catalogue.values()].filter((exercise) => exercise.domain === domain)
  return trainingsByExercise.is(...practices.map(({ code }) => code))
}

function minutesOf(exercises: readonly RecordedExercise[]): number | null {
  const minutes = exercises.map(exerciseMinutes)
  return minutes.includes(null) ? null : sumOfKnown(minutes.map((length) => length ?? 0))
}

/** The time that went into some exercises of a session; null where nobody can tell it from that of the others. */
export function minutesWithin(
  { durationMinutes, details }: TrainingData,
  exercises: readonly RecordedExercise[],
): number | null {
  const others = details.exercises.filter((exercise) => !exercises.includes(exercise))
  if (others.length === 0) return durationMinutes
  const ofOthers = minutesOf(others)
  const rest = durationMinutes !== null && ofOthers !== null ? Math.max(0, durationMinutes - ofOthers) : null
  return minutesOf(exercises) ?? rest
}

/** What each session holds of a domain, with the time that went into it; those that hold nothing of it are left out. */
export const partsOfDomain = (sessions: readonly Training[], domain: SessionDomain, catalogue: Catalogue): Training[] =>
  sessions.flatMap((training) => {
    const { data } = training.body
    const isPart = ({ exerciseCode }: RecordedExercise) =>
      (catalogue.get(exerciseCode)?.domain ?? data.domain) === domain
    const exercises = data.details.exercises.filter(isPart)
    if (exercises.length === data.details.exercises.length) return data.domain === domain ? training : []
    if (exercises.length === 0) return []
    const part = {
      ...data,
      domain,
      durationMinutes: minutesWithin(data, exercises),
      // A practice takes none beyond rest.
      energyKcal: domain === SessionDomain.Movement ? data.energyKcal : null,
      details: { ...data.details, exercises },
    }
    return { ...training, body: { ...training.body, data: part } }
  })
