/*
 * Judges a training rule against the recorded sessions. judgedByRule works out the current period
 * and those before it, reads the sessions of that whole span in one query, and then evaluates the
 * periods one by one on their share of them. An evidence value is turned into the unit of the
 * thresholds before it is compared, so value, contributions and threshold can be read together.
 * The current period ends up in movement, the past ones in history, oldest first.
 */
import type { ActivityTargetRule } from '@/contract/records/activityTargets'
import { EvidenceMeasure, RuleCoverage } from '@/contract/records/target'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { entriesBetween, spanOfDays } from '@/foundation/dates/wallClock'
import { goalQuantityKind } from '@/foundation/targets/goalProgress'
import { isUnitCode, unitTable } from '@/foundation/units/unit'
import { personExercises } from '../catalogue/personExercises'
import { kind, type Workspace } from '../storage/workspace'
import { activityEvidence } from './activityEvidence'
import { type Period, periodAround, periodsBefore, verdict } from './commitmentPeriods'
import { holdingDomain, partsOfDomain } from './sessionParts'
import { listSessions } from './sessions'

/** What a person has set out to do in training, apart from any goal. It is dated by when it was set. */
export const activityTargetKind = kind<{ label: string; rule: ActivityTargetRule }>('activity_target')

export interface ActivityRule {
  readonly label: string
  readonly rule: ActivityTargetRule
  /** The unit of its thresholds, where that isn't the unit of the measured field. */
  readonly unitCode?: string | null
}

export const domainOfRule = ({ evidence }: ActivityTargetRule): SessionDomain =>
  evidence.activityDomain ?? SessionDomain.Movement

/** Nothing where the one unit cannot be told in the other. */
export function conversion(from: string | null, to: string | null): ((value: number) => number) | undefined {
  // A value without a unit, such as a count of sessions, passes unchanged whatever unit is asked
  // for.
  if (from === to || from === null) return (value) => value
  if (!isUnitCode(from) || !isUnitCode(to)) return undefined
  const [source, target] = [unitTable[from], unitTable[to]]
  // Units convert within one dimension: 9000 in m becomes 9 in km, while kg to km gives undefined,
  // which callers must handle.
  return source.definition.dimension === target.definition.dimension
    ? (value) => source.convert(value, target)
    : undefined
}

/** How a rule stands today, and how it went in the periods since a day. Only the sessions of those are read. */
export function judgedByRule(workspace: Workspace, { label, rule, unitCode: askedUnit }: ActivityRule, since?: string) {
  const { timezone } = workspace.person()
  const today = workspace.dayOf()
  const catalogue = personExercises(workspace)
  const { evidence, allowedShortfall } = rule
  const current = periodAround(today, rule)
  const past = since === undefined ? [] : periodsBefore(current, rule, since)
  // A day, week, month or year around today cannot be over yet. This is true just for a rule with
  // its own dates whose endsOn has passed, and reading then stops at that end instead of today.
  const periodComplete = current.endOn < today
  const endOn = periodComplete ? current.endOn : today
  const domain = domainOfRule(rule)
  const recorded = listSessions(workspace, {
    where: [holdingDomain(domain, catalogue)],
    ...spanOfDays((past[0] ?? current).startOn, addDays(endOn, 1), timezone),
  })
  const sessions = partsOfDomain(recorded, domain, catalogue)
  // The unit comes from the first exercise in the catalogue whose schema has the field; without a
  // field code it is null.
  const fieldUnit =
    [...catalogue.values()].flatMap(
      ({ schema }) => (evidence.fieldCode && schema?.fields.find(({ code }) => code === evidence.fieldCode)) || [],
    )[0]?.unitCode ?? null
  // Sum and best are amounts of the field itself. The other measures yield no field amount, so
  // they carry no unit unless one was asked for.
  const measuredUnit =
    evidence.measure === EvidenceMeasure.Sum || evidence.measure === EvidenceMeasure.Best ? fieldUnit : null
  const unitCode = askedUnit ?? measuredUnit
  const inUnit = conversion(measuredUnit, unitCode)

  function evaluated(period: Period) {
    const during = entriesBetween(sessions, period.startOn, addDays(period.endOn, 1), timezone)
    const found = activityEvidence(rule, during, catalogue, timezone)
    // Where the units don't convert, the value becomes null and the contributions empty. The
    // verdict then is in progress, or not met once the period is over.
    const value = found.value === null || !inUnit ? null : inUnit(found.value)
    // The first override whose dates, both ends included, hold the period's first day replaces the
    // threshold. One that starts on a Wednesday leaves that week alone and counts from the next.
    const { threshold } =
      rule.expectationOverrides.find(
        ({ startsOn, endsOn }) => startsOn <= period.startOn && period.startOn <= endsOn,
      ) ?? rule
    return {
      ...found,
      value,
      contributions: inUnit ? found.contributions.map((part) => ({ ...part, value: inUnit(part.value) })) : [],
      threshold,
      unitCode,
      evaluation: verdict(value, threshold, allowedShortfall, period.endOn < today),
    }
  }

  return {
    rule,
    dailyMinimumUnitCode: fieldUnit,
    movement: {
      ...evaluated(current),
      window: { startOn: current.startOn, endOn, periodEndOn: current.endOn, periodComplete },
      daysRemaining: Math.max(0, daysBetween(today, current.endOn)),
    },
    history: past.map((period) => {
      // History keeps no contributions, just whether there were any, and drops the issues.
      const { contributions, issues: _, ...result } = evaluated(period)
      return {
        ...period,
        ...result,
        label,
        applicability: period.startOn < (since ?? today) ? RuleCoverage.Partial : RuleCoverage.Full,
        allowedShortfall,
        quantityKind: goalQuantityKind(rule, null),
        recorded: contributions.length > 0,
        goalRevisionId: null,
        targetRevisionId: null,
      }
    }),
  }
}
