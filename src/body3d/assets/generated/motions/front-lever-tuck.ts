// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Gives the tucked front lever the same phases and muscle curves as its single-leg and full forms,
 * so the levels do not show that one variant is harder than another. A retimed phase or changed
 * level here has to be repeated in those two records if they are to stay equal. The clip itself
 * differs: its z bound ends at 0.8985, short of the 1.1826 and 1.126 of the other two. The
 * equipment file is the pull-up one, shared by all three.
 */
export default {
  key: "frontLeverTuck",
  exercise: "front-lever-tuck",
  motionSourceSha256: "08be7625bfc0c60b536cc18bd08068d864c1bfc2dfafcfb6e3bfe5bd48daef73",
  clipSha256: "17cd35a027f4df3b31d50a48839637c14e4b6dbf1125ae9014a3b6dd0715652f",
  frame_range: [1,169],
  phases: [{"frame":1,"label":"Active hang"},{"frame":13,"label":"Press the bar down"},{"frame":61,"label":"Hold level"},{"frame":109,"label":"Lower with control"},{"frame":157,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[13,0.36],[61,0.8],[157,0.31],[169,0.2]],"external_oblique":[[1,0.15],[13,0.27],[61,0.6],[157,0.23],[169,0.15]],"latissimus_dorsi":[[1,0.25],[13,0.44],[61,0.95],[157,0.38],[169,0.25]],"biceps_brachii":[[1,0.1],[13,0.14],[61,0.25],[157,0.13],[169,0.1]],"pectoralis_major":[[1,0.1],[13,0.17],[61,0.35],[157,0.14],[169,0.1]],"triceps_brachii":[[1,0.1],[13,0.21],[61,0.5],[157,0.17],[169,0.1]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.3823,0.8985]},
  clip: {"glbBytes":93956,"transferBytes":8760,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.807,"p95Mm":0.142,"rmsMm":0.079,"normalAreaRmsDeg":0.007,"normalP99Deg":0.025,"sourceSamples":169,"independentSamples":17},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
