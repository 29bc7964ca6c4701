// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "mountainClimbers",
  exercise: "mountain-climbers",
  motionSourceSha256: "05ffd306ccbb25caa20678d0a0b9814bd4f8ec317b56ea19a9bc7ad9b93a06cf",
  clipSha256: "721d9fda52e8cf1bc37a7e15b3395e8d4cdb345d7104eccf82664e165da6b248",
  frame_range: [1,190],
  phases: [{"frame":1,"label":"High plank"},{"frame":10,"label":"Left knee to the chest"},{"frame":48,"label":"Left foot back"},{"frame":88,"label":"High plank"},{"frame":102,"label":"Right knee to the chest"},{"frame":140,"label":"Right foot back"},{"frame":180,"label":"High plank"}],
  curves: {"rectus_abdominis":[[1,0.35],[10,0.49],[48,0.8],[88,0.44],[102,0.49],[140,0.8],[180,0.44],[190,0.35]],"pectoralis_major":[[1,0.2],[10,0.23],[48,0.3],[88,0.22],[102,0.23],[140,0.3],[180,0.22],[190,0.2]],"anterior_deltoid":[[1,0.3],[10,0.35],[48,0.45],[88,0.33],[102,0.35],[140,0.45],[180,0.33],[190,0.3]],"triceps_brachii":[[1,0.25],[10,0.28],[48,0.35],[88,0.27],[102,0.28],[140,0.35],[180,0.27],[190,0.25]]},
  bounds: {"min":[-0.3129,-0.0019,0.0176],"max":[0.3129,0.8271,1.7331]},
  clip: {"glbBytes":120732,"transferBytes":10622,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.424,"p95Mm":0.114,"rmsMm":0.059,"normalAreaRmsDeg":0.006,"normalP99Deg":0.016,"sourceSamples":190,"independentSamples":19},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
