// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The range 1 to 121 gives 120 / 30 = 4 seconds. "Bottom" at frame 61 comes after 60 / 30 = 2
 * seconds, and there the curves peak: the quadriceps go from 0.25 to 0.9 and are back at 0.25 on
 * frame 121. "Drive up" starts at frame 67 without a curve key, since phases and curves are
 * separate lists. Each curve must end at its first level for the loop to close. Clip and equipment
 * together transfer 8412 + 3961 = 12373 bytes.
 */
export default {
  key: "barbellBackSquat",
  exercise: "barbell-back-squat",
  motionSourceSha256: "1a7ee68c6799483142002804e7f7979162eb4520da6a4c77fc90b5447190b7b8",
  clipSha256: "39c3b6c06f46d48c2ffb4962d3939c5ba12a6209bdb8f3f7361a8d3868bb9188",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":13,"label":"Sit down between the heels"},{"frame":61,"label":"Bottom"},{"frame":67,"label":"Drive up"}],
  curves: {"erector_spinae":[[1,0.25],[13,0.32],[61,0.5],[121,0.25]],"rectus_abdominis":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"external_oblique":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"quadriceps_femoris":[[1,0.25],[13,0.43],[61,0.9],[121,0.25]],"gluteus_maximus":[[1,0.2],[13,0.38],[61,0.85],[121,0.2]],"adductors":[[1,0.1],[13,0.22],[61,0.55],[121,0.1]],"anterior_deltoid":[[1,0.2],[13,0.22],[61,0.28],[121,0.2]]},
  bounds: {"min":[-1,0.0001,-0.2565],"max":[1,1.7855,0.3963]},
  clip: {"glbBytes":58716,"transferBytes":8412,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-back-squat-equipment.glb",
  equipment: {"glbBytes":29400,"transferBytes":3961,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.233,"p95Mm":0.117,"rmsMm":0.056,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
