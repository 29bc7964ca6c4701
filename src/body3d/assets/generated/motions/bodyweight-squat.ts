// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds the timing, muscle effort and size data for one bodyweight squat, from standing to the
 * bottom and back. The three curves peak on frame 45, where the "Bottom" phase begins, with
 * quadriceps_femoris and gluteus_maximus at 0.75 and erector_spinae at 0.4. "Drive up" on frame 53
 * has no key of its own, so phases and curve keys can't be paired by index. The closing key on 109
 * equals the one on frame 1.
 */
export default {
  key: "bodyweightSquat",
  exercise: "bodyweight-squat",
  motionSourceSha256: "060c5e418bac0bca625c81f601b9779d3bac5702551ad12420781116e23358bf",
  clipSha256: "a70a250a4e26b9f317ae1ea93839c921e0fcb91c3c91089a707464f8e56dcba1",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":9,"label":"Sit down between the heels"},{"frame":45,"label":"Bottom"},{"frame":53,"label":"Drive up"},{"frame":101,"label":"Stand tall"}],
  curves: {"erector_spinae":[[1,0.15],[9,0.22],[45,0.4],[101,0.2],[109,0.15]],"quadriceps_femoris":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"gluteus_maximus":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3406,0,-0.2567],"max":[0.3404,1.8008,0.9335]},
  clip: {"glbBytes":76956,"transferBytes":10296,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.673,"p95Mm":0.168,"rmsMm":0.079,"normalAreaRmsDeg":0.007,"normalP99Deg":0.023,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
