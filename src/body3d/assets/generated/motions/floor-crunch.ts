// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "floorCrunch",
  exercise: "floor-crunch",
  motionSourceSha256: "35e68a1c88485d3e6ccd0f5f83da595dfb6e6385d62b15caf723b83987a72963",
  clipSha256: "d3a4eb4758d653e1fbb57543809508a8351eb34aee6ef9be9c9d4137f86c169e",
  frame_range: [1,113],
  phases: [{"frame":1,"label":"Lie back"},{"frame":9,"label":"Curl the ribs to the hips"},{"frame":45,"label":"Shoulder blades off the floor"},{"frame":57,"label":"Lower with control"},{"frame":105,"label":"Lie back"}],
  curves: {"rectus_abdominis":[[1,0.2],[9,0.35],[45,0.75],[105,0.3],[113,0.2]],"external_oblique":[[1,0.15],[9,0.24],[45,0.5],[105,0.21],[113,0.15]]},
  bounds: {"min":[-0.4531,-0.0021,-0.8459],"max":[0.4531,0.5875,0.6751]},
  clip: {"glbBytes":75252,"transferBytes":6627,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.257,"p95Mm":0.109,"rmsMm":0.055,"normalAreaRmsDeg":0.006,"normalP99Deg":0.017,"sourceSamples":113,"independentSamples":11},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
