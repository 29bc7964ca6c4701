// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Maps a complete ring muscle-up, from false-grip hang to support above the rings and back down,
 * onto 220 frames. Effort passes from pulling to pressing muscles: latissimus_dorsi peaks at 0.95
 * at frame 55, while pectoralis_major and triceps_brachii peak at 0.9 at 85. The descent reverses
 * that order, with pectoralis_major at 0.8 at 158 before latissimus_dorsi reaches 0.8 again at
 * 182. These curves have a key at every phase start, so a moved phase needs its key moved too. The
 * gluteus_maximus curve differs, holding 0.18 with two keys. Opening and closing levels agree, so
 * the cycle can repeat evenly.
 */
export default {
  key: "ringMuscleUpFalseGrip",
  exercise: "ring-muscle-up-false-grip",
  motionSourceSha256: "a52be692d52444a78c5bf791fab2bbe674fb35fa6c7dd71e78cb06b994df37d4",
  clipSha256: "7fb93cae2af3bc0da542593aff1af50e1e55621b73dce75d6f084489d6e7dfdf",
  frame_range: [1,220],
  phases: [{"frame":1,"label":"False-grip hang"},{"frame":13,"label":"Pull the rings to the chest"},{"frame":55,"label":"Lean through the rings"},{"frame":85,"label":"Press out"},{"frame":115,"label":"Support"},{"frame":130,"label":"Lower into the dip"},{"frame":158,"label":"Lean back through the rings"},{"frame":182,"label":"Lower to the hang"},{"frame":212,"label":"False-grip hang"}],
  curves: {"rectus_abdominis":[[1,0.25],[13,0.32],[55,0.56],[85,0.6],[115,0.39],[130,0.39],[158,0.53],[182,0.5],[212,0.28],[220,0.25]],"external_oblique":[[1,0.2],[13,0.25],[55,0.43],[85,0.45],[115,0.3],[130,0.3],[158,0.4],[182,0.38],[212,0.23],[220,0.2]],"latissimus_dorsi":[[1,0.25],[13,0.5],[55,0.95],[85,0.5],[115,0.3],[130,0.3],[158,0.5],[182,0.8],[212,0.35],[220,0.25]],"biceps_brachii":[[1,0.25],[13,0.45],[55,0.85],[85,0.3],[115,0.15],[130,0.15],[158,0.3],[182,0.7],[212,0.3],[220,0.25]],"pectoralis_major":[[1,0.1],[13,0.1],[55,0.4],[85,0.9],[115,0.45],[130,0.45],[158,0.8],[182,0.35],[212,0.1],[220,0.1]],"anterior_deltoid":[[1,0.05],[13,0.05],[55,0.25],[85,0.8],[115,0.4],[130,0.4],[158,0.7],[182,0.2],[212,0.05],[220,0.05]],"triceps_brachii":[[1,0.05],[13,0.1],[55,0.35],[85,0.9],[115,0.55],[130,0.5],[158,0.75],[182,0.25],[212,0.05],[220,0.05]],"gluteus_maximus":[[1,0.18],[220,0.18]],"posterior_deltoid":[[1,0.1],[13,0.25],[55,0.7],[85,0.35],[115,0.15],[130,0.15],[158,0.3],[182,0.55],[212,0.15],[220,0.1]],"middle_trapezius":[[1,0.15],[13,0.3],[55,0.7],[85,0.35],[115,0.25],[130,0.25],[158,0.3],[182,0.55],[212,0.2],[220,0.15]]},
  bounds: {"min":[-0.6,0.1986,-0.5252],"max":[0.6,3.735,1.0345]},
  clip: {"glbBytes":129540,"transferBytes":18756,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "ring-muscle-up-false-grip-equipment.glb",
  equipment: {"glbBytes":32996,"transferBytes":6956,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":2.37,"p95Mm":0.18,"rmsMm":0.133,"normalAreaRmsDeg":0.01,"normalP99Deg":0.045,"sourceSamples":220,"independentSamples":22},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
