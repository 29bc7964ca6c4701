import type { AnatomicalRegionId } from '@/body3d/assets/anatomicalRegions'
import type { BodyView, EngagementPoint } from '@/body3d/assets/manifests'
import type { Prop } from '../equipment/shapes'
import { item, mix, roundTo, smoothStep } from '../math/numbers'
import type { Figure } from '../rig/figure'
import type { Pose } from '../rig/pose'
import type { Side } from '../rig/skeleton'
import type { Skin } from '../rig/skin'

export const framesPerSecond = 30

/** Progress and effort, both from 0 to 1, are the values with which the phase begins. Without an effort the cues run on. */
export type Phase = readonly [frame: number, progress: number, effort: number | null, label: string]

export interface Timing {
  /** The closing frame, which repeats frame 1. */
  readonly lastFrame: number
  readonly phases: readonly Phase[]
}

/** A level that holds, the levels at no and at full effort, a level for the start of every phase, or its own points. */
type Cue =
  | number
  | readonly [low: number, high: number]
  | { readonly byPhase: readonly number[] }
  | { readonly byFrame: readonly EngagementPoint[] }
export type Cues = Readonly<Partial<Record<AnatomicalRegionId | `${AnatomicalRegionId}.${Side}`, Cue>>>

/** What a coach would look for. `turn` is the first frame of full progress. */
export interface Technique {
  readonly claim: string
  readonly when: 'always' | 'start' | 'turn' | number
  readonly measure: (figure: Figure, skin: Skin) => number
  readonly within: readonly [low: number, high: number]
}

export interface Staging {
  readonly props?: readonly Prop[]
  pose(progress: number, frame: number): Pose
}

export interface Motion {
  readonly timing: Timing
  readonly cues: Cues
  readonly technique: readonly Technique[]
  /** Solves once what holds for the whole motion, and sets up the equipment to fit. */
  stage(skin: Skin): Staging
  readonly view?: BodyView
  readonly focus?: 'upper-body'
  /** Lets joints turn faster. */
  readonly explosive?: boolean
  /** A region that thickens with progress, beyond what the joints do. */
  readonly bulge?: { readonly region: AnatomicalRegionId; readonly height: number }
}

export function progressAt({ phases, lastFrame }: Timing, frame: number): number {
  const index = phases.findLastIndex(([start]) => start <= frame)
  const [start, from] = item(phases, index)
  const [end, to] = phases[index + 1] ?? [lastFrame, item(phases, 0)[1]]
  return mix(from, to, smoothStep(start, end, frame))
}

function curveOf({ phases, lastFrame }: Timing, cue: Cue): EngagementPoint[] {
  const points = phases.flatMap(([frame, , effort], index): EngagementPoint[] => {
    if (typeof cue === 'number') return index === 0 ? [[frame, cue]] : []
    if ('byPhase' in cue) return [[frame, item(cue.byPhase, index)]]
    if ('byFrame' in cue) return index === 0 ? [...cue.byFrame] : []
    return effort === null ? [] : [[frame, roundTo(mix(cue[0], cue[1], effort), 100)]]
  })
  return [...points, [lastFrame, item(points, 0)[1]]]
}

export function curvesOf({ timing, cues }: Pick<Motion, 'timing' | 'cues'>): Record<string, EngagementPoint[]> {
  return Object.fromEntries(Object.entries(cues).map(([key, cue]) => [key, curveOf(timing, cue)]))
}
