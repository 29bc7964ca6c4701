// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a reverse curl, timed like the other two curls but with a lower biceps_brachii curve:
 * 0.15 at rest and 0.55 on frame 45, where they have 0.2 and 0.75. The keys in between are lower
 * as well, 0.26 on frame 9 and 0.22 on 101. The phase labels are the same as for those curls, so a
 * label does not tell which exercise it belongs to; the key and exercise fields do.
 */
export default {
  key: "dumbbellReverseCurl",
  exercise: "dumbbell-reverse-curl",
  motionSourceSha256: "743925a76660cc38a64f7155ca2ec0e8e092a1310ad12db6ff355b19a2b2abbb",
  clipSha256: "4949815455cf8ebc580c8a8368172de6fe23e0fcb070c8e2f51c33f49fc3439b",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Arms long"},{"frame":9,"label":"Curl"},{"frame":45,"label":"Top of curl"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Arms long"}],
  curves: {"biceps_brachii":[[1,0.15],[9,0.26],[45,0.55],[101,0.22],[109,0.15]]},
  bounds: {"min":[-0.4525,0.0002,-0.1251],"max":[0.4525,1.8024,0.4943]},
  clip: {"glbBytes":67352,"transferBytes":8723,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-reverse-curl-equipment.glb",
  equipment: {"glbBytes":12128,"transferBytes":1964,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.331,"p95Mm":0.103,"rmsMm":0.059,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
