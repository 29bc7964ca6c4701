// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds a dumbbell bench press that starts with the lowering, so the range opens at the top of the
 * movement and not at the chest. Effort peaks on frame 67, where the press begins, and not on 61,
 * where the weights reach the chest: pectoralis_major goes from 0.78 to 0.9 over those six frames.
 * Every phase frame has a key in all five curves, and a further key on frame 112 repeats the value
 * of frame 1.
 */
export default {
  key: "dumbbellBenchPress",
  exercise: "dumbbell-bench-press",
  motionSourceSha256: "42f454db94aaced0214c32e49774017fd8081da6190aa8f7cc765a9ebb0a065a",
  clipSha256: "26456ad105167c2468c9cc28f34e212da6085438946e65b2ae9b88d7a3b41bd2",
  frame_range: [1,112],
  phases: [{"frame":1,"label":"Lower with control"},{"frame":61,"label":"At the chest"},{"frame":67,"label":"Press"},{"frame":100,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"external_oblique":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"pectoralis_major":[[1,0.3],[61,0.78],[67,0.9],[100,0.42],[112,0.3]],"anterior_deltoid":[[1,0.2],[61,0.52],[67,0.6],[100,0.28],[112,0.2]],"triceps_brachii":[[1,0.3],[61,0.62],[67,0.7],[100,0.38],[112,0.3]]},
  bounds: {"min":[-0.5512,0,-0.975],"max":[0.5512,1.2778,0.5619]},
  clip: {"glbBytes":60512,"transferBytes":8925,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-bench-press-equipment.glb",
  equipment: {"glbBytes":22216,"transferBytes":3859,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.443,"p95Mm":0.121,"rmsMm":0.072,"normalAreaRmsDeg":0.007,"normalP99Deg":0.017,"sourceSamples":112,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
