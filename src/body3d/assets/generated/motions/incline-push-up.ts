// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the incline push-up, lowering from frame 1 and pushing away from frame 60, with the
 * peak on the push instead of the low point at 52. Its curves follow the incline bench press
 * pattern, 80 percent of the climb at the low point and 20 percent left when the arms are long.
 * For triceps, 0.25 to 0.75 is a climb of 0.5, which gives 0.65 at 52 and 0.35 at 103. The final
 * key at 115 restores the opening level.
 */
export default {
  key: "inclinePushUp",
  exercise: "incline-push-up",
  motionSourceSha256: "5c52c4a2689f70741829b03ff728b4b564773ab9777c102ad4686834866aac33",
  clipSha256: "dd1891d3d493cc1ccb67dd4bc61538e3aa4b7bf1b38a251b058e1027d8c13fd2",
  frame_range: [1,115],
  phases: [{"frame":1,"label":"Lower as one piece"},{"frame":52,"label":"Chest low"},{"frame":60,"label":"Push away"},{"frame":103,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.3],[52,0.38],[60,0.4],[103,0.32],[115,0.3]],"pectoralis_major":[[1,0.25],[52,0.73],[60,0.85],[103,0.37],[115,0.25]],"anterior_deltoid":[[1,0.2],[52,0.52],[60,0.6],[103,0.28],[115,0.2]],"triceps_brachii":[[1,0.25],[52,0.65],[60,0.75],[103,0.35],[115,0.25]]},
  bounds: {"min":[-0.55,-0.0018,-0.0279],"max":[0.55,1.3182,1.717]},
  clip: {"glbBytes":74292,"transferBytes":9412,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "incline-push-up-equipment.glb",
  equipment: {"glbBytes":10296,"transferBytes":2236,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.181,"p95Mm":0.117,"rmsMm":0.053,"normalAreaRmsDeg":0.005,"normalP99Deg":0.015,"sourceSamples":115,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
