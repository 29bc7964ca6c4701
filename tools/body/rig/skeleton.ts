/*
 * Holds the resting skeleton in millimetres, X to the left, Y up and Z forwards, as a flat list of
 * joints reached by index. The trunk and one side are written out; the side is then taken as it is
 * for the left and mirrored for the right. The order of the list is a contract: a body's vertices
 * store joint numbers that refer to it, and `placeJoints` walks it from parents to children.
 */
import { item } from '../math/numbers'
import { mirror, nearestOnSegment, type Vec } from '../math/vectors'

export const sides = ['L', 'R'] as const
export type Side = (typeof sides)[number]

/**
 * Ten joints, in the order in which `trunkTurns` gives its turns. Inserting one shifts every later
 * index.
 */
const trunk = {
  root: [null, [0, 965, -7]],
  spine05: ['root', [0, 972, 4]],
  spine04: ['spine05', [0, 1059, -29]],
  spine03: ['spine04', [0, 1123, -20]],
  spine02: ['spine03', [0, 1183, -29]],
  spine01: ['spine02', [0, 1325, -51]],
  neck01: ['spine01', [0, 1544, 12]],
  neck02: ['neck01', [0, 1567, 15]],
  neck03: ['neck02', [0, 1606, 26]],
  head: ['neck03', [0, 1644, 50]],
} as const

/**
 * These six serve twice: as joints, and as the ends of the lines onto which the `02` joints are
 * projected.
 */
const shoulder: Vec = [202, 1436, 19]
const elbow: Vec = [396, 1221, 16]
const wrist: Vec = [541, 1079, 230]
const hip: Vec = [112, 965, -7]
const knee: Vec = [133, 531, 28]
const ankle: Vec = [159, 74, 16]

// Each `02` joint lies on the line between its neighbours, so that twist cannot move an elbow, wrist, knee or ankle.
const leftSide = {
  clavicle: ['spine01', [24, 1466, 23]],
  shoulder01: ['clavicle', [120, 1481, 23]],
  upperarm01: ['shoulder01', shoulder],
  upperarm02: ['upperarm01', nearestOnSegment([253, 1379, 18], shoulder, elbow)],
  lowerarm01: ['upperarm02', elbow],
  lowerarm02: ['lowerarm01', nearestOnSegment([468, 1150, 123], elbow, wrist)],
  wrist: ['lowerarm02', wrist],
  'finger1-1': ['wrist', [542, 1072, 281]],
  'finger1-2': ['finger1-1', [519, 1063, 305]],
  'finger1-3': ['finger1-2', [504, 1049, 341]],
  'finger2-1': ['wrist', [572, 1037, 339]],
  'finger2-2': ['finger2-1', [576, 1020, 364]],
  'finger2-3': ['finger2-2', [576, 1002, 383]],
  'finger3-1': ['wrist', [591, 1023, 320]],
  'finger3-2': ['finger3-1', [599, 995, 344]],
  'finger3-3': ['finger3-2', [603, 971, 364]],
  'finger4-1': ['wrist', [600, 1014, 300]],
  'finger4-2': ['finger4-1', [611, 987, 318]],
  'finger4-3': ['finger4-2', [615, 963, 333]],
  'finger5-1': ['wrist', [602, 1003, 279]],
  'finger5-2': ['finger5-1', [608, 982, 288]],
  'finger5-3': ['finger5-2', [610, 966, 295]],
  upperleg01: ['root', hip],
  upperleg02: ['upperleg01', nearestOnSegment([116, 880, 0], hip, knee)],
  lowerleg01: ['upperleg02', knee],
  lowerleg02: ['lowerleg01', nearestOnSegment([146, 303, 22], knee, ankle)],
  foot: ['lowerleg02', ankle],
  'toe3-1': ['foot', [175, 22, 140]],
} as const

type TrunkJoint = keyof typeof trunk
export type SideJoint = keyof typeof leftSide
export type JointName = TrunkJoint | `${SideJoint}.${Side}`

/**
 * The trunk takes indices 0 to 9, the 28 left joints 10 to 37 and the right ones 38 to 65. A
 * parent found in the trunk keeps its plain name, so `clavicle.R` hangs from `spine01`, while
 * `shoulder01.R` hangs from `clavicle.R`.
 */
const rows = [
  ...Object.entries(trunk).map(([name, [parent, rest]]) => ({ name, parent, rest })),
  ...sides.flatMap((side) =>
    Object.entries(leftSide).map(([name, [parent, rest]]) => ({
      name: `${name}.${side}`,
      parent: parent in trunk ? parent : `${parent}.${side}`,
      rest: side === 'L' ? rest : mirror(rest),
    })),
  ),
]

export const jointNames: readonly string[] = rows.map(({ name }) => name)
const indexByName = new Map(jointNames.map((name, index) => [name, index]))

/** Parents come before their children. Rest frames are pure translations. */
export const joints: readonly { readonly name: string; readonly parent: number; readonly rest: Vec }[] = rows.map(
  (row) => ({ ...row, parent: row.parent === null ? -1 : jointNames.indexOf(row.parent) }),
)

/**
 * Throws on an unknown name, so that a misspelt joint fails here and not as an undefined index
 * further on.
 */
export function jointIndex(name: string): number {
  const index = indexByName.get(name)
  if (index === undefined) throw new Error(`The skeleton has no joint ${name}.`)
  return index
}

export const restOf = (name: JointName) => item(joints, jointIndex(name)).rest
