// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds a Romanian deadlift as four phases, the last of which, the drive of the hips, runs from
 * frame 72 to the end of the range with no closing stance phase. The five curves peak on frame 64,
 * led by hamstrings at 0.85 and gluteus_maximus at 0.8, and the next key is the last one, on 127.
 * The key lacks the "dumbbell" that the exercise name has, so neither can be worked out from the
 * other by changing case.
 */
export default {
  key: "romanianDeadlift",
  exercise: "dumbbell-romanian-deadlift",
  motionSourceSha256: "2c35b903ffa40426e9a6814ee1dc7719cf4de76c27f591ff52cd95babe0aa9fb",
  clipSha256: "f6642b38a5c1b9a09f5b7ca4c078d402145dca1dcbf320c7c3a47b7c03bf0190",
  frame_range: [1,127],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":10,"label":"Push the hips back"},{"frame":64,"label":"Hamstrings long"},{"frame":72,"label":"Drive the hips forward"}],
  curves: {"rectus_abdominis":[[1,0.2],[10,0.24],[64,0.35],[127,0.2]],"external_oblique":[[1,0.2],[10,0.24],[64,0.35],[127,0.2]],"latissimus_dorsi":[[1,0.2],[10,0.25],[64,0.4],[127,0.2]],"hamstrings":[[1,0.2],[10,0.38],[64,0.85],[127,0.2]],"gluteus_maximus":[[1,0.25],[10,0.4],[64,0.8],[127,0.25]]},
  bounds: {"min":[-0.3391,0.0002,-0.281],"max":[0.3391,1.805,0.6079]},
  clip: {"glbBytes":94400,"transferBytes":11600,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-romanian-deadlift-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.253,"p95Mm":0.11,"rmsMm":0.056,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":127,"independentSamples":13},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
