// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds the playback data and build measurements for a 109-frame dumbbell squat as one constant,
 * which `satisfies` checks against MotionRecord at compile time without widening its type. Phases
 * and curves share the clip's 1-based frame numbers, and both ends count, so [1,109] matches the
 * 109 source samples. Quadriceps go from 0.2 through 0.35 at frame 9 to 0.75 at the bottom, frame
 * 45, then return to 0.2. Frame 53 starts a phase but has no curve key.
 */
export default {
  key: "dumbbellSquat",
  exercise: "dumbbell-squat",
  motionSourceSha256: "0bcb00080304f679c79834e328dfb0517d85506d9c5a503f73a006efb8c8d1ad",
  clipSha256: "387cc5225c61332ef75034dfe47d1f203ea566187380db8caa8fa2fa8f320be4",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":9,"label":"Sit down between the heels"},{"frame":45,"label":"Bottom"},{"frame":53,"label":"Drive up"},{"frame":101,"label":"Stand tall"}],
  curves: {"erector_spinae":[[1,0.15],[9,0.22],[45,0.4],[101,0.2],[109,0.15]],"quadriceps_femoris":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"gluteus_maximus":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.4214,0,-0.2589],"max":[0.4214,1.8032,0.3912]},
  clip: {"glbBytes":78104,"transferBytes":10399,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-squat-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.37,"p95Mm":0.137,"rmsMm":0.068,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
