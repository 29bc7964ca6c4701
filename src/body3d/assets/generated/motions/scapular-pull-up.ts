// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Shows a small shoulder movement in a hang, drawing the shoulders down and letting them rise
 * again. The two curves peak at frame 45, the active hang, with middle_trapezius at 0.75 above
 * latissimus_dorsi at 0.6; no arm muscle has a curve here. The rise begins at 53, between the keys
 * at 45 and 101. The bar comes from pull-up-equipment.glb, shared with the pull-up, so the
 * equipment sizes in both records have to stay equal.
 */
export default {
  key: "scapularPullUp",
  exercise: "scapular-pull-up",
  motionSourceSha256: "814e467aa24c935d548f831e02f22b8024c284f0482b68b5140c09bb7481b33a",
  clipSha256: "d60c662f1f221ea93e1ed73f25b5b5692c4e534d1ee869e2957cf276a0f8e4b6",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Passive hang"},{"frame":9,"label":"Draw the shoulders down"},{"frame":45,"label":"Active hang"},{"frame":53,"label":"Let the shoulders rise"},{"frame":101,"label":"Passive hang"}],
  curves: {"latissimus_dorsi":[[1,0.15],[9,0.27],[45,0.6],[101,0.23],[109,0.15]],"middle_trapezius":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.382,0.45]},
  clip: {"glbBytes":64644,"transferBytes":7435,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.222,"p95Mm":0.118,"rmsMm":0.058,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
