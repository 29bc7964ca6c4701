/*
 * Turns a recovery check into translated rows for display, one for each available signal that has
 * something to show. Each signal has a function that takes the check and a formatter and returns a
 * value with detail lines, or null; a table keyed by signal code picks the function. The
 * assembling step adds label and attention flag, strips empty details and moves flagged rows to
 * the front. Heart signals and training statuses can be several, so they are merged into one row
 * led by the most urgent. Separate notes name the absent signals and the sleep or heart readings
 * that are no longer fresh.
 */
import { MuscleLoadStatus } from '@/contract/reads/loadVocabulary'
import type { TrainingEnergyLevel, TrainingStatusEntry } from '@/contract/reads/trainingStatus'
import type { MuscleLoadEntry } from '@/contract/records/muscleLoad'
import { ConnectedService } from '@/contract/records/vocabulary'
import { TrainingStatusPresenter } from '@/features/insights/status/trainingStatusPresenter'
import type { Formatter } from '@/foundation/formatting/formatter'
import { textForCode } from '@/foundation/formatting/textFunction'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import {
  type HeartSignal,
  type RecoveryCheck,
  type RecoverySignalCode,
  recoverySignalCodes,
} from '@/foundation/health/recoveryCheck'
import { recordSourceInfo } from '@/foundation/kit/icons/recordSourceInfo'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import type { MessageKey } from '@/messages/messageKey'

export interface RecoveryItem {
  readonly code: RecoverySignalCode
  readonly label: string
  readonly value: string
  readonly attention: boolean
  readonly details: readonly string[]
}

/**
 * Returning null drops the signal's row. Details may hold null or false so that a conditional line
 * can be written in place with &&; recoveryOverviewItems keeps only the strings.
 */
type Evidence = (
  check: RecoveryCheck,
  formatting: Formatter,
) => { value: string; details: readonly (string | null | false)[] } | null

/**
 * Only two ranks exist, and the sort is stable, so items of equal urgency keep their incoming
 * order: with only B urgent, [A, B, C] becomes [B, A, C]. toSorted returns a copy, which leaves
 * the arrays of the check untouched.
 */
const firstWhere = <Item>(items: readonly Item[], isUrgent: (item: Item) => boolean) =>
  items.toSorted((a, b) => Number(isUrgent(b)) - Number(isUrgent(a)))

const energyLevels: Readonly<Record<TrainingEnergyLevel, MessageKey>> = {
  low: 'trainingStatus.energyLow',
  normal: 'trainingStatus.energyNormal',
  high: 'trainingStatus.energyHigh',
}

const energy: Evidence = ({ energy: checkIn, timezone }, formatting) => {
  if (!checkIn) return null
  const [value, min, max] = [checkIn.value, checkIn.scaleMin, checkIn.scaleMax].map((point) => formatting.number(point))
  const date = formatting.date(checkIn.on, { dateStyle: 'medium', timeZone: timezone })
  return {
    value: formatting.text(energyLevels[checkIn.level]),
    details: [formatting.text('recoveryOverview.energyDetail', { value, min, max, date })],
  }
}

function serviceLabel(code: string): string {
  // The search narrows a plain string to a member of the vocabulary. A code that is not in it
  // gives undefined, and where no label results the raw code is shown.
  const connectedService = Object.values(ConnectedService).find((service) => service === code)
  return recordSourceInfo({ connectedService })?.label ?? code
}

const sleep: Evidence = ({ sleep: night }, formatting) => {
  if (!night) return null
  const { text } = formatting
  const { basis, partial, usualMinutes, score, usualScore } = night
  // Used only for a whole night. When the night is partial, its own wording wins, whatever the
  // basis.
  const whole = basis === 'recorded' ? 'recoveryOverview.sleepWindowValue' : 'recoveryOverview.sleepValue'
  // A reported night gets a general source text. Otherwise the source may list several codes
  // separated by commas, and each is labelled on its own before they are joined again.
  const name =
    basis === 'reported'
      ? text('recoveryOverview.recordedSource')
      : night.source.split(',').map(serviceLabel).join(', ')
  // Missing figures are put into words and not left out: a null usualMinutes says that the
  // baseline is still building, and each null score has its own sentence. Only the note on a
  // partial night can drop out, as it leaves false in the list.
  return {
    value: text(partial ? 'recoveryOverview.sleepPartialValue' : whole, {
      value: formatMinutes(night.minutes),
      date: formatting.date(night.date),
    }),
    details: [
      text(`recoveryOverview.sleepBasis.${basis}`),
      text('recoveryOverview.source', { name }),
      partial && text('recoveryOverview.sleepPartial'),
      usualMinutes === null
        ? text('recoveryOverview.baselineBuilding')
        : text('recoveryOverview.sleepUsual', { value: formatMinutes(usualMinutes), days: night.baselineDays }),
      text('recoveryOverview.sleepMethod'),
      score === null ? text('sleep.overview.noScore') : text('recoveryOverview.score', { value: score }),
      usualScore === null
        ? text('recoveryOverview.noMedianScore')
        : text('recoveryOverview.medianScore', { value: formatting.number(usualScore) }),
      text('recoveryOverview.sleepScoreMethod', { count: night.scoreBaselineDays }),
    ],
  }
}

