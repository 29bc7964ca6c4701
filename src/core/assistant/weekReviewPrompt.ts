/*
 * Turns a week's review into a compact summary object and the instructions that tell an assistant
 * how to read it. The summary rounds numbers, replaces lists of days by their counts and drops
 * sections without content. The prompt explains such gaps as unknown and names the tools for
 * looking up the details, so a change to the summary's shape or meaning has to be matched in its
 * wording.
 */
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import type { WeekReview } from '@/contract/reads/weekReview'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { brandLabel } from '@/contract/sync/brand'

/**
 * Twelve planned items are still listed one by one; a thirteenth switches to counts by status.
 */
const mostListedItems = 12

/**
 * A missing number becomes null while a real 0 stays 0.
 */
const wholeOrNull = (value: number | null | undefined) => (typeof value === 'number' ? Math.round(value) : null)
/**
 * An empty array is truthy, so it has to become undefined for its section to be dropped at the
 * end.
 */
const unlessEmpty = <Item>(items: readonly Item[]) => (items.length > 0 ? items : undefined)

function plannedSummary(planned: WeekReview['planned']) {
  const items = planned.map(({ planItemId, date, title, status, recorded }) => ({
    planItemId,
    date,
    title,
    status,
    ...(recorded && { recorded }),
  }))
  if (items.length <= mostListedItems) return unlessEmpty(items)
  const statuses: Partial<Record<PlanItemStatus, number>> = {}
  for (const { status } of items) statuses[status] = (statuses[status] ?? 0) + 1
  // With 13 items of which 3 are pending, the counts add up to 13 and only those 3 keep their id,
  // date and title.
  return { statuses, pending: items.filter(({ status }) => status === PlanItemStatus.Pending) }
}

function assistantUse({ clients, changes }: NonNullable<WeekReview['assistant']>) {
  // Changes of 2 plans and 0 in the other areas give `{ plans: 2 }`; with no change at all the key
  // is absent.
  const changed = (['plans', 'goals', 'targets', 'sources'] as const).filter((area) => changes[area] > 0)
  return {
    days: Object.fromEntries(clients.map(({ name, days }) => [name, days.length])),
    ...(changed.length > 0 && { changed: Object.fromEntries(changed.map((area) => [area, changes[area]])) }),
  }
}

/** The week in few characters, since it has to fit into an address. What has no records is left out. */
export function weekReviewSummary(review: WeekReview): object {
  const { stepsAverage, sleep, assistant } = review
  const sections = {
    week: { from: review.from, through: review.to },
    steps: stepsAverage && { dailyAverage: Math.round(stepsAverage.value), recordedDays: review.stepsRecordedDays },
    activities: unlessEmpty(review.activities)?.map(({ label, domain, days, minutes }) => ({
      label,
      domain,
      days: days.length,
      minutes: wholeOrNull(minutes?.value),
    })),
    milestones: unlessEmpty(review.milestones),
    planned: plannedSummary(review.planned),
    mealDays: review.mealDays.length,
    sleep: sleep && {
      averageMinutes: Math.round(sleep.averageMinutes),
      previousWeekAverageMinutes: wholeOrNull(sleep.previousAverageMinutes),
      recordedNights: sleep.nights.filter(({ minutes }) => minutes !== null).length,
    },
    goalCheckIns: unlessEmpty(review.goals)?.map(({ title, checkIns }) => ({ title, checkIns })),
    assistantUse: assistant && assistantUse(assistant),
    next: { stepsPlannedAhead: review.next.plansAhead, activeGoal: review.next.activeGoal },
  }
  // Removes null and undefined sections, and also a `mealDays` of 0. Zeros inside a section stay,
  // because the section itself is an object.
  return Object.fromEntries(Object.entries(sections).filter(([, section]) => section))
}

export function weekReviewPrompt({ from, to, planned }: WeekReview): string {
  // The sentence points to ids in the summary, so it appears only when something was planned.
  const plannedSteps = planned.length > 0 ? `${tools.getPlan} with the planItemIds below for planned steps; ` : ''
  return [
    `Let's look back at my past week in ${brandLabel} and decide what to do next week. The summary below covers seven complete local days. A missing section has nothing recorded, which is unknown, not zero. Activity minutes are weekly totals, days are days with a record, and steps are a daily average over the recorded days.`,
    `For daily values and details, use ${tools.queryHistory} with fromDate="${from}" and toDate="${to}"; ${plannedSteps}${tools.getMovementProgress}, ${tools.getMindfulnessProgress} and ${tools.getGoals} for progress over time.`,
    'Start with what went well, then what got in the way. Change plans, goals or records only when I ask.',
  ].join(' ')
}
