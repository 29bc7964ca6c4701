/*
 * Lists the muscle regions that curves and body shading refer to, and derives the id type from
 * that list. For example, `anterior_deltoid` has index 6 and so sits in component 2 of `_muscle1`;
 * inserting a region before it would shift it.
 */
import type { AnatomicalRegion } from './manifests'

/** The order is a contract with the body files: region i is component i mod 4 of the attribute `_muscle⌊i / 4⌋`. */
export const anatomicalRegions = [
  { id: 'erector_spinae', label: 'Erector spinae (surface projection)' },
  { id: 'rectus_abdominis', label: 'Rectus abdominis' },
  { id: 'external_oblique', label: 'External oblique' },
  { id: 'latissimus_dorsi', label: 'Latissimus dorsi' },
  { id: 'biceps_brachii', label: 'Biceps brachii' },
  { id: 'pectoralis_major', label: 'Pectoralis major' },
  { id: 'anterior_deltoid', label: 'Anterior deltoid' },
  { id: 'triceps_brachii', label: 'Triceps brachii' },
  { id: 'quadriceps_femoris', label: 'Quadriceps' },
  { id: 'hamstrings', label: 'Hamstrings' },
  { id: 'gluteus_maximus', label: 'Gluteus maximus' },
  { id: 'gastrocnemius', label: 'Gastrocnemius' },
  { id: 'posterior_deltoid', label: 'Posterior deltoid' },
  { id: 'middle_trapezius', label: 'Middle trapezius' },
  { id: 'adductors', label: 'Thigh adductors (superficial region)' },
] as const satisfies readonly AnatomicalRegion[]

/**
 * `as const` keeps the ids literal, so this union follows the list by itself.
 */
export type AnatomicalRegionId = (typeof anatomicalRegions)[number]['id']
