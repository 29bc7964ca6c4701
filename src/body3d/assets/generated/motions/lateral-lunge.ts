// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a lunge to the left followed by its mirror image to the right, in one clip of 187
 * frames. The second half repeats the first 93 frames later, so 5, 46 and 94 become 98, 139 and
 * 187. Curves ending in .L and .R swap their values between the halves: quadriceps_femoris.L
 * reaches 0.85 at 46, and quadriceps_femoris.R reaches 0.85 at 139. The adductors peak higher on
 * the opposite leg, with 0.65 on the right against 0.5 on the left at 46. The two trunk curves
 * carry no side suffix and simply repeat, so a change to one half has to be mirrored in the other.
 */
export default {
  key: "lateralLunge",
  exercise: "lateral-lunge",
  motionSourceSha256: "0c19b1ede16a3920a967966f9325e0a80ba30a4667d7b79c11f9c3aa0cdba718",
  clipSha256: "953ea8892275a63cb6a4792c2dbd1c007955d00a1e84c75694d900baeaa0b856",
  frame_range: [1,187],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":5,"label":"Step to the left"},{"frame":46,"label":"Push back to the centre"},{"frame":94,"label":"Stand tall"},{"frame":98,"label":"Step to the right"},{"frame":139,"label":"Push back to the centre"}],
  curves: {"rectus_abdominis":[[1,0.15],[5,0.17],[46,0.3],[94,0.15],[98,0.17],[139,0.3],[187,0.15]],"external_oblique":[[1,0.15],[5,0.17],[46,0.3],[94,0.15],[98,0.17],[139,0.3],[187,0.15]],"quadriceps_femoris.L":[[1,0.15],[5,0.26],[46,0.85],[94,0.1],[98,0.12],[139,0.25],[187,0.15]],"quadriceps_femoris.R":[[1,0.1],[5,0.12],[46,0.25],[94,0.15],[98,0.26],[139,0.85],[187,0.1]],"hamstrings.L":[[1,0.1],[5,0.15],[46,0.4],[94,0.1],[98,0.13],[139,0.3],[187,0.1]],"hamstrings.R":[[1,0.1],[5,0.13],[46,0.3],[94,0.1],[98,0.15],[139,0.4],[187,0.1]],"gluteus_maximus.L":[[1,0.15],[5,0.25],[46,0.8],[94,0.1],[98,0.12],[139,0.2],[187,0.15]],"gluteus_maximus.R":[[1,0.1],[5,0.12],[46,0.2],[94,0.15],[98,0.25],[139,0.8],[187,0.1]],"adductors.L":[[1,0.1],[5,0.16],[46,0.5],[94,0.1],[98,0.18],[139,0.65],[187,0.1]],"adductors.R":[[1,0.1],[5,0.18],[46,0.65],[94,0.1],[98,0.16],[139,0.5],[187,0.1]]},
  bounds: {"min":[-0.8894,-0.0009,-0.2784],"max":[0.8894,1.7994,0.9117]},
  clip: {"glbBytes":98036,"transferBytes":12181,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":3.255,"p95Mm":0.245,"rmsMm":0.151,"normalAreaRmsDeg":0.017,"normalP99Deg":0.052,"sourceSamples":187,"independentSamples":19},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
