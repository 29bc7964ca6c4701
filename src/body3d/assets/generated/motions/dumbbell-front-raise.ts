// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds a front raise in which two muscles follow the same rhythm at different strengths.
 * anterior_deltoid goes from 0.2 to 0.75 and pectoralis_major from 0.1 to 0.35, both with their
 * peak on frame 45 at shoulder height. By frame 9 each has covered a little over a quarter of its
 * rise, for instance 0.15 of 0.55 for the deltoid. The lowering phase begins on frame 53, eight
 * frames after the peak, and has no key.
 */
export default {
  key: "dumbbellFrontRaise",
  exercise: "dumbbell-front-raise",
  motionSourceSha256: "4925577a6771acad8db90e022c3efe8638e51923af4d4c6d5811ea080c52c757",
  clipSha256: "4fa14ccc2a14185aef69d7d7506c2789fd401eda07056546e53b4fa78040b989",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Weights at the thighs"},{"frame":9,"label":"Raise to the front"},{"frame":45,"label":"Shoulder height"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Weights at the thighs"}],
  curves: {"pectoralis_major":[[1,0.1],[9,0.17],[45,0.35],[101,0.14],[109,0.1]],"anterior_deltoid":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3512,0.0002,-0.1807],"max":[0.3512,1.8024,0.7103]},
  clip: {"glbBytes":67352,"transferBytes":9058,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-front-raise-equipment.glb",
  equipment: {"glbBytes":12128,"transferBytes":2039,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.42,"p95Mm":0.127,"rmsMm":0.071,"normalAreaRmsDeg":0.006,"normalP99Deg":0.018,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
