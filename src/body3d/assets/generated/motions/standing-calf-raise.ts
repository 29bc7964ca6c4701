// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records one motion of 109 frames for the 3D viewer, as plain data that `satisfies` checks
 * against `MotionRecord`. Its single curve climbs from 0.2 at frame 1 to 0.75 at frame 45, where
 * the heels are high, and is back at 0.2 by frame 109, so the end meets the start. Hash and byte
 * counts describe one exact clip file and hold only together with it.
 */
export default {
  key: "standingCalfRaise",
  exercise: "standing-calf-raise",
  motionSourceSha256: "3ca38247ad3197e3ca714a210b9d522e3f73e9186097f43896519c9b0ddef9f4",
  clipSha256: "20c8df7cf79df9459a731f002268ca4fc9f3877189d167fb7d91eaf72019c6af",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":9,"label":"Rise onto the toes"},{"frame":45,"label":"Heels high"},{"frame":53,"label":"Lower with control"},{"frame":101,"label":"Stand tall"}],
  curves: {"gastrocnemius":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]]},
  bounds: {"min":[-0.3032,-0.001,-0.0693],"max":[0.3032,1.8649,0.2922]},
  clip: {"glbBytes":43704,"transferBytes":4811,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.18,"p95Mm":0.089,"rmsMm":0.038,"normalAreaRmsDeg":0.004,"normalP99Deg":0.011,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
