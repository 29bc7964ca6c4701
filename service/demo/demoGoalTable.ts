/*
 * Holds the goals of the demo person as plain data, together with the words that led to each. The
 * definitions are deliberately incomplete: start and target dates are added when a goal is set,
 * and the goal schema checks the result then. Session goals take their exercise lists from the
 * shared vocabularies, so they follow when those change. The keys of the table double as the type
 * by which other code names a goal.
 */
import { runningExerciseCodes } from '@/contract/endurance/sports'
import type { GoalDefinition } from '@/contract/records/goal'
import { GuidedExerciseCode } from '@/contract/workouts/guidedExercises'
import { isMeditationExercise } from '@/contract/workouts/guidedSession'

export interface DemoGoal {
  /**
   * Counted from the day the goal is set; without it the goal has no target date. 233 days from 1
   * January of a common year lead to 22 August.
   */
  readonly daysToTarget?: number
  /**
   * The person's own words, stored with the goal and with its timeline entry as the quote behind
   * it.
   */
  readonly said: string
  /**
   * Fields may be left out here because the schema sees the definition before it is stored. The
   * title is the exception: a stored goal is found again by comparing titles, so it must be
   * present and differ from the others.
   */
  readonly definition: Omit<Partial<GoalDefinition>, 'indicators'> & {
    readonly title: string
    /**
     * Loosely typed, so a misspelt field in an indicator passes the compiler and comes to light,
     * if at all, when the schema parses it.
     */
    readonly indicators?: readonly object[]
  }
}

/**
 * The common part of a goal counted per week. On its own it is met by check-ins that carry the
 * same indicator key, as with the early nights. Spreading it and adding activity evidence, as the
 * runs and sittings do, has recorded sessions counted instead.
 */
const weekly = (indicatorKey: string, label: string, requiredCount: number) => ({
  kind: 'recurrence',
  indicatorKey,
  label,
  aggregation: 'completed_count',
  requiredCount,
  period: 'week',
})

/**
 * Changing a title here cuts the link to goals already stored under the old one. The running and
 * meditation entries must keep their indicators, because these are copied into existing goals
 * later. The race asks for 10,000 m in 3,900 seconds, which is 6:30 per kilometre. The closing
 * const assertion keeps the exact keys while the shape is still checked.
 */
export const demoGoals = {
  running: {
    daysToTarget: 233,
    said: 'I want to run ten kilometres without having to walk.',
    definition: {
      title: 'Run 10 km without a break',
      kind: 'outcome',
      statement: 'Build up from short runs to ten easy kilometres, three times a week at a pace that lets me talk.',
      motivation: 'Running clears my head after a day at the desk.',
      successDescription: 'Ten kilometres in one go, and legs that feel fine the next morning.',
      race: { distanceMeters: 10_000, targetTimeSeconds: 3900 },
      reviewCadence: 'monthly',
      indicators: [
        {
          ...weekly('runs', 'Runs this week', 3),
          activityDomain: 'movement',
          activityEvidence: {
            measure: 'sessions',
            exercises: runningExerciseCodes.map((exerciseCode) => ({ exerciseCode })),
          },
        },
        {
          kind: 'metric_window',
          indicatorKey: 'long_run',
          activityDomain: 'movement',
          role: 'supporting',
          label: 'Longest recent run',
          metricCode: 'long_run',
          unitCode: 'km',
          aggregation: 'latest',
          windowKind: 'since_goal_start',
          operator: 'minimum',
          value: 10,
        },
        {
          kind: 'metric_window',
          indicatorKey: 'resting_heart_rate',
          role: 'context',
          label: 'Resting heart rate',
          description: 'It usually falls while endurance grows.',
          metricCode: 'resting_heart_rate',
          unitCode: 'bpm',
          aggregation: 'mean',
          windowKind: 'rolling_days',
          windowSize: 28,
          operator: 'maximum',
          value: 60,
        },
      ],
    },
  },
  evenings: {
    said: 'I go to bed too late and feel it all day.',
    definition: {
      title: 'Lights out before 11 pm',
      kind: 'practice',
      statement: 'Be in bed with the lights off before eleven on at least five evenings a week.',
      motivation: 'I am a better person after eight hours.',
      successDescription: 'Waking up before the alarm on most days.',
      reviewCadence: 'weekly',
      sortOrder: 1,
      indicators: [weekly('early_nights', 'Early nights this week', 5)],
    },
  },
  iron: {
    said: 'The doctor says my iron stores are low.',
    definition: {
      title: 'Refill my iron stores',
      kind: 'outcome',
      statement: 'Bring ferritin back above 40 µg/L with food and a supplement.',
      motivation: 'I was tired for weeks.',
      successDescription: 'A blood test with ferritin above 40 µg/L.',
      sortOrder: 2,
      indicators: [
        {
          kind: 'metric_window',
          indicatorKey: 'ferritin',
          label: 'Ferritin',
          metricCode: 'ferritin',
          unitCode: 'ug_l',
          aggregation: 'latest',
          windowKind: 'since_goal_start',
          operator: 'minimum',
          value: 40,
        },
      ],
    },
  },
  meditation: {
    said: 'Ten quiet minutes a day would do me good.',
    definition: {
      title: 'Meditate every day',
      kind: 'practice',
      statement: 'Sit for ten minutes, at any time of the day.',
      motivation: 'I want to react less and choose more.',
      successDescription: 'A habit that no longer needs a reminder.',
      sortOrder: 3,
      indicators: [
        {
          ...weekly('sittings', 'Sittings this week', 7),
          activityDomain: 'mindfulness',
          activityEvidence: {
            activityDomain: 'mindfulness',
            measure: 'sessions',
            exercises: Object.values(GuidedExerciseCode)
              .filter(isMeditationExercise)
              .map((exerciseCode) => ({ exerciseCode })),
          },
        },
      ],
    },
  },
  pushUps: {
    said: 'I never managed ten real push-ups.',
    definition: {
      title: 'Ten push-ups in a row',
      kind: 'outcome',
      statement: 'From the knees to the toes, a few more each week.',
      motivation: 'Strong arms for climbing and for carrying the shopping.',
      successDescription: 'Ten clean repetitions without a pause.',
      sortOrder: 4,
    },
  },
  crawl: {
    said: 'Maybe I should learn to swim properly.',
    definition: {
      title: 'Learn the front crawl',
      kind: 'exploration',
      statement: 'Take a course and find out whether I like it.',
      motivation: 'A sport for days when running hurts.',
      successDescription: 'Four lengths without stopping.',
      sortOrder: 5,
    },
  },
} as const satisfies Readonly<Record<string, DemoGoal>>
/**
 * Derived from the table, so a new entry extends the type and a mistyped key fails to compile.
 */
export type DemoGoalKey = keyof typeof demoGoals
