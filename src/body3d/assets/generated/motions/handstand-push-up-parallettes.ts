// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "handstandPushUpParallettes",
  exercise: "handstand-push-up-parallettes",
  motionSourceSha256: "586e9c7d40a5d414f53123e0818dae2e83d1957c103f263d34ed88b7fbd2a1a7",
  clipSha256: "e09a4b2277d620c3283af6062c2f784188bd3ccd25f75acdcfb9a8cbb8711051",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Tall handstand"},{"frame":13,"label":"Lower the head ahead of the hands"},{"frame":67,"label":"Press up"},{"frame":103,"label":"Tall handstand"}],
  curves: {"rectus_abdominis":[[1,0.3],[13,0.34],[67,0.45],[103,0.35],[121,0.3]],"external_oblique":[[1,0.25],[13,0.28],[67,0.35],[103,0.28],[121,0.25]],"pectoralis_major":[[1,0.15],[13,0.23],[67,0.45],[103,0.24],[121,0.15]],"anterior_deltoid":[[1,0.4],[13,0.55],[67,0.95],[103,0.56],[121,0.4]],"triceps_brachii":[[1,0.35],[13,0.49],[67,0.85],[103,0.5],[121,0.35]],"quadriceps_femoris":[[1,0.15],[13,0.16],[67,0.2],[103,0.17],[121,0.15]],"gluteus_maximus":[[1,0.2],[13,0.23],[67,0.3],[103,0.23],[121,0.2]]},
  bounds: {"min":[-0.55,0,-0.49],"max":[0.55,2.6,0.2791]},
  clip: {"glbBytes":59496,"transferBytes":7977,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "handstand-push-up-parallettes-equipment.glb",
  equipment: {"glbBytes":11124,"transferBytes":1745,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.191,"p95Mm":0.105,"rmsMm":0.05,"normalAreaRmsDeg":0.006,"normalP99Deg":0.014,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
