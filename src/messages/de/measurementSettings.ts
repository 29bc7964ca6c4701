/*
 * Supplies German labels for choosing measurement units and climbing grade scales, together with
 * the saving and failure messages.
 */
import type { MessageTree } from '../messageTree'

/**
 * Unit keys are short codes and only their labels are translated. The km and mi labels each name a
 * pair, a long and a short distance unit, while m and ft name a single one. The failed text covers
 * both loading and saving, so it must stay true for either case.
 */
export const measurementSettings: MessageTree = {
  title: 'Allgemein',
  weightUnit: 'Gewicht',
  distanceUnit: 'Strecke',
  elevationUnit: 'Höhe',
  routeGradeScale: 'Klettergrade',
  boulderGradeScale: 'Bouldergrade',
  scalesUnavailable: 'Nur mit Verbindung',
  saving: 'Einstellungen werden gespeichert…',
  failed:
    'Deine Einstellungen konnten nicht gespeichert oder geladen werden. Prüfe deine Verbindung und versuche es erneut.',
  units: {
    kg: 'Kilogramm (kg)',
    lb: 'Pfund (lb)',
    km: 'Kilometer / Meter',
    mi: 'Meilen / Fuß',
    m: 'Meter (m)',
    ft: 'Fuß (ft)',
  },
}
