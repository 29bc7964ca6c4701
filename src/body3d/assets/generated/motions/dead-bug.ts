// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a dead bug that reaches with the left leg first and then the right. The second half is
 * the first shifted by 117 frames: the low points are on 52 and 169, and the returns start on 62
 * and 179. The two trunk curves have no side suffix, so both reaches show the same peak, 0.75 for
 * rectus_abdominis and 0.5 for external_oblique. Phase labels repeat, which means a phase is
 * identified by its frame and not by its label.
 */
export default {
  key: "deadBug",
  exercise: "dead-bug",
  motionSourceSha256: "46005b569b35e8bfac1a72e0d7a5e3e37b53808ec89d8be812b7aa52bf53eac9",
  clipSha256: "facf053e7811bc5f26995d686c7ba58be106297ae682405d0ddcffa0d243ac7c",
  frame_range: [1,235],
  phases: [{"frame":1,"label":"Reach the left leg away"},{"frame":52,"label":"Long and low"},{"frame":62,"label":"Return"},{"frame":110,"label":"Tabletop"},{"frame":118,"label":"Reach the right leg away"},{"frame":169,"label":"Long and low"},{"frame":179,"label":"Return"},{"frame":227,"label":"Tabletop"}],
  curves: {"rectus_abdominis":[[1,0.2],[52,0.75],[62,0.7],[110,0.26],[118,0.2],[169,0.75],[179,0.7],[227,0.26],[235,0.2]],"external_oblique":[[1,0.15],[52,0.5],[62,0.47],[110,0.19],[118,0.15],[169,0.5],[179,0.47],[227,0.19],[235,0.15]]},
  bounds: {"min":[-0.2757,-0.0021,-1.301],"max":[0.2757,0.9141,0.9682]},
  clip: {"glbBytes":105572,"transferBytes":9447,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.349,"p95Mm":0.102,"rmsMm":0.054,"normalAreaRmsDeg":0.005,"normalP99Deg":0.013,"sourceSamples":235,"independentSamples":23},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
