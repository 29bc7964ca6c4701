// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a triceps pushdown in which one muscle works through the movement while two others
 * hold steady. rectus_abdominis and anterior_deltoid need just two equal keys, on frames 1 and
 * 121, to stay at 0.25 and 0.2. triceps_brachii carries five keys and peaks at 0.85 on frame 49,
 * as the arms become straight. Curves thus differ in length, and a reader must go by the frame in
 * each pair, not by its position.
 */
export default {
  key: "cableTricepsPushdown",
  exercise: "cable-triceps-pushdown",
  motionSourceSha256: "c42e515cc321b90ac8fc78e0c4ae23ca66aa579d99351a552b7a6c72ca98f358",
  clipSha256: "eb311d36e4761d5e4db70ff60dff3a58aa98b558053e4f026d110668ad2b2e09",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Elbows at the sides"},{"frame":13,"label":"Press the bar down"},{"frame":49,"label":"Arms straight"},{"frame":55,"label":"Let the bar rise"},{"frame":109,"label":"Elbows at the sides"}],
  curves: {"rectus_abdominis":[[1,0.25],[121,0.25]],"anterior_deltoid":[[1,0.2],[121,0.2]],"triceps_brachii":[[1,0.2],[13,0.38],[49,0.85],[109,0.32],[121,0.2]]},
  bounds: {"min":[-0.3302,0,-0.1224],"max":[0.3302,2.175,1.22]},
  clip: {"glbBytes":77704,"transferBytes":8995,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "cable-triceps-pushdown-equipment.glb",
  equipment: {"glbBytes":28056,"transferBytes":3298,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.415,"p95Mm":0.118,"rmsMm":0.072,"normalAreaRmsDeg":0.008,"normalP99Deg":0.022,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
