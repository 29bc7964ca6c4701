// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the kettlebell windmill, a one-sided movement in seven phases over 205 frames. The key
 * is "windmill" while the exercise is "kettlebell-windmill", so neither can be derived from the
 * other. Chest, shoulder and triceps have curves for the left side only; leg and glute muscles
 * have both, with different levels, such as gluteus maximus at 0.75 left and 0.3 right. Code must
 * not expect an .R partner for each .L name. Every phase start has a key, and levels peak at 112,
 * not at 94 where the shoulders are stacked: the oblique goes from 0.78 to 0.85. The x bounds are
 * uneven too, -0.5044 to 0.2957.
 */
export default {
  key: "windmill",
  exercise: "kettlebell-windmill",
  motionSourceSha256: "eb96d7512b0aafb666d9dbb60a2011761eebb954cbd9dcef0ba0911d5380823e",
  clipSha256: "48d03c2da0f36ce610a1342fb8f52ab8591556397dbc128690d3c8cdb03a0021",
  frame_range: [1,205],
  phases: [{"frame":1,"label":"Bell locked out"},{"frame":10,"label":"Look up at the bell"},{"frame":28,"label":"Push the hip out and hinge"},{"frame":94,"label":"Shoulders stacked"},{"frame":112,"label":"Drive the hip in"},{"frame":178,"label":"Look ahead"},{"frame":196,"label":"Bell locked out"}],
  curves: {"erector_spinae":[[1,0.15],[10,0.19],[28,0.25],[94,0.51],[112,0.55],[178,0.27],[196,0.17],[205,0.15]],"rectus_abdominis":[[1,0.15],[10,0.17],[28,0.2],[94,0.33],[112,0.35],[178,0.21],[196,0.16],[205,0.15]],"external_oblique":[[1,0.2],[10,0.27],[28,0.36],[94,0.78],[112,0.85],[178,0.4],[196,0.23],[205,0.2]],"pectoralis_major.L":[[1,0.15],[10,0.16],[28,0.18],[94,0.24],[112,0.25],[178,0.18],[196,0.16],[205,0.15]],"anterior_deltoid.L":[[1,0.5],[10,0.51],[28,0.53],[94,0.59],[112,0.6],[178,0.53],[196,0.51],[205,0.5]],"triceps_brachii.L":[[1,0.4],[10,0.41],[28,0.43],[94,0.49],[112,0.5],[178,0.43],[196,0.41],[205,0.4]],"quadriceps_femoris.L":[[1,0.15],[10,0.16],[28,0.18],[94,0.24],[112,0.25],[178,0.18],[196,0.16],[205,0.15]],"quadriceps_femoris.R":[[1,0.1],[10,0.12],[28,0.15],[94,0.28],[112,0.3],[178,0.16],[196,0.11],[205,0.1]],"hamstrings.L":[[1,0.1],[10,0.16],[28,0.24],[94,0.6],[112,0.65],[178,0.27],[196,0.13],[205,0.1]],"hamstrings.R":[[1,0.1],[10,0.14],[28,0.19],[94,0.42],[112,0.45],[178,0.21],[196,0.12],[205,0.1]],"gluteus_maximus.L":[[1,0.15],[10,0.21],[28,0.3],[94,0.69],[112,0.75],[178,0.33],[196,0.18],[205,0.15]],"gluteus_maximus.R":[[1,0.1],[10,0.12],[28,0.15],[94,0.28],[112,0.3],[178,0.16],[196,0.11],[205,0.1]],"gastrocnemius.L":[[1,0.1],[10,0.11],[28,0.13],[94,0.19],[112,0.2],[178,0.13],[196,0.11],[205,0.1]],"gastrocnemius.R":[[1,0.1],[10,0.11],[28,0.11],[94,0.14],[112,0.15],[178,0.12],[196,0.1],[205,0.1]],"posterior_deltoid.L":[[1,0.3],[10,0.33],[28,0.38],[94,0.57],[112,0.6],[178,0.39],[196,0.32],[205,0.3]]},
  bounds: {"min":[-0.5044,0.0002,-0.2497],"max":[0.2957,2.2266,0.4289]},
  clip: {"glbBytes":125808,"transferBytes":17910,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "kettlebell-windmill-equipment.glb",
  equipment: {"glbBytes":22648,"transferBytes":5201,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.429,"p95Mm":0.176,"rmsMm":0.088,"normalAreaRmsDeg":0.009,"normalP99Deg":0.022,"sourceSamples":205,"independentSamples":20},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
