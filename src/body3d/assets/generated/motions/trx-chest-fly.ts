// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a motion of 136 frames that, unlike those using `no-equipment.glb`, comes with an
 * equipment model of its own. Clip and equipment are stored separately, each with its own byte
 * counts, yet must list the same nodes to fit each other. Six curves share the key frames 1, 13,
 * 64, 121 and 136 and peak at 64, where the chest is wide; the pectoralis rises furthest, from 0.3
 * to 0.9. Each ends at the level it started from.
 */
export default {
  key: "trxChestFly",
  exercise: "trx-chest-fly",
  motionSourceSha256: "fd33591e7758969893b2c327ded3396e9a85324f91bf1efd4ccbce661d73ade8",
  clipSha256: "971efda4944b0a4eb216aac740596d3a9fd5111924883c03a5e506a45d181309",
  frame_range: [1,136],
  phases: [{"frame":1,"label":"Lean into the straps"},{"frame":13,"label":"Open the arms"},{"frame":64,"label":"Chest wide"},{"frame":73,"label":"Hug the arms together"},{"frame":121,"label":"Lean into the straps"}],
  curves: {"rectus_abdominis":[[1,0.3],[13,0.37],[64,0.55],[121,0.35],[136,0.3]],"external_oblique":[[1,0.25],[13,0.3],[64,0.45],[121,0.29],[136,0.25]],"biceps_brachii":[[1,0.15],[13,0.22],[64,0.4],[121,0.2],[136,0.15]],"pectoralis_major":[[1,0.3],[13,0.46],[64,0.9],[121,0.41],[136,0.3]],"anterior_deltoid":[[1,0.2],[13,0.31],[64,0.6],[121,0.27],[136,0.2]],"gluteus_maximus":[[1,0.15],[13,0.18],[64,0.25],[121,0.17],[136,0.15]]},
  bounds: {"min":[-0.8604,-0.0009,-0.73],"max":[0.8604,2.375,1.3651]},
  clip: {"glbBytes":87420,"transferBytes":10185,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "trx-chest-fly-equipment.glb",
  equipment: {"glbBytes":20384,"transferBytes":4434,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.331,"p95Mm":0.126,"rmsMm":0.064,"normalAreaRmsDeg":0.005,"normalP99Deg":0.016,"sourceSamples":136,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
