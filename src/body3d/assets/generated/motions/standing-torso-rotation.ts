// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a motion of 241 frames that turns to one side and then to the other: the second half
 * repeats the phases of the first 120 frames later, as in the holds at 46 and 166. Its one curve
 * stays at 0 from the first frame to the last, so the engagement level does not change. Unlike a
 * record without `defaultView`, it asks for the quarter view to start with.
 */
export default {
  key: "standingTorsoRotation",
  exercise: "standing-torso-rotation",
  motionSourceSha256: "9e95f0d619d59692af9b0ecd10e2544e01e92bf654619d885c2dbcdeb53c31bc",
  clipSha256: "1c5b73f57a7d1052ded81f679f0c9e8de13b4388eae24a567a1f0e694d949eba",
  frame_range: [1,241],
  phases: [{"frame":1,"label":"Turn to the left"},{"frame":46,"label":"Hold on the left"},{"frame":61,"label":"Return to the centre"},{"frame":106,"label":"Rest"},{"frame":121,"label":"Turn to the right"},{"frame":166,"label":"Hold on the right"},{"frame":181,"label":"Return to the centre"},{"frame":226,"label":"Rest"}],
  curves: {"middle_trapezius":[[1,0],[241,0]]},
  bounds: {"min":[-0.5462,0.0002,-0.1822],"max":[0.5462,1.7931,0.5947]},
  clip: {"glbBytes":85584,"transferBytes":6479,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.252,"p95Mm":0.1,"rmsMm":0.047,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":241,"independentSamples":24},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "quarter",
} satisfies MotionRecord
