// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a slow squeeze of the shoulder blades in three phases: 51 frames to draw them
 * together, 45 to hold and the rest, from 97 to 151, to release. The middle_trapezius curve is 0
 * at both ends and has no key between, so the phases alone carry the progress of the movement. The
 * view defaults to the back with the focus on the upper body, where the shoulder blades can be
 * seen.
 */
export default {
  key: "shoulderBladeSqueeze",
  exercise: "shoulder-blade-squeeze",
  motionSourceSha256: "5ad8579733973cd05e63d0ba6f642ac08205a6d44c9a4a663284aa2db8bf8da4",
  clipSha256: "82994df534935ed37923ad3a074433c829ea31073c85cb742708e87e00310601",
  frame_range: [1,151],
  phases: [{"frame":1,"label":"Draw the shoulder blades together"},{"frame":52,"label":"Hold"},{"frame":97,"label":"Release"}],
  curves: {"middle_trapezius":[[1,0],[151,0]]},
  bounds: {"min":[-0.4591,0.0002,-0.1048],"max":[0.4591,1.8045,0.5623]},
  clip: {"glbBytes":55976,"transferBytes":6064,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.14,"p95Mm":0.066,"rmsMm":0.037,"normalAreaRmsDeg":0.004,"normalP99Deg":0.014,"sourceSamples":151,"independentSamples":15},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
  defaultView: "back",
  defaultFocus: "upper-body",
} satisfies MotionRecord
