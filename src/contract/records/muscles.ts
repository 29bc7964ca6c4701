/**
 * Maps muscles to the regions of a drawn body that show them, and derives its lookups from that
 * one table. When the module loads, the rows are turned into two indexes: one leads from a muscle
 * code to its region ids, the other from a region id to the region itself. Codes and region ids
 * are separate sets of names, often alike but not interchangeable: quadriceps has the region
 * quadriceps_femoris, and trapezius has two regions. A row added to the table reaches the code
 * type, the guard and both indexes without further edits.
 */
export type BodyView = 'front' | 'back'

export interface BodyRegion {
  /**
   * Must be unique across the whole table, because bodyRegionsById is keyed by it and a later
   * region with the same id would replace the earlier one.
   */
  readonly id: string
  /** The sides of the body on which the region can be seen. */
  readonly views: readonly BodyView[]
  /** Atlas regions belong to the body model; projections are drawn onto it from a flat outline for each view. */
  readonly source: 'atlas' | 'projection'
  /**
   * In the table every deep region is a projection, but not the other way round: neck is a
   * projection on the surface.
   */
  readonly depth: 'surface' | 'deep'
}

/**
 * In each row the preferred view is also among the views of its regions. The type does not enforce
 * this, so a new row has to keep to it.
 */
interface MuscleRegions {
  /** The side from which the muscle is best shown. */
  readonly preferredView: BodyView
  /**
   * The order is kept in muscleRegionIds, so middle_trapezius comes before upper_trapezius there.
   */
  readonly regions: readonly BodyRegion[]
}

/**
 * The const assertion keeps the keys as literals, from which MuscleCode is derived, while
 * satisfies checks the shape of each row without widening. Annotating the constant as a Record
 * instead would turn MuscleCode into plain string. Row order carries over to both lookups, and the
 * test of deep regions depends on it.
 */
export const muscleRegions = {
  adductors: {
    preferredView: 'front',
    regions: [{ id: 'adductors', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  anterior_deltoid: {
    preferredView: 'front',
    regions: [{ id: 'anterior_deltoid', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  biceps_brachii: {
    preferredView: 'front',
    regions: [{ id: 'biceps_brachii', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  brachialis: {
    preferredView: 'front',
    regions: [{ id: 'brachialis', views: ['front'], source: 'projection', depth: 'deep' }],
  },
  brachioradialis: {
    preferredView: 'front',
    regions: [{ id: 'brachioradialis', views: ['front'], source: 'projection', depth: 'surface' }],
  },
  erector_spinae: {
    preferredView: 'back',
    regions: [{ id: 'erector_spinae', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  forearm_flexors: {
    preferredView: 'front',
    regions: [{ id: 'forearm_flexors', views: ['front'], source: 'projection', depth: 'surface' }],
  },
  gluteus_maximus: {
    preferredView: 'back',
    regions: [{ id: 'gluteus_maximus', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  hamstrings: {
    preferredView: 'back',
    regions: [{ id: 'hamstrings', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  hip_flexors: {
    preferredView: 'front',
    regions: [{ id: 'hip_flexors', views: ['front'], source: 'projection', depth: 'deep' }],
  },
  lateral_deltoid: {
    preferredView: 'front',
    regions: [{ id: 'lateral_deltoid', views: ['front', 'back'], source: 'projection', depth: 'surface' }],
  },
  latissimus_dorsi: {
    preferredView: 'back',
    regions: [{ id: 'latissimus_dorsi', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  obliques: {
    preferredView: 'front',
    regions: [{ id: 'external_oblique', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  pectoralis_major: {
    preferredView: 'front',
    regions: [{ id: 'pectoralis_major', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  posterior_deltoid: {
    preferredView: 'back',
    regions: [{ id: 'posterior_deltoid', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  quadriceps: {
    preferredView: 'front',
    regions: [{ id: 'quadriceps_femoris', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  rectus_abdominis: {
    preferredView: 'front',
    regions: [{ id: 'rectus_abdominis', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  rhomboids: {
    preferredView: 'back',
    regions: [{ id: 'rhomboids', views: ['back'], source: 'projection', depth: 'deep' }],
  },
  serratus_anterior: {
    preferredView: 'front',
    regions: [{ id: 'serratus_anterior', views: ['front'], source: 'projection', depth: 'surface' }],
  },
  supraspinatus: {
    preferredView: 'back',
    regions: [{ id: 'supraspinatus', views: ['back'], source: 'projection', depth: 'deep' }],
  },
  trapezius: {
    preferredView: 'back',
    regions: [
      { id: 'middle_trapezius', views: ['front', 'back'], source: 'atlas', depth: 'surface' },
      { id: 'upper_trapezius', views: ['front', 'back'], source: 'projection', depth: 'surface' },
    ],
  },
  triceps_brachii: {
    preferredView: 'back',
    regions: [{ id: 'triceps_brachii', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  gastrocnemius: {
    preferredView: 'back',
    regions: [{ id: 'gastrocnemius', views: ['front', 'back'], source: 'atlas', depth: 'surface' }],
  },
  soleus: { preferredView: 'back', regions: [{ id: 'soleus', views: ['back'], source: 'projection', depth: 'deep' }] },
  gluteus_medius: {
    preferredView: 'back',
    regions: [{ id: 'gluteus_medius', views: ['back'], source: 'projection', depth: 'deep' }],
  },
  transversus_abdominis: {
    preferredView: 'front',
    regions: [{ id: 'transversus_abdominis', views: ['front', 'back'], source: 'projection', depth: 'deep' }],
  },
  infraspinatus: {
    preferredView: 'back',
    regions: [{ id: 'infraspinatus', views: ['back'], source: 'projection', depth: 'deep' }],
  },
  teres_minor: {
    preferredView: 'back',
    regions: [{ id: 'teres_minor', views: ['back'], source: 'projection', depth: 'deep' }],
  },
  neck: {
    preferredView: 'front',
    regions: [{ id: 'neck', views: ['front', 'back'], source: 'projection', depth: 'surface' }],
  },
} as const satisfies Record<string, MuscleRegions>
export type MuscleCode = keyof typeof muscleRegions

/**
 * Looks at own keys only, so an inherited name such as 'toString' is refused, which the in
 * operator would accept.
 */
export const isMuscleCode = (code: string): code is MuscleCode => Object.hasOwn(muscleRegions, code)

/**
 * Widened from the literal rows to the general shape, so that both lookups can treat the rows
 * alike.
 */
const muscles: readonly (readonly [string, MuscleRegions])[] = Object.entries(muscleRegions)

/**
 * The key type is any string, so the compiler accepts codes that the table lacks; narrow a code
 * from elsewhere with isMuscleCode first.
 */
export const muscleRegionIds: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  muscles.map(([muscleCode, { regions }]) => [muscleCode, regions.map(({ id }) => id)]),
)

/**
 * Flattens the rows into pairs of id and region, so trapezius adds two keys and the other muscles
 * one each.
 */
export const bodyRegionsById: Readonly<Record<string, BodyRegion>> = Object.fromEntries(
  muscles.flatMap(([, { regions }]) => regions.map((region) => [region.id, region])),
)
