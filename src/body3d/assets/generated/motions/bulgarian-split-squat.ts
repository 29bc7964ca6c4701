// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a split squat whose effort curves exist for the .L side alone, so a lookup of a .R name
 * or of a plain muscle name finds nothing here. The quadriceps climb from 0.25 on frame 1 to 0.9
 * on frame 61, the "Bottom" phase, and are back at 0.25 on frame 121. The drive upward starts on
 * frame 67 without a key. Unlike the bodyweight squat, it names an equipment file made for this
 * exercise.
 */
export default {
  key: "bulgarianSplitSquat",
  exercise: "bulgarian-split-squat",
  motionSourceSha256: "c0486bae0e77389d198762a658b228bf31e27ade387fd61f1f981dc4ad984841",
  clipSha256: "65b56cf90adf59e1237050138ed0f0c89db1e6f9024fe06afbcb6fffce61464a",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Split stance"},{"frame":13,"label":"Lower the back knee"},{"frame":61,"label":"Bottom"},{"frame":67,"label":"Drive through the front foot"},{"frame":109,"label":"Split stance"}],
  curves: {"quadriceps_femoris.L":[[1,0.25],[13,0.43],[61,0.9],[109,0.37],[121,0.25]],"hamstrings.L":[[1,0.15],[13,0.22],[61,0.4],[109,0.2],[121,0.15]],"gluteus_maximus.L":[[1,0.2],[13,0.38],[61,0.85],[109,0.32],[121,0.2]]},
  bounds: {"min":[-0.5,0,-0.92],"max":[0.5,1.6794,0.5452]},
  clip: {"glbBytes":73916,"transferBytes":10219,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "bulgarian-split-squat-equipment.glb",
  equipment: {"glbBytes":22200,"transferBytes":3817,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.213,"p95Mm":0.136,"rmsMm":0.071,"normalAreaRmsDeg":0.007,"normalP99Deg":0.02,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
