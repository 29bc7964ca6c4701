// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Captures the seated leg curl, which starts with the legs long and peaks with the knees bent at
 * frame 61. There the hamstrings curve reaches 0.9 from 0.2, while rectus_abdominis stays at 0.15.
 * Frame count, bounds and the uncompressed clip size of 38236 bytes equal those of the leg
 * extension, so these values do not identify the clip. The hashes, the transfer size and the
 * equipment file do differ between the two.
 */
export default {
  key: "seatedLegCurl",
  exercise: "seated-leg-curl",
  motionSourceSha256: "4cb28ece5a4319abc838e9eb2fb5eca3c39ffc7098367227537149d9298a89fc",
  clipSha256: "69d72435c325dd8402e0341ff6b071e09280dff317223b01ae314d9c452d38f8",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Legs long"},{"frame":13,"label":"Pull the heels down and back"},{"frame":61,"label":"Knees bent"},{"frame":67,"label":"Return with control"}],
  curves: {"rectus_abdominis":[[1,0.15],[121,0.15]],"hamstrings":[[1,0.2],[13,0.39],[61,0.9],[121,0.2]]},
  bounds: {"min":[-0.82,-0.0001,-0.3037],"max":[0.3493,1.4705,1.0049]},
  clip: {"glbBytes":38236,"transferBytes":5351,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "seated-leg-curl-equipment.glb",
  equipment: {"glbBytes":56752,"transferBytes":7954,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.303,"p95Mm":0.073,"rmsMm":0.036,"normalAreaRmsDeg":0.003,"normalP99Deg":0.01,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
