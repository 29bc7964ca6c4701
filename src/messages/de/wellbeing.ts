/*
 * Holds the German text for rating sleep quality and stress on a scale of five, with averages and
 * trend points.
 */
import type { MessageTree } from '../messageTree'

/**
 * The two scales run in opposite senses: the last sleep word is the best, the last stress word the
 * worst. markers.sleep is a heading, while the top-level sleep is the group of five rating words.
 * average repeats the whole phrase on both sides of the pipe, as only Tag and Tage differ.
 */
export const wellbeing: MessageTree = {
  score: '{score} von 5',
  noRecentValues: 'In den letzten 7 Tagen nichts erfasst',
  noSource: 'Noch keine Einträge',
  average: '7-Tage-Schnitt {average}/5 · {count} Tag | 7-Tage-Schnitt {average}/5 · {count} Tage',
  trendPoint: '{date}: {value}',
  markers: {
    sleep: 'Schlafqualität',
    stress: 'Stress',
  },
  sleep: {
    veryRestless: 'Sehr unruhig',
    restless: 'Unruhig',
    mixed: 'Durchwachsen',
    restful: 'Erholsam',
    veryRestful: 'Sehr erholsam',
  },
  stress: {
    veryLow: 'Sehr niedrig',
    low: 'Niedrig',
    moderate: 'Mittel',
    high: 'Hoch',
    veryHigh: 'Sehr hoch',
  },
}
