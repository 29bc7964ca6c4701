// Limbs are always described as if they were left ones: for a right limb, +X means outwards too.
import type { Frame, Quat } from '../math/rotations'
import type { Vec } from '../math/vectors'
import type { Part } from './parts'

/** Degrees: forwards, to the left side, and twisting to the left. A plain number bends forwards. */
export type Bend = number | { readonly forward?: number; readonly side?: number; readonly twist?: number }

export interface Trunk {
  /** Midway between the hip joints. */
  readonly pelvis: Vec
  /** A plain number tips the pelvis forwards. */
  readonly tilt?: number | Quat
  readonly lumbar?: Bend
  readonly chest?: Bend
  readonly neck?: Bend
}

/** Each frame carries a point of the resting body to where it is now. */
export type Torso = Readonly<Record<'room' | 'pelvis' | 'chest' | 'head', Frame>>

interface LegPlacement {
  readonly ankle: Vec
  /** Where the knee points. */
  readonly knee: Vec
  readonly foot: Quat
  readonly toes: Quat
  readonly planted?: boolean
}

export type Leg = (hip: Vec, torso: Torso) => LegPlacement

interface ArmPlacement {
  readonly wrist: Vec
  /** Where the elbow points. */
  readonly elbow: Vec
  /** X runs from the wrist to the middle knuckle, Y across towards the index finger, Z out of the palm. */
  readonly hand: Quat
}

/** Shares of each shape; what is left is the relaxed hand. */
export interface Fingers {
  readonly grip?: number
  readonly flat?: number
  /** How far a gripped bar is turned from straight across the palm, towards the fingers on the thumb's side. */
  readonly slant?: number
}

/** Degrees that a motion adds to the shoulder girdle's own rhythm, and how much of that rhythm it keeps. */
export interface Girdle {
  readonly shrug?: number
  readonly protract?: number
  readonly rhythm?: number
}

export interface Arm extends Girdle {
  readonly fingers: Fingers
  /** Whether the hand bears weight, which lets the wrist bend further. */
  readonly loaded?: boolean
  readonly planted?: boolean
  place(shoulder: Vec, torso: Torso): ArmPlacement
}

export type Pair<Limb> = Limb | { readonly L: Limb; readonly R: Limb }

export interface Pose extends Trunk {
  readonly legs: Pair<Leg>
  readonly arms: Pair<Arm>
  /** What lies on the floor or on equipment, besides planted hands and feet. */
  readonly rests?: readonly Part[]
  /** Kilograms in the hands. */
  readonly load?: number
  /** Balanced on both feet, side by side. */
  readonly standing?: boolean
}
