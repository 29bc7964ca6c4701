/*
 * Works out the address of a session from the domain of its exercises. A session without exercises
 * counts as movement, as does a mixed one.
 */
import type { MovementSession } from '@/contract/reads/movement'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { paths } from '@/contract/sync/paths'

export interface LocatedSession {
  readonly id: string
  readonly exercises: readonly Pick<MovementSession['exercises'][number], 'domain'>[]
}

/** A session of mindfulness practices alone; everything else is movement. */
export const sessionDomain = ({ exercises }: Pick<LocatedSession, 'exercises'>): SessionDomain =>
  exercises.length > 0 && exercises.every(({ domain }) => domain === SessionDomain.Mindfulness)
    ? SessionDomain.Mindfulness
    : SessionDomain.Movement

/**
 * The id is encoded so that characters such as & or # stay part of the query value.
 */
export const sessionLocation = (session: LocatedSession): string =>
  `${paths[sessionDomain(session)]}?session=${encodeURIComponent(session.id)}`
