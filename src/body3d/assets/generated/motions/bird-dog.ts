// Written by `npm run body`.
import type { MotionRecord } from '../../manifests'

/**
 * Describes the bird dog motion as plain data: labelled phases, effort curves per muscle, spatial
 * bounds, file sizes and check results. Phases and curves share the frame numbers of frame_range,
 * so they must move together if the timing changes. The second half repeats the first 102 frames
 * later with the sides swapped: gluteus_maximus.L peaks at 0.75 on frame 40, gluteus_maximus.R on
 * frame 142. Each curve ends on frame 205 at its frame 1 value, so a repeat starts without a jump.
 * `satisfies` checks the literal against MotionRecord at compile time yet keeps its narrower
 * inferred type. Hand edits are lost when the command writes it again.
 */
export default {
  key: "birdDog",
  exercise: "bird-dog",
  motionSourceSha256: "cb5c8cae462a4686055f2af11b0767c513b8600cd2bc9dcdac083cf908b1a9ba",
  clipSha256: "424e0b1bc20d5a08b6d4bdb9974db84f8442b4d07fcad676b6b5bac58d3aae10",
  frame_range: [1,205],
  phases: [{"frame":1,"label":"Reach the left leg and the other arm"},{"frame":40,"label":"Hold long and level"},{"frame":58,"label":"Return"},{"frame":96,"label":"All fours"},{"frame":103,"label":"Reach the right leg and the other arm"},{"frame":142,"label":"Hold long and level"},{"frame":160,"label":"Return"},{"frame":198,"label":"All fours"}],
  curves: {"erector_spinae":[[1,0.15],[40,0.65],[58,0.6],[96,0.2],[103,0.15],[142,0.65],[160,0.6],[198,0.2],[205,0.15]],"rectus_abdominis":[[1,0.2],[40,0.4],[58,0.38],[96,0.22],[103,0.2],[142,0.4],[160,0.38],[198,0.22],[205,0.2]],"external_oblique":[[1,0.2],[40,0.5],[58,0.47],[96,0.23],[103,0.2],[142,0.5],[160,0.47],[198,0.23],[205,0.2]],"anterior_deltoid.L":[[1,0.2],[40,0.35],[58,0.35],[96,0.2],[103,0.2],[142,0.55],[160,0.5],[198,0.2],[205,0.2]],"anterior_deltoid.R":[[1,0.2],[40,0.55],[58,0.5],[96,0.2],[103,0.2],[142,0.35],[160,0.35],[198,0.2],[205,0.2]],"triceps_brachii.L":[[1,0.2],[40,0.4],[58,0.4],[96,0.2],[103,0.2],[142,0.15],[160,0.15],[198,0.2],[205,0.2]],"triceps_brachii.R":[[1,0.2],[40,0.15],[58,0.15],[96,0.2],[103,0.2],[142,0.4],[160,0.4],[198,0.2],[205,0.2]],"hamstrings.L":[[1,0.1],[40,0.45],[58,0.4],[96,0.1],[103,0.1],[142,0.15],[160,0.15],[198,0.1],[205,0.1]],"hamstrings.R":[[1,0.1],[40,0.15],[58,0.15],[96,0.1],[103,0.1],[142,0.45],[160,0.4],[198,0.1],[205,0.1]],"gluteus_maximus.L":[[1,0.1],[40,0.75],[58,0.7],[96,0.1],[103,0.1],[142,0.25],[160,0.25],[198,0.1],[205,0.1]],"gluteus_maximus.R":[[1,0.1],[40,0.25],[58,0.25],[96,0.1],[103,0.1],[142,0.75],[160,0.7],[198,0.1],[205,0.1]]},
  bounds: {"min":[-0.3372,-0.0021,-1.0309],"max":[0.3372,0.785,1.3193]},
  clip: {"glbBytes":203700,"transferBytes":15860,"compression":"brotli","encoder":"brotli/1.1.0"},
  equipmentFile: "no-equipment.glb",
  equipment: {"glbBytes":140,"transferBytes":110,"compression":"brotli","encoder":"brotli/1.1.0"},
  comparison: {"maxMm":0.99,"p95Mm":0.114,"rmsMm":0.072,"normalAreaRmsDeg":0.007,"normalP99Deg":0.019,"sourceSamples":205,"independentSamples":20},
  review: {"geometryPassed":true,"shadedVisualPassed":false,"visualReviewPending":false,"physicalAndroidPerformanceVerified":false,"shadedVisualScope":"The generator makes no shaded comparison."},
} satisfies MotionRecord
