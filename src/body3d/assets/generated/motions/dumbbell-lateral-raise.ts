// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a lateral raise led by anterior_deltoid, which goes from 0.15 to 0.7, with
 * posterior_deltoid following from 0.1 to 0.5. Both peak on frame 45 and return to their first
 * value on frame 109. The bounds are much wider than they are deep, 0.9261 to each side, because
 * they must cover the arms when raised and not just the standing pose. Framing based on the first
 * frame alone would cut the hands and weights off.
 */
export default {
  key: "dumbbellLateralRaise",
  exercise: "dumbbell-lateral-raise",
  motionSourceSha256: "f7edff25e4c9d6c62d17008f58f0f04c4cd2b455d2b137df2c7dc27271cf3417",
  clipSha256: "cf4526074f8a7aac9acf6762d94edd7dec09b633c6cd09ab63c0bbbc0c47d138",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Arms at the sides"},{"frame":9,"label":"Lead with the elbows"},{"frame":45,"label":"Shoulder height"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Arms at the sides"}],
  curves: {"anterior_deltoid":[[1,0.15],[9,0.3],[45,0.7],[101,0.25],[109,0.15]],"posterior_deltoid":[[1,0.1],[9,0.21],[45,0.5],[101,0.17],[109,0.1]]},
  bounds: {"min":[-0.9261,0.0002,-0.1013],"max":[0.9261,1.8024,0.4325]},
  clip: {"glbBytes":67352,"transferBytes":8239,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-lateral-raise-equipment.glb",
  equipment: {"glbBytes":12128,"transferBytes":2039,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.345,"p95Mm":0.115,"rmsMm":0.064,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
