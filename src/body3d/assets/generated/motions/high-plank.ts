// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a static high plank, so its curves are flat: two keys with equal values, at frames 1
 * and 91. The abdominals stay at 0.55, the anterior deltoid at half of that, 0.275, and the
 * triceps at 0.22. The second phase at 46 changes only the breathing cue and needs no curve key.
 * Both end keys are kept, so the curves still span the whole of `frame_range`.
 */
export default {
  key: "highPlank",
  exercise: "high-plank",
  motionSourceSha256: "7d90860daab739ab7f0fea054d9c0b1f1fc403a39a6f8b1026b89dd21553ab6f",
  clipSha256: "021a775f652d4fdf68ac0dd41a0f5d09687a642220391f99634c2bd5e2e23c4a",
  frame_range: [1,91],
  phases: [{"frame":1,"label":"Hold and breathe in"},{"frame":46,"label":"Hold and breathe out"}],
  curves: {"rectus_abdominis":[[1,0.55],[91,0.55]],"anterior_deltoid":[[1,0.275],[91,0.275]],"triceps_brachii":[[1,0.22],[91,0.22]]},
  bounds: {"min":[-0.3028,-0.0018,0.0176],"max":[0.3028,0.8366,1.7346]},
  clip: {"glbBytes":64300,"transferBytes":5241,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.188,"p95Mm":0.103,"rmsMm":0.052,"normalAreaRmsDeg":0.005,"normalP99Deg":0.014,"sourceSamples":91,"independentSamples":9},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
