// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a squat of 109 frames with three engagement curves that share the key frames 1, 9, 45,
 * 101 and 109. They peak together at frame 45, where the bottom phase begins: 0.7 for the
 * quadriceps, 0.75 for the other two. All return to their starting 0.2 at the last frame of
 * `frame_range`, so a repeat begins at the level where the previous one ended. The bounds mirror
 * each other in x.
 */
export default {
  key: "sumoBodyweightSquat",
  exercise: "sumo-bodyweight-squat",
  motionSourceSha256: "4acf2f9028af7330ccc6b79064574d8ac4268fe4b74d88aa1581f60e36dd0e4c",
  clipSha256: "59b7a40e9fd71f884ba4d3e1606615eab568f6c0b836629f3a8b59fe6868d51f",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Wide stance"},{"frame":9,"label":"Sit down, knees out"},{"frame":45,"label":"Bottom"},{"frame":53,"label":"Drive up"},{"frame":101,"label":"Wide stance"}],
  curves: {"quadriceps_femoris":[[1,0.2],[9,0.34],[45,0.7],[101,0.29],[109,0.2]],"gluteus_maximus":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"adductors":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.4871,0.0001,-0.2155],"max":[0.4871,1.7709,0.924]},
  clip: {"glbBytes":76956,"transferBytes":10310,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.448,"p95Mm":0.131,"rmsMm":0.069,"normalAreaRmsDeg":0.006,"normalP99Deg":0.018,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
