// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Follows one dip between parallel bars, from tall support to the bottom and back within 127
 * frames. The four curves use keys at 1, 10, 64 and 127, so levels rise through the descent and
 * peak at the bottom, with pectoralis_major at 0.85. The press begins at 72, which has no curve
 * key of its own. It is also the last phase, and so covers the frames up to 127 with no closing
 * label for the regained support.
 */
export default {
  key: "parallelBarDip",
  exercise: "parallel-bar-dip",
  motionSourceSha256: "83279101bc10b097b540a969aa9e4d527d9f04d70a15acc3e11e0ed9ddf52bea",
  clipSha256: "a1ea2bcf95b2e9a8215e6da32aa55d661485ad3744d70862b14db9d5362691ae",
  frame_range: [1,127],
  phases: [{"frame":1,"label":"Tall support"},{"frame":10,"label":"Lower with control"},{"frame":64,"label":"Bottom"},{"frame":72,"label":"Press up"}],
  curves: {"rectus_abdominis":[[1,0.3],[10,0.33],[64,0.4],[127,0.3]],"pectoralis_major":[[1,0.25],[10,0.41],[64,0.85],[127,0.25]],"anterior_deltoid":[[1,0.2],[10,0.31],[64,0.6],[127,0.2]],"triceps_brachii":[[1,0.25],[10,0.39],[64,0.75],[127,0.25]]},
  bounds: {"min":[-0.4813,0,-0.585],"max":[0.4813,2.2999,0.585]},
  clip: {"glbBytes":72976,"transferBytes":9406,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "parallel-bar-dip-equipment.glb",
  equipment: {"glbBytes":9760,"transferBytes":1540,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.238,"p95Mm":0.096,"rmsMm":0.045,"normalAreaRmsDeg":0.005,"normalP99Deg":0.014,"sourceSamples":127,"independentSamples":13},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
