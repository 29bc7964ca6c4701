// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Holds the goblet squat's timeline with seven muscle curves, more than the dumbbell squat's
 * three. All seven peak at the bottom on frame 61, from the quadriceps at 0.9 down to the anterior
 * deltoid, which moves only from 0.2 to 0.28. The last phase, Drive up, begins at 67 and no
 * closing phase follows it, so the end of the movement comes from `frame_range`, not from the
 * phase list. The curves run straight from their key at 61 to the one at 121.
 */
export default {
  key: "gobletSquat",
  exercise: "goblet-squat",
  motionSourceSha256: "bcfbf52830c3beeaf1f0ee79a7191be710e2dae887c67fb45a638158d20bac29",
  clipSha256: "ea272ed375a5da1f130604b541bb8fe95b1057a9cc63821510293beab4b1019e",
  frame_range: [1,121],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":13,"label":"Sit down between the heels"},{"frame":61,"label":"Bottom"},{"frame":67,"label":"Drive up"}],
  curves: {"erector_spinae":[[1,0.25],[13,0.32],[61,0.5],[121,0.25]],"rectus_abdominis":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"external_oblique":[[1,0.2],[13,0.24],[61,0.35],[121,0.2]],"quadriceps_femoris":[[1,0.25],[13,0.43],[61,0.9],[121,0.25]],"gluteus_maximus":[[1,0.2],[13,0.38],[61,0.85],[121,0.2]],"adductors":[[1,0.1],[13,0.22],[61,0.55],[121,0.1]],"anterior_deltoid":[[1,0.2],[13,0.22],[61,0.28],[121,0.2]]},
  bounds: {"min":[-0.3894,0.0001,-0.2396],"max":[0.3891,1.7985,0.3546]},
  clip: {"glbBytes":60628,"transferBytes":8712,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "goblet-squat-equipment.glb",
  equipment: {"glbBytes":22648,"transferBytes":5201,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.244,"p95Mm":0.117,"rmsMm":0.058,"normalAreaRmsDeg":0.006,"normalP99Deg":0.015,"sourceSamples":121,"independentSamples":12},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
