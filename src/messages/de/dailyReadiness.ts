/*
 * Explains in German an experimental daily readiness score from 0 to 100, including how it is
 * estimated, what it leaves out and why it may be absent. The method texts describe a reference
 * value to which sleep, sleep timing, heart readings, reported energy and training load contribute
 * points before the sum is limited and rounded. The profile texts name the combination of inputs
 * behind an estimate, and the reason texts give the state of a single input. Other strings limit
 * how the figure may be read: it is no percentage of recovery and no clearance to train.
 */
import type { MessageTree } from '../messageTree'

/**
 * Thresholds and weights are fixed in the prose while {version}, {reference} and {weight} are
 * slots, so a model change means editing these texts too. Sleep example: against a target of 450
 * minutes (7.5 hours, the minimum), 300 minutes is 150 short and costs the full 20 points; 480
 * recorded minutes without sleep stages count as 432. Load at 200 % costs 10 points, or 5 with a
 * single earlier week. For pulse, a personal spread of 4 beats replaces the 3-beat allowance
 * because it is larger. {minutes} means time slept in sleepEstimate but the comparison target in
 * sleepMethod.
 */
export const dailyReadiness: MessageTree = {
  activityMethod:
    'Erfasste Trainingsbelastung kann bis zu 10 Punkte abziehen. Es zählt der größte Anstieg innerhalb einer Sportart: bis 125 % deiner üblichen Belastung kein Abzug, ab 200 % der volle. Mit einer früheren erfassten Woche zählt der Abzug halb, ab zwei Wochen ganz.',
  calculation:
    'Modell {version}: Referenzwert {reference} plus die Beiträge unten, auf 0 bis 100 begrenzt und gerundet. Die Gewichtung beruht auf unseren vorläufigen Annahmen.',
  changedInputs: 'Andere Angaben oder anderes Modell',
  changedInputsNote: '* Aus anderen Angaben oder mit einem anderen Modell geschätzt, daher nicht direkt vergleichbar.',
  comparison: 'Vergleiche nur Tage, die auf denselben Angaben beruhen.',
  experimental: 'Experimentell',
  favorable: 'Gute Vorzeichen heute',
  heartDetail:
    '{label}: heute {value}, sonst {usual} (aus {days} Tagen) · {source} · {device} · {protocol} · {conditions}',
  heartMethod:
    'Jede Herzmessung kann bis zu 5 Punkte abziehen. Heute wird mit mindestens 7 früheren Tagen aus den letzten 28 verglichen, gemessen mit demselben Gerät, auf dieselbe Art und unter denselben Bedingungen. Kleine Abweichungen zählen nicht: bis zu deiner persönlichen Streuung oder, falls das mehr ist, 10 % bei der HRV und 3 Schlägen pro Minute beim Puls.',
  historyFailed: 'Frühere Tage konnten nicht geladen werden. Die heutige Schätzung ist davon nicht betroffen.',
  historyMethod:
    'Frühere Tage zeigen die erste Schätzung, die an diesem Tag gespeichert wurde. Eine spätere Energieangabe ist darin nicht enthalten.',
  hrv: 'Herzfrequenzvariabilität',
  illness:
    'Eingetragen: {names}. Der Wert berücksichtigt das nicht. Wenn du krank bist, Fieber oder Schmerzen hast, ruh dich aus.',
  limited: 'Heute eher niedrig',
  meaning:
    'Das ist ein experimenteller Index. Er sagt weder, zu wie viel Prozent du erholt bist, noch, wie gut deine Leistung wird, und er ist keine Freigabe zum Training.',
  mixed: 'Gemischte Vorzeichen heute',
  needInputs: 'Benötigt werden heutiger Schlaf und eine Energieangabe oder vergleichbare Herzmessungen.',
  noSavedEstimate: 'keine gespeicherte Schätzung',
  noScore: 'Keine Schätzung',
  otherData:
    'Deine Energieangabe bringt oder kostet bis zu 20 Punkte. Temperatur, Atmung, Ernährung, Zyklus, Stress und Beschwerden haben in diesem ersten Modell kein Gewicht.',
  outOf: '/ 100',
  points: '{value} Punkte · Gewichtung {weight}',
  pulse: 'Ruhepuls',
  sleepEstimate: 'Verwendeter geschätzter Schlaf: {minutes} Minuten',
  sleepMethod:
    'Dein Schlaf wird mit {minutes} Minuten verglichen, mindestens 7,5 Stunden. Ein Unterschied von 150 Minuten bringt oder kostet die vollen 20 Punkte. Von Aufzeichnungszeit ohne Schlafphasen zählen 90 % als Schlaf. Ungewohnte Schlafzeiten können bis zu 4 Punkte abziehen; dafür braucht es 4 vergleichbare Nächte, und 30 Minuten sind frei.',
  timezone: 'Tag in der Zeitzone {timezone}',
  timing: 'Schlafzeiten',
  timingDetail:
    'Deine Schlafzeiten schwanken sonst um {regularity} Minuten, letzte Nacht waren sie um {shift} Minuten verschoben.',
  unavailable: 'Heute zu wenig Daten',
  week: 'Letzte sieben Tage',
  profile: {
    full: 'Aus Schlaf, Herz, Energie und Training',
    sleepCheckIn: 'Aus Schlaf und deiner Energieangabe',
    sleepHeart: 'Aus Schlaf und Herzmessungen',
    sleepHeartCheckIn: 'Aus Schlaf, Herzmessungen und deiner Energieangabe',
  },
  reason: {
    available: 'Vorhanden',
    baseline: 'Braucht mehr Vergleichstage',
    estimated: 'geschätzt',
    incompatible: 'Messweise nicht bekannt',
    missing: 'Nicht erfasst',
    partial: 'Nur teilweise erfasst',
    stale: 'Nicht von heute',
    unsupported: 'Für dein Alter nicht verwendet',
  },
}
