/*
 * Names the regions of the skin by predicates over a vertex's resting place in millimetres and its
 * strongest joint. `skinOf` runs them over the whole body, the side ones once for left and once
 * for right, and files the vertices found under the names that `Part` spells out.
 */
import type { Vec } from '../math/vectors'
import type { Side } from './skeleton'

/** Tells from a vertex's resting place, taken to the left side, and its strongest joint whether it belongs. */
type Belongs = (point: Vec, joint: string) => boolean

const ofTrunk = (joint: string) => /^(root|spine|clavicle|shoulder)/.test(joint)
const ofLeg = (joint: string) => /^(upperleg|lowerleg|foot|toe)/.test(joint)

export const centralParts = {
  head: (_, joint) => joint === 'head',
  chin: ([x, , z], joint) => joint === 'head' && x < 25 && z > 125,
  chest: ([, y, z], joint) => ofTrunk(joint) && y > 1250 && y < 1450 && z > 60,
  upperBack: ([, y, z], joint) => ofTrunk(joint) && y > 1230 && z < 0,
  seat: ([x, y, z]) => x < 230 && y > 830 && y < 1060 && z < 20,
  trunk: (_, joint) => ofTrunk(joint),
  legs: (_, joint) => ofLeg(joint) || joint === 'root',
} satisfies Record<string, Belongs>

export const sideParts = {
  hand: (_, joint) => /^(wrist|finger)/.test(joint),
  forearm: (_, joint) => joint.startsWith('lowerarm'),
  thigh: ([, y], joint) => ofLeg(joint) && y > 560 && y < 830,
  // Overlaps the thigh between 560 and 610, so a leg vertex at 590 counts for both.
  knee: ([, y], joint) => ofLeg(joint) && y > 430 && y < 610,
  shin: ([, y], joint) => ofLeg(joint) && y > 100 && y < 430,
  foot: ([, y], joint) => ofLeg(joint) && y < 100,
} satisfies Record<string, Belongs>

export type Part = keyof typeof centralParts | `${keyof typeof sideParts}.${Side}`
