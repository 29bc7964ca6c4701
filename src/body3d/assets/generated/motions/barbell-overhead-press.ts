// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Trunk and gluteus curves are flat, with equal levels at frames 1 and 121, while the pressing
 * muscles rise to frame 61. The anterior deltoid goes from 0.3 through 0.46 to 0.9 after 2
 * seconds, then through 0.41 at frame 109 back to 0.3. The manifest's units are metres with Y up,
 * so the second number of `bounds.max` puts the highest point at 2.3654 metres, which a view of
 * the whole motion has to fit.
 */
export default {
  key: "barbellOverheadPress",
  exercise: "barbell-overhead-press",
  motionSourceSha256: "ef5a738cdec8f97e816c3094ca043c76fb6a9bb3124a32b16be4b4d931b957fe",
  clipSha256: "00faf9bfdb8eea70875dd1db134435e8d6667a68080c127d748cf5aa2f8116ff",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Braced rack"},{"frame":13,"label":"Press overhead"},{"frame":61,"label":"Arms straight"},{"frame":67,"label":"Lower with control"},{"frame":109,"label":"Braced rack"}],
  curves: {"rectus_abdominis":[[1,0.25],[121,0.25]],"external_oblique":[[1,0.25],[121,0.25]],"pectoralis_major":[[1,0.15],[13,0.19],[61,0.3],[109,0.18],[121,0.15]],"anterior_deltoid":[[1,0.3],[13,0.46],[61,0.9],[109,0.41],[121,0.3]],"triceps_brachii":[[1,0.2],[13,0.35],[61,0.75],[109,0.3],[121,0.2]],"gluteus_maximus":[[1,0.2],[121,0.2]]},
  bounds: {"min":[-1,0.0002,-0.1324],"max":[1,2.3654,0.3076]},
  clip: {"glbBytes":79408,"transferBytes":9903,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-overhead-press-equipment.glb",
  equipment: {"glbBytes":29400,"transferBytes":3961,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.519,"p95Mm":0.111,"rmsMm":0.057,"normalAreaRmsDeg":0.007,"normalP99Deg":0.02,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
