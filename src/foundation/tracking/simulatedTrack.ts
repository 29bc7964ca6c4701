import type { GeographicPoint } from '@/foundation/training/routeGeometry'
import type { LocationFix } from './track'

export const simulatedCentre: GeographicPoint = Object.freeze({ latitude: 52.5145, longitude: 13.3501 })

/** The half axes of the ellipse that a simulated person runs on. */
export const simulatedLoopMetres = Object.freeze({ east: 650, north: 400 })

export const offsetFromCentre = (eastMetres: number, northMetres: number): GeographicPoint => ({
  latitude: simulatedCentre.latitude + northMetres / 111_320,
  longitude: simulatedCentre.longitude + eastMetres / 67_800,
})

/** Where that person is after so many seconds of moving; a lap takes about 838. */
export function simulatedFix(at: number, movedSeconds: number): LocationFix {
  const angle = (3 * movedSeconds) / 400
  return {
    at,
    ...offsetFromCentre(simulatedLoopMetres.east * Math.cos(angle), simulatedLoopMetres.north * Math.sin(angle)),
    altitude: 35 + 6 * Math.sin(2 * angle),
    accuracy: 4,
    speed: 3,
  }
}
