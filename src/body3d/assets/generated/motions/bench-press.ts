// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "benchPress",
  exercise: "bench-press",
  motionSourceSha256: "12655b89ac9688a5ad07bea52de7a94d00a3585d630984ad86caec7c7ae60eb9",
  clipSha256: "3216afacd7340dea785999a9e736d05e8e2356f069a12f67094c7697d46b5270",
  frame_range: [1,112],
  phases: [{"frame":1,"label":"Lower with control"},{"frame":61,"label":"At the chest"},{"frame":67,"label":"Press"},{"frame":100,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"external_oblique":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"pectoralis_major":[[1,0.3],[61,0.78],[67,0.9],[100,0.42],[112,0.3]],"anterior_deltoid":[[1,0.2],[61,0.52],[67,0.6],[100,0.28],[112,0.2]],"triceps_brachii":[[1,0.3],[61,0.62],[67,0.7],[100,0.38],[112,0.3]]},
  bounds: {"min":[-1,0,-0.975],"max":[1,1.3155,0.5619]},
  clip: {"glbBytes":55120,"transferBytes":7775,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "bench-press-equipment.glb",
  equipment: {"glbBytes":45888,"transferBytes":6328,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.287,"p95Mm":0.155,"rmsMm":0.084,"normalAreaRmsDeg":0.008,"normalP99Deg":0.02,"sourceSamples":112,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
