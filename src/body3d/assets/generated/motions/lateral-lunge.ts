// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

export default {
  key: "lateralLunge",
  exercise: "lateral-lunge",
  motionSourceSha256: "2c2efbf0a4428aa1d436db74462f2311277c2eee2d230c40c81c3f532a4ee1ed",
  clipSha256: "7905e8d03fd221240558e7e5ac82b5111ec2f18867e7b72d1d597c71c295eff9",
  frame_range: [1,187],
  phases: [{"frame":1,"label":"Stand tall"},{"frame":14,"label":"Step to the side"},{"frame":50,"label":"Sit back over the foot"},{"frame":88,"label":"Bottom"},{"frame":100,"label":"Push back to the centre"},{"frame":172,"label":"Stand tall"}],
  curves: {"rectus_abdominis":[[1,0.15],[14,0.17],[50,0.21],[88,0.29],[100,0.3],[172,0.16],[187,0.15]],"external_oblique":[[1,0.15],[14,0.17],[50,0.21],[88,0.29],[100,0.3],[172,0.16],[187,0.15]],"quadriceps_femoris.L":[[1,0.15],[14,0.26],[50,0.43],[88,0.78],[100,0.85],[172,0.22],[187,0.15]],"quadriceps_femoris.R":[[1,0.1],[14,0.12],[50,0.16],[88,0.24],[100,0.25],[172,0.12],[187,0.1]],"hamstrings.L":[[1,0.1],[14,0.15],[50,0.22],[88,0.37],[100,0.4],[172,0.13],[187,0.1]],"hamstrings.R":[[1,0.1],[14,0.13],[50,0.18],[88,0.28],[100,0.3],[172,0.12],[187,0.1]],"gluteus_maximus.L":[[1,0.15],[14,0.25],[50,0.41],[88,0.74],[100,0.8],[172,0.22],[187,0.15]],"gluteus_maximus.R":[[1,0.1],[14,0.12],[50,0.14],[88,0.19],[100,0.2],[172,0.11],[187,0.1]],"adductors.L":[[1,0.1],[14,0.16],[50,0.26],[88,0.46],[100,0.5],[172,0.14],[187,0.1]],"adductors.R":[[1,0.1],[14,0.18],[50,0.32],[88,0.6],[100,0.65],[172,0.16],[187,0.1]]},
  bounds: {"min":[-0.344,-0.0002,-0.2784],"max":[0.8891,1.7999,0.9116]},
  clip: {"glbBytes":98036,"transferBytes":16621,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":2.726,"p95Mm":0.135,"rmsMm":0.081,"normalAreaRmsDeg":0.012,"normalP99Deg":0.017,"sourceSamples":187,"independentSamples":19},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
