// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Sets out a seated cable row in which some muscles work steadily and others follow the pull.
 * Trunk, hamstrings and gluteus_maximus keep one level throughout, written as equal keys at 1 and
 * 121, such as 0.35 for hamstrings. The back, shoulder and biceps curves move together and peak at
 * 61, when the shoulder blades are squeezed, with latissimus_dorsi highest at 0.85. The return
 * starts at 67, but the next curve key is at 109, where the arms are long again. The body and the
 * machine are separate files with their own sizes.
 */
export default {
  key: "seatedCableRow",
  exercise: "seated-cable-row",
  motionSourceSha256: "4160624f60dbff26ad670c78cbf03f2b2bfd0f62ee2be29c5c33496d7df3739e",
  clipSha256: "26d552d8f45aec654d96ec1fcd13ae20c269d7a11143aa6f78f1a98f993d991e",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Arms long"},{"frame":13,"label":"Pull the elbows back"},{"frame":61,"label":"Squeeze the shoulder blades"},{"frame":67,"label":"Return with control"},{"frame":109,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.25],[121,0.25]],"external_oblique":[[1,0.25],[121,0.25]],"hamstrings":[[1,0.35],[121,0.35]],"gluteus_maximus":[[1,0.3],[121,0.3]],"middle_trapezius":[[1,0.15],[13,0.33],[61,0.8],[109,0.27],[121,0.15]],"latissimus_dorsi":[[1,0.2],[13,0.38],[61,0.85],[109,0.32],[121,0.2]],"biceps_brachii":[[1,0.15],[13,0.26],[61,0.55],[109,0.22],[121,0.15]],"posterior_deltoid":[[1,0.15],[13,0.3],[61,0.7],[109,0.25],[121,0.15]]},
  bounds: {"min":[-0.3336,0,-0.44],"max":[0.3336,1.525,1.52]},
  clip: {"glbBytes":85512,"transferBytes":10577,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "seated-cable-row-equipment.glb",
  equipment: {"glbBytes":44480,"transferBytes":6848,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.225,"p95Mm":0.098,"rmsMm":0.047,"normalAreaRmsDeg":0.005,"normalP99Deg":0.014,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
