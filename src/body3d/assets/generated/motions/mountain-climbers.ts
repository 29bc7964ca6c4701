// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Lays out a mountain climber sequence that leaves the high plank, changes legs three times and
 * returns. From frame 14 to 142 the phases start 32 frames apart, at 14, 46, 78, 110 and 142. The
 * curves hold a plateau from 46 to 142, with rectus_abdominis at 0.8 on those four keys, then drop
 * back to their opening levels by 190. They cover trunk, chest, shoulder and arm muscles without
 * side suffixes, so the leg in use can be told from the phase labels but not from the curves.
 */
export default {
  key: "mountainClimbers",
  exercise: "mountain-climbers",
  motionSourceSha256: "01572e4ac25cfa38fa6007e39358dc41120720d8bb3aa6ec42072b07d64648ef",
  clipSha256: "3073ddb2ed6d313a285db40895e2c821bd3d53edc2538b3f9ffd312c615ec952",
  frame_range: [1,190],
  phases: [{"frame":1,"label":"High plank"},{"frame":14,"label":"Left knee under the chest"},{"frame":46,"label":"Change legs"},{"frame":78,"label":"Change legs"},{"frame":110,"label":"Change legs"},{"frame":142,"label":"Right foot back"},{"frame":164,"label":"High plank"}],
  curves: {"rectus_abdominis":[[1,0.35],[14,0.49],[46,0.8],[78,0.8],[110,0.8],[142,0.8],[164,0.44],[190,0.35]],"pectoralis_major":[[1,0.2],[14,0.23],[46,0.3],[78,0.3],[110,0.3],[142,0.3],[164,0.22],[190,0.2]],"anterior_deltoid":[[1,0.3],[14,0.35],[46,0.45],[78,0.45],[110,0.45],[142,0.45],[164,0.33],[190,0.3]],"triceps_brachii":[[1,0.25],[14,0.28],[46,0.35],[78,0.35],[110,0.35],[142,0.35],[164,0.27],[190,0.25]]},
  bounds: {"min":[-0.3127,-0.0018,0.0177],"max":[0.3127,0.8271,1.733]},
  clip: {"glbBytes":64164,"transferBytes":5179,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":6.001,"p95Mm":0.089,"rmsMm":0.23,"normalAreaRmsDeg":0.03,"normalP99Deg":0.014,"sourceSamples":190,"independentSamples":19},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
