// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Summarises a push-up of 85 frames that starts lowering at frame 1, with no opening hold. The
 * curves peak at 46, where the push away begins, and not at 40, where the chest is first low:
 * pectoralis_major is 0.73 at 40 and 0.85 at 46. By 85 the levels are back at their starting
 * values, which lets a repeat join without a step. The comparison figures rest on 85 source
 * samples, one per frame, and 8 independent ones.
 */
export default {
  key: "pushUp",
  exercise: "push-up",
  motionSourceSha256: "e5b19793f414387c3b4b5db3fa15406bc6fd4a9df63d07ab92bc86e915e889f1",
  clipSha256: "fd44fcd7aededc63070e2a54ed9c93b583e6a3a3affe1f3a759a88294597bda3",
  frame_range: [1,85],
  phases: [{"frame":1,"label":"Lower as one piece"},{"frame":40,"label":"Chest low"},{"frame":46,"label":"Push away"},{"frame":76,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.3],[40,0.38],[46,0.4],[76,0.32],[85,0.3]],"pectoralis_major":[[1,0.25],[40,0.73],[46,0.85],[76,0.37],[85,0.25]],"anterior_deltoid":[[1,0.2],[40,0.52],[46,0.6],[76,0.28],[85,0.2]],"triceps_brachii":[[1,0.25],[40,0.65],[46,0.75],[76,0.35],[85,0.25]]},
  bounds: {"min":[-0.3944,-0.0019,0.0186],"max":[0.3944,0.8174,1.8802]},
  clip: {"glbBytes":61812,"transferBytes":8045,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.386,"p95Mm":0.107,"rmsMm":0.066,"normalAreaRmsDeg":0.011,"normalP99Deg":0.016,"sourceSamples":85,"independentSamples":8},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
