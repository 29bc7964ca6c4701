// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records the hanging knee raise, a 109-frame movement with its peak at frame 45. Its two
 * abdominal curves are identical to those of the hanging leg raise, at 0.75 and 0.55 when the
 * knees are high, so the levels do not tell the two apart. The clip's bounds do: z ends at 0.6362
 * here and at 0.9579 with straight legs. The equipment file is the pull-up one, which the front
 * levers name too.
 */
export default {
  key: "hangingKneeRaise",
  exercise: "hanging-knee-raise",
  motionSourceSha256: "664559df4de4418e7d790cca48c9610c32def8ab90594bc96edfb271e6acc44d",
  clipSha256: "6baf77e824bca6a46aac357ff1b649902a917c73d80d47151decc189f9885250",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Active hang"},{"frame":9,"label":"Lift the knees"},{"frame":45,"label":"Knees high"},{"frame":53,"label":"Lower without swinging"},{"frame":101,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"external_oblique":[[1,0.15],[9,0.26],[45,0.55],[101,0.22],[109,0.15]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.3822,0.6362]},
  clip: {"glbBytes":68228,"transferBytes":7852,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.388,"p95Mm":0.127,"rmsMm":0.062,"normalAreaRmsDeg":0.005,"normalP99Deg":0.014,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
