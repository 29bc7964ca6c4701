// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the handstand push-up on parallettes, with its phase starts doubling as curve keys and
 * one extra key at the last frame, 121. No phase is labelled as the bottom; the peak falls on
 * frame 67, where Press up begins, with anterior deltoid at 0.95 and triceps at 0.85. Levels do
 * not start near zero, because the handstand is already loaded at frame 1: the deltoid opens at
 * 0.4. Phases and curves match the wall version value for value, so an edit to one normally
 * concerns both.
 */
export default {
  key: "handstandPushUpParallettes",
  exercise: "handstand-push-up-parallettes",
  motionSourceSha256: "8a7c7dc19731ed269b3c702534d3801b54e2e3f1aaada6f33e9829197aa815c7",
  clipSha256: "0a5511ae8119e74a510777bb0fbb16a0f56bfbf6d00329afa1b58cf166de214c",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Tall handstand"},{"frame":13,"label":"Lower the head ahead of the hands"},{"frame":67,"label":"Press up"},{"frame":103,"label":"Tall handstand"}],
  curves: {"rectus_abdominis":[[1,0.3],[13,0.34],[67,0.45],[103,0.35],[121,0.3]],"external_oblique":[[1,0.25],[13,0.28],[67,0.35],[103,0.28],[121,0.25]],"pectoralis_major":[[1,0.15],[13,0.23],[67,0.45],[103,0.24],[121,0.15]],"anterior_deltoid":[[1,0.4],[13,0.55],[67,0.95],[103,0.56],[121,0.4]],"triceps_brachii":[[1,0.35],[13,0.49],[67,0.85],[103,0.5],[121,0.35]],"quadriceps_femoris":[[1,0.15],[13,0.16],[67,0.2],[103,0.17],[121,0.15]],"gluteus_maximus":[[1,0.2],[13,0.23],[67,0.3],[103,0.23],[121,0.2]]},
  bounds: {"min":[-0.43,0,-0.2813],"max":[0.43,2.4112,0.4423]},
  clip: {"glbBytes":59476,"transferBytes":8017,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "handstand-push-up-parallettes-equipment.glb",
  equipment: {"glbBytes":9772,"transferBytes":1575,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.263,"p95Mm":0.114,"rmsMm":0.055,"normalAreaRmsDeg":0.006,"normalP99Deg":0.014,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
