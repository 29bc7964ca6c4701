/*
 * Answers a request for one person's week of activity in one domain, as far as the viewer may see
 * it. accessTo settles what is visible and sharedWeek supplies the occurrences, from which the day
 * totals, the list of exercises and the detailed occurrences are made; targets are checked
 * separately against the targets scope. The requested view decides which of these parts are filled
 * and which list the request's cursor moves through.
 */
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { ActivityShareView, ShareCoverage } from '@/contract/social/social'
import type { SharedOccurrence, SharedTarget } from '@/contract/social/socialReads'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import { activityTargetKind } from '../movement/activityRules'
import { countedDistance, secondsOf, totalOf } from '../movement/fieldNumbers'
import type { RecordedExercise } from '../movement/trainings'
import { type Access, accessTo } from './access'
import type { Answer, Asked, Circle } from './circle'
import { commentCount } from './comments'
import { kudosSummary } from './kudos'
import { pageOf } from './paging'
import { shownPerson } from './people'
import { groupOf, groupsOf, lists } from './scopes'
import { occurrenceRefOf, sharedExercises } from './sharedExercises'
import { sharedWeek } from './sharedWeek'
import { inView } from './workoutInView'

/** A target is shared only when all that counts for it is. */
function sharedTargets({ workspace, seen, exercises }: Access, domain: SessionDomain, today: string): SharedTarget[] {
  const part = seen.targets[domain]
  return workspace.list(activityTargetKind).flatMap(({ body: { label, rule } }) => {
    const { activityDomain, categoryCodes = [], measure, fieldCode } = rule.evidence
    const exerciseCodes = [...new Set(rule.evidence.exercises.map(({ exerciseCode }) => exerciseCode))]
    // A rule that names no codes counts the whole domain, so each group of it must be shared. One
    // that names 'rowing' needs the group 'rowing_and_paddling', and any exercise it names must be
    // covered as well.
    const groups = categoryCodes.length + exerciseCodes.length > 0 ? categoryCodes.map(groupOf) : groupsOf(domain)
    const isCovered =
      (activityDomain ?? 'movement') === domain &&
      groups.every((code) => part.categoryCodes.includes(code)) &&
      exerciseCodes.every((code) => lists(part, exercises.get(code)))
    // A target that ends today is still shown, and one without an end doesn't expire. The caller
    // passes the last day of the week shown as today.
    if (!isCovered || (rule.endsOn ?? today) < today) return []
    // The first field with this code, in any exercise, supplies the unit, so fields that share a
    // code are expected to share their unit.
    const field = [...exercises.values()]
      .flatMap(({ schema }) => schema?.fields ?? [])
      .find(({ code }) => code === fieldCode)
    const isCount = measure === 'sessions' || measure === 'active_days'
    const unit = isCount ? measure : (field?.unitSymbol ?? null)
    return { metricCode: fieldCode ?? measure, label, exerciseCodes, unit, period: rule.period, ...rule.threshold }
  })
}

/**
 * A practice duration is recorded in minutes and takes precedence: 20 becomes 1200 seconds. Null
 * means that no time is known, which coverage tells apart from 0.
 */
function practisedSeconds(exercise: RecordedExercise): number | null {
  const minutes = totalOf(exercise, 'practice_duration')
  return minutes === null ? secondsOf(exercise) : minutes * 60
}

/**
 * An empty list counts as Missing, since every holds for no values. 600 and null give Partial; 600
 * and 0 give Complete.
 */
function coverage(values: readonly (number | null)[]): ShareCoverage {
  if (values.every((value) => value === null)) return ShareCoverage.Missing
  return values.includes(null) ? ShareCoverage.Partial : ShareCoverage.Complete
}

export function readActivity(circle: Circle, request: Asked<'activity'>): Answer<'activity'> {
  const { domain, view = ActivityShareView.Summary, categoryCodes, exerciseCodes, occurrenceRef, limit } = request
  const access = accessTo(circle, circle.member(request.source), request)
  const week = sharedWeek(access)
  // Kept beside the filtered list, because the answer's exercises are counted over the whole week
  // while its days and occurrences follow the filters.
  const all = week.occurrences(domain)
  // A filter left out lets everything pass, but an empty list of codes lets nothing pass. The
  // category codes are compared as they are, not by group.
  const chosen = all.filter(
    ({ training, exercise, definition }) =>
      (categoryCodes?.includes(definition.categoryCode) ?? true) &&
      (exerciseCodes?.includes(definition.code) ?? true) &&
      (occurrenceRef === undefined || occurrenceRef === occurrenceRefOf(training, exercise)),
  )
  const historyShared = week.showsHistory(domain)
  const summaryIncluded = request.includeSummary !== false && view !== ActivityShareView.Targets
  // A cursor fits one list only. The list that the view is about gets the whole request, the
  // others just the limit, so they start from their beginning. In the detail view the cursor
  // therefore moves through entries, not occurrences.
  const pagingOf = (paged: ActivityShareView) => (view === paged ? request : { limit })
  const isDetail = view === ActivityShareView.ExerciseDetail
  const page = pageOf(
    isDetail || view === ActivityShareView.Sessions ? chosen : [],
    pagingOf(ActivityShareView.Sessions),
  )
  const hasTargets = summaryIncluded || view === ActivityShareView.Targets
  const targets = pageOf(
    hasTargets ? sharedTargets(access, domain, week.period.until) : [],
    pagingOf(ActivityShareView.Targets),
  )

  // Each exercise is passed on alone, and one for which sharedExercises returns nothing drops out,
  // so a page can hold fewer occurrences than were cut for it.
  const occurrences = page.items.flatMap(({ training, exercise, date }) =>
    sharedExercises(circle, access, training, [exercise]).map((shared): SharedOccurrence => {
      const workout = inView(circle, access.owner.account, training)
      const entries = pageOf(shared.entries, pagingOf(ActivityShareView.ExerciseDetail))
      return {
        ...shared,
        date,
        entries: entries.items,
        entriesNextCursor: entries.nextCursor,
        nice: kudosSummary(circle, workout),
        commentCount: commentCount(circle, workout),
      }
    }),
  )
  // A day on which nothing was done still gets its entry, with count 0 and Missing coverage.
  const days = (summaryIncluded && historyShared ? week.days : []).map((date) => {
    const done = chosen.flatMap((occurrence) => (occurrence.date === date ? occurrence.exercise : []))
    // Nulls stay in these lists for coverage and are taken out only for the sums: 600 and null
    // give 600 seconds, marked Partial.
    const durations = done.map(practisedSeconds)
    const distances = done.map(countedDistance)
    return {
      date,
      exerciseCount: done.length,
      durationSeconds: sumOfKnown(durations.filter((value) => value !== null)),
      durationCoverage: coverage(durations),
      distanceMeters: sumOfKnown(distances.filter((value) => value !== null)),
      distanceCoverage: coverage(distances),
    }
  })
  return {
    kind: 'activity',
    person: shownPerson(circle, access),
    period: week.period,
    generatedAt: circle.workspace.now.toISOString(),
    domain,
    historyShared,
    targetsShared: access.seen.targets[domain].targets,
    summaryIncluded,
    days,
    exercises: [...groupBy(all, ({ definition }) => definition)].map(([definition, own]) => {
      const { code, label, categoryCode, categoryLabel } = definition
      return { exerciseCode: code, label, categoryCode, categoryLabel, occurrences: own.length }
    }),
    occurrences,
    nextCursor: page.nextCursor,
    targets: targets.items,
    targetsNextCursor: targets.nextCursor,
  }
}