/**
 * The change text holds the direction that matters for each metric: lower for variability, higher
 * for resting heart rate. The const assertion keeps the keys as literals, where they would
 * otherwise widen to string.
 */
const heartMetrics = {
  heart_rate_variability: { name: 'readiness.hrv', unit: 'ms', change: 'recoveryOverview.hrvLower' },
  resting_heart_rate: { name: 'readiness.restingHeartRate', unit: 'bpm', change: 'recoveryOverview.rhrHigher' },
} as const

/**
 * Shared by the detail line and the note on stale readings, so both name a source alike.
 */
const heartSource = ({ source }: HeartSignal, { text }: Formatter) =>
  source.label ?? text('recoveryOverview.recordedSource')

function heartTexts(signal: HeartSignal, formatting: Formatter) {
  const { text } = formatting
  const { latest, average, usual, recentDays, baselineDays } = signal
  const { name, unit, change } = heartMetrics[signal.code]
  const label = text(name)
  const value = new ValueRangeLabel(formatting, latest.value, latest.lower, latest.upper, unit).intervalDescription()
  // Null is kept as null here, because the comparison below tests it to decide whether there is a
  // recent average to speak of.
  const recent = average === null ? null : formatting.number(average)
  const source = heartSource(signal, formatting)
  // An abnormal signal quotes the latest reading, even if it has also changed. One that has only
  // changed quotes the recent average, for example "41 ms", since that is the figure compared with
  // the usual one in the details.
  return {
    value:
      signal.changed || signal.abnormal
        ? text(change, { label, value: signal.abnormal ? value : `${recent} ${unit}` })
        : text('recoveryOverview.heartValue', { label, value }),
    details: [
      text('recoveryOverview.heartLatest', { label, value, date: formatting.date(latest.date), source }),
      recent === null || usual === null
        ? text('recoveryOverview.baselineBuilding')
        : text('recoveryOverview.heartComparison', {
            recent,
            recentDays,
            usual: formatting.number(usual),
            baselineDays,
            unit,
          }),
    ],
  }
}

/** The first one speaks for all, and each adds its details. */
const ledByFirst = (parts: readonly NonNullable<ReturnType<Evidence>>[]) =>
  parts[0] ? { value: parts[0].value, details: parts.flatMap(({ details }) => details) } : null

/**
 * Stale signals are removed before texts are made, so an old abnormal reading cannot lead the row.
 * If a normal variability and an abnormal resting heart rate are both fresh, the heart rate gives
 * the value and its details come first. With nothing fresh the list is empty and the result is
 * null.
 */
const heart: Evidence = (check, formatting) =>
  ledByFirst(
    firstWhere(check.heart, ({ changed, abnormal }) => changed || abnormal)
      .filter(({ fresh }) => fresh)
      .map((signal) => heartTexts(signal, formatting)),
  )

function trainingTexts(status: TrainingStatusEntry, formatting: Formatter) {
  const { text } = formatting
  const { ratio, activity, coverage } = status
  const presenter = new TrainingStatusPresenter(status, formatting)
  // Without a ratio the number of sessions stands in. A ratio of 1.23 is passed on as 123, without
  // decimals.
  const load =
    ratio === null
      ? text('recoveryOverview.sessions', { count: activity.sessions })
      : text('recoveryOverview.loadRatio', { value: formatting.number(ratio * 100, { maximumFractionDigits: 0 }) })
  // Repeated as the first detail on purpose: when several statuses are merged, only the value of
  // the first survives, and the others would lose their label and load.
  const value = text('recoveryOverview.trainingValue', { label: presenter.label, value: load })
  return {
    value,
    details: [
      value,
      text('recoveryOverview.trainingCoverage', {
        sessions: coverage.sessions,
        complete: coverage.quantifiedSessions,
        weeks: coverage.baselineWeeks,
        missing: coverage.missingEntries,
      }),
      presenter.unquantifiedCoverage,
      presenter.missingBaselineCoverage,
      presenter.estimatedCoverage,
      presenter.assumedRoleCoverage,
      presenter.fallbackBasisCoverage,
    ],
  }
}

/**
 * The test for a rising status compares object identity, so check.rising must hold the very
 * objects found in check.training. Equal copies would not be moved to the front.
 */
