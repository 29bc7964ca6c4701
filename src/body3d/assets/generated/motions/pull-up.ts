// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Covers a full pull-up from long hang to chin over the bar and back, ending in a short settling
 * phase. Curve keys fall on every phase start, plus the final frame 142. Lowering begins with the
 * levels still high: at 70 latissimus_dorsi is 0.88, about 90% of its rise from 0.2 to the 0.95
 * peak at 58. The key is written "pullup" in lower case, so a lookup with "pullUp" would not
 * match. The equipment file is the one the scapular pull-up also names, so replacing it affects
 * both records.
 */
export default {
  key: "pullup",
  exercise: "pull-up",
  motionSourceSha256: "840fdce8cac6b38d149d4491761d03cd9238ecbabb84e69b0ffb1c32883176b5",
  clipSha256: "889aa258862139fd532ae4e796bfa2e4d936f9694483e6cdd5ece01e18333dd2",
  frame_range: [1,142],
  phases: [{"frame":1,"label":"Long hang"},{"frame":10,"label":"Set the shoulders and pull"},{"frame":58,"label":"Chin over the bar"},{"frame":70,"label":"Lower with control"},{"frame":130,"label":"Arms long"},{"frame":136,"label":"Settle"}],
  curves: {"rectus_abdominis":[[1,0.15],[10,0.21],[58,0.35],[70,0.33],[130,0.2],[136,0.16],[142,0.15]],"external_oblique":[[1,0.15],[10,0.2],[58,0.3],[70,0.29],[130,0.19],[136,0.16],[142,0.15]],"latissimus_dorsi":[[1,0.2],[10,0.43],[58,0.95],[70,0.88],[130,0.39],[136,0.24],[142,0.2]],"biceps_brachii":[[1,0.15],[10,0.33],[58,0.75],[70,0.69],[130,0.3],[136,0.18],[142,0.15]],"posterior_deltoid":[[1,0.1],[10,0.24],[58,0.55],[70,0.51],[130,0.21],[136,0.12],[142,0.1]],"middle_trapezius":[[1,0.1],[10,0.27],[58,0.65],[70,0.6],[130,0.24],[136,0.13],[142,0.1]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.5757,0.5561]},
  clip: {"glbBytes":76264,"transferBytes":9707,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.258,"p95Mm":0.116,"rmsMm":0.057,"normalAreaRmsDeg":0.005,"normalP99Deg":0.016,"sourceSamples":142,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
