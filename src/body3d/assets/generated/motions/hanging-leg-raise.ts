// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the straight-leg version of the hanging raise, on the same frames and with the same
 * curves as the knee raise. Only the labels for the lift and its top differ in the timeline. The
 * shaded pass flag is false alongside a note that no shaded comparison is made, so it does not
 * report a failed one; the geometry flag is the one backed by the measured deviations, with a
 * maximum of 0.635 mm and 0.147 mm at the 95th percentile.
 */
export default {
  key: "hangingLegRaise",
  exercise: "hanging-leg-raise",
  motionSourceSha256: "df5e5527d0e35f9e7b8d522fcbd25c474ed9f460c9e7f913a153bbcf76a6a6ec",
  clipSha256: "f324cd516e50cfe88c9a6bebdca698454037f84e8f9de31aa58a282763661996",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Active hang"},{"frame":9,"label":"Lift the straight legs"},{"frame":45,"label":"Legs level"},{"frame":53,"label":"Lower without swinging"},{"frame":101,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"external_oblique":[[1,0.15],[9,0.26],[45,0.55],[101,0.22],[109,0.15]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.3822,0.9579]},
  clip: {"glbBytes":64796,"transferBytes":7334,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.635,"p95Mm":0.147,"rmsMm":0.073,"normalAreaRmsDeg":0.005,"normalP99Deg":0.015,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
