// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Pairs the floor crunch's 113-frame timeline with two abdominal curves and the figures measured
 * on its clip. The rectus abdominis climbs from 0.2 to 0.75 at frame 45 while the oblique reaches
 * 0.5, and both return to their starting levels at 113. The lowering phase opens at 57 without a
 * curve key. No equipment is used, yet a file is still named: a 140-byte GLB, so the equipment
 * fields stay filled as in a loaded exercise.
 */
export default {
  key: "floorCrunch",
  exercise: "floor-crunch",
  motionSourceSha256: "2b175f1883ef367b80316e4ea50492f2a59da7eac7127f9406a23af2cb3c0f4e",
  clipSha256: "310a2f2d76e5f65ff80da3a68f3965bfac6d854a77a2a9096fd2966af64cd73c",
  frame_range: [1,113],
  phases: [{"frame":1,"label":"Lie back"},{"frame":9,"label":"Curl the ribs to the hips"},{"frame":45,"label":"Shoulder blades off the floor"},{"frame":57,"label":"Lower with control"},{"frame":105,"label":"Lie back"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.35],[45,0.75],[105,0.3],[113,0.2]],"external_oblique":[[1,0.15],[9,0.24],[45,0.5],[105,0.21],[113,0.15]]},
  bounds: {"min":[-0.4534,-0.0021,-0.8459],"max":[0.4534,0.5083,0.6751]},
  clip: {"glbBytes":56096,"transferBytes":5917,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.178,"p95Mm":0.088,"rmsMm":0.046,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":113,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
