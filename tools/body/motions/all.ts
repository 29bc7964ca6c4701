import type { MotionKey } from '../catalogue'
import * as allFours from './allFours'
import * as bench from './bench'
import * as hang from './hang'
import * as hinge from './hinge'
import * as machines from './machines'
import * as onTheBack from './onTheBack'
import * as onTheHands from './onTheHands'
import * as plank from './plank'
import { burpeePushUp } from './sequences/burpee'
import { turkishGetUp } from './sequences/getUp'
import { ringMuscleUpFalseGrip } from './sequences/muscleUp'
import { windmill } from './sequences/windmill'
import * as smallStanding from './smallStanding'
import * as splitAndStep from './splitAndStep'
import * as squat from './squat'
import * as standingArms from './standingArms'
import type { Motion } from './motion'
import * as onBenches from './webp/onBenches'
import * as onTheFloor from './webp/onTheFloor'
import * as standing from './webp/standing'

/** The motions that the viewer plays in 3D. */
export const motions: Readonly<Record<MotionKey, Motion>> = {
  pullup: hang.pullup,
  turkishGetUp,
  frontSquat: squat.frontSquat,
  romanianDeadlift: hinge.romanianDeadlift,
  windmill,
  birdDog: allFours.birdDog,
  dumbbellShoulderPress: standingArms.dumbbellShoulderPress,
  pushUp: plank.pushUp,
  dumbbellCurl: standingArms.dumbbellCurl,
  bodyweightSquat: squat.bodyweightSquat,
  hangingKneeRaise: hang.hangingKneeRaise,
  dumbbellHammerCurl: standingArms.dumbbellHammerCurl,
  dumbbellSquat: squat.dumbbellSquat,
  hangingLegRaise: hang.hangingLegRaise,
  dumbbellLateralRaise: standingArms.dumbbellLateralRaise,
  sumoBodyweightSquat: squat.sumoBodyweightSquat,
  scapularPullUp: hang.scapularPullUp,
  dumbbellFrontRaise: standingArms.dumbbellFrontRaise,
  dumbbellSplitSquat: splitAndStep.dumbbellSplitSquat,
  standingCalfRaise: smallStanding.standingCalfRaise,
  dumbbellTricepsKickback: hinge.dumbbellTricepsKickback,
  dumbbellReverseLunge: splitAndStep.dumbbellReverseLunge,
  dumbbellCalfRaise: smallStanding.dumbbellCalfRaise,
  dumbbellReverseCurl: standingArms.dumbbellReverseCurl,
  dumbbellZottmanCurl: standingArms.dumbbellZottmanCurl,
  dumbbellShrug: standingArms.dumbbellShrug,
  dumbbellBentOverRow: hinge.dumbbellBentOverRow,
  quadrupedHipExtension: allFours.quadrupedHipExtension,
  chinUp: hang.chinUp,
  benchPress: bench.benchPress,
  frontLever: hang.frontLever,
  reverseLunge: splitAndStep.reverseLunge,
  lateralLunge: splitAndStep.lateralLunge,
  frontLeverTuck: hang.frontLeverTuck,
  benchDips: onTheHands.benchDips,
  frontLeverSingleLeg: hang.frontLeverSingleLeg,
  trxChestFly: plank.trxChestFly,
  handstandPushUpWall: onTheHands.handstandPushUpWall,
  burpeePushUp,
  handstandPushUpParallettes: onTheHands.handstandPushUpParallettes,
  ringMuscleUpFalseGrip,
  highPlank: plank.highPlank,
  barbellRomanianDeadlift: hinge.barbellRomanianDeadlift,
  barbellBentOverRow: hinge.barbellBentOverRow,
  floorCrunch: onTheBack.floorCrunch,
  sidePlank: plank.sidePlank,
  barbellOverheadPress: standingArms.barbellOverheadPress,
  dumbbellBenchPress: bench.dumbbellBenchPress,
  inclineBenchPress: bench.inclineBenchPress,
  barbellDeadlift: hinge.barbellDeadlift,
  cableTricepsPushdown: machines.cableTricepsPushdown,
  latPulldown: machines.latPulldown,
  barbellBackSquat: squat.barbellBackSquat,
  seatedCableRow: machines.seatedCableRow,
  legExtension: machines.legExtension,
  seatedLegCurl: machines.seatedLegCurl,
  benchDumbbellRow: bench.benchDumbbellRow,
  gobletSquat: squat.gobletSquat,
  legPress: machines.legPress,
  bulgarianSplitSquat: splitAndStep.bulgarianSplitSquat,
  hipThrust: bench.hipThrust,
  gluteBridge: onTheBack.gluteBridge,
  forwardLunge: splitAndStep.forwardLunge,
  parallelBarDip: onTheHands.parallelBarDip,
  deadBug: onTheBack.deadBug,
  kneelingPushUp: plank.kneelingPushUp,
  inclinePushUp: plank.inclinePushUp,
  hollowHold: onTheBack.hollowHold,
  mountainClimbers: plank.mountainClimbers,
  shoulderRoll: smallStanding.shoulderRoll,
  neckRotation: smallStanding.neckRotation,
  shoulderBladeSqueeze: smallStanding.shoulderBladeSqueeze,
  neckSideTilt: smallStanding.neckSideTilt,
  standingTorsoRotation: smallStanding.standingTorsoRotation,
}

/** The motions that are shipped as animated pictures, by the name of their file. */
export const webpMotions: Readonly<Record<string, Motion>> = {
  'battle-ropes': standing.battleRopes,
  'behind-the-neck-press': standing.behindTheNeckPress,
  'bench-dips': onTheHands.benchDips,
  'bench-leg-pull-in': onBenches.benchLegPullIn,
  'bent-arm-barbell-pullover': onBenches.bentArmBarbellPullover,
  'cossack-squat': standing.cossackSquat,
  'dumbbell-reverse-fly': standing.dumbbellReverseFly,
  'ez-bar-spider-curl': onBenches.ezBarSpiderCurl,
  'incline-db-curl': onBenches.inclineDumbbellCurl,
  'mountain-climbers': plank.mountainClimbers,
  'one-arm-kettlebell-row': standing.oneArmKettlebellRow,
  'side-lying-lateral-raise': onTheFloor.sideLyingLateralRaise,
  'single-leg-glute-bridge': onTheFloor.singleLegGluteBridge,
  'smith-machine-bench-press': onBenches.smithMachineBenchPress,
  'stability-ball-knee-tuck': onTheFloor.stabilityBallKneeTuck,
}
