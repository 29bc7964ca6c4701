// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "dumbbellReverseLunge",
  exercise: "dumbbell-reverse-lunge",
  motionSourceSha256: "9b7fc72abe7d7c1bd3e9efad2d63bd5faaa975df417b80084abdcacbe19d4059",
  clipSha256: "5e6a012ac38151fb105c603cecf0850d026600972c20eae626438b487d9875b6",
  frame_range: [1,163],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":5,"label":"Shift the weight"},{"frame":12,"label":"Step back"},{"frame":46,"label":"Lower the back knee"},{"frame":76,"label":"Bottom"},{"frame":84,"label":"Drive through the front foot"},{"frame":114,"label":"Step together"},{"frame":150,"label":"Stand tall"}],
  curves: {"quadriceps_femoris":[[1,0.2],[5,0.23],[12,0.29],[46,0.5],[76,0.74],[84,0.8],[114,0.56],[150,0.26],[163,0.2]],"hamstrings":[[1,0.15],[5,0.16],[12,0.19],[46,0.28],[76,0.38],[84,0.4],[114,0.3],[150,0.18],[163,0.15]],"gluteus_maximus":[[1,0.2],[5,0.23],[12,0.28],[46,0.48],[76,0.7],[84,0.75],[114,0.53],[150,0.26],[163,0.2]]},
  bounds: {"min":[-0.3977,-0.0019,-0.9497],"max":[0.4526,1.7984,0.2255]},
  clip: {"glbBytes":100384,"transferBytes":15192,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-reverse-lunge-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.02,"p95Mm":0.122,"rmsMm":0.07,"normalAreaRmsDeg":0.007,"normalP99Deg":0.015,"sourceSamples":163,"independentSamples":16},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
