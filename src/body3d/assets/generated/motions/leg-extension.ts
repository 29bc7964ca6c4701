// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Captures the leg extension as a 121-frame clip in which one muscle does the changing work. The
 * quadriceps_femoris curve climbs from 0.2 to 0.9 at frame 61, when the legs are long, then falls
 * back to 0.2 by the end. Its name has no side suffix, so one curve stands for both legs. The
 * rectus_abdominis curve shows how a steady level is written: two keys with the same value, 0.15,
 * at the first and last frame.
 */
export default {
  key: "legExtension",
  exercise: "leg-extension",
  motionSourceSha256: "83933500d6e0036b5716c95031456175f1af1300e8271183bd7f1f9f99e4ada2",
  clipSha256: "0d38fee5de59a43e57d56f40e3c4b0c7225ebc3a0c6fc4c7b62b2835ed6a3bfe",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Knees bent"},{"frame":13,"label":"Straighten the knees"},{"frame":61,"label":"Legs long"},{"frame":67,"label":"Lower with control"}],
  curves: {"rectus_abdominis":[[1,0.15],[121,0.15]],"quadriceps_femoris":[[1,0.2],[13,0.39],[61,0.9],[121,0.2]]},
  bounds: {"min":[-0.82,-0.0001,-0.3037],"max":[0.3493,1.4705,1.0049]},
  clip: {"glbBytes":38236,"transferBytes":5286,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "leg-extension-equipment.glb",
  equipment: {"glbBytes":51540,"transferBytes":7341,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.259,"p95Mm":0.07,"rmsMm":0.035,"normalAreaRmsDeg":0.003,"normalP99Deg":0.009,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
