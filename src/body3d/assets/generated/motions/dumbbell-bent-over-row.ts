// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "dumbbellBentOverRow",
  exercise: "dumbbell-bent-over-row",
  motionSourceSha256: "b0091969c828de7d86f249b68e232e6a422374715ce1dc904ea57576dd3a5037",
  clipSha256: "f5c3383df287f4af0fc1219281c0e80494ed264cfce9f8adc9c9a457f16c3b94",
  frame_range: [1,103],
  phases: [{"frame":1,"label":"Arms long"},{"frame":7,"label":"Pull the elbows back"},{"frame":43,"label":"Squeeze the shoulder blades"},{"frame":52,"label":"Return with control"},{"frame":97,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.25],[103,0.25]],"external_oblique":[[1,0.25],[103,0.25]],"hamstrings":[[1,0.35],[103,0.35]],"gluteus_maximus":[[1,0.3],[103,0.3]],"middle_trapezius":[[1,0.15],[7,0.33],[43,0.8],[97,0.27],[103,0.15]],"latissimus_dorsi":[[1,0.2],[7,0.38],[43,0.85],[97,0.32],[103,0.2]],"biceps_brachii":[[1,0.15],[7,0.26],[43,0.55],[97,0.22],[103,0.15]],"posterior_deltoid":[[1,0.15],[7,0.3],[43,0.7],[97,0.25],[103,0.15]]},
  bounds: {"min":[-0.4577,0.0002,-0.3139],"max":[0.4577,1.3585,0.6262]},
  clip: {"glbBytes":65616,"transferBytes":9267,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-bent-over-row-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.192,"p95Mm":0.09,"rmsMm":0.043,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":103,"independentSamples":10},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
