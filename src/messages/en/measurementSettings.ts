import type { MessageTree } from '../messageTree'

export const measurementSettings: MessageTree = {
  title: 'General',
  weightUnit: 'Weight',
  distanceUnit: 'Distance',
  elevationUnit: 'Elevation',
  routeGradeScale: 'Climbing grades',
  boulderGradeScale: 'Boulder grades',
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
}
