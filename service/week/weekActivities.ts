import type { WeekReview } from '@/contract/reads/weekReview'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import { personExercises } from '../catalogue/personExercises'
import { groupBy } from '@/foundation/numbers/groupBy'
import { partsOfDomain } from '../movement/sessionParts'
import type { Training } from '../movement/trainings'
import { textOf } from '../wording/texts'
import type { Workspace } from '../storage/workspace'

/** A session of which no category makes up more than half counts as movement of no special kind. */
const mixed = 'movement'
/** Squats and push-ups in equal parts are strength training all the same. */
const ofTheGym: readonly string[] = ['strength', 'calisthenics']

/** Minutes known of some sessions only are marked as partial; without any there are none. */
function minutesOf(sessions: readonly Training[]) {
  const known = sessions.flatMap(({ body }) => body.data.durationMinutes ?? [])
  const value = sumOfKnown(known)
  if (value === null) return null
  return { value, lower: null, upper: null, ...(known.length < sessions.length ? { partial: true as const } : {}) }
}

/** What was trained, by category, with the days on which it was. */
export function weekActivities(workspace: Workspace, sessions: readonly Training[]): WeekReview['activities'] {
  const { locale, timezone } = workspace.person()
  const exercises = personExercises(workspace)
  const categoryOf = ({ body }: Training) => {
    const codes = body.data.details.exercises.flatMap(
      ({ exerciseCode }) => exercises.get(exerciseCode)?.categoryCode ?? [],
    )
    const main = [...groupBy(codes, (code) => code)].find(([, own]) => own.length > codes.length / 2)
    return main?.[0] ?? (codes.length > 0 && codes.every((code) => ofTheGym.includes(code)) ? 'strength' : mixed)
  }
  const parts = Object.values(SessionDomain).flatMap((domain) => partsOfDomain(sessions, domain, exercises))
  return [...groupBy(parts, (session) => `${session.body.data.domain} ${categoryOf(session)}`)].flatMap(([, own]) => {
    const [first] = own
    if (!first) return []
    const code = categoryOf(first)
    return {
      code,
      label: textOf(locale, code === mixed ? 'common.movement' : `exercise.categoryNames.${code}`),
      domain: first.body.data.domain,
      days: [...groupBy(own, ({ at }) => formatZonedDate(at, timezone))].map(([date, ofDay]) => ({
        date,
        minutes: minutesOf(ofDay),
      })),
      minutes: minutesOf(own),
    }
  })
}
