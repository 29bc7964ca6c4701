// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * `key` and `exercise` differ here: the catalogue lists the motion as `frontSquat`, while the
 * clip's file name is built from `barbell-front-squat`. Changing either one alone breaks its own
 * lookup. The range 1 to 136 gives 135 / 30 = 4.5 seconds. "Bottom" at frame 67 comes after 2.2
 * seconds, with the quadriceps at 0.9, and the closing "Braced rack" at 124 after 4.1. The
 * remaining 0.4 seconds take them from 0.37 back to 0.25, the level of frame 1.
 */
export default {
  key: "frontSquat",
  exercise: "barbell-front-squat",
  motionSourceSha256: "286d10ad550d111fa925578ecef608472ee5ce2ccf47973d0795cda5ac3e5bcc",
  clipSha256: "79d8ff338b6a673332d0d4c1888a62be96cd3608cd3e4bf2a7436064352e15f9",
  frame_range: [1,136],
  phases: [{"frame":1,"label":"Braced rack"},{"frame":13,"label":"Sit down, elbows high"},{"frame":67,"label":"Bottom"},{"frame":73,"label":"Drive up"},{"frame":124,"label":"Braced rack"}],
  curves: {"erector_spinae":[[1,0.25],[13,0.32],[67,0.5],[124,0.3],[136,0.25]],"rectus_abdominis":[[1,0.2],[13,0.24],[67,0.35],[124,0.23],[136,0.2]],"external_oblique":[[1,0.2],[13,0.24],[67,0.35],[124,0.23],[136,0.2]],"quadriceps_femoris":[[1,0.25],[13,0.43],[67,0.9],[124,0.37],[136,0.25]],"gluteus_maximus":[[1,0.2],[13,0.38],[67,0.85],[124,0.32],[136,0.2]],"adductors":[[1,0.1],[13,0.22],[67,0.55],[124,0.18],[136,0.1]],"anterior_deltoid":[[1,0.3],[13,0.34],[67,0.45],[124,0.33],[136,0.3]]},
  bounds: {"min":[-0.92,0.0001,-0.2438],"max":[0.92,1.8057,0.4077]},
  clip: {"glbBytes":92640,"transferBytes":11195,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-front-squat-equipment.glb",
  equipment: {"glbBytes":29428,"transferBytes":3938,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.242,"p95Mm":0.127,"rmsMm":0.057,"normalAreaRmsDeg":0.006,"normalP99Deg":0.018,"sourceSamples":136,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
