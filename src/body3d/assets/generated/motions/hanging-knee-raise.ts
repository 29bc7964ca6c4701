// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "hangingKneeRaise",
  exercise: "hanging-knee-raise",
  motionSourceSha256: "cdcc29e047a7b91458aefd09736a1f1ddeb9afa5d7d7d5f10155c41c8af4485e",
  clipSha256: "8980d5f28760b1308dea9fefc1727d3f702fa2f39c1cb0b48bd75a48ff5cafe0",
  frame_range: [1,109],
  phases: [{"frame":1,"label":"Active hang"},{"frame":9,"label":"Lift the knees"},{"frame":45,"label":"Knees high"},{"frame":53,"label":"Lower without swinging"},{"frame":101,"label":"Active hang"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.35],[45,0.75],[101,0.3],[109,0.2]],"external_oblique":[[1,0.15],[9,0.26],[45,0.55],[101,0.22],[109,0.15]]},
  bounds: {"min":[-0.7,0,-0.65],"max":[0.7,2.3822,0.5882]},
  clip: {"glbBytes":68228,"transferBytes":7735,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "pull-up-equipment.glb",
  equipment: {"glbBytes":8916,"transferBytes":1508,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.348,"p95Mm":0.138,"rmsMm":0.069,"normalAreaRmsDeg":0.006,"normalP99Deg":0.016,"sourceSamples":109,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
