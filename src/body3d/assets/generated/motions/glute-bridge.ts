// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the glute bridge over frames 1 to 144, counted inclusively and so equal to the 144
 * source samples. Gluteus maximus dominates, going from 0.15 to 0.85 when the hips are high at
 * frame 58, with hamstrings at 0.45 and abdominals at 0.3. Lowering starts at 79, where the curves
 * have no key; the next one is at 133. The equipment entry points to the same 140-byte GLB used
 * for other exercises done without equipment.
 */
export default {
  key: "gluteBridge",
  exercise: "glute-bridge",
  motionSourceSha256: "74da8b2019d0eb06179f4aa6f1a24c776af630084f1483a0595cc2edad34a235",
  clipSha256: "a74c8fc0ce5713a730af5572397c5630f7bfcbcf16ad44dea463a8fa8b10f4e7",
  frame_range: [1,144],
  phases: [{"frame":1,"label":"Lie back"},{"frame":13,"label":"Drive through the heels"},{"frame":58,"label":"Hips high"},{"frame":79,"label":"Lower with control"},{"frame":133,"label":"Lie back"}],
  curves: {"rectus_abdominis":[[1,0.1],[13,0.15],[58,0.3],[133,0.14],[144,0.1]],"hamstrings":[[1,0.1],[13,0.19],[58,0.45],[133,0.16],[144,0.1]],"gluteus_maximus":[[1,0.15],[13,0.34],[58,0.85],[133,0.28],[144,0.15]]},
  bounds: {"min":[-0.4327,-0.0021,-0.8464],"max":[0.4327,0.5583,0.6752]},
  clip: {"glbBytes":95480,"transferBytes":9450,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.273,"p95Mm":0.104,"rmsMm":0.049,"normalAreaRmsDeg":0.006,"normalP99Deg":0.016,"sourceSamples":144,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
