import { computed, type ComputedRef } from 'vue'
import { jsonEqual } from '../storage/json'

/** Computed JSON data that stays the same object while its content does, so that its readers are not drawn again. */
export const steadyComputed = <Value>(read: () => Value): ComputedRef<Value> =>
  computed((before) => {
    const value = read()
    return before !== undefined && jsonEqual(before, value) ? before : value
  })
