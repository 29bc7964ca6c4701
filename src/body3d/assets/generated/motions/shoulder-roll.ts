// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Breaks a shoulder roll into five labelled stages that lead from forward, up, back and down to a
 * relaxed finish. After the first stage of 33 frames, the next ones start 30 frames apart, at 34,
 * 64, 94 and 124, and the last runs to 151. The one muscle curve is 0 throughout, so it marks no
 * stage. A side view is the default, which shows the forward and backward travel.
 */
export default {
  key: "shoulderRoll",
  exercise: "shoulder-roll",
  motionSourceSha256: "42a12972d293fc473ee0637b4f0d4c3873ad9c46b2338f05d96143be2cc365d7",
  clipSha256: "10ca189641e7bd96648c91f425390ed0aacc97a2d6fb29fd41c019b704090d12",
  frame_range: [1,151],
  phases: [{"frame":1,"label":"Shoulders forward"},{"frame":34,"label":"Up towards the ears"},{"frame":64,"label":"Back"},{"frame":94,"label":"Down"},{"frame":124,"label":"Relax"}],
  curves: {"middle_trapezius":[[1,0],[151,0]]},
  bounds: {"min":[-0.3226,0.0002,-0.073],"max":[0.3226,1.8006,0.231]},
  clip: {"glbBytes":50908,"transferBytes":7287,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.193,"p95Mm":0.076,"rmsMm":0.038,"normalAreaRmsDeg":0.004,"normalP99Deg":0.011,"sourceSamples":151,"independentSamples":15},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "side",
  defaultFocus: "upper-body",
} satisfies MotionRecord
