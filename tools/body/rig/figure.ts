/*
 * Solves a pose into a turn for each joint and the resulting frames in the room. The torso comes
 * first, since both arms and legs hang from it; each side is then solved as if it were the left,
 * with the right one working in a mirrored torso and its turns mirrored back. The turns are stored
 * by joint index, and only when all are filled in are the joints placed. Positions, grips and the
 * centre of mass are read from those placed frames.
 */
import { cos, degrees, item, mix, sin } from '../math/numbers'
import {
  about,
  chain,
  facing,
  inverse,
  mirrorFrame,
  mirrorTurn,
  rotate,
  toRoom,
  twistOf,
  UNTURNED,
  yawed,
  type Frame,
  type Quat,
} from '../math/rotations'
import { add, AHEAD, angleBetween, between, distance, DOWN, mirror, OUT, scale, sub, type Vec } from '../math/vectors'
import { barInHand, fingerJoints, fingerTurns, handAtRest, usualSlant } from './hand'
import { armBones, boneTurn, legBones, reach, span } from './limb'
import type { Arm, Leg, Pair, Pose, Torso } from './pose'
import { jointIndex, joints, restOf, sides, type JointName, type Side, type SideJoint } from './skeleton'
import { placeJoints, torsoOf, trunkTurns } from './trunk'

const bodyKg = 80

/**
 * A pair is either one limb that serves both sides or an object with `L` and `R`.
 */
export function ofSide<Limb extends Arm | Leg>(pair: Pair<Limb>, side: Side): Limb {
  return 'L' in pair ? pair[side] : pair
}

type LimbTurns = Partial<Record<SideJoint, Quat>>

/** Turns against the parent, from the turns in the room of a chain of joints that hangs from `base`. */
function againstParents(base: Quat, inRoom: [SideJoint, Quat][]): LimbTurns {
  // Each turn is taken against the entry before it, so the list must run from parent to child; the
  // first is taken against `base`.
  return Object.fromEntries(inRoom.map(([name, turn], at) => [name, chain(inverse(inRoom[at - 1]?.[1] ?? base), turn)]))
}

/**
 * Clavicle and blade share the movement: a lift of 20 gives 11 to the clavicle and 9 more to the
 * blade, and `forward` is split 70 to 30.
 */
function girdleAt(chest: Frame, lift: number, forward: number) {
  const clavicle = chain(chest.turn, yawed(-0.7 * forward), about(AHEAD, 0.55 * lift))
  const blade = chain(clavicle, yawed(-0.3 * forward), about(AHEAD, 0.45 * lift))
  // The shoulder is the clavicle's root plus two rest offsets, each turned by the part that
  // carries it.
  const shoulder = [
    toRoom(chest, restOf('clavicle.L')),
    rotate(clavicle, sub(restOf('shoulder01.L'), restOf('clavicle.L'))),
    rotate(blade, sub(restOf('upperarm01.L'), restOf('shoulder01.L'))),
  ].reduce(add)
  return { clavicle, blade, shoulder }
}

/** The girdle follows the arm and the arm starts from the girdle, so they are brought to agree step by step. */
function settledGirdle(arm: Arm, torso: Torso) {
  const { shrug = 0, protract = 0, rhythm = 1 } = arm
  let [lift, forward] = [shrug, protract]
  // Each round moves 70% of the way to the new target, so an error against a steady target shrinks
  // to 0.3 of itself, and 14 rounds leave next to nothing.
  for (let round = 0; round < 14; round++) {
    const { shoulder } = girdleAt(torso.chest, lift, forward)
    const { wrist, elbow } = arm.place(shoulder, torso)
    // Near straight, the elbow jumps at the least change of reach; the girdle must not follow that.
    const slack = { upper: armBones.upper + 15, lower: armBones.lower + 15 }
    // Measured against the chest, so that leaning the trunk does not count as raising the arm.
    const upper = rotate(inverse(torso.chest.turn), reach(slack, shoulder, wrist, elbow).upper)
    const raised = angleBetween(upper, DOWN) - 42
    // An arm at 90 degrees is raised by 48 and lifts the girdle by 14.4; a hanging one is at -42
    // and lowers it by about 5. With `rhythm` at 0 only `shrug` remains.
    lift = mix(lift, rhythm * raised * (raised > 0 ? 0.3 : 0.12) + shrug, 0.7)
    forward = mix(forward, rhythm * 12 * upper[2] + protract, 0.7)
  }
  return girdleAt(torso.chest, lift, forward)
}

