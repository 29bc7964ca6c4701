import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { dayWithYear } from '../exercise/fieldTexts'
import { ExerciseProjectStatus } from './projectStatus'

export interface ProjectCardData {
  readonly name: string
  readonly grade: string | null
  readonly status: ExerciseProjectStatus
  readonly location: string | null
  readonly section: string | null
  readonly notes: string | null
  readonly sessionCount: number
  /** The day of the send, else that of the latest session. */
  readonly latestOn: string | null
  /** Up to and including the send. */
  readonly attempts: number | null
  /** Some were not counted, so there were at least so many. */
  readonly attemptsIncomplete: boolean
}

export const projectPlace = ({ location, section }: ProjectCardData): string => dotted(location, section)

export const attemptsText = (count: number | null, text: TextFunction): string =>
  count === null ? text('exerciseWorkspace.attemptsNotRecorded') : text('exerciseWorkspace.attemptCount', { count })

/** A day of another year than `today` says which. */
export function projectFacts(project: ProjectCardData, formatting: Formatter, today: string): string {
  const { text } = formatting
  const { sessionCount, attempts, attemptsIncomplete, latestOn, status } = project
  const dayKey =
    status === ExerciseProjectStatus.Completed ? 'exerciseWorkspace.sentOn' : 'exerciseWorkspace.lastWorkedOn'
  const isOtherYear = latestOn?.slice(0, 4) !== today.slice(0, 4)
  const day = isOtherYear ? dayWithYear : ({ day: 'numeric', month: 'short' } as const)
  return [
    text('exerciseWorkspace.sessionCount', { count: sessionCount }),
    `${attempts !== null && attemptsIncomplete ? '≥ ' : ''}${attemptsText(attempts, text)}`,
    ...(latestOn ? [text(dayKey, { date: formatting.date(latestOn, day) })] : []),
  ].join(' · ')
}
