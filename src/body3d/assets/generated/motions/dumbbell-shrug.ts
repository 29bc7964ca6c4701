// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a dumbbell shrug as a lift, a hold at the top and a lowering. The lift runs from frame 9
 * to 45, the hold from 45 to 57 and the lowering from 57 to 105, which leaves eight frames with
 * the shoulders down before the range ends on 113. Phases store a start and no end, so moving the
 * start on 57 lengthens the hold and shortens the lowering by the same amount.
 */
export default {
  key: "dumbbellShrug",
  exercise: "dumbbell-shrug",
  motionSourceSha256: "ce468ae88abc1db938be155951b6c19b8230c3daa9bb00bfc3a922cd4884e786",
  clipSha256: "8b9664fbdad513081928dcd4cdc683e913f762db9a2cb291e7b74e5d4b810b15",
  frame_range: [1,113],
  phases: [{"frame":1,"label":"Shoulders down"},{"frame":9,"label":"Lift the shoulders"},{"frame":45,"label":"Hold at the top"},{"frame":57,"label":"Lower with control"},{"frame":105,"label":"Shoulders down"}],
  curves: {"middle_trapezius":[[1,0],[113,0]]},
  bounds: {"min":[-0.3897,0.0002,-0.0745],"max":[0.3897,1.8021,0.2479]},
  clip: {"glbBytes":58128,"transferBytes":5588,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-shrug-equipment.glb",
  equipment: {"glbBytes":12120,"transferBytes":2063,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.172,"p95Mm":0.104,"rmsMm":0.057,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":113,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
