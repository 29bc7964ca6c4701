/*
 * Holds German text for a health data view: fixed strings at the top level and a nested level of
 * category names.
 */
import type { MessageTree } from '../messageTree'

export const healthData: MessageTree = {
  sleep: 'Schlaf',
  noSleepDuration:
    'Noch kein Schlaf erfasst. Verbinde eine Uhr, einen Ring oder eine Schlaf-App, um deine Nächte zu sehen.',
  title: 'Gesundheits\u00addaten',
  empty: 'Noch keine Gesundheitsdaten.',
  chartExplore:
    'Mit den Pfeiltasten links und rechts bewegst du dich durch das Diagramm, mit Pos1 und Ende an Anfang und Schluss.',
  groups: {
    sleep: 'Schlaf',
    activity: 'Aktivität',
    stress: 'Stress',
    heart: 'Herz',
    blood_pressure: 'Blutdruck',
    breathing: 'Atmung',
    temperature: 'Temperatur',
    glucose: 'Blutzucker',
    other: 'Sonstiges',
  },
}
