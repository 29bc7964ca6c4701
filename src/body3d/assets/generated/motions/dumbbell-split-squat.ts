// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a split squat with dumbbells, lowered to the bottom on frame 45 and driven up from 53.
 * At the bottom quadriceps_femoris reaches 0.8, gluteus_maximus 0.75 and hamstrings 0.4, and all
 * three are back at their first value on frame 109. The curve names have no side suffix, unlike
 * those of the Bulgarian split squat, so code that reads both has to accept plain names as well as
 * names ending in .L or .R.
 */
export default {
  key: "dumbbellSplitSquat",
  exercise: "dumbbell-split-squat",
  motionSourceSha256: "4e7fa7575c378221b241b51d9c9c4c58426dfda963e9c3f398229b663647f9e0",
  clipSha256: "42de7f0839a8a63b0c7fcb63dc64def84ad5e876607bdf50ba172cdd5e47f0ed",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Split stance"},{"frame":9,"label":"Lower the back knee"},{"frame":45,"label":"Bottom"},{"frame":53,"label":"Drive through the front foot"},{"frame":101,"label":"Split stance"}],
  curves: {"quadriceps_femoris":[[1,0.2],[9,0.36],[45,0.8],[101,0.31],[109,0.2]],"hamstrings":[[1,0.15],[9,0.22],[45,0.4],[101,0.2],[109,0.15]],"gluteus_maximus":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3975,-0.0019,-0.5197],"max":[0.3975,1.6762,0.6352]},
  clip: {"glbBytes":52168,"transferBytes":8541,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-split-squat-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.162,"p95Mm":0.087,"rmsMm":0.05,"normalAreaRmsDeg":0.006,"normalP99Deg":0.013,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
