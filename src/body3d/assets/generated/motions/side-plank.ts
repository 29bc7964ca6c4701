// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Represents a static side plank, where the phases time breathing and not a change of position: in
 * from frame 1, out from 46 to 91. The curves are therefore flat, with two equal keys each, such
 * as 0.55 for external_oblique.L. The .L suffix on the oblique and the deltoid puts the work on
 * the left side, while rectus_abdominis has no side. A plank on the other side would need
 * different suffixes.
 */
export default {
  key: "sidePlank",
  exercise: "side-plank",
  motionSourceSha256: "84a7dc995f397bd34dd45ca1ea571f76eec76bb3ef8cc4c50930bc45b345e845",
  clipSha256: "aa98c402782628eeaa75938658b88b1688b407975d5388d3cd860964c9b5f73b",
  frame_range: [1,91],
  phases: [{"frame":1,"label":"Hold and breathe in"},{"frame":46,"label":"Hold and breathe out"}],
  curves: {"rectus_abdominis":[[1,0.35],[91,0.35]],"external_oblique.L":[[1,0.55],[91,0.55]],"anterior_deltoid.L":[[1,0.3],[91,0.3]]},
  bounds: {"min":[-0.9453,-0.0023,-0.1054],"max":[0.8069,1.5237,0.5344]},
  clip: {"glbBytes":34992,"transferBytes":4351,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.145,"p95Mm":0.104,"rmsMm":0.046,"normalAreaRmsDeg":0.005,"normalP99Deg":0.016,"sourceSamples":91,"independentSamples":9},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
