// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "inclineBenchPress",
  exercise: "incline-bench-press",
  motionSourceSha256: "edc3094051accbe5f480c90965283aa05d6ec99f1ef192a0d9ccccf966af1f30",
  clipSha256: "ebcfce28a4886ec2f90b8eabb82006928a80e54cf3858ade6ba63775ac5b4da0",
  frame_range: [1,112],
  phases: [{"frame":1,"label":"Lower with control"},{"frame":61,"label":"At the chest"},{"frame":67,"label":"Press"},{"frame":100,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"external_oblique":[[1,0.15],[61,0.23],[67,0.25],[100,0.17],[112,0.15]],"pectoralis_major":[[1,0.3],[61,0.78],[67,0.9],[100,0.42],[112,0.3]],"anterior_deltoid":[[1,0.2],[61,0.52],[67,0.6],[100,0.28],[112,0.2]],"triceps_brachii":[[1,0.3],[61,0.62],[67,0.7],[100,0.38],[112,0.3]]},
  bounds: {"min":[-1,0,-0.896],"max":[1,1.6181,0.5619]},
  clip: {"glbBytes":55120,"transferBytes":7967,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "incline-bench-press-equipment.glb",
  equipment: {"glbBytes":52628,"transferBytes":7910,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.264,"p95Mm":0.106,"rmsMm":0.054,"normalAreaRmsDeg":0.005,"normalP99Deg":0.012,"sourceSamples":112,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
