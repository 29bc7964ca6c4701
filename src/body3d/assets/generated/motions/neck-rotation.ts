// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Times a neck turn to the left and then to the right, with a hold and a rest on both sides. The
 * right half is the left half moved by 120 frames: 1, 46, 61 and 106 become 121, 166, 181 and 226,
 * and the range closes at 241. The middle_trapezius curve stays at 0 from first to last frame, so
 * this motion names a muscle without giving it any level. The defaults ask for a front view
 * focused on the upper body.
 */
export default {
  key: "neckRotation",
  exercise: "neck-rotation",
  motionSourceSha256: "318e71e8e2512e75405b25d0ea93168359495c82c3d55bf4f228c27432faeb61",
  clipSha256: "82c35499e6515bf476636e97777e4a44f697943b89a997349cd1bc0a97feb64a",
  frame_range: [1,241],
  phases: [{"frame":1,"label":"Turn to the left"},{"frame":46,"label":"Hold on the left"},{"frame":61,"label":"Return to the centre"},{"frame":106,"label":"Rest"},{"frame":121,"label":"Turn to the right"},{"frame":166,"label":"Hold on the right"},{"frame":181,"label":"Return to the centre"},{"frame":226,"label":"Rest"}],
  curves: {"middle_trapezius":[[1,0],[241,0]]},
  bounds: {"min":[-0.3032,0.0002,-0.073],"max":[0.3032,1.8006,0.2094]},
  clip: {"glbBytes":31268,"transferBytes":3420,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.069,"p95Mm":0.055,"rmsMm":0.029,"normalAreaRmsDeg":0.004,"normalP99Deg":0.012,"sourceSamples":241,"independentSamples":24},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "front",
  defaultFocus: "upper-body",
} satisfies MotionRecord
