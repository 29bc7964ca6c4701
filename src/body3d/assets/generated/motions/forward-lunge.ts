// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes a forward lunge that steps twice in one 163-frame clip, once for each leg. The second
 * step repeats the first 81 frames later: 5, 38 and 80 become 86, 119 and 161. Curves ending in .L
 * and .R swap values between the steps, so quadriceps read 0.85 left and 0.5 right at 38, then 0.5
 * left and 0.85 right at 119. A change to one side's key needs the same change to the other side's
 * key 81 frames away, or the steps stop mirroring. Abdominal curves carry no side and peak equally
 * at 0.3 in both steps.
 */
export default {
  key: "forwardLunge",
  exercise: "forward-lunge",
  motionSourceSha256: "feaf02192219c8da315dc288d21697b19d58d9ac635446bf76ed0a1790b6c9ad",
  clipSha256: "4739af56df06b583133d008ef34929f7ff19f396d94c98c7e209e4e521163ca5",
  frame_range: [1,163],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":5,"label":"Step forwards"},{"frame":38,"label":"Drive through the front foot"},{"frame":80,"label":"Stand tall"},{"frame":86,"label":"Step forwards"},{"frame":119,"label":"Drive through the front foot"},{"frame":161,"label":"Stand tall"}],
  curves: {"rectus_abdominis":[[1,0.15],[5,0.17],[38,0.3],[80,0.16],[86,0.17],[119,0.3],[161,0.16],[163,0.15]],"external_oblique":[[1,0.15],[5,0.17],[38,0.3],[80,0.16],[86,0.17],[119,0.3],[161,0.16],[163,0.15]],"quadriceps_femoris.L":[[1,0.15],[5,0.26],[38,0.85],[80,0.22],[86,0.16],[119,0.5],[161,0.14],[163,0.15]],"quadriceps_femoris.R":[[1,0.1],[5,0.16],[38,0.5],[80,0.14],[86,0.26],[119,0.85],[161,0.22],[163,0.1]],"hamstrings.L":[[1,0.1],[5,0.15],[38,0.45],[80,0.14],[86,0.12],[119,0.25],[161,0.12],[163,0.1]],"hamstrings.R":[[1,0.1],[5,0.12],[38,0.25],[80,0.12],[86,0.15],[119,0.45],[161,0.14],[163,0.1]],"gluteus_maximus.L":[[1,0.15],[5,0.25],[38,0.8],[80,0.22],[86,0.13],[119,0.3],[161,0.12],[163,0.15]],"gluteus_maximus.R":[[1,0.1],[5,0.13],[38,0.3],[80,0.12],[86,0.25],[119,0.8],[161,0.22],[163,0.1]],"gastrocnemius.L":[[1,0.1],[5,0.13],[38,0.3],[80,0.12],[86,0.15],[119,0.4],[161,0.13],[163,0.1]],"gastrocnemius.R":[[1,0.1],[5,0.15],[38,0.4],[80,0.13],[86,0.13],[119,0.3],[161,0.12],[163,0.1]]},
  bounds: {"min":[-0.366,-0.0019,-0.0644],"max":[0.366,1.7985,1.2101]},
  clip: {"glbBytes":94292,"transferBytes":10443,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.834,"p95Mm":0.291,"rmsMm":0.15,"normalAreaRmsDeg":0.011,"normalP99Deg":0.042,"sourceSamples":163,"independentSamples":16},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
