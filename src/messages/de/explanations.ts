/*
 * Holds the German help texts that explain how daily averages, the sleep score and active calories
 * come about. Each topic is a subtree with a title and an introduction, followed by sections that
 * mostly pair a heading key with a body key of the same stem. The texts state concrete thresholds
 * and weights as plain words, so they stay true only while the calculations they describe use the
 * same figures.
 */
import type { MessageTree } from '../messageTree'

/**
 * The sleep weights add up to the full scale: 45 + 45 + 10 = 100. The heart rate section is a
 * deduction of up to 10 points and so carries no percentage of its own. In activeCalories,
 * estimate has no heading because its "Sonst" continues the sentence in source; the two must stay
 * in that order. The signs differ in meaning: ≥ marks a lower bound caused by a missing reading, ≈
 * marks a value with estimated parts.
 */
export const explanations: MessageTree = {
  notFound: 'Erklärung nicht gefunden',
  recordedDayAverages: {
    title: 'Durchschnitt pro erfasstem Tag',
    introduction:
      'Aktive Kalorien werden über die Tage gemittelt, an denen eine Einheit erfasst ist. Andere Tage drücken den Durchschnitt nicht.',
    missingHeading: 'Fehlende Messwerte und Schätzungen',
    missing:
      'Fehlt einer Einheit an einem erfassten Tag der Messwert, zählt der Tag trotzdem. Der Durchschnitt ist dann eine Untergrenze und mit ≥ gekennzeichnet. Werte mit geschätzten Anteilen tragen ein ≈.',
  },
  sleepScore: {
    title: 'Über den Schlafwert',
    introduction:
      'Der Wert fasst eine Nacht auf einer Skala von 0 bis 100 zusammen. Er beschreibt, was aufgezeichnet wurde, und ist keine medizinische Beurteilung.',
    durationHeading: 'Dauer · 45 %',
    duration:
      'Je länger du geschlafen hast, desto mehr Punkte gibt es, bis zu 9 Stunden. Dort endet die Skala, es ist kein Ziel, das du erreichen musst.',
    continuityHeading: 'Schlafanteil · 45 %',
    continuity:
      'Hier zählt, welchen Teil der erfassten Nacht du geschlafen hast. In Nächten unter 7 Stunden zählt er nur anteilig.',
    timingHeading: 'Regelmäßige Zeiten · 10 %',
    timing:
      'Ähnliche Schlaf- und Aufwachzeiten in den letzten 7 Tagen bringen Punkte. Ab durchschnittlich 2 Stunden Abweichung gibt es keine. Kurze Nächte zählen auch hier nur anteilig.',
    calculationHeading: 'Welcher Schlaf zählt',
    calculation:
      'Aufzeichnungen, die zu einer Nacht gehören, werden zusammengefasst, auch wenn du zwischendurch auf warst. Lücken ohne Aufzeichnung bleiben außen vor. Erfasste Zeit ohne Schlafphasen zählt zu 90 % als Schlaf, der Wert gilt dann als geschätzt. Nickerchen werden gezeigt, aber nicht bewertet.',
    availabilityHeading: 'Warum eine Nacht keinen Wert hat',
    availability:
      'Für einen Wert braucht es mindestens 4 verwertbare Nächte in 7 Tagen. Keinen Wert bekommt eine Nacht auch, wenn sich ihre Aufzeichnungen widersprechen oder zu viel fehlt. Das Modell ist für Erwachsene gemacht, unter 18 Jahren gibt es keinen Wert.',
    heartRateHeading: 'Wie die Herzfrequenz den Wert beeinflusst',
    heartRate:
      'Sobald 7 frühere Nächte gut abgedeckt sind, wird deine nächtliche Herzfrequenz mit bis zu 21 früheren Nächten verglichen. Liegt sie deutlich höher als sonst, werden bis zu 10 Punkte abgezogen. Eine niedrigere Herzfrequenz ändert nichts.',
  },
  activeCalories: {
    title: 'So werden aktive Kalorien berechnet',
    introduction:
      'Aktive Kalorien sind die Energie, die du durch Bewegung verbrauchst, zusätzlich zu dem, was dein Körper in Ruhe braucht.',
    sourceHeading: 'Woher die Zahl kommt',
    source: 'Hat deine Uhr oder eine verbundene App aktive Kalorien erfasst, wird dieser Wert verwendet.',
    estimate:
      'Sonst werden sie aus der Art der Aktivität, ihrer Dauer und deinem Gewicht geschätzt. Schätzungen tragen ein ≈.',
    missingHeading: 'Warum ein Wert fehlen kann',
    missing: 'Ohne Dauer oder passende Schätzung für die Aktivität bleibt der Wert leer. Er zählt nicht als null.',
    aggregatesHeading: 'Was Tages- und Wochensummen enthalten',
    aggregates:
      'Summen zählen die Einheiten mit Wert zusammen. Fehlt einer, ist die Summe als unvollständig gekennzeichnet und der wirkliche Wert kann höher sein.',
  },
}
