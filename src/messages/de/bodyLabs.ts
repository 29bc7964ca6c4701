/*
 * Supplies the German text for body and laboratory values: the list itself, the advice for results
 * outside their range, urgent alerts, and the group a reference range applies to. An alert code
 * selects two texts, a short heading in `alert` and the full instructions in `alertStep`, so the
 * two objects must keep identical keys. Codes in `basis` either name the group a range is for,
 * such as `women`, or explain why no range is given, as `minor`, `unknown_sex` and
 * `changed_by_pregnancy` do. The strings give medical instructions, so small changes of wording
 * can alter what a person does.
 */
import type { MessageTree } from '../messageTree'

export const bodyLabs: MessageTree = {
  empty:
    'Noch keine Körper- oder Laborwerte. Verbinde eine Waage oder gib deinem Assistenten dein Gewicht oder einen Laborbefund.',
  history: 'Frühere Werte',
  missingRanges:
    'Wo hier ein Referenzbereich fehlt, findest du den richtigen auf deinem Laborbefund oder in deiner Praxis.',
  noReference: 'Kein Referenzbereich',
  outsideInPregnancy:
    'Ruf wegen Werten außerhalb des Referenzbereichs in den nächsten Tagen in deiner Praxis oder bei deiner Hebamme an, und sofort, wenn es dir nicht gut geht.',
  outsideNextStep:
    'Besprich Werte außerhalb des Referenzbereichs in deiner Arztpraxis, und zwar sofort, wenn es dir nicht gut geht. Der Bereich auf deinem Laborbefund geht vor.',
  outsideRange: 'Außerhalb des Referenzbereichs',
  recent: 'Letzte Werte',
  results: 'Laborwerte',
  weight: 'Gewicht',
  alert: {
    check_unit: 'Prüf die Einheit',
    hospital_now: 'Fahr jetzt in die Klinik',
    low_sugar: 'Zu niedrig: Nimm jetzt Zucker',
    pressure_in_pregnancy: 'Ruf heute in der Praxis oder bei der Hebamme an',
    see_doctor_and_check_unit: 'Heute noch ärztlich abklären, auch die Einheit prüfen',
    see_doctor_in_pregnancy: 'Heute noch ärztlich abklären',
    see_doctor_in_pregnancy_and_check_unit: 'Heute noch ärztlich abklären, auch die Einheit prüfen',
    see_doctor_today: 'Heute noch ärztlich abklären',
  },
  alertStep: {
    check_unit:
      'Dieser Wert ist sehr ungewöhnlich: Prüf zuerst die Zahl und die Einheit. Stimmt beides, lass ihn heute noch in einer Arztpraxis abklären, und ruf den Notruf, wenn es dir nicht gut geht.',
    hospital_now:
      'Fahr jetzt in deine Geburtsklinik, auch wenn es dir gut geht. Ruf den Notruf, wenn du starke Kopfschmerzen, Augenflimmern oder Schmerzen unter den Rippen hast oder verschwommen siehst.',
    low_sugar:
      'Nimm jetzt 15 bis 20\u00a0g schnellen Zucker: ein Glas Saft oder Traubenzucker, kein Light-Getränk. Miss nach 15\u00a0Minuten noch einmal und wiederhole es, solange der Wert unter 4\u00a0mmol/L (72\u00a0mg/dL) liegt. Iss danach etwas. Wer nicht schlucken kann oder nicht wach ist, bekommt nichts in den Mund: Ruf den Notruf.',
    pressure_in_pregnancy:
      'Ruf heute noch in deiner Praxis oder bei deiner Hebamme an. Fahr sofort in die Klinik, wenn du starke Kopfschmerzen, Augenflimmern, Schmerzen unter den Rippen oder plötzliche Schwellungen hast, verschwommen siehst oder erbrichst.',
    see_doctor_and_check_unit:
      'Lass diesen Wert heute noch in einer Arztpraxis abklären, außer er ist dort schon bekannt. Wenn es dir nicht gut geht, ruf den Notruf. Prüf auch die Einheit: In einer anderen kann dieselbe Zahl in Ordnung sein.',
    see_doctor_in_pregnancy:
      'Lass das heute noch ärztlich abklären, auch wenn es dort schon bekannt ist. Wenn es dir nicht gut geht, ruf den Notruf.',
    see_doctor_in_pregnancy_and_check_unit:
      'Lass das heute noch ärztlich abklären, auch wenn es dort schon bekannt ist. Wenn es dir nicht gut geht, ruf den Notruf. Prüf auch die Einheit: In einer anderen kann dieselbe Zahl in Ordnung sein.',
    see_doctor_today:
      'Lass diesen Wert heute noch in einer Arztpraxis abklären, außer er ist dort schon bekannt. Wenn es dir nicht gut geht, ruf den Notruf.',
  },
  basis: {
    adults: 'Erwachsene',
    boys_from_15: 'Jungen ab 15\u00a0Jahren',
    changed_by_pregnancy: 'Kein Referenzbereich: Schwangerschaft verändert diesen Wert',
    diabetes: 'mit Diabetes',
    from_12_to_17: '12 bis 17\u00a0Jahre',
    from_5_to_11: '5 bis 11\u00a0Jahre',
    men: 'Männer',
    minor: 'Kein Referenzbereich: Unter 18 hängt er vom Alter ab',
    pregnancy: 'Schwangerschaft',
    second_trimester: 'Schwangerschaft, 2.\u00a0Drittel',
    unknown_sex:
      'Kein Referenzbereich: Er ist bei Frauen und Männern verschieden, und in deinem Profil steht keins von beiden',
    women: 'Frauen',
  },
}
