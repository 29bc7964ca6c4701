// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Lays out a burpee as ten phases that run from standing through plank, push-up and jump to the
 * landing. Each of the nine curves has a key on all ten phase frames plus one on frame 190, which
 * brings it back to its starting value. The peaks pass from muscle to muscle: pectoralis_major
 * reaches 0.85 on frame 80 for the push-up, quadriceps_femoris 0.9 on frame 121 for the drive, and
 * gastrocnemius 1 on frame 141 for the jump. A phase lasts until the next one starts, so the
 * landing runs from 149 to the end of the range. Moving a phase means moving the keys on that
 * frame in every curve.
 */
export default {
  key: "burpeePushUp",
  exercise: "burpee-push-up",
  motionSourceSha256: "66e00e9617e579906971e6eb4829e75fb8b8c69ba92145179e1fd3cc0924c969",
  clipSha256: "4e08ab19c25438814597fa478cd6523f946290a6192cbe1e91efdc6ac9a89603",
  frame_range: [1,190],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":8,"label":"Squat, hands to the floor"},{"frame":38,"label":"Jump the feet back"},{"frame":54,"label":"Plank"},{"frame":58,"label":"Lower the chest"},{"frame":80,"label":"Push up"},{"frame":103,"label":"Jump the feet in"},{"frame":121,"label":"Drive up"},{"frame":141,"label":"Jump"},{"frame":149,"label":"Land softly"}],
  curves: {"rectus_abdominis":[[1,0.1],[8,0.1],[38,0.4],[54,0.6],[58,0.6],[80,0.6],[103,0.7],[121,0.3],[141,0.25],[149,0.25],[190,0.1]],"external_oblique":[[1,0.1],[8,0.1],[38,0.3],[54,0.4],[58,0.4],[80,0.4],[103,0.5],[121,0.25],[141,0.2],[149,0.2],[190,0.1]],"pectoralis_major":[[1,0],[8,0],[38,0.25],[54,0.3],[58,0.35],[80,0.85],[103,0.35],[121,0.1],[141,0],[149,0],[190,0]],"anterior_deltoid":[[1,0],[8,0.05],[38,0.4],[54,0.4],[58,0.4],[80,0.65],[103,0.45],[121,0.2],[141,0.4],[149,0.2],[190,0]],"triceps_brachii":[[1,0],[8,0],[38,0.3],[54,0.3],[58,0.35],[80,0.75],[103,0.4],[121,0.1],[141,0.1],[149,0],[190,0]],"quadriceps_femoris":[[1,0.1],[8,0.2],[38,0.55],[54,0.25],[58,0.25],[80,0.25],[103,0.3],[121,0.9],[141,0.6],[149,0.7],[190,0.1]],"hamstrings":[[1,0.05],[8,0.1],[38,0.3],[54,0.1],[58,0.1],[80,0.1],[103,0.2],[121,0.5],[141,0.4],[149,0.3],[190,0.05]],"gluteus_maximus":[[1,0.1],[8,0.15],[38,0.5],[54,0.25],[58,0.25],[80,0.25],[103,0.25],[121,0.85],[141,0.6],[149,0.55],[190,0.1]],"gastrocnemius":[[1,0.1],[8,0.1],[38,0.4],[54,0.2],[58,0.15],[80,0.15],[103,0.4],[121,0.4],[141,1],[149,0.7],[190,0.1]]},
  bounds: {"min":[-0.3945,-0.0021,0.0186],"max":[0.3945,2.403,1.8802]},
  clip: {"glbBytes":211016,"transferBytes":19580,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":3.297,"p95Mm":0.272,"rmsMm":0.235,"normalAreaRmsDeg":0.019,"normalP99Deg":0.092,"sourceSamples":190,"independentSamples":19},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
