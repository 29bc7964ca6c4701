/*
 * Ties each topic's slug to the message keys of its explanation, and turns lists of topics into
 * labelled links. The table holds keys, not texts; `explanationLinks` resolves just the titles,
 * with the function its caller passes. `isExplanationTopic` narrows an arbitrary string so that it
 * can index the table, while `explanationLinks` relies on the type and checks nothing itself.
 */
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'

/**
 * The values also appear in addresses and heading ids, as in `/explanations/sleep-score`, so
 * changing one changes those too. `as const` keeps them as literals for the type below.
 */
export const ExplanationTopic = {
  ActiveCalories: 'active-calories',
  SleepScore: 'sleep-score',
  RecordedDayAverages: 'recorded-day-averages',
} as const
/**
 * A new entry above widens this union, and the record type of `explanationTopics` then requires an
 * explanation for it at compile time.
 */
export type ExplanationTopic = (typeof ExplanationTopic)[keyof typeof ExplanationTopic]

export interface ExplanationLinkTarget {
  readonly topic: ExplanationTopic
  /** Names the link for those who cannot see where it stands. */
  readonly label: string
}

interface Explanation {
  readonly title: MessageKey
  readonly introduction: MessageKey
  readonly sections: readonly {
    /**
     * Unique within its topic only: `missing` occurs under two of them. Heading ids therefore put
     * the topic in front.
     */
    readonly id: string
    readonly title: MessageKey
    readonly paragraphs: readonly MessageKey[]
  }[]
}

/** What the app explains at length, as message keys. */
export const explanationTopics: Readonly<Record<ExplanationTopic, Explanation>> = Object.freeze({
  [ExplanationTopic.RecordedDayAverages]: {
    title: 'explanations.recordedDayAverages.title',
    introduction: 'explanations.recordedDayAverages.introduction',
    sections: [
      {
        id: 'missing',
        title: 'explanations.recordedDayAverages.missingHeading',
        paragraphs: ['explanations.recordedDayAverages.missing'],
      },
    ],
  },
  [ExplanationTopic.SleepScore]: {
    title: 'explanations.sleepScore.title',
    introduction: 'explanations.sleepScore.introduction',
    sections: [
      {
        id: 'duration',
        title: 'explanations.sleepScore.durationHeading',
        paragraphs: ['explanations.sleepScore.duration'],
      },
      {
        id: 'continuity',
        title: 'explanations.sleepScore.continuityHeading',
        paragraphs: ['explanations.sleepScore.continuity'],
      },
      {
        id: 'timing',
        title: 'explanations.sleepScore.timingHeading',
        paragraphs: ['explanations.sleepScore.timing'],
      },
      {
        id: 'calculation',
        title: 'explanations.sleepScore.calculationHeading',
        paragraphs: ['explanations.sleepScore.calculation'],
      },
      {
        id: 'availability',
        title: 'explanations.sleepScore.availabilityHeading',
        paragraphs: ['explanations.sleepScore.availability'],
      },
      {
        id: 'heart-rate',
        title: 'explanations.sleepScore.heartRateHeading',
        paragraphs: ['explanations.sleepScore.heartRate'],
      },
    ],
  },
  [ExplanationTopic.ActiveCalories]: {
    title: 'explanations.activeCalories.title',
    introduction: 'explanations.activeCalories.introduction',
    sections: [
      {
        id: 'source',
        title: 'explanations.activeCalories.sourceHeading',
        paragraphs: ['explanations.activeCalories.source', 'explanations.activeCalories.estimate'],
      },
      {
        id: 'missing',
        title: 'explanations.activeCalories.missingHeading',
        paragraphs: ['explanations.activeCalories.missing'],
      },
      {
        id: 'totals',
        title: 'explanations.activeCalories.aggregatesHeading',
        paragraphs: ['explanations.activeCalories.aggregates'],
      },
    ],
  },
})

export function isExplanationTopic(topic: string): topic is ExplanationTopic {
  // Counts own properties only. With `in`, inherited names such as `toString` would pass as topics
  // and yield a value that is no explanation.
  return Object.hasOwn(explanationTopics, topic)
}

/** One link for each topic, in the order in which they first occur. */
export function explanationLinks(topics: readonly ExplanationTopic[], text: TextFunction): ExplanationLinkTarget[] {
  // A set keeps the order of first insertion, so sleep, calories, sleep gives sleep, calories.
  // Labels are looked up here once: links already made keep their text if the language changes
  // later.
  return [...new Set(topics)].map((topic) => ({ topic, label: text(explanationTopics[topic].title) }))
}
