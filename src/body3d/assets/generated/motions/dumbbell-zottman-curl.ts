// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the Zottman curl, whose palm turns give it six phases over 137 frames. Its single
 * biceps curve has a key at the start of each phase plus one at the last frame, so timing and
 * muscle level must be changed together. The level peaks at 0.75 on frame 45, as the palms begin
 * to turn down, then falls through 0.59, 0.31 and 0.26 to 0.2. The equipment file carries the
 * dumbbell curl's name, not this exercise's.
 */
export default {
  key: "dumbbellZottmanCurl",
  exercise: "dumbbell-zottman-curl",
  motionSourceSha256: "45f04a21041641dfd6cbee9ffc7f86b7986ebb430dba585203b2887f9af6975b",
  clipSha256: "5a24fa1ad35605981a8fc41d3dac81171b36f5353618aca365d61bc019096920",
  frame_range: [1,137],
  phases: [{"frame":1,"label":"Palms forward"},{"frame":9,"label":"Curl, palms up"},{"frame":45,"label":"Turn the palms down"},{"frame":65,"label":"Lower, palms down"},{"frame":109,"label":"Turn the palms up"},{"frame":129,"label":"Palms forward"}],
  curves: {"biceps_brachii":[[1,0.2],[9,0.35],[45,0.75],[65,0.59],[109,0.31],[129,0.26],[137,0.2]]},
  bounds: {"min":[-0.4721,0.0002,-0.1251],"max":[0.4721,1.8024,0.5055]},
  clip: {"glbBytes":86204,"transferBytes":10380,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-curl-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.385,"p95Mm":0.109,"rmsMm":0.059,"normalAreaRmsDeg":0.008,"normalP99Deg":0.016,"sourceSamples":137,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
