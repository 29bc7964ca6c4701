/*
 * Supplies the English text for choosing units and climbing grade scales, with the states for
 * saving and failure.
 */
import type { MessageTree } from '../messageTree'

/**
 * Under units, km and mi each name a pair, long and short distances together, whereas m and ft
 * name a single unit.
 */
export const measurementSettings = {
  title: 'General',
  weightUnit: 'Weight',
  distanceUnit: 'Distance',
  elevationUnit: 'Elevation',
  routeGradeScale: 'Climbing grades',
  boulderGradeScale: 'Boulder grades',
  scalesUnavailable: 'Needs a connection',
  saving: 'Saving your settings…',
  failed: 'We couldn’t save or load your settings. Check your connection and try again.',
  units: {
    kg: 'Kilograms (kg)',
    lb: 'Pounds (lb)',
    km: 'Kilometres / metres',
    mi: 'Miles / feet',
    m: 'Metres (m)',
    ft: 'Feet (ft)',
  },
} satisfies MessageTree
