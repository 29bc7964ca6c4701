// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Records a one-sided hip extension on all fours, with the right leg doing the lifting. That side
 * shows in the curve name gluteus_maximus.R, which has no .L partner, so a mirrored version would
 * need the suffix changed along with the clip. Its level goes from 0.15 to 0.85 at frame 45, when
 * the thigh is level, and returns to 0.15 at 113. Lowering starts at 57 without a curve key, as
 * the next one is at 105.
 */
export default {
  key: "quadrupedHipExtension",
  exercise: "quadruped-hip-extension",
  motionSourceSha256: "5031a3b248e16d675e4badc2a5ecf46b2b9b1b2b11178c5c3e72797f840d690b",
  clipSha256: "8cc46d2a59f8aef80723b54eac021fbb245ce3ab932b3436f9e4f2cee6466f57",
  frame_range: [1,113],
  phases: [{"frame":1,"label":"All fours"},{"frame":9,"label":"Press the heel to the ceiling"},{"frame":45,"label":"Thigh level"},{"frame":57,"label":"Lower with control"},{"frame":105,"label":"All fours"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.24],[45,0.35],[105,0.23],[113,0.2]],"gluteus_maximus.R":[[1,0.15],[9,0.34],[45,0.85],[105,0.28],[113,0.15]]},
  bounds: {"min":[-0.3027,-0.0021,-0.83],"max":[0.3027,0.9801,0.8099]},
  clip: {"glbBytes":36396,"transferBytes":4867,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.431,"p95Mm":0.079,"rmsMm":0.048,"normalAreaRmsDeg":0.005,"normalP99Deg":0.012,"sourceSamples":113,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