const training: Evidence = (check, formatting) =>
  ledByFirst(
    firstWhere(check.training, (status) => check.rising.includes(status)).map((status) =>
      trainingTexts(status, formatting),
    ),
  )

/**
 * Unlike the other signals this one never returns null. The wording falls from high to moderate to
 * low load, and then to what was merely recorded.
 */
const muscles: Evidence = ({ muscles: loaded, highMuscles, muscleCoverage: coverage }, { text, localeTag }) => {
  const isHigh = highMuscles.length > 0
  // One high muscle is enough to leave the moderate ones out, from the value and from the details.
  const listed = isHigh ? highMuscles : loaded.filter(({ status }) => status === MuscleLoadStatus.Moderate)
  // The label that came with the entry is the fallback for a code without a translated name.
  const nameOf = ({ muscleCode, label }: MuscleLoadEntry) =>
    textForCode(text, `recovery.muscleNames.${muscleCode}`) ?? label
  // At most two names are listed, while the count passed with them covers all: five high muscles
  // give two names and a count of 5.
  const names = new Intl.ListFormat(localeTag).format(listed.slice(0, 2).map(nameOf))
  // Coverage can be absent; the defaults then make every figure 0 and spare the code below any
  // null checks.
  const { recordedExercises = 0, recordedWorkouts = 0, modeledExercises = 0 } = coverage ?? {}
  // Wording for when no muscle carries an entry. Four recorded exercises are counted as 4
  // exercises; with none, but two workouts, the session text is used and the count falls through
  // || to 2.
  const onlyRecorded = recordedExercises > 0 ? 'recoveryOverview.musclesRecorded' : 'recoveryOverview.sessions'
  return {
    value:
      listed.length > 0
        ? text(isHigh ? 'recoveryOverview.musclesHigh' : 'recoveryOverview.musclesModerate', {
            names,
            count: listed.length,
          })
        : text(loaded.length > 0 ? 'recoveryOverview.musclesLow' : onlyRecorded, {
            count: recordedExercises || recordedWorkouts,
          }),
    details: [
      ...listed
        .filter(({ recordedSets }) => recordedSets > 0)
        .map((muscle) =>
          text('recoveryOverview.muscleDetail', {
            name: nameOf(muscle),
            sets: muscle.modeledSets,
            total: muscle.recordedSets,
          }),
        ),
      listed.some(({ contributions }) => contributions.some(({ activityEstimate }) => activityEstimate)) &&
        text('recovery.climbingMethod'),
      text('recoveryOverview.muscleCoverage', { exercises: modeledExercises, total: recordedExercises }),
    ],
  }
}

/**
 * The Record type demands an entry for each code, so a new signal code does not compile until it
 * has its evidence here.
 */
const evidenceOf: Readonly<Record<RecoverySignalCode, Evidence>> = { energy, sleep, heart, training, muscles }

/** The evidence behind each current signal; what calls for attention comes first. */
export function recoveryOverviewItems(check: RecoveryCheck, formatting: Formatter): RecoveryItem[] {
  // flatMap lets a signal vanish by returning an empty array. That is needed because a code listed
  // as available may still yield null.
  const items = check.available.flatMap((code) => {
    const evidence = evidenceOf[code](check, formatting)
    if (!evidence) return []
    return {
      code,
      label: formatting.text(`recoveryOverview.${code}`),
      value: evidence.value,
      attention: check.flags.includes(code),
      details: evidence.details.filter((detail) => typeof detail === 'string'),
    }
  })
  // Rows without a flag, and flagged ones among themselves, stay in the order of check.available.
  return firstWhere(items, ({ attention }) => attention)
}

export const signalNames = (codes: readonly RecoverySignalCode[], { text }: Formatter): string =>
  codes.map((code) => text(`recoveryOverview.${code}`)).join(', ')

/** What the check had to do without. */
export function missingEvidenceNotes(check: RecoveryCheck, formatting: Formatter): string[] {
  const { text } = formatting
  // Filtering the full list of codes, not the available ones, fixes the order in which missing
  // signals are named.
  const missing = recoverySignalCodes.filter((code) => !check.available.includes(code))
  const notes =
    missing.length > 0 ? [text('recoveryOverview.missing', { names: signalNames(missing, formatting) })] : []
  // Compared with false explicitly: without any night the expression is undefined, and no stale
  // note is written.
  if (check.sleep?.fresh === false) {
    notes.push(text('recoveryOverview.staleSleep', { date: formatting.date(check.sleep.date) }))
  }
  // These are the signals that the heart row leaves out, so each gets a note with its date and
  // source.
  for (const signal of check.heart.filter(({ fresh }) => !fresh)) {
    const date = formatting.date(signal.latest.date)
    notes.push(text('recoveryOverview.staleHeart', { date, source: heartSource(signal, formatting) }))
  }
  return notes
}
