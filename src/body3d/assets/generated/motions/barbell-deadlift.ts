// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The curves have a plateau instead of a single peak: the hamstrings stay at 0.85 from frame 37 to
 * 85, that is from 1.2 to 2.8 seconds. "Stand tall" at 49 and "Hips back, lower the bar" at 67
 * both fall inside it, so a phase need not start on a curve key. The keys mirror each other around
 * frame 61: 13 and 109 are both 12 frames from an end, and 37 and 85 both 36.
 */
export default {
  key: "barbellDeadlift",
  exercise: "barbell-deadlift",
  motionSourceSha256: "99cb5bf0a6919413f8aba5ee98e15465d7af45fad7a105e404eb4cf2cb55597f",
  clipSha256: "618c75f820dfc6f242ce0ee2cc92ec75e81f0fa96e1106f2301ae507841ddf92",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Set the back"},{"frame":13,"label":"Push the floor away"},{"frame":49,"label":"Stand tall"},{"frame":67,"label":"Hips back, lower the bar"},{"frame":109,"label":"Bar on the floor"}],
  curves: {"rectus_abdominis":[[1,0.2],[13,0.29],[37,0.35],[85,0.35],[109,0.29],[121,0.2]],"external_oblique":[[1,0.2],[13,0.29],[37,0.35],[85,0.35],[109,0.29],[121,0.2]],"latissimus_dorsi":[[1,0.2],[13,0.32],[37,0.4],[85,0.4],[109,0.32],[121,0.2]],"hamstrings":[[1,0.2],[13,0.59],[37,0.85],[85,0.85],[109,0.59],[121,0.2]],"gluteus_maximus":[[1,0.25],[13,0.58],[37,0.8],[85,0.8],[109,0.58],[121,0.25]]},
  bounds: {"min":[-1,0,-0.3678],"max":[1,1.8038,0.4916]},
  clip: {"glbBytes":87344,"transferBytes":9982,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "barbell-deadlift-equipment.glb",
  equipment: {"glbBytes":29400,"transferBytes":3843,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.561,"p95Mm":0.133,"rmsMm":0.074,"normalAreaRmsDeg":0.007,"normalP99Deg":0.02,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
