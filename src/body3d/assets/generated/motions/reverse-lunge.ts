// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "reverseLunge",
  exercise: "reverse-lunge",
  motionSourceSha256: "b873e11616d05fb4d8afa7f44e7d152ab7ede48f3d84d53bbc8464464573c24c",
  clipSha256: "608792d0dbdb86c444f94511677b2bd5a0de362ddf707b9ed897d79b4094d68b",
  frame_range: [1,163],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":12,"label":"Step back"},{"frame":46,"label":"Lower the back knee"},{"frame":76,"label":"Bottom"},{"frame":84,"label":"Drive through the front foot"},{"frame":114,"label":"Step together"},{"frame":150,"label":"Stand tall"}],
  curves: {"rectus_abdominis":[[1,0.15],[12,0.17],[46,0.22],[76,0.29],[84,0.3],[114,0.24],[150,0.16],[163,0.15]],"external_oblique":[[1,0.15],[12,0.17],[46,0.22],[76,0.29],[84,0.3],[114,0.24],[150,0.16],[163,0.15]],"quadriceps_femoris.L":[[1,0.15],[12,0.26],[46,0.5],[76,0.78],[84,0.85],[114,0.57],[150,0.22],[163,0.15]],"quadriceps_femoris.R":[[1,0.1],[12,0.16],[46,0.3],[76,0.46],[84,0.5],[114,0.34],[150,0.14],[163,0.1]],"hamstrings.L":[[1,0.1],[12,0.15],[46,0.28],[76,0.42],[84,0.45],[114,0.31],[150,0.14],[163,0.1]],"hamstrings.R":[[1,0.1],[12,0.12],[46,0.18],[76,0.24],[84,0.25],[114,0.19],[150,0.12],[163,0.1]],"gluteus_maximus.L":[[1,0.15],[12,0.25],[46,0.48],[76,0.74],[84,0.8],[114,0.54],[150,0.22],[163,0.15]],"gluteus_maximus.R":[[1,0.1],[12,0.13],[46,0.2],[76,0.28],[84,0.3],[114,0.22],[150,0.12],[163,0.1]],"gastrocnemius.L":[[1,0.1],[12,0.13],[46,0.2],[76,0.28],[84,0.3],[114,0.22],[150,0.12],[163,0.1]],"gastrocnemius.R":[[1,0.1],[12,0.15],[46,0.25],[76,0.37],[84,0.4],[114,0.28],[150,0.13],[163,0.1]]},
  bounds: {"min":[-0.3249,-0.0019,-0.9497],"max":[0.3749,1.7984,0.4917]},
  clip: {"glbBytes":94292,"transferBytes":15593,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.02,"p95Mm":0.117,"rmsMm":0.065,"normalAreaRmsDeg":0.007,"normalP99Deg":0.017,"sourceSamples":163,"independentSamples":16},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
