// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * The range 1 to 136 gives 4.5 seconds. "Bottom" at frame 64 comes after 63 / 30 = 2.1 seconds,
 * where the triceps reach 0.9, and "Press up" at 73 after 2.4. "Tall support" returns at frame
 * 121, 4 seconds in, which leaves half a second for the triceps to settle from 0.41 to the 0.3
 * they started with. The equipment transfers only 2285 bytes and is one of the embedded models, so
 * `addressOf` gives a data URL for it.
 */
export default {
  key: "benchDips",
  exercise: "bench-dips",
  motionSourceSha256: "5bff1d2dd94d49335b9a608df9ffb57de0fd94e6e924672b947428b8420a6bf4",
  clipSha256: "29e6a3e6ea8c4d90d59010ef6292e495089a4177a2af97371ceafa66bff2ce95",
  frame_range: [1,136],
  phases: [{"frame":1,"label":"Tall support"},{"frame":13,"label":"Lower with control"},{"frame":64,"label":"Bottom"},{"frame":73,"label":"Press up"},{"frame":121,"label":"Tall support"}],
  curves: {"rectus_abdominis":[[1,0.15],[13,0.18],[64,0.25],[121,0.17],[136,0.15]],"external_oblique":[[1,0.15],[13,0.18],[64,0.25],[121,0.17],[136,0.15]],"pectoralis_major":[[1,0.15],[13,0.23],[64,0.45],[121,0.2],[136,0.15]],"anterior_deltoid":[[1,0.2],[13,0.31],[64,0.6],[121,0.27],[136,0.2]],"triceps_brachii":[[1,0.3],[13,0.46],[64,0.9],[121,0.41],[136,0.3]]},
  bounds: {"min":[-0.55,0,-0.26],"max":[0.55,1.4119,0.8952]},
  clip: {"glbBytes":82736,"transferBytes":10120,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "bench-dips-equipment.glb",
  equipment: {"glbBytes":10284,"transferBytes":2285,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.176,"p95Mm":0.088,"rmsMm":0.048,"normalAreaRmsDeg":0.006,"normalP99Deg":0.016,"sourceSamples":136,"independentSamples":14},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
