/*
 * Gathers the trainings and meals of one week as far as an Access lets the viewer see them, and
 * condenses them into the summary of a profile. Trainings are listed as soon as sharedWeek is
 * called, while meals are read again on each call of its meals function, so callers keep the
 * result. Each entry carries its date in the owner's time zone, which is what the day counts rest
 * on.
 */
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { SocialDomain } from '@/contract/social/social'
import type { ShareSummary } from '@/contract/social/socialReads'
import { addDays, daysEnding, formatZonedDate } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { trainings } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import type { Access } from './access'

/** The last seven days in the owner's time zone, which is all that a profile shows. */
export function sharedWeek({ workspace, seen, exercises, exercisesOf }: Access) {
  const { timezone } = workspace.person()
  const dateOf = (instant: string | Date) => formatZonedDate(instant, timezone)
  const until = dateOf(workspace.now)
  // Both ends belong to the week: if until is 14 March, from is 8 March.
  const from = addDays(until, -6)
  // weekSummary takes the first entry as the latest one, so this order must stay.
  const span = { ...spanOfDays(from, addDays(until, 1), timezone), newestFirst: true }
  const done = trainings.list(workspace, span).flatMap((training) =>
    exercisesOf(training).flatMap((exercise) => {
      // An exercise without a definition is left out, as its domain could not be told.
      const definition = exercises.get(exercise.exerciseCode)
      return definition ? { training, exercise, definition, date: dateOf(training.at) } : []
    }),
  )
  const occurrences = (domain: SessionDomain) => done.filter(({ definition }) => definition.domain === domain)
  return {
    period: { from, until, includesToday: true as const },
    days: daysEnding(until, 7),
    // An empty list can mean either no meals or a history that is not shared; the history flag
    // tells which.
    meals: () =>
      (seen.history.nutrition.history ? meals.list(workspace, span) : []).map((meal) => ({
        meal,
        date: dateOf(meal.at),
      })),
    occurrences,
    /** A recording that was made public shows also where nothing else of its domain does. */
    showsHistory: (domain: SocialDomain) =>
      seen.history[domain].history || (domain !== SocialDomain.Nutrition && occurrences(domain).length > 0),
  }
}

export function weekSummary(access: Access): ShareSummary {
  const week = sharedWeek(access)
  const followed = (domain: SocialDomain, dated: readonly { date: string }[]) => ({
    history: week.showsHistory(domain),
    targets: access.seen.targets[domain].targets,
    lastRecordedOn: dated[0]?.date ?? null,
  })
  const activity = (domain: SessionDomain) => {
    const occurrences = week.occurrences(domain)
    const shared = followed(domain, occurrences)
    // Counts exercises, not trainings: one training with three exercises of this domain gives 3.
    // Null says that the history is not shown, where 0 says that nothing was recorded.
    return { ...shared, recordings: shared.history ? occurrences.length : null }
  }
  const eaten = week.meals()
  const nutrition = followed('nutrition', eaten)
  return {
    from: week.period.from,
    until: week.period.until,
    nutrition: { ...nutrition, recordedDays: nutrition.history ? new Set(eaten.map(({ date }) => date)).size : null },
    movement: activity('movement'),
    mindfulness: activity('mindfulness'),
  }
}
