// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Four muscles hold one level throughout, such as the hamstrings at 0.35; they still need a key at
 * frame 1 and one at 121, because a curve must span the loop. The pulling muscles peak at frame
 * 61, 2 seconds in, with the latissimus at 0.85. By frame 109, after 108 / 30 = 3.6 seconds, it is
 * down to 0.32, and the last 12 frames bring it to its starting 0.2. Curve names without a side
 * suffix are used here for both the held and the moving muscles.
 */
export default {
  key: "barbellBentOverRow",
  exercise: "barbell-bent-over-row",
  motionSourceSha256: "65b658b46127472488ff1b1adeffa74c8a2d0eff8b492c6d897a63e4c87e5d19",
  clipSha256: "83c9c4cef153ebc0b7471e42679b6c6e7226e5ed5d6e44cb671187db67ba72c4",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Arms long"},{"frame":13,"label":"Pull the elbows back"},{"frame":61,"label":"Squeeze the shoulder blades"},{"frame":67,"label":"Return with control"},{"frame":109,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.25],[121,0.25]],"external_oblique":[[1,0.25],[121,0.25]],"hamstrings":[[1,0.35],[121,0.35]],"gluteus_maximus":[[1,0.3],[121,0.3]],"middle_trapezius":[[1,0.15],[13,0.33],[61,0.8],[109,0.27],[121,0.15]],"latissimus_dorsi":[[1,0.2],[13,0.38],[61,0.85],[109,0.32],[121,0.2]],"biceps_brachii":[[1,0.15],[13,0.26],[61,0.55],[109,0.22],[121,0.15]],"posterior_deltoid":[[1,0.15],[13,0.3],[61,0.7],[109,0.25],[121,0.15]]},
  bounds: {"min":[-1,0.0002,-0.366],"max":[1,1.3502,0.583]},
  clip: {"glbBytes":73980,"transferBytes":9618,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-bent-over-row-equipment.glb",
  equipment: {"glbBytes":29400,"transferBytes":3961,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.164,"p95Mm":0.083,"rmsMm":0.041,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
