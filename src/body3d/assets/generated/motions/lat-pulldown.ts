// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds the timing, muscle levels and asset facts for the lat pulldown, with the moving body and
 * the machine kept as two files whose sizes are recorded separately. The three curves share their
 * key frames and peak at 49, when the bar reaches the chest. Frame 13 lies about 27% of the way up
 * that rise: latissimus_dorsi climbs from 0.2 to 0.9, and 0.2 + 0.27 × 0.7 gives its 0.39. The bar
 * starts to rise at 55, a phase start without a curve key.
 */
export default {
  key: "latPulldown",
  exercise: "lat-pulldown",
  motionSourceSha256: "af50b008ab8c5a0fb1ea4b1d0909220aa4ecdac07eed18e829da12cf46314fe4",
  clipSha256: "7e1d71323e0f0689d03ac463f42ab21c4516da6a51f3b5a8ef2c3bbe3d071980",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Arms long"},{"frame":13,"label":"Pull the elbows down"},{"frame":49,"label":"Bar at the chest"},{"frame":55,"label":"Let the bar rise"},{"frame":109,"label":"Arms long"}],
  curves: {"latissimus_dorsi":[[1,0.2],[13,0.39],[49,0.9],[109,0.33],[121,0.2]],"biceps_brachii":[[1,0.15],[13,0.27],[49,0.6],[109,0.23],[121,0.15]],"middle_trapezius":[[1,0.1],[13,0.24],[49,0.6],[109,0.19],[121,0.1]]},
  bounds: {"min":[-0.6133,0,-0.2831],"max":[0.6133,2.175,1.22]},
  clip: {"glbBytes":81540,"transferBytes":9912,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "lat-pulldown-equipment.glb",
  equipment: {"glbBytes":43984,"transferBytes":6287,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.45,"p95Mm":0.096,"rmsMm":0.054,"normalAreaRmsDeg":0.007,"normalP99Deg":0.021,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
