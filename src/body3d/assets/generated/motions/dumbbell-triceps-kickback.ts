// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Supplies the timeline, muscle levels and measured sizes of the dumbbell triceps kickback. Both
 * curves are keyed on the same frames and peak at 45, where the arms are straight: triceps rise
 * from 0.2 to 0.75, the posterior deltoid only from 0.25 to 0.4. Moving a phase therefore means
 * moving the matching key in both curves. The closing key at 109 has no phase; it brings each
 * curve back to its value at frame 1.
 */
export default {
  key: "dumbbellTricepsKickback",
  exercise: "dumbbell-triceps-kickback",
  motionSourceSha256: "5149f70cb2eb1856dcb53a8ea8933f52b9efcb69e800bf0e56aeedb5031ca8cb",
  clipSha256: "9e1329f202391e22224e5a5b1bb2912b7d6f19921cc3b410919d55982abd884e",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Elbows high"},{"frame":9,"label":"Straighten the arms"},{"frame":45,"label":"Arms straight"},{"frame":53,"label":"Bend with control"},{"frame":101,"label":"Elbows high"}],
  curves: {"triceps_brachii":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"posterior_deltoid":[[1,0.25],[9,0.29],[45,0.4],[101,0.28],[109,0.25]]},
  bounds: {"min":[-0.3821,0.0002,-0.387],"max":[0.3821,1.2951,0.7059]},
  clip: {"glbBytes":67800,"transferBytes":8432,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-triceps-kickback-equipment.glb",
  equipment: {"glbBytes":12128,"transferBytes":2039,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.227,"p95Mm":0.09,"rmsMm":0.044,"normalAreaRmsDeg":0.005,"normalP99Deg":0.015,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
