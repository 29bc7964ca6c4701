// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Joins two backward lunges in one clip, the first loading the left front leg and the second the
 * right. Phases from frame 5 on return 81 frames later, so 5, 38 and 80 become 86, 119 and 161.
 * The side-suffixed curves trade values at those frames: quadriceps_femoris is 0.85 left and 0.5
 * right at 38, then 0.5 left and 0.85 right at 119. The gastrocnemius runs the other way, with 0.4
 * on the rear leg against 0.3 on the front one. The last phase is very short, 161 to 163, and
 * brings the levels back to those of frame 1.
 */
export default {
  key: "reverseLunge",
  exercise: "reverse-lunge",
  motionSourceSha256: "66b8524c477b4b1eeb7e6bb7ffd41bab5a94ca4a218a52a45800a3a65bf92c97",
  clipSha256: "ace060f04ae7f9c22566bcdf37fbe5ed4366cf53125d9f41805b3f55d7ac22b6",
  frame_range: [1,163],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":5,"label":"Step back"},{"frame":38,"label":"Drive through the front foot"},{"frame":80,"label":"Stand tall"},{"frame":86,"label":"Step back"},{"frame":119,"label":"Drive through the front foot"},{"frame":161,"label":"Stand tall"}],
  curves: {"rectus_abdominis":[[1,0.15],[5,0.17],[38,0.3],[80,0.16],[86,0.17],[119,0.3],[161,0.16],[163,0.15]],"external_oblique":[[1,0.15],[5,0.17],[38,0.3],[80,0.16],[86,0.17],[119,0.3],[161,0.16],[163,0.15]],"quadriceps_femoris.L":[[1,0.15],[5,0.26],[38,0.85],[80,0.22],[86,0.16],[119,0.5],[161,0.14],[163,0.15]],"quadriceps_femoris.R":[[1,0.1],[5,0.16],[38,0.5],[80,0.14],[86,0.26],[119,0.85],[161,0.22],[163,0.1]],"hamstrings.L":[[1,0.1],[5,0.15],[38,0.45],[80,0.14],[86,0.12],[119,0.25],[161,0.12],[163,0.1]],"hamstrings.R":[[1,0.1],[5,0.12],[38,0.25],[80,0.12],[86,0.15],[119,0.45],[161,0.14],[163,0.1]],"gluteus_maximus.L":[[1,0.15],[5,0.25],[38,0.8],[80,0.22],[86,0.13],[119,0.3],[161,0.12],[163,0.15]],"gluteus_maximus.R":[[1,0.1],[5,0.13],[38,0.3],[80,0.12],[86,0.25],[119,0.8],[161,0.22],[163,0.1]],"gastrocnemius.L":[[1,0.1],[5,0.13],[38,0.3],[80,0.12],[86,0.15],[119,0.4],[161,0.13],[163,0.1]],"gastrocnemius.R":[[1,0.1],[5,0.15],[38,0.4],[80,0.13],[86,0.13],[119,0.3],[161,0.12],[163,0.1]]},
  bounds: {"min":[-0.372,-0.0023,-0.9497],"max":[0.372,1.7987,0.5048]},
  clip: {"glbBytes":97020,"transferBytes":10633,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.765,"p95Mm":0.238,"rmsMm":0.132,"normalAreaRmsDeg":0.011,"normalP99Deg":0.043,"sourceSamples":163,"independentSamples":16},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
