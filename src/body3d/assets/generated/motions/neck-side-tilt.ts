// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Times a side tilt of the neck to the left and then to the right, on the same frame schedule as
 * the neck rotation. Turning or tilting takes 45 frames and the first hold 15, from 46 up to 61.
 * The bounds and the uncompressed clip size of 31268 bytes also equal those of the neck rotation,
 * so neither can tell the two clips apart; their hashes and keys do. The single muscle curve stays
 * at 0 throughout.
 */
export default {
  key: "neckSideTilt",
  exercise: "neck-side-tilt",
  motionSourceSha256: "9521d2ac3ee9ab033a47d64a0c93f995a76c9bed658a28fc3627c34c6eeb7bcf",
  clipSha256: "dcac474b11f80e86da939213a80a2910a54571a89db0499a116e951c923b2470",
  frame_range: [1,241],
  phases: [{"frame":1,"label":"Tilt to the left"},{"frame":46,"label":"Hold on the left"},{"frame":61,"label":"Return to the centre"},{"frame":106,"label":"Rest"},{"frame":121,"label":"Tilt to the right"},{"frame":166,"label":"Hold on the right"},{"frame":181,"label":"Return to the centre"},{"frame":226,"label":"Rest"}],
  curves: {"middle_trapezius":[[1,0],[241,0]]},
  bounds: {"min":[-0.3032,0.0002,-0.073],"max":[0.3032,1.8006,0.2094]},
  clip: {"glbBytes":31268,"transferBytes":3307,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.059,"p95Mm":0.055,"rmsMm":0.029,"normalAreaRmsDeg":0.004,"normalP99Deg":0.012,"sourceSamples":241,"independentSamples":24},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "front",
  defaultFocus: "upper-body",
} satisfies MotionRecord
