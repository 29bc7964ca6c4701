// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "parallelBarDip",
  exercise: "parallel-bar-dip",
  motionSourceSha256: "75efd7dc3b702943fb9185b349d5790952c475f0c78cd7831bc7fe3a50cc048c",
  clipSha256: "aee7858d0e21aa087c74133cb17dfeb83775c963372bc8c3941234fe3921cac6",
  frame_range: [1,127],
  phases: [{"frame":1,"label":"Tall support"},{"frame":10,"label":"Lower with control"},{"frame":64,"label":"Bottom"},{"frame":72,"label":"Press up"}],
  curves: {"rectus_abdominis":[[1,0.3],[10,0.33],[64,0.4],[127,0.3]],"pectoralis_major":[[1,0.25],[10,0.41],[64,0.85],[127,0.25]],"anterior_deltoid":[[1,0.2],[10,0.31],[64,0.6],[127,0.2]],"triceps_brachii":[[1,0.25],[10,0.39],[64,0.75],[127,0.25]]},
  bounds: {"min":[-0.4813,0,-0.604],"max":[0.4813,2.2941,0.585]},
  clip: {"glbBytes":72976,"transferBytes":9556,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "parallel-bar-dip-equipment.glb",
  equipment: {"glbBytes":9760,"transferBytes":1540,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.173,"p95Mm":0.092,"rmsMm":0.045,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":127,"independentSamples":13},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
