// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The loop starts with the lowering itself, so there is no key at frame 13. The peak lies at the
 * start of "Press", not at the chest: the pectoralis has 0.78 at frame 61 and 0.9 at 67, after 66
 * / 30 = 2.2 seconds. The range 1 to 112 gives 111 / 30 = 3.7 seconds. "Arms long" begins at frame
 * 100, 3.3 seconds in, and the last 0.4 seconds bring the level from 0.42 to the starting 0.3.
 */
export default {
  key: "benchPress",
  exercise: "bench-press",
  motionSourceSha256: "8169a47d86413d5d8a4379c86922e001d23ce1eba4e461f28141d95e83c54f24",
  clipSha256: "6a05809ebc8d0e157ed31130619455ad03406a55c6ff6a9c03da066ba2265a1d",
  frame_range: [1,112],
  phases: [{"frame":1,"label":"Lower with control"},{"frame":61,"label":"At the chest"},{"frame":67,"label":"Press"},{"frame":100,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"external_oblique":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"pectoralis_major":[[1,0.3],[61,0.78],[67,0.9],[100,0.42],[112,0.3]],"anterior_deltoid":[[1,0.2],[61,0.52],[67,0.6],[100,0.28],[112,0.2]],"triceps_brachii":[[1,0.3],[61,0.62],[67,0.7],[100,0.38],[112,0.3]]},
  bounds: {"min":[-1,0,-0.975],"max":[1,1.3155,0.5619]},
  clip: {"glbBytes":55120,"transferBytes":7866,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "bench-press-equipment.glb",
  equipment: {"glbBytes":45888,"transferBytes":6328,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.271,"p95Mm":0.146,"rmsMm":0.081,"normalAreaRmsDeg":0.008,"normalP99Deg":0.019,"sourceSamples":112,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
