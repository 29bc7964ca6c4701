// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a calf raise with a single effort curve, for gastrocnemius. It goes from 0.2 to 0.75 on
 * frame 45, when the heels are high, and back to 0.2 on frame 109. The early rise is steeper than
 * a straight line: that line would give 0.3 on frame 9, while the key there says 0.35. Dropping
 * the key on 9 would therefore change the shape of the curve and not just shorten the data.
 */
export default {
  key: "dumbbellCalfRaise",
  exercise: "dumbbell-calf-raise",
  motionSourceSha256: "5ea5cc6bbd7653b44b63e63f9e304219535e722f901a270a5b6be1e8bb2a8fdf",
  clipSha256: "20622aa6ed992aeaf1205603c9d53a42174693a231d7148d4382fc45166b8b5c",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":9,"label":"Rise onto the toes"},{"frame":45,"label":"Heels high"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Stand tall"}],
  curves: {"gastrocnemius":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3742,-0.001,-0.0723],"max":[0.3742,1.8654,0.2977]},
  clip: {"glbBytes":48284,"transferBytes":5706,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-calf-raise-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.122,"p95Mm":0.074,"rmsMm":0.039,"normalAreaRmsDeg":0.004,"normalP99Deg":0.01,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
