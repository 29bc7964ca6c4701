// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The curves equal those of `barbellDeadlift`, key for key, but the phases give them another
 * meaning. The plateau from frame 37 to 85 here surrounds "Hamstrings long" at 61, 2 seconds in,
 * and "Drive the hips forward" at 67. The hamstrings climb from 0.2 through 0.59 to 0.85 and
 * return through 0.59 at frame 109, where "Stand tall" begins again. The records share no data, so
 * a change to one set of curves does not reach the other.
 */
export default {
  key: "barbellRomanianDeadlift",
  exercise: "barbell-romanian-deadlift",
  motionSourceSha256: "aa6257f87a91daf20b777329c20855e6498a5d38cdc2a60b24c7fb9346eb0eb8",
  clipSha256: "4d77a22d419c87e63d165337a3e35b80667e51980e87bd47f3042496d8ed0ce1",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":13,"label":"Push the hips back"},{"frame":61,"label":"Hamstrings long"},{"frame":67,"label":"Drive the hips forward"},{"frame":109,"label":"Stand tall"}],
  curves: {"rectus_abdominis":[[1,0.2],[13,0.29],[37,0.35],[85,0.35],[109,0.29],[121,0.2]],"external_oblique":[[1,0.2],[13,0.29],[37,0.35],[85,0.35],[109,0.29],[121,0.2]],"latissimus_dorsi":[[1,0.2],[13,0.32],[37,0.4],[85,0.4],[109,0.32],[121,0.2]],"hamstrings":[[1,0.2],[13,0.59],[37,0.85],[85,0.85],[109,0.59],[121,0.2]],"gluteus_maximus":[[1,0.25],[13,0.58],[37,0.8],[85,0.8],[109,0.58],[121,0.25]]},
  bounds: {"min":[-1,0.0002,-0.2964],"max":[1,1.8048,0.5923]},
  clip: {"glbBytes":85432,"transferBytes":10082,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-romanian-deadlift-equipment.glb",
  equipment: {"glbBytes":29400,"transferBytes":3961,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.335,"p95Mm":0.113,"rmsMm":0.059,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
