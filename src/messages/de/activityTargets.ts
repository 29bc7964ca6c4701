/*
 * Provides the German text for activity targets: the choice between an automatic and a custom
 * value, the recommendations behind them, and the messages for loading, saving and invalid input.
 * The `guidance` variants replace one another according to a person's situation, and `basis` names
 * where a target comes from. The recommendations for adults count minutes per week, whereas
 * `minutesPerDay` labels a daily value, so 150 minutes a week correspond to about 21 a day.
 */
import type { MessageTree } from '../messageTree'

/**
 * Four of the five guidance texts end with the same sentence, that recorded minutes do not yet
 * distinguish intensity and do not prove the recommendation was met, so an edit to it belongs in
 * all four. `guidanceRest` leaves it out because it sets no target. `{weight}` and `{count}` are
 * literal placeholders inside ordinary strings, and their names must match the values supplied
 * when the message is formatted. `invalid` allows a minimum of 0 and a maximum equal to the
 * minimum: 30 to 30 fits the rule, 30 to 20 does not.
 */
export const activityTargets: MessageTree = {
  automatic: 'Automatisch',
  custom: 'Eigener Zielwert',
  kind: 'Art des Zielwerts',
  guidance:
    '150 Minuten mäßig anstrengende Bewegung pro Woche oder 75 Minuten anstrengende. Verteile sie so, wie es dir passt. Erfasste Minuten unterscheiden noch nicht nach Intensität und belegen nicht, dass die Empfehlung erreicht ist.',
  guidanceYoung:
    'Bis 17 Jahre im Schnitt 60 Minuten am Tag, bei denen du schneller atmest. An drei Tagen der Woche davon etwas Anstrengendes und etwas für Muskeln und Knochen. Erfasste Minuten unterscheiden noch nicht nach Intensität und belegen nicht, dass die Empfehlung erreicht ist.',
  guidanceRest:
    'Für diese Wochen setzt dein Programm kein Bewegungsziel: Dein Körper heilt. Ruh dich aus und geh spazieren, soweit es dir guttut.',
  guidanceAfterBirth:
    'Im Jahr nach einer Geburt 120 Minuten mäßig anstrengende Bewegung pro Woche: Steigere dich Schritt für Schritt. Erfasste Minuten unterscheiden noch nicht nach Intensität und belegen nicht, dass die Empfehlung erreicht ist.',
  guidanceToKeepWeight:
    'Mit 200 Minuten mäßig anstrengender Bewegung pro Woche bleibt das Gewicht nach dem Abnehmen eher, wo es ist. Erfasste Minuten unterscheiden noch nicht nach Intensität und belegen nicht, dass die Empfehlung erreicht ist.',
  energyEstimate:
    'Geschätzt aus Art und Dauer der Aktivität und {weight} kg, ohne Ruheumsatz. Ist die Art unbekannt, wird mäßiges Gehen angenommen.',
  assumedWeight: 'Dieses Gewicht ist angenommen. Erfasse deins für eine bessere Schätzung.',
  history: 'Angepasst an {count} Einheiten, für die Zeit und aktive Kalorien erfasst sind.',
  energySource: 'Quelle der Energiewerte',
  title: 'Bewegungsziele',
  energy: 'Aktive Kalorien',
  minutes: 'Aktivitätszeit',
  minimum: 'Mindestens',
  maximum: 'Höchstens',
  range: 'Bereich',
  unset: 'Kein Zielwert',
  kcalPerDay: 'kcal pro Tag',
  minutesPerDay: 'Minuten pro Tag',
  loadFailed: 'Deine Bewegungsziele konnten nicht geladen werden.',
  saveFailed: 'Speichern fehlgeschlagen. Deine Änderungen sind noch da.',
  invalid: 'Gib ein Minimum von null oder mehr ein. Das Maximum darf nicht kleiner sein als das Minimum.',
  basis: {
    general: 'Allgemeine Empfehlung',
    program: 'Empfehlung deines Programms',
    plan: 'Plan für heute',
    history: 'Erfasste Aktivität',
  },
}
