import { SessionDomain } from '@/contract/records/timelineEntity'

/** The exercises of a session that belong to a domain; null when the session does not. One without exercises is movement. */
export function domainExercises<Exercise>(
  exercises: readonly Exercise[],
  domain: SessionDomain,
  domainOf: (exercise: Exercise) => SessionDomain,
): { exercises: Exercise[] } | null {
  const matching = exercises.filter((exercise) => domainOf(exercise) === domain)
  const belongs = matching.length > 0 || (exercises.length === 0 && domain === SessionDomain.Movement)
  return belongs ? { exercises: matching } : null
}
