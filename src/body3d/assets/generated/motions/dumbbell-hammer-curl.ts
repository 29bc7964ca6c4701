// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a hammer curl with the same phases, frames and effort keys as the dumbbell curl, so
 * the two can't be told apart by timing or by muscles. What sets them apart is the clip, the
 * equipment file and the bounds: this one reaches 0.3748 to each side, against 0.4721 for the
 * dumbbell curl. A change to one record does not carry over to the other, as they share no data.
 */
export default {
  key: "dumbbellHammerCurl",
  exercise: "dumbbell-hammer-curl",
  motionSourceSha256: "c4d2523049810c99553d5f93cd36f34b5a430f30e769ce75fe5735efb3db7b18",
  clipSha256: "809cbd076e5483602997b13532be90d704c05b2649f427a157637a75dec83867",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Arms long"},{"frame":9,"label":"Curl"},{"frame":45,"label":"Top of curl"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Arms long"}],
  curves: {"biceps_brachii":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3748,0.0002,-0.1249],"max":[0.3748,1.8024,0.5185]},
  clip: {"glbBytes":67352,"transferBytes":8791,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-hammer-curl-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.306,"p95Mm":0.108,"rmsMm":0.061,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
