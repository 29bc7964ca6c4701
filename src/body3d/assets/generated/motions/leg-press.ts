// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Pairs a leg press clip with its machine and asks for a side view by default. The six curves
 * share keys at 1, 13, 61 and 121 and peak at 61, when the knees reach a right angle, so the
 * highest level falls at the bottom of the movement and not during the press that starts at 67.
 * For quadriceps_femoris that means 0.25, 0.43, 0.9 and 0.25 again. Other records leave
 * defaultView out and still satisfy MotionRecord, so code reading it must cope with its absence.
 */
export default {
  key: "legPress",
  exercise: "leg-press",
  motionSourceSha256: "d2aad17428d673e92147f95ae68866790caa9e00467ed948392e3a7338d9df12",
  clipSha256: "eb8ac0aa2b1ffdee095ad513e3f6b4283a06856c55b0603e5daf917b9eb869ef",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Legs long"},{"frame":13,"label":"Lower the sled"},{"frame":61,"label":"Knees at a right angle"},{"frame":67,"label":"Press through the whole foot"}],
  curves: {"erector_spinae":[[1,0.1],[13,0.13],[61,0.2],[121,0.1]],"rectus_abdominis":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"external_oblique":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"quadriceps_femoris":[[1,0.25],[13,0.43],[61,0.9],[121,0.25]],"gluteus_maximus":[[1,0.2],[13,0.38],[61,0.85],[121,0.2]],"adductors":[[1,0.1],[13,0.22],[61,0.55],[121,0.1]]},
  bounds: {"min":[-0.52,0,-0.8635],"max":[0.52,1.3718,1.2808]},
  clip: {"glbBytes":49284,"transferBytes":6825,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "leg-press-equipment.glb",
  equipment: {"glbBytes":48224,"transferBytes":7729,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.199,"p95Mm":0.081,"rmsMm":0.049,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "side",
} satisfies MotionRecord
