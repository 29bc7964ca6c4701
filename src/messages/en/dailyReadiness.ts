/*
 * Words the daily readiness estimate in English: the verdict, the contributions behind it and the
 * limits of what it means. The method texts explain how sleep, heart, energy rating and training
 * load move the score, while the detail texts show one day's values through placeholders in
 * braces. The profile texts name the inputs an estimate rests on, and the reason texts give the
 * state of a single input. Placeholder names must stay as they are, because the values are filled
 * in by name.
 */
import type { MessageTree } from '../messageTree'

/**
 * Limits such as 125%, 200% or 28 days are fixed in the prose, so they must change together with
 * the model they describe. By these texts, a load at 200% of the usual costs 10 points, but 5 with
 * only one earlier week. Against a reference of 450 minutes, 300 minutes of sleep cost 20 points,
 * and 500 recorded minutes without stages count as 450. The placeholder minutes differs by text:
 * estimated sleep in sleepEstimate, the reference in sleepMethod.
 */
export const dailyReadiness = {
  activityMethod:
    'Recorded training load can take away up to 10 points. The largest increase within one sport counts: nothing is deducted up to 125% of your usual load, the full amount from 200%. With one earlier recorded week the deduction counts half, from two weeks in full.',
  calculation:
    'Model {version}: the reference value of {reference} plus the contributions below, rounded and limited to between 0 and 100. The weights are our initial estimates.',
  changedInputs: 'Different inputs or model',
  changedInputsNote: '* Estimated from different inputs or with another model, so not directly comparable.',
  comparison: 'Compare days only when they rest on the same inputs.',
  experimental: 'Experimental',
  favorable: 'Good signs today',
  heartDetail:
    '{label}: {value} today, usually {usual} (from {days} days) · {source} · {device} · {protocol} · {conditions}',
  heartMethod:
    'Each heart measurement can take away up to 5 points. Today is compared with at least 7 earlier days out of the last 28, measured with the same device, in the same way and under the same conditions. Small deviations are ignored: up to your personal spread, or 10% for HRV and 3 bpm for the pulse if that is more.',
  historyFailed: 'Earlier days could not be loaded. Today’s estimate is not affected.',
  historyMethod:
    'Earlier days show the first estimate that was saved on that day. An energy rating given later is not part of it.',
  hrv: 'Heart rate variability',
  illness: 'Recorded: {names}. This score ignores it. If you are ill, have a fever or are in pain, rest.',
  limited: 'Rather low today',
  meaning:
    'This is an experimental index. It is neither a percentage of recovery, nor a chance of performing well, nor a clearance to train.',
  mixed: 'Mixed signs today',
  needInputs: 'Needs today’s sleep and either an energy rating or comparable heart measurements.',
  noSavedEstimate: 'no saved estimate',
  noScore: 'No estimate',
  otherData:
    'Your energy rating adds or takes away up to 20 points. Temperature, breathing, nutrition, cycle, stress and symptoms carry no weight in this first model.',
  outOf: '/ 100',
  points: '{value} points · weight {weight}',
  pulse: 'Resting heart rate',
  sleepEstimate: 'Estimated sleep used: {minutes} minutes',
  sleepMethod:
    'Sleep is compared with {minutes} minutes, at least 7.5 hours. A difference of 150 minutes adds or takes away the full 20 points. Of recorded time without sleep stages, 90% counts as sleep. An unusual bedtime can take away up to 4 points; that needs 4 comparable nights, and 30 minutes are tolerated.',
  timezone: 'Day in the time zone {timezone}',
  timing: 'Sleep times',
  timingDetail:
    'Your sleep times usually vary by {regularity} minutes; last night they were shifted by {shift} minutes.',
  unavailable: 'Not enough data today',
  week: 'Last seven days',
  profile: {
    full: 'From sleep, heart, energy and training',
    sleepCheckIn: 'From sleep and your energy rating',
    sleepHeart: 'From sleep and heart measurements',
    sleepHeartCheckIn: 'From sleep, heart measurements and your energy rating',
  },
  reason: {
    available: 'Available',
    baseline: 'Needs more days to compare with',
    estimated: 'estimated',
    incompatible: 'How it was measured is not known',
    missing: 'Not recorded',
    partial: 'Only partly recorded',
    stale: 'Not from today',
    unsupported: 'Not used for your age',
  },
} satisfies MessageTree
