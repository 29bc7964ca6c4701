// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "dumbbellTricepsKickback",
  exercise: "dumbbell-triceps-kickback",
  motionSourceSha256: "bca5c737781ac0462f60ba534434ccdd28f1f74693fc42d56d73eccb023658ca",
  clipSha256: "b476b5f36598792e0ec451c2bd5113dcde36212201678f337d6f5cb209614510",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Elbows high"},{"frame":9,"label":"Straighten the arms"},{"frame":45,"label":"Arms straight"},{"frame":53,"label":"Bend with control"},{"frame":101,"label":"Elbows high"}],
  curves: {"triceps_brachii":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"posterior_deltoid":[[1,0.25],[9,0.29],[45,0.4],[101,0.28],[109,0.25]]},
  bounds: {"min":[-0.4598,0.0002,-0.3882],"max":[0.4598,1.2951,0.7056]},
  clip: {"glbBytes":67800,"transferBytes":8554,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-triceps-kickback-equipment.glb",
  equipment: {"glbBytes":12128,"transferBytes":2039,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.214,"p95Mm":0.091,"rmsMm":0.043,"normalAreaRmsDeg":0.005,"normalP99Deg":0.011,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
