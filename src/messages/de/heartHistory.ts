/*
 * Provides the German wording for a history of heart measurements, covering labels, empty states
 * and explanations of how the figures are calculated. Strings with names in braces are templates
 * whose values are filled in from outside. The longer method texts describe arithmetic that is not
 * done here, so they are true only while the calculation follows the same rules.
 */
import type { MessageTree } from '../messageTree'

/**
 * The averaging rules are written out as literal numbers: a seven-day line that needs four days
 * with values. Changing that window or minimum means editing dailyMethod, method and the 7-Tage
 * trend labels by hand. As dailyMethod words it, a source with averages of 60 from 10 samples and
 * 90 from 20 samples gives 80; a second source at 70 then counts equally, so the day shows 75.
 * Placeholder names such as {weeks} must survive translation unchanged, while their position in
 * the sentence may move.
 */
export const heartHistory: MessageTree = {
  allSources: 'Alle Quellen',
  average: 'Durchschnitt über {weeks} Wochen: {value}',
  calculation: 'So wird gerechnet',
  coverage: 'Werte an {count} von {days} Tagen',
  dailyAverage: 'Tagesdurchschnitt',
  dailyCount: 'Aufzeichnungen: {count}',
  dailyLatest: 'Letzter Wert des Tages',
  dailyMethod:
    'Jeder Tag zeigt den Durchschnitt seiner erfassten Werte. Innerhalb einer Quelle zählen importierte Durchschnitte nach der Zahl ihrer Messpunkte, danach zählen alle Quellen gleich. Die Linie mittelt sieben Tage und braucht vier Tage mit Werten.',
  dailyRange: 'Tagesspanne',
  dailyRangeValue: 'Spanne {range}',
  dailySampleCount: 'Messpunkte: {count}',
  dailySourceCount: 'Quellen: {count}',
  dailyValues: 'Tageswerte',
  empty: 'Keine Werte dieser Quelle in diesem Zeitraum',
  heart_rate: 'Herzfrequenz',
  heart_rate_variability: 'Herzfrequenzvariabilität',
  history: 'Verlauf',
  latest: 'Letzter Wert, {date}',
  measurement: 'Messgröße',
  method:
    'Jeder Tag zeigt seinen letzten Wert. Die Linie mittelt bis zu 7 Kalendertage derselben Quelle und braucht mindestens 4 Werte.',
  mixedDailySources:
    'Mehrere Geräte tragen zu diesen Durchschnitten bei. Wähle eine Quelle, um Gleiches zu vergleichen.',
  mixedSources: 'Geräte messen unterschiedlich. Wähle eine Quelle, um eine Veränderung zu verfolgen.',
  observed: 'Gemessen am {date}',
  recording: '{from} bis {to} · Messpunkte: {count}',
  recordingMethod:
    'Jeder Punkt ist der Durchschnitt einer Aufzeichnung. Ruhe und Belastung können weit auseinanderliegen.',
  resting_heart_rate: 'Ruhepuls',
  sourceFilter: 'Quelle',
  trend: '7-Tage-Durchschnitt',
  trendValue: '7-Tage-Durchschnitt {value}',
  unavailable: 'Noch keine datierten Werte zu dieser Messgröße',
}
