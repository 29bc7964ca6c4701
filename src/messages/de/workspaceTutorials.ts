/*
 * Provides the German text for a set of short introductions to the app that can be done or skipped
 * one by one. Each topic has a title and a body, and most also label a button that leads to the
 * matching area. The general strings cover progress and failures to load or save.
 */
import type { MessageTree } from '../messageTree'

/**
 * outdoor has no action text, so code that walks the topics must treat that key as optional.
 * skipTopic brings its own German quotation marks; pass the bare title, and "Ziele und Pläne"
 * becomes „Ziele und Pläne“ überspringen. The sharing text promises that nothing is shared before
 * it is chosen, which ties it to the default visibility.
 */
export const workspaceTutorials: MessageTree = {
  title: 'Die App kennenlernen',
  skip: 'Überspringen',
  skipTopic: '„{topic}“ überspringen',
  done: 'Erledigt',
  loadError: 'Die Anleitungen konnten nicht geladen werden.',
  saveError: 'Der Fortschritt konnte nicht gespeichert werden. Bitte erneut versuchen.',
  meal: {
    title: 'Deine erste Mahlzeit erfassen',
    body: 'Scanne einen Barcode, suche ein Produkt oder beschreibe die Mahlzeit deinem Assistenten. Danach siehst du, was drin war.',
    action: 'Zur Ernährung',
  },
  exercise: {
    title: 'Eine Übung erfassen',
    body: 'Wähle eine Übung und trag Sätze, Gewicht oder Zeit ein. Beim nächsten Mal stehen deine letzten Werte schon da.',
    action: 'Zur Bewegung',
  },
  goals_plans: {
    title: 'Ziele und Pläne',
    body: 'Ein Ziel sagt, wohin du willst, ein Plan bringt die Schritte in deine Woche. Bei beidem hilft dir dein Assistent.',
    action: 'Ziele öffnen',
  },
  sharing: {
    title: 'Mit anderen teilen',
    body: 'Du entscheidest, wer welche Einheiten sieht. Nichts wird geteilt, bevor du es auswählst.',
    action: 'Freigaben festlegen',
  },
  program: {
    title: 'Einem Programm folgen',
    body: 'Programme begleiten dich durch eine Lebensphase oder einen Trainingsblock und passen deine Zielwerte unterwegs an.',
    action: 'Programme ansehen',
  },
  outdoor: {
    title: 'Draußen aufzeichnen',
    body: 'Wähle eine Sportart und leg los. Dein Telefon zeichnet Route, Strecke und Tempo auf, auch ohne Verbindung.',
  },
}
