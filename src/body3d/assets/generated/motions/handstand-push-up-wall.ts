// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Stores the wall handstand push-up, which repeats the phases and curves of the parallettes
 * version but has its own clip, equipment and bounds. It also sets `defaultView` to "side", a
 * field that the parallettes record leaves out and `satisfies` still accepts there, so the type
 * must treat it as optional. Code that reads it has to cope with its absence. The equipment is
 * small, 1564 bytes before Brotli and 509 after, while the clip is within four bytes of the
 * parallettes clip's 59476.
 */
export default {
  key: "handstandPushUpWall",
  exercise: "handstand-push-up-wall",
  motionSourceSha256: "f7b3832b27fbb563e05862e4ba70cf2b40d7d6a605cfb82f1a911131ba41c48e",
  clipSha256: "e004661859a35b28ab74bbcd222d932bb1d1549f8c8bbb6d3c2c7ac3be5eaec0",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Tall handstand"},{"frame":13,"label":"Lower the head ahead of the hands"},{"frame":67,"label":"Press up"},{"frame":103,"label":"Tall handstand"}],
  curves: {"rectus_abdominis":[[1,0.3],[13,0.34],[67,0.45],[103,0.35],[121,0.3]],"external_oblique":[[1,0.25],[13,0.28],[67,0.35],[103,0.28],[121,0.25]],"pectoralis_major":[[1,0.15],[13,0.23],[67,0.45],[103,0.24],[121,0.15]],"anterior_deltoid":[[1,0.4],[13,0.55],[67,0.95],[103,0.56],[121,0.4]],"triceps_brachii":[[1,0.35],[13,0.49],[67,0.85],[103,0.5],[121,0.35]],"quadriceps_femoris":[[1,0.15],[13,0.16],[67,0.2],[103,0.17],[121,0.15]],"gluteus_maximus":[[1,0.2],[13,0.23],[67,0.3],[103,0.23],[121,0.2]]},
  bounds: {"min":[-0.55,-0.0009,-0.39],"max":[0.55,2.4,0.1896]},
  clip: {"glbBytes":59472,"transferBytes":7791,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "handstand-push-up-wall-equipment.glb",
  equipment: {"glbBytes":1564,"transferBytes":509,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.184,"p95Mm":0.125,"rmsMm":0.059,"normalAreaRmsDeg":0.006,"normalP99Deg":0.014,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "side",
} satisfies MotionRecord
