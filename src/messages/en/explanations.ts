/*
 * Explains in English how three kinds of figures come about: averages over recorded days, the
 * sleep score and active calories. Each topic is a group with a title and an introduction,
 * followed by sections whose heading sits under the key of the text plus `Heading`. The rules and
 * limits are written out as prose, so a change to a calculation has to be carried over by hand.
 */
import type { MessageTree } from '../messageTree'

/**
 * The three parts of the sleep score add up to 100% (45 + 45 + 10), so changing one share means
 * changing another. Heart rate is no fourth part but a deduction of up to 10 points: 80 can drop
 * to 70. For recorded-day averages, 300, 400 and 500 kcal on three days of a week give 400, as the
 * other four days are left out. If the 500 is missing, its day still counts, so 700 / 3 gives
 * about ≥ 233. `activeCalories.estimate` has no heading because it continues `source`.
 */
export const explanations = {
  notFound: 'Explanation not found',
  recordedDayAverages: {
    title: 'Recorded-day averages',
    introduction:
      'Active calories are averaged over the days with a recorded session. Other days don’t pull the average down.',
    missingHeading: 'Missing measurements and estimates',
    missing:
      'If a session on a recorded day lacks the measurement, the day still counts. The average is then a lower bound and marked with ≥. A value that contains estimates is marked with ≈.',
  },
  sleepScore: {
    title: 'About the sleep score',
    introduction:
      'The score sums up one night on a scale from 0 to 100. It describes what was recorded and is not a medical assessment.',
    durationHeading: 'Duration · 45%',
    duration:
      'The longer you were asleep, the more points you get, up to 9 hours. That is where the scale ends, not a goal you have to reach.',
    continuityHeading: 'Asleep share · 45%',
    continuity:
      'This part looks at how much of the recorded night you spent asleep. In nights shorter than 7 hours it counts only in proportion.',
    timingHeading: 'Timing consistency · 10%',
    timing:
      'Similar sleep and wake times over the last 7 days earn points. With an average difference of 2 hours or more there are none. Short nights count in proportion here too.',
    calculationHeading: 'Which sleep is included',
    calculation:
      'Recordings that belong to one night are put together, even if you were up in between. Gaps without a recording are left out. Recorded time without sleep stages counts as 90% sleep, and the score is then marked as estimated. Naps are shown but not scored.',
    availabilityHeading: 'Why a night may be unscored',
    availability:
      'A score needs at least 4 usable nights within 7 days. A night also stays without one when its recordings contradict each other or too much is missing. The model is made for adults, so there is no score under 18.',
    heartRateHeading: 'How heart rate affects the score',
    heartRate:
      'When 7 earlier nights are well covered, your overnight heart rate is compared with them, going back up to 21 nights. If it is clearly higher than usual, up to 10 points are taken off. A lower heart rate changes nothing.',
  },
  activeCalories: {
    title: 'How active calories are calculated',
    introduction: 'Active calories are the energy you use through activity, on top of what your body needs at rest.',
    sourceHeading: 'Where the number comes from',
    source: 'If your watch or a connected app recorded active calories, that value is used.',
    estimate:
      'Otherwise they are estimated from the kind of activity, its duration and your weight. Estimates are marked with ≈.',
    missingHeading: 'Why a value may be missing',
    missing:
      'Without a duration or a suitable estimate for the activity, the value stays empty. It is not counted as zero.',
    aggregatesHeading: 'What daily and weekly totals include',
    aggregates:
      'Totals add up the sessions that have a value. If one is missing, the total is marked as incomplete and the real number may be higher.',
  },
} satisfies MessageTree
