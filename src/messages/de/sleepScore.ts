/*
 * Explains the sleep score in German: its parts, what was observed, how each part is counted and
 * why a score or an adjustment may be absent. Duration and sleep share weigh 45 % each and regular
 * times 10 %, together 100. Duration and sleep share have a second set of texts for nights without
 * full sleep stages, which say that the figure is estimated. Nothing is calculated here.
 */
import type { MessageTree } from '../messageTree'

/**
 * The weights and limits are written into the sentences, so a change to the scoring must be
 * repeated here. By this wording an hour without stages counts as 54 minutes of sleep (90 %), and
 * a night of 3.5 hours halves sleep share and regularity, since 3.5 / 7 = 0.5: at most 22.5 and 5
 * points remain. {percent} takes 85, not 0.85, as the sign is in the text. No heart rate, patchy
 * heart rate and fewer than 7 earlier nights are separate cases with their own text.
 */
export const sleepScore: MessageTree = {
  estimatedNotice: 'Ein Teil dieses Werts ist geschätzt, weil Schlafphasen fehlen.',
  estimatedDurationObservation: 'Diese Nacht: etwa {duration} Schlaf.',
  estimatedContinuityObservation: 'Geschätzter Schlafanteil: {percent} %.',
  estimatedContinuity: 'Geschätzter Schlafanteil · 45 %',
  estimatedDurationBasis: 'Zeit ohne Schlafphasen zählt zu 90 % als Schlaf. 9 Stunden ergeben die volle Punktzahl.',
  estimatedContinuityBasis: 'Der geschätzte Schlaf im Verhältnis zur erfassten Zeit.',
  title: 'Schlafwert',
  breakdown: 'So setzt sich der Wert zusammen',
  duration: 'Dauer · 45 %',
  continuity: 'Erfasster Schlafanteil · 45 %',
  regularity: 'Regelmäßige Zeiten · 10 %',
  shortNight: 'Kurze Nacht',
  average: 'Durchschnitt der letzten Nächte',
  heartRate: 'Herzfrequenz in der Nacht',
  heartRateRange: 'Niedrigste bis höchste',
  coverage: 'Gemessener Teil der Nacht',
  baseline: 'Dein üblicher Wert',
  nightsUnit: 'Nächte',
  adjustment: 'Anpassung nach Herzfrequenz',
  points: '{count} Punkte',
  durationObservation: 'Diese Nacht: {duration} Schlaf erfasst.',
  continuityObservation: 'Erfasster Schlafanteil: {percent} %.',
  timingObservation: 'Durchschnittliche Abweichung der Schlaf- und Aufwachzeiten: {duration}.',
  durationBasis: 'Zählt die als Schlaf erfasste Zeit dieser Nacht. 9 Stunden ergeben die volle Punktzahl.',
  continuityBasis: 'Zeit im Schlaf im Verhältnis zur erfassten Nacht.',
  regularityBasis:
    'Vergleicht deine Schlaf- und Aufwachzeiten über 7 Tage. Ab 2 Stunden Abweichung gibt es keine Punkte.',
  shortNightBasis:
    'Schlafanteil und Regelmäßigkeit zählen nur im Verhältnis der Dauer dieser Nacht zur Referenz von 7 Stunden.',
  heartRateBasis:
    'Verglichen mit deinen früheren Nächten. Eine deutlich höhere Herzfrequenz kostet bis zu 10 Punkte, eine niedrigere keine.',
  heartRateDetails: 'Herzfrequenz im Detail',
  totalBasis:
    'Diese Teile werden zusammengezählt, eine Anpassung nach Herzfrequenz abgezogen und das Ergebnis gerundet.',
  noHeartRate: 'Für diese Nacht ist keine Herzfrequenz erfasst, deshalb wird nichts abgezogen.',
  reasons: {
    unsupported_age: 'Dieses Modell geht vom Schlafbedarf Erwachsener aus. Unter 18 Jahren gibt es keinen Wert.',
  },
  heartRateStatus: {
    sparse: 'Die Herzfrequenz dieser Nacht wurde zu lückenhaft gemessen, um den Wert anzupassen.',
    building_baseline: 'Für die Anpassung nach Herzfrequenz braucht es 7 gut abgedeckte frühere Nächte.',
  },
}
