/*
 * Provides the person's position as a promise that can be aborted, with the browser's geolocation
 * as one implementation.
 */
import type { InjectionKey } from 'vue'
import type { GeographicPoint } from '@/foundation/training/routeGeometry'

export interface PlaceLocation {
  current(signal: AbortSignal): Promise<GeographicPoint>
}

export const placeLocation: InjectionKey<PlaceLocation> = Symbol('placeLocation')

export const browserPlaceLocation: PlaceLocation = {
  current: (signal) =>
    new Promise((resolve, reject) => {
      const cancel = () => reject(new Error('cancelled'))
      if (signal.aborted) return cancel()
      if (!navigator.geolocation) return reject(new Error('unavailable'))
      // An abort after the position arrived changes nothing, as a settled promise ignores it.
      signal.addEventListener('abort', cancel, { once: true })
      // Accepts a position up to 30 seconds old and gives up after 15.
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        reject,
        { enableHighAccuracy: true, maximumAge: 30_000, timeout: 15_000 },
      )
    }),
}
