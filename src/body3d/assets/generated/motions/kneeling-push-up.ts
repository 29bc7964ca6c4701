// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a generated kneeling push-up clip as plain data: labelled phases, muscle level curves,
 * spatial bounds, and the hashes and sizes of its files. Phases and curves are both written in
 * frame numbers within the inclusive range 1 to 136, so retiming one means retiming the other. The
 * four curves peak at frame 64, when the chest is low, and have no key at 73, where the push
 * begins. First and last levels match, as with pectoralis_major at 0.25, so a repeat starts where
 * it ended.
 */
export default {
  key: "kneelingPushUp",
  exercise: "kneeling-push-up",
  motionSourceSha256: "2f77dd5b9b7000f30ca09ca4db1470f8c2d82532bfdbaebaca41d1bc7da357ac",
  clipSha256: "c9dc587b9c9c8bace726ea6a9a824d281d84ba62b707b670249b47c1ea06f508",
  frame_range: [1,136],
  phases: [{"frame":1,"label":"Arms long"},{"frame":13,"label":"Lower as one piece"},{"frame":64,"label":"Chest low"},{"frame":73,"label":"Push away"},{"frame":121,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.3],[13,0.33],[64,0.4],[121,0.32],[136,0.3]],"pectoralis_major":[[1,0.25],[13,0.41],[64,0.85],[121,0.36],[136,0.25]],"anterior_deltoid":[[1,0.2],[13,0.31],[64,0.6],[121,0.27],[136,0.2]],"triceps_brachii":[[1,0.25],[13,0.39],[64,0.75],[121,0.34],[136,0.25]]},
  bounds: {"min":[-0.3903,-0.0024,0.0787],"max":[0.3903,0.8949,1.8407]},
  clip: {"glbBytes":85184,"transferBytes":9850,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.162,"p95Mm":0.089,"rmsMm":0.045,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":136,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
