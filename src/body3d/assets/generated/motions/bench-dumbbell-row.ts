// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The suffix `.R` limits a curve to one side: latissimus, biceps and posterior deltoid have only a
 * right curve, while the middle trapezius and the held trunk, hip and leg muscles have none. The
 * part before the suffix must still be a region id. The right latissimus rises from 0.2 to 0.85 at
 * frame 61, 2 seconds in, and falls through 0.32 at 109 to 0.2 at 121. Renaming the key without
 * its suffix would drop the restriction to that side.
 */
export default {
  key: "benchDumbbellRow",
  exercise: "bench-dumbbell-row",
  motionSourceSha256: "c149813d4fa3659cb42c76c3a309ffa8928b092a9f32f7fb29db8cc9eaa73297",
  clipSha256: "d81f8847998ce9c7ccb6b392f930fa17f4daa005f8775d5f0f303f1b0e7cae82",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Arms long"},{"frame":13,"label":"Pull the elbows back"},{"frame":61,"label":"Squeeze the shoulder blades"},{"frame":67,"label":"Return with control"},{"frame":109,"label":"Arms long"}],
  curves: {"rectus_abdominis":[[1,0.25],[121,0.25]],"external_oblique":[[1,0.25],[121,0.25]],"hamstrings":[[1,0.35],[121,0.35]],"gluteus_maximus":[[1,0.3],[121,0.3]],"middle_trapezius":[[1,0.15],[13,0.33],[61,0.8],[109,0.27],[121,0.15]],"latissimus_dorsi.R":[[1,0.2],[13,0.38],[61,0.85],[109,0.32],[121,0.2]],"biceps_brachii.R":[[1,0.15],[13,0.26],[61,0.55],[109,0.22],[121,0.15]],"posterior_deltoid.R":[[1,0.15],[13,0.3],[61,0.7],[109,0.25],[121,0.15]]},
  bounds: {"min":[-0.3652,0,-0.4636],"max":[0.285,1.2622,0.83]},
  clip: {"glbBytes":43856,"transferBytes":8265,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "bench-dumbbell-row-equipment.glb",
  equipment: {"glbBytes":22024,"transferBytes":3809,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.311,"p95Mm":0.059,"rmsMm":0.037,"normalAreaRmsDeg":0.005,"normalP99Deg":0.015,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
