// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records the single-leg front lever: 169 frames that go from a hang to a level hold and back. The
 * hold runs from frame 61 to 109, but the curves have no key at 109; after the peak at 61 their
 * next key is 157, back at the hang. Latissimus dorsi leads, going from 0.25 to 0.95. Phases and
 * curves equal those of the tuck and full levers, so what sets this record apart is its clip, with
 * its own hash, sizes and bounds, reaching 1.1826 in z.
 */
export default {
  key: "frontLeverSingleLeg",
  exercise: "front-lever-single-leg",
  motionSourceSha256: "4295be35ee09a6b25622d3a6855d54d64547ab1aa13f8fee25fd800021636fd7",
  clipSha256: "10db9368da8b298ce3331624b5e0d945c162cd758d7d8d1e5f6def697a407034",
  frame_range: [1,169],
  phases: [{"frame":1,"label":"Active hang"},{"frame":13,"label":"Press the bar down"},{"frame":61,"label":"Hold level"},{"frame":109,"label":"Lower with control"},{"frame":157,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[13,0.36],[61,0.8],[157,0.31],[169,0.2]],"external_oblique":[[1,0.15],[13,0.27],[61,0.6],[157,0.23],[169,0.15]],"latissimus_dorsi":[[1,0.25],[13,0.44],[61,0.95],[157,0.38],[169,0.25]],"biceps_brachii":[[1,0.1],[13,0.14],[61,0.25],[157,0.13],[169,0.1]],"pectoralis_major":[[1,0.1],[13,0.17],[61,0.35],[157,0.14],[169,0.1]],"triceps_brachii":[[1,0.1],[13,0.21],[61,0.5],[157,0.17],[169,0.1]]},
  bounds: {"min":[-0.7,0,-0.6833],"max":[0.7,2.3823,1.1826]},
  clip: {"glbBytes":91280,"transferBytes":8813,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.797,"p95Mm":0.13,"rmsMm":0.078,"normalAreaRmsDeg":0.007,"normalP99Deg":0.022,"sourceSamples":169,"independentSamples":17},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
