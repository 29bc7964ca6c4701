/*
 * Supplies the German text for the nutrient list, the single nutrient view, its targets and its
 * warnings. The strings are plain data: whoever shows them looks them up by key and fills the
 * parts in braces. Three keys explain why a recommendation is absent: none exists, profile data is
 * needed, or the adult values do not apply. Three more name where a target comes from: the person,
 * their program or the general reference. The caution group holds the warnings for a nutrient or a
 * target that could do harm.
 */
import type { MessageTree } from '../messageTree'

/**
 * What goes into {value} differs inside caution. The aboveLimit texts print no unit after it, so
 * the value must bring its own, as in "100 µg"; belowNeed, belowRest and underweight already say
 * kcal, so they take a bare number such as 1800. aboveLimitInUnits also carries the conversion 40
 * IE to 1 µg, so a limit of 100 µg reads as 4000 IE on a pack. That sentence fits only a nutrient
 * with this ratio. In count and recentDays the singular stands before the pipe and the plural
 * after it.
 */
export const nutrients: MessageTree = {
  aboutNutrient: 'Wirkung im Körper',
  search: 'Nährstoffe suchen',
  searchPlaceholder: 'Eisen, Omega-3, Vitamin D …',
  trackedTitle: 'Deine Nährstoffe',
  trackedLabel: 'Wird erfasst',
  untrackedLabel: 'Wird nicht erfasst',
  startTracking: 'Diesen Nährstoff erfassen',
  stopTracking: 'Diesen Nährstoff nicht mehr erfassen',
  alwaysTracked: 'Wird immer erfasst',
  trackingFailed: 'Erfassung konnte nicht geändert werden. Versuche es erneut.',
  count: '{count} Nährstoff | {count} Nährstoffe',
  noMatches: 'Kein Nährstoff passt zu deiner Suche.',
  openGroup: 'Gruppe öffnen',
  allGroups: 'Alle Gruppen',
  viewAll: 'Alle Nährstoffe',
  back: 'Nährstoffe',
  recommendation: 'Empfehlung',
  recommendationMissing: 'Für diesen Nährstoff gibt es keine allgemeine Empfehlung.',
  recommendationNeedsProfile: 'Ergänze Alter, Geschlecht, Größe und Gewicht, um diese Empfehlung zu sehen.',
  recommendationNotApplicable: 'Die Empfehlungen für Erwachsene gelten für dein Profil nicht.',
  personalTarget: 'Persönlicher Zielwert',
  rangeReversed: 'Das Maximum darf nicht unter dem Minimum liegen.',
  targetTooHigh: 'Dieser Zielwert ist zu hoch.',
  trackingLimit: 'Du kannst bis zu {count} weitere Nährstoffe erfassen. Wähle zuerst einen ab.',
  programTarget: 'Zielwert aus deinem Programm',
  generalReference: 'Allgemeiner Referenzwert',
  intakeOverTime: 'Aufnahme im Zeitverlauf',
  recentDays: 'Letzter {count} Tag | Letzte {count} Tage',
  typicalFoods: 'Lebensmittel mit viel davon',
  sources: 'Quellen',
  caution: {
    aboveLimit: 'Mehr als {value} am Tag kann schaden.',
    aboveLimitInUnits:
      'Mehr als {value} am Tag kann schaden. Steht auf der Packung IE? 40 IE sind 1 µg. Nimm nur mehr, wenn es dir ärztlich verordnet ist.',
    aboveLimitUnlessPrescribed:
      'Mehr als {value} am Tag kann schaden. Nimm nur mehr, wenn es dir ärztlich verordnet ist.',
    alcoholInMilk: 'Am besten keiner, solange du stillst: Er geht in die Milch über.',
    alcoholInPregnancy: 'Keiner in der Schwangerschaft: Keine Menge gilt als sicher für das Kind.',
    bloodThinner:
      'Iss mit deinem Blutverdünner immer etwa gleich viel davon, und frag in deiner Praxis, bevor du das änderst.',
    belowDiets:
      'Das ist weniger, als Diäten ohne ärztliche Begleitung erlauben. Iss nur so wenig, wenn deine Praxis es begleitet.',
    belowNeed: 'Das ist weniger, als du und dein Kind brauchen: mindestens etwa {value} kcal.',
    belowRest:
      'Zu wenig: Dein Körper braucht schon in völliger Ruhe etwa {value} kcal. Iss nur so wenig, wenn deine Praxis es begleitet.',
    kidneys: 'Gilt nur für gesunde Nieren. Frag in deiner Praxis, wie viel Kalium für dich richtig ist.',
    liver: 'Meide in der Schwangerschaft Leber und Präparate mit Retinol: Zu viel davon kann dem Kind schaden.',
    underweight:
      'Du wiegst wenig für deine Größe, und dieser Zielwert liegt unter deinem Bedarf: mindestens etwa {value} kcal. Frag in deiner Praxis, bevor du weniger isst.',
  },
  unavailableTitle: 'Nährstoff nicht gefunden',
  unavailableBody:
    'Dieser Nährstoff steht nicht in der aktuellen Liste. Öffne alle Nährstoffe, um einen anderen zu finden.',
}
