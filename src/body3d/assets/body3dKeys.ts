// Apart from the catalogue, so that start-up can provide them without loading it.
import type { InjectionKey } from 'vue'

/** Whether a 3D view shows its hint line; readers default to yes. */
export const body3dHintKey: InjectionKey<boolean> = Symbol('body3dHint')

/** Receives each wheel event over a 3D view that misses the body. */
export const body3dOutsideWheelKey: InjectionKey<(event: WheelEvent) => void> = Symbol('body3dOutsideWheel')
