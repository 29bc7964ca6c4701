// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a dumbbell curl by five phases and one biceps_brachii curve that peaks at 0.75 on
 * frame 45. On the way down the key on frame 101 holds 0.3, a little above the 0.27 that a
 * straight line from 45 to 109 would give. That frame is also where the last "Arms long" phase
 * starts, so eight more frames remain for effort to settle at 0.2 before the range ends.
 */
export default {
  key: "dumbbellCurl",
  exercise: "dumbbell-curl",
  motionSourceSha256: "701640f9bb466275257b5d41e964f09f3c2129e9878d459fe289d17910f8f617",
  clipSha256: "fd77a77da18fafce494096bae3baed10134af05a90bd68a669b5590681236fe8",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Arms long"},{"frame":9,"label":"Curl"},{"frame":45,"label":"Top of curl"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Arms long"}],
  curves: {"biceps_brachii":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.4721,0.0002,-0.124],"max":[0.4721,1.8024,0.5055]},
  clip: {"glbBytes":143500,"transferBytes":14551,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-curl-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.317,"p95Mm":0.11,"rmsMm":0.059,"normalAreaRmsDeg":0.081,"normalP99Deg":0.37,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