function solveArm(arm: Arm, torso: Torso) {
  const { clavicle, blade, shoulder } = settledGirdle(arm, torso)
  // The arm is placed again because its wrist and elbow may depend on where the shoulder finally
  // settled.
  const placed = arm.place(shoulder, torso)
  const bones = reach(armBones, shoulder, placed.wrist, placed.elbow)
  const { upperAtRest, lowerAtRest, hingeAtRest } = armBones
  const upper = boneTurn(upperAtRest, hingeAtRest, bones.upper, bones.hinge)
  const lower = boneTurn(lowerAtRest, hingeAtRest, bones.lower, bones.hinge)
  // Poses describe the hand in its own axes; taking off `handAtRest` gives the turn of the wrist
  // joint. `gripFrame` puts it back.
  const hand = chain(placed.hand, inverse(handAtRest))
  // Twist is spread along the limb so that the skin does not wring at one joint. Of 40 degrees in
  // the upper arm, the first joint shows 14 and the second about 35; the two forearm joints take
  // 15% and 70% of the hand's twist.
  const upperTwist = twistOf(chain(inverse(blade), upper), upperAtRest)
  const forearmTwist = twistOf(chain(inverse(lower), hand), lowerAtRest)
  // The forearm as seen from the hand: along the hand's X axis the wrist is straight and both
  // wrist angles are 0.
  const forearmInHand = rotate(inverse(placed.hand), bones.lower)
  const fingers = fingerTurns(arm.fingers)
  return {
    turns: {
      ...againstParents(torso.chest.turn, [
        ['clavicle', clavicle],
        ['shoulder01', blade],
        ['upperarm01', chain(upper, about(upperAtRest, -0.65 * upperTwist))],
        ['upperarm02', chain(upper, about(upperAtRest, -0.12 * upperTwist))],
        ['lowerarm01', chain(lower, about(lowerAtRest, 0.15 * forearmTwist))],
        ['lowerarm02', chain(lower, about(lowerAtRest, 0.7 * forearmTwist))],
        ['wrist', hand],
      ]),
      ...Object.fromEntries(fingerJoints.map((name, index) => [name, item(fingers, index)])),
    },
    way: distance(shoulder, placed.wrist),
    angles: {
      elbow: angleBetween(bones.upper, bones.lower),
      upperArmTwist: upperTwist,
      forearmTwist,
      wristBack: degrees(Math.atan2(forearmInHand[2], forearmInHand[0])),
      wristSideways: degrees(Math.asin(forearmInHand[1])),
    },
  }
}

function solveLeg(leg: Leg, torso: Torso) {
  // Torso frames take points where they lie in the rest skeleton, so a rest position can be passed
  // in directly.
  const hip = toRoom(torso.pelvis, restOf('upperleg01.L'))
  const placed = leg(hip, torso)
  const bones = reach(legBones, hip, placed.ankle, placed.knee)
  const { upperAtRest, lowerAtRest, hingeAtRest } = legBones
  const thigh = boneTurn(upperAtRest, hingeAtRest, bones.upper, bones.hinge)
  const shin = boneTurn(lowerAtRest, hingeAtRest, bones.lower, bones.hinge)
  // The upper thigh joint gives back half of this twist, so 30 degrees at the hip show as 15 there
  // and in full further down. The lower shin joint likewise takes on half of the foot's twist.
  const atHip = chain(inverse(torso.pelvis.turn), thigh)
  const atAnkle = chain(inverse(shin), placed.foot)
  return {
    turns: againstParents(torso.pelvis.turn, [
      ['upperleg01', chain(thigh, about(upperAtRest, -0.5 * twistOf(atHip, upperAtRest)))],
      ['upperleg02', thigh],
      ['lowerleg01', shin],
      ['lowerleg02', chain(shin, about(lowerAtRest, 0.5 * twistOf(atAnkle, lowerAtRest)))],
      ['foot', placed.foot],
      ['toe3-1', placed.toes],
    ]),
    way: distance(hip, placed.ankle),
    planted: placed.planted ?? false,
    angles: {
      hip: -twistOf(atHip, OUT),
      knee: angleBetween(bones.upper, bones.lower),
      ankle: -twistOf(atAnkle, OUT),
      toes: -twistOf(chain(inverse(placed.foot), placed.toes), OUT),
    },
  }
}

function solveSide(pose: Pose, torso: Torso, side: Side) {
  const { room, pelvis, chest, head } = torso
  // Mirroring the torso lets one set of arm and leg formulas serve both sides, and gives equal
  // poses equal angles with equal signs.
  const asLeft =
    side === 'L' ? torso : { room, pelvis: mirrorFrame(pelvis), chest: mirrorFrame(chest), head: mirrorFrame(head) }
  const arm = solveArm(ofSide(pose.arms, side), asLeft)
  const leg = solveLeg(ofSide(pose.legs, side), asLeft)
  return { arm, leg, angles: { ...arm.angles, ...leg.angles } }
}

