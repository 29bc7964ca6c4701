// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Covers two reverse lunges in one range, the second 81 frames after the first: the steps back
 * start on 5 and 86, the drives on 38 and 119, the standing phases on 80 and 161. The opening
 * weight shift on frame 3 appears once. The curves have no side suffix, so both lunges show equal
 * peaks, 0.8 for quadriceps_femoris. Between them effort falls to 0.26 on frame 80 and not fully
 * to the resting 0.2, which is reached again on frame 163. Each phase frame is also a key in every
 * curve.
 */
export default {
  key: "dumbbellReverseLunge",
  exercise: "dumbbell-reverse-lunge",
  motionSourceSha256: "0e0c547a4b5631521dd3fb84c33fe3ef02ed025fe4b58cb29fed63f36e090abb",
  clipSha256: "f4ec586ba824f7248cc9a533b1d4ab48198e791fb8f8436fed043551c18b9e6d",
  frame_range: [1,163],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":3,"label":"Shift the weight"},{"frame":5,"label":"Step back"},{"frame":38,"label":"Drive through the front foot"},{"frame":80,"label":"Stand tall"},{"frame":86,"label":"Step back"},{"frame":119,"label":"Drive through the front foot"},{"frame":161,"label":"Stand tall"}],
  curves: {"quadriceps_femoris":[[1,0.2],[3,0.23],[5,0.29],[38,0.8],[80,0.26],[86,0.29],[119,0.8],[161,0.26],[163,0.2]],"hamstrings":[[1,0.15],[3,0.16],[5,0.19],[38,0.4],[80,0.18],[86,0.19],[119,0.4],[161,0.18],[163,0.15]],"gluteus_maximus":[[1,0.2],[3,0.23],[5,0.28],[38,0.75],[80,0.26],[86,0.28],[119,0.75],[161,0.26],[163,0.2]]},
  bounds: {"min":[-0.4526,-0.0023,-0.9497],"max":[0.4526,1.7987,0.2253]},
  clip: {"glbBytes":103112,"transferBytes":10879,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "dumbbell-reverse-lunge-equipment.glb",
  equipment: {"glbBytes":12124,"transferBytes":2040,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":1.765,"p95Mm":0.22,"rmsMm":0.132,"normalAreaRmsDeg":0.01,"normalP99Deg":0.035,"sourceSamples":163,"independentSamples":16},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
