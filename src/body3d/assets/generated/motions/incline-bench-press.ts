// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records the incline bench press, which starts with arms long and lowers first, so frame 1 is the
 * top of the movement. The curves peak at 67, where the press begins, not at 61, where the bar
 * reaches the chest. By 61 each has made 80 percent of its climb, and at 100 it is 20 percent
 * above its start: pectoralis goes 0.3, 0.78, 0.9, 0.42 and back to 0.3. A new peak or base value
 * means working out those two keys again.
 */
export default {
  key: "inclineBenchPress",
  exercise: "incline-bench-press",
  motionSourceSha256: "1084865bf0fce592e86943f15aeaa19b84407f8289ba01da80c90875c9a70068",
  clipSha256: "0087f207854bde1bec82657343d861d95dd6c59c428bfe288723c0eaae02569a",
  frame_range: [1,112],
  phases: [{"frame":1,"label":"Lower with control"},{"frame":61,"label":"At the chest"},{"frame":67,"label":"Press"},{"frame":100,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"external_oblique":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"pectoralis_major":[[1,0.3],[61,0.78],[67,0.9],[100,0.42],[112,0.3]],"anterior_deltoid":[[1,0.2],[61,0.52],[67,0.6],[100,0.28],[112,0.2]],"triceps_brachii":[[1,0.3],[61,0.62],[67,0.7],[100,0.38],[112,0.3]]},
  bounds: {"min":[-1,0,-0.896],"max":[1,1.6181,0.5619]},
  clip: {"glbBytes":55120,"transferBytes":8085,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "incline-bench-press-equipment.glb",
  equipment: {"glbBytes":52628,"transferBytes":7910,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.238,"p95Mm":0.105,"rmsMm":0.053,"normalAreaRmsDeg":0.005,"normalP99Deg":0.012,"sourceSamples":112,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