/** The frame of a gripped bar: its middle, and X along it towards the thumb. Y runs towards the knuckles. */
export function gripFrame(frames: readonly Frame[], side: Side, slant = usualSlant): Frame {
  const actual = item(frames, jointIndex(`wrist.${side}`))
  // A right wrist is mirrored to the left, measured there, and its results mirrored back.
  const wrist = side === 'L' ? actual : mirrorFrame(actual)
  const hand = { at: wrist.at, turn: chain(wrist.turn, handAtRest) }
  const inRoom = (way: Vec) => (side === 'L' ? rotate(hand.turn, way) : mirror(rotate(hand.turn, way)))
  const at = toRoom(hand, barInHand)
  return { at: side === 'L' ? at : mirror(at), turn: facing(inRoom([sin(slant), cos(slant), 0]), inRoom(OUT)) }
}

/** A pose solved down to every joint. */
export function figureOf(pose: Pose) {
  const torso = torsoOf(pose)
  const limbs = { L: solveSide(pose, torso, 'L'), R: solveSide(pose, torso, 'R') }
  // Limb joints start unturned, and those that no limb fills in stay so. The trunk's turns must
  // cover exactly the joints before `clavicle.L`, or every later index would shift.
  const turns = [...trunkTurns(pose), ...joints.slice(jointIndex('clavicle.L')).map(() => UNTURNED)]
  for (const side of sides) {
    for (const [name, turn] of Object.entries({ ...limbs[side].arm.turns, ...limbs[side].leg.turns })) {
      turns[jointIndex(`${name}.${side}`)] = side === 'L' ? turn : mirrorTurn(turn)
    }
  }
  const frames = placeJoints(pose.pelvis, turns)
  const at = (name: JointName) => item(frames, jointIndex(name)).at
  // The slant must be the one the pose was gripped with, or the bar's axis would come out turned;
  // where none is set, the usual one applies.
  const grip = (side: Side) => gripFrame(frames, side, ofSide(pose.arms, side).fingers.slant)

  function centreOfMass(): Vec {
    // The load counts only through hands that grip, shared equally between them. Without any, it
    // is left out.
    const holders = sides.filter((side) => ofSide(pose.arms, side).fingers.grip)
    // The body's shares add up to 1: 0.58 for trunk and head and 0.21 for each side. A load of 30
    // in two hands adds 0.1875 at each grip.
    const masses: [share: number, place: Vec][] = [
      [0.25, toRoom(torso.pelvis, [0, 1040, 25])],
      [0.25, toRoom(torso.chest, [0, 1320, 20])],
      [0.08, toRoom(torso.head, [0, 1690, 55])],
      ...sides.flatMap((side): [number, Vec][] => [
        [0.028, between(at(`upperarm01.${side}`), at(`lowerarm01.${side}`))],
        [0.022, between(at(`lowerarm01.${side}`), at(`wrist.${side}`), 0.65)],
        [0.1, between(at(`upperleg01.${side}`), at(`lowerleg01.${side}`), 0.43)],
        [0.06, between(at(`lowerleg01.${side}`), at(`foot.${side}`), 0.58)],
      ]),
      ...holders.map((side): [number, Vec] => [(pose.load ?? 0) / bodyKg / holders.length, grip(side).at]),
    ]
    // A load pushes the total above 1, to 1.375 in that case, so the shares are scaled back to a
    // true average.
    const total = masses.reduce((sum, [share]) => sum + share, 0)
    return masses.map(([share, place]) => scale(place, share / total)).reduce(add)
  }

  return {
    pose,
    torso,
    turns,
    frames,
    limbs,
    at,
    grip,
    centreOfMass,
    /** The angles of the left and right joints, in degrees. */
    L: limbs.L.angles,
    R: limbs.R.angles,
    /** How much too far the wrist is from the shoulder for an elbow bent this much. Unlike the angle, it never saturates. */
    armExcess: (bend = 8, side: Side = 'L') => limbs[side].arm.way - span(armBones, bend),
    // Positive when the ankle's target is farther from the hip than a leg with this bend spans. It
    // uses the distance asked for, not the one reached.
    legExcess: (bend: number, side: Side = 'L') => limbs[side].leg.way - span(legBones, bend),
  }
}

export type Figure = ReturnType<typeof figureOf>
