// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds the hip thrust's 121-frame timeline, muscle levels and measurements. The four curves peak
 * together at frame 49, when the hips are level, led by gluteus maximus at 0.95 against 0.5 for
 * the hamstrings. The brief top ends at 61, a phase start without a curve key, and the levels are
 * next given at 109. Clip and equipment are separate GLB files with separate byte counts, 9354 and
 * 5899 after Brotli, so the transfer for both comes to 15253 bytes.
 */
export default {
  key: "hipThrust",
  exercise: "hip-thrust",
  motionSourceSha256: "aa4135ebe941f066ebd094e93d8c703898f9aaacbc4661b27e860e12bda2a788",
  clipSha256: "415e4537c3b22a5e95e3e392cd131829784cd384babe525d6cdd1835430b5377",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Hips low"},{"frame":13,"label":"Drive through the heels"},{"frame":49,"label":"Hips level"},{"frame":61,"label":"Lower with control"},{"frame":109,"label":"Hips low"}],
  curves: {"rectus_abdominis":[[1,0.15],[13,0.2],[49,0.35],[109,0.19],[121,0.15]],"quadriceps_femoris":[[1,0.15],[13,0.22],[49,0.4],[109,0.2],[121,0.15]],"hamstrings":[[1,0.15],[13,0.24],[49,0.5],[109,0.21],[121,0.15]],"gluteus_maximus":[[1,0.25],[13,0.44],[49,0.95],[109,0.38],[121,0.25]]},
  bounds: {"min":[-1,0,-0.4703],"max":[1,0.8785,0.9651]},
  clip: {"glbBytes":81632,"transferBytes":9354,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "hip-thrust-equipment.glb",
  equipment: {"glbBytes":39480,"transferBytes":5899,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.208,"p95Mm":0.074,"rmsMm":0.039,"normalAreaRmsDeg":0.005,"normalP99Deg":0.016,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
