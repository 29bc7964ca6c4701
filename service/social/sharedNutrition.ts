/*
 * Answers a request for one member's nutrition with totals for each day of a week and with that
 * member's targets. The member's data is opened through accessTo, and sharedWeek supplies the
 * period and the meals. What goes out is narrowed twice: by what the owner shares with this
 * viewer, and by the parts that the request names. One page of nutrient codes drives both the
 * history and the targets, so the two lists move on together under one cursor.
 */
import { coreNutrientCodes } from '@/contract/records/nutrients'
import { NutritionSharePart } from '@/contract/social/social'
import { estimateAggregator } from '@/foundation/estimates/estimate'
import { personalTargetsKind } from '../nutrition/nutritionPreferences'
import { mealNutrient, nutrientName, nutrientUnit } from '../nutrition/workspaceMeal'
import { accessTo } from './access'
import type { Answer, Asked, Circle } from './circle'
import { pageOf } from './paging'
import { shownPerson } from './people'
import { sharedWeek } from './sharedWeek'

/**
 * Daily totals, never meals. Of the targets only those that the person set: the general recommendations follow from
 * age, weight and pregnancy, and would give these away.
 */
export function readNutrition(circle: Circle, request: Asked<'nutrition'>): Answer<'nutrition'> {
  const access = accessTo(circle, circle.member(request.source), request)
  const { locale } = circle.workspace.person()
  const week = sharedWeek(access)
  const eaten = week.meals()
  const historyShared = access.seen.history.nutrition.history
  const targetsShared = access.seen.targets.nutrition.targets
  // A request without parts asks for both of them; an empty list of parts asks for neither.
  const isAsked = (part: NutritionSharePart) => request.parts?.includes(part) ?? true
  const historyIncluded = historyShared && isAsked(NutritionSharePart.DailyTotals)
  const targetsIncluded = targetsShared && isAsked(NutritionSharePart.Targets)
  // Withheld targets and targets never set both end as an empty object, so the lookup by nutrient
  // code below finds nothing and needs no case of its own.
  const targets = (targetsIncluded && access.workspace.setting(personalTargetsKind)) || {}

  const asked = coreNutrientCodes.filter((code) => request.metricCodes?.includes(code) ?? true)
  const { items, nextCursor } = pageOf(historyIncluded || targetsIncluded ? asked : [], request)
  const metrics = items.map((code) => ({
    metricCode: code,
    label: nutrientName(locale, code),
    unit: nutrientUnit(code),
  }))
  return {
    kind: 'nutrition',
    person: shownPerson(circle, access),
    period: week.period,
    generatedAt: circle.workspace.now.toISOString(),
    historyShared,
    targetsShared,
    historyIncluded,
    targetsIncluded,
    metrics: (historyIncluded && eaten.length > 0 ? metrics : []).map((metric) => ({
      ...metric,
      days: week.days.map((date) => {
        // A meal of another date, or one without an amount for this nutrient, yields an empty
        // list, which flatMap drops. An unknown amount therefore does not enter the sum as 0.
        const amounts = eaten.flatMap(
          (entry) => (entry.date === date && mealNutrient(entry.meal, metric.metricCode)) || [],
        )
        const { value = null, lower = null, upper = null } = estimateAggregator.sum(amounts) ?? {}
        return { date, value, lower, upper, coverageProbability: null }
      }),
    })),
    targets: metrics.flatMap((metric) => {
      const target = targets[metric.metricCode]
      return target ? { ...metric, ...target, period: 'day' as const } : []
    }),
    nextCursor,
  }
}
