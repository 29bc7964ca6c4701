// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the hollow hold, 205 frames of which 96 lie between the start of the hold at 55 and
 * the start of lowering at 151. The curves peak at 55, with rectus abdominis at 0.85 and oblique
 * at 0.6, and have no key at 151; their next one is at 193. A reader of the curves therefore
 * cannot find the end of the hold there and must take it from the phases. The equipment file is
 * the shared 140-byte one.
 */
export default {
  key: "hollowHold",
  exercise: "hollow-hold",
  motionSourceSha256: "e20c2abceb63e236f20e744a07dad198ef15eb8943aba1a2164c04b6b5402d9d",
  clipSha256: "aa103b890adbdd80c2c229a239224593c4d112f287bace6b776f96092c9ff369",
  frame_range: [1,205],
  phases: [{"frame":1,"label":"Lie long"},{"frame":13,"label":"Lift shoulders and legs"},{"frame":55,"label":"Hold, lower back down"},{"frame":151,"label":"Lower with control"},{"frame":193,"label":"Lie long"}],
  curves: {"rectus_abdominis":[[1,0.1],[13,0.3],[55,0.85],[193,0.24],[205,0.1]],"external_oblique":[[1,0.1],[13,0.24],[55,0.6],[193,0.19],[205,0.1]]},
  bounds: {"min":[-0.3034,-0.0021,-1.3175],"max":[0.3034,0.6877,1.0496]},
  clip: {"glbBytes":92244,"transferBytes":6510,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.259,"p95Mm":0.122,"rmsMm":0.061,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":205,"independentSamples":20},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
