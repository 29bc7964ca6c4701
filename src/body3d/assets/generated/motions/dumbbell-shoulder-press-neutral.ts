// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes an overhead press with a steady brace below a rising effort in the upper body. The two
 * trunk curves stay at 0.25 and gluteus_maximus at 0.2, each with equal keys on frames 1 and 115.
 * anterior_deltoid, triceps_brachii and pectoralis_major peak on frame 49, when the arms are
 * straight, at 0.9, 0.75 and 0.3. The exercise name ends in "neutral" but the key does not, so
 * look up each by its own field and don't convert one into the other.
 */
export default {
  key: "dumbbellShoulderPress",
  exercise: "dumbbell-shoulder-press-neutral",
  motionSourceSha256: "713d9036833f8bd09ffb8fdde11c4537afd9d20b24bf8b841b9183f061e800cf",
  clipSha256: "643d6895274230bbf33cc9c67d9b63e0b0f0bb544ef5cfdeb1bd5eb2cbca6d2a",
  frame_range: [1,115],
  phases: [{"frame":1,"label":"Braced rack"},{"frame":10,"label":"Press overhead"},{"frame":49,"label":"Arms straight"},{"frame":58,"label":"Lower with control"},{"frame":106,"label":"Braced rack"}],
  curves: {"rectus_abdominis":[[1,0.25],[115,0.25]],"external_oblique":[[1,0.25],[115,0.25]],"pectoralis_major":[[1,0.15],[10,0.19],[49,0.3],[106,0.18],[115,0.15]],"anterior_deltoid":[[1,0.3],[10,0.46],[49,0.9],[106,0.41],[115,0.3]],"triceps_brachii":[[1,0.2],[10,0.35],[49,0.75],[106,0.3],[115,0.2]],"gluteus_maximus":[[1,0.2],[115,0.2]]},
  bounds: {"min":[-0.409,0.0002,-0.1218],"max":[0.409,2.2722,0.3239]},
  clip: {"glbBytes":76632,"transferBytes":10401,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-shoulder-press-neutral-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.392,"p95Mm":0.1,"rmsMm":0.044,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":115,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
