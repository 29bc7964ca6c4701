// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Carries the full front lever's timeline, muscle levels and clip measurements. Six curves share
 * the keys 1, 13, 61, 157 and 169, and by frame 13 each has made roughly a quarter to 30 percent
 * of its climb: latissimus dorsi is at 0.44 on the way from 0.25 to 0.95. Keeping that proportion
 * matters when a peak is changed, since the keys at 13 and 157 are stored as plain numbers and do
 * not follow it. Brotli takes the clip from 88604 to 7826 bytes.
 */
export default {
  key: "frontLever",
  exercise: "front-lever",
  motionSourceSha256: "70324c41cc06ce4686d9d370437e100478e0aee501184df42c6eab04a78f6676",
  clipSha256: "110b0b5ed6945108a987121e317d1afd672d38d7d93be60db569721b0feeb17b",
  frame_range: [1,169],
  phases: [{"frame":1,"label":"Active hang"},{"frame":13,"label":"Press the bar down"},{"frame":61,"label":"Hold level"},{"frame":109,"label":"Lower with control"},{"frame":157,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[13,0.36],[61,0.8],[157,0.31],[169,0.2]],"external_oblique":[[1,0.15],[13,0.27],[61,0.6],[157,0.23],[169,0.15]],"latissimus_dorsi":[[1,0.25],[13,0.44],[61,0.95],[157,0.38],[169,0.25]],"biceps_brachii":[[1,0.1],[13,0.14],[61,0.25],[157,0.13],[169,0.1]],"pectoralis_major":[[1,0.1],[13,0.17],[61,0.35],[157,0.14],[169,0.1]],"triceps_brachii":[[1,0.1],[13,0.21],[61,0.5],[157,0.17],[169,0.1]]},
  bounds: {"min":[-0.7,0,-0.7557],"max":[0.7,2.3838,1.126]},
  clip: {"glbBytes":88604,"transferBytes":7826,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.71,"p95Mm":0.143,"rmsMm":0.078,"normalAreaRmsDeg":0.006,"normalP99Deg":0.021,"sourceSamples":169,"independentSamples":17},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
