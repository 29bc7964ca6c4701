/*
 * Turns a readiness estimate into texts: one function describes today's score with its factors,
 * the other lines it up with the saved days of the week. Codes from the contract are translated
 * through the tables of keys, and numbers and dates go through the formatter. Null means unknown
 * throughout and gets its own wording or leaves a detail out, while a score of zero is shown as a
 * value.
 */
import type { EnergyHistory } from '@/contract/reads/energyHistory'
import {
  ReadinessComponent,
  ReadinessComponentState,
  type ReadinessProfile,
  type ReadinessState,
} from '@/contract/reads/readiness'
import { daysEnding } from '@/foundation/dates/dayKeys'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { ReadinessEstimate, ReadinessFactor } from '@/foundation/health/dailyReadiness'
import type { MessageKey } from '@/messages/messageKey'

/**
 * Requires a key for each code, so a new code in the contract fails type checking until it has a
 * text.
 */
type LabelKeys<Code extends string> = Readonly<Record<Code, MessageKey>>

export const readinessStateLabelKeys: LabelKeys<ReadinessState> = {
  limited: 'dailyReadiness.limited',
  mixed: 'dailyReadiness.mixed',
  favorable: 'dailyReadiness.favorable',
  unavailable: 'dailyReadiness.unavailable',
}

export const readinessProfileLabelKeys: LabelKeys<ReadinessProfile> = {
  sleep_check_in: 'dailyReadiness.profile.sleepCheckIn',
  sleep_heart: 'dailyReadiness.profile.sleepHeart',
  sleep_heart_check_in: 'dailyReadiness.profile.sleepHeartCheckIn',
  full: 'dailyReadiness.profile.full',
}

export const readinessComponentLabelKeys: LabelKeys<ReadinessComponent> = {
  sleep: 'recoveryOverview.sleep',
  timing: 'dailyReadiness.timing',
  hrv: 'dailyReadiness.hrv',
  pulse: 'dailyReadiness.pulse',
  energy: 'recoveryOverview.energy',
  activity: 'recoveryOverview.training',
}

export const readinessComponentStateLabelKeys: LabelKeys<ReadinessComponentState> = {
  missing: 'dailyReadiness.reason.missing',
  stale: 'dailyReadiness.reason.stale',
  partial: 'dailyReadiness.reason.partial',
  incompatible: 'dailyReadiness.reason.incompatible',
  baseline: 'dailyReadiness.reason.baseline',
  unsupported: 'dailyReadiness.reason.unsupported',
  available: 'dailyReadiness.reason.available',
  estimated: 'dailyReadiness.reason.estimated',
}

const whole = { maximumFractionDigits: 0 }

/**
 * Takes today's estimate as well as a saved day, and shows the time in the zone stored with it.
 */
const estimateTime = ({ asOf, timezone }: Pick<ReadinessEstimate, 'asOf' | 'timezone'>, formatting: Formatter) =>
  formatting.date(asOf, { dateStyle: 'medium', timeStyle: 'short', timeZone: timezone })

function factorValue({ points, weight, reason }: ReadinessFactor, formatting: Formatter): string {
  const why = formatting.text(readinessComponentStateLabelKeys[reason])
  // Without points the reason stands alone, as in "Not recorded".
  if (points === null) return why
  // Gains get a plus, so 20 reads "+20"; zero stays without a sign.
  const value = formatting.number(points, { signDisplay: 'exceptZero' })
  const worth = formatting.text('dailyReadiness.points', { value, weight })
  // Of the reasons that come with points, only an estimated one is added to the text.
  return reason === ReadinessComponentState.Estimated ? `${worth} · ${why}` : worth
}

function heartDetails({ snapshot }: ReadinessEstimate, formatting: Formatter): string[] {
  const { text } = formatting
  return [ReadinessComponent.Hrv, ReadinessComponent.Pulse].flatMap((code) => {
    const { reason, latest, usual, baseline } = snapshot[code]
    // A comparison needs both sides: a value of today and a usual one. A value of zero is left out
    // like a missing one, and the empty array removes the entry from the result.
    if (reason !== ReadinessComponentState.Available || !latest?.value || usual === null) return []
    // The measurement context is spread first, so the fields named after it win if both have the
    // same name.
    return text('dailyReadiness.heartDetail', {
      ...latest.measurementContext,
      label: text(readinessComponentLabelKeys[code]),
      value: formatting.number(latest.value),
      usual: formatting.number(usual),
      days: baseline.length,
      source: latest.source.label ?? text('recoveryOverview.recordedSource'),
    })
  })
}

/**
 * The factors keep the order of the estimate. Interpretation and profile have a text even without
 * a score, and the timing detail needs both regularity and shift, or it is null.
 */
export function readinessView(estimate: ReadinessEstimate, formatting: Formatter) {
  const { text } = formatting
  const { score, band, profile, regularityMinutes: regularity, latestShiftMinutes: shift } = estimate
  return {
    value: score === null ? text('dailyReadiness.noScore') : formatting.number(score),
    interpretation: text(readinessStateLabelKeys[band]),
    profile: text(profile ? readinessProfileLabelKeys[profile] : 'dailyReadiness.needInputs'),
    asOf: estimateTime(estimate, formatting),
    heartDetails: heartDetails(estimate, formatting),
    timingDetail:
      regularity === null || shift === null
        ? null
        : text('dailyReadiness.timingDetail', {
            regularity: formatting.number(regularity, whole),
            shift: formatting.number(shift, whole),
          }),
    factors: estimate.factors.map((factor) => ({
      code: factor.code,
      label: text(readinessComponentLabelKeys[factor.code]),
      value: factorValue(factor, formatting),
    })),
  }
}

export interface ReadinessDay {
  readonly date: string
  readonly label: string
  /**
   * Null leaves a gap in the week, whereas zero is a real score.
   */
  readonly value: number | null
  /** It rests on other inputs than today's score. */
  readonly changed: boolean
  /**
   * Holds the full date and the reason for a gap or a changed basis, which the short label can't
   * show.
   */
  readonly detail: string
}

/** The six saved days before today, and today as it stands now. */
export function readinessWeek(
  estimate: ReadinessEstimate,
  { days }: EnergyHistory,
  formatting: Formatter,
): ReadinessDay[] {
  const { text } = formatting
  // Oldest first, ending with the day of the estimate, so the result has seven entries however few
  // days are saved.
  return daysEnding(estimate.date, 7).map((date) => {
    const label = formatting.date(date, { weekday: 'short' })
    // Today comes from the live estimate even if a day is already saved for it. A day saved in
    // another time zone is passed over, as its date covers other hours.
    const day =
      date === estimate.date
        ? estimate
        : days.find((saved) => saved.date === date && saved.timezone === estimate.timezone)
    // Tests for null rather than a falsy score, so that a saved zero isn't taken for a gap.
    if (!day || day.score === null) {
      const detail = `${formatting.date(date, { dateStyle: 'medium' })}: ${text('dailyReadiness.noSavedEstimate')}`
      return { date, label, value: null, changed: false, detail }
    }
    // Today is compared with itself here and so never counts as changed.
    const changed = day.comparisonKey !== estimate.comparisonKey
    // A missing profile and an unchanged basis leave null or false in the list, which the filter
    // drops before joining.
    const detail = [
      `${estimateTime(day, formatting)}: ${day.score} / 100`,
      day.profile && text(readinessProfileLabelKeys[day.profile]),
      changed && text('dailyReadiness.changedInputs'),
    ]
    return { date, label, value: day.score, changed, detail: detail.filter(Boolean).join('. ') }
  })
}
