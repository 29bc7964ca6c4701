// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Separates the muscles of a bent-over row into those that hold the posture and those that pull.
 * The trunk, hamstrings and gluteus_maximus curves have two equal keys, on frames 1 and 103, and
 * so stay level between 0.25 and 0.35. The other four rise to a peak on frame 43, the squeeze:
 * latissimus_dorsi 0.85, middle_trapezius 0.8, posterior_deltoid 0.7 and biceps_brachii 0.55. The
 * return starts on frame 52 without a key, so the fall in effort is described by the keys on 43
 * and 97.
 */
export default {
  key: "dumbbellBentOverRow",
  exercise: "dumbbell-bent-over-row",
  motionSourceSha256: "06e53b821597e7f7528b131b99e48ddc4d7344657c4047486447b58aeffbe49e",
  clipSha256: "b70bf18dbbe6f32799fb76c5770fa13a7bb9a6aab842ffca22c8c94ace28bade",
  frame_range: [1,103],
  phases: [{"frame":1,"label":"Arms long"},{"frame":7,"label":"Pull the elbows back"},{"frame":43,"label":"Squeeze the shoulder blades"},{"frame":52,"label":"Return with control"},{"frame":97,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.25],[103,0.25]],"external_oblique":[[1,0.25],[103,0.25]],"hamstrings":[[1,0.35],[103,0.35]],"gluteus_maximus":[[1,0.3],[103,0.3]],"middle_trapezius":[[1,0.15],[7,0.33],[43,0.8],[97,0.27],[103,0.15]],"latissimus_dorsi":[[1,0.2],[7,0.38],[43,0.85],[97,0.32],[103,0.2]],"biceps_brachii":[[1,0.15],[7,0.26],[43,0.55],[97,0.22],[103,0.15]],"posterior_deltoid":[[1,0.15],[7,0.3],[43,0.7],[97,0.25],[103,0.15]]},
  bounds: {"min":[-0.341,0.0002,-0.2938],"max":[0.341,1.3619,0.6488]},
  clip: {"glbBytes":68856,"transferBytes":9216,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-bent-over-row-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.201,"p95Mm":0.09,"rmsMm":0.043,"normalAreaRmsDeg":0.005,"normalP99Deg":0.014,"sourceSamples":103,"independentSamples":10},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
