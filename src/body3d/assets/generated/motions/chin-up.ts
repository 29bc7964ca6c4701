// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Gives the data of one chin-up, from the long hang up to the bar and down again. latissimus_dorsi
 * and biceps_brachii carry identical keys: 0.2 on frame 1, 0.42 on 10, 1 on 61, 0.34 on 136 and
 * 0.2 on 148. The lowering phase starts on frame 73, between two keys, so effort there has to be
 * derived from the keys on 61 and 136.
 */
export default {
  key: "chinUp",
  exercise: "chin-up",
  motionSourceSha256: "f956a190b4a1926f77170158078d6c8173f0fe4acb8c03366d2093b72c84b15d",
  clipSha256: "9020a307da099cfe2478b9d6a786616579ca122ad498e37c1d9e01ba53c30f5c",
  frame_range: [1,148],
  phases: [{"frame":1,"label":"Long hang"},{"frame":10,"label":"Pull the elbows down"},{"frame":61,"label":"Chin over the bar"},{"frame":73,"label":"Lower with control"},{"frame":136,"label":"Long hang"}],
  curves: {"latissimus_dorsi":[[1,0.2],[10,0.42],[61,1],[136,0.34],[148,0.2]],"biceps_brachii":[[1,0.2],[10,0.42],[61,1],[136,0.34],[148,0.2]]},
  bounds: {"min":[-0.6,0,-0.65],"max":[0.6,2.5757,0.5387]},
  clip: {"glbBytes":78372,"transferBytes":10100,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "chin-up-equipment.glb",
  equipment: {"glbBytes":8920,"transferBytes":1503,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.381,"p95Mm":0.114,"rmsMm":0.058,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":148,"independentSamples":15},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
