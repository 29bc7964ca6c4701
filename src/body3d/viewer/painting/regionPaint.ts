/*
 * Keeps the painting state of one scene and turns it into the numbers its shaders read.
 * `setRegions` fixes which region owns which channel; selection, levels, cues and layer are plain
 * fields that show only after the next `updateColors`. That call rewrites all weights from the
 * current state, so nothing lingers from an earlier one.
 */
import type { EngagementProfile } from '../../assets/manifests'
import { deepMuscleIds } from '../muscles/muscleCatalogue'
import { type EngagementCurve, engagementLevel, groupEngagementCurves } from './engagement'
import { channelsPerGroup, groupCountFor, largestGroupCount } from './muscleFields'

/** From region id to a level between 0 and 1. */
export type RegionLevels = Readonly<Record<string, number>>

/** Decides how strongly each region is painted; every body material of a scene reads its `uniforms`. */
export class RegionPaint {
  /**
   * The arrays have their largest size from the start and are refilled in place, because materials
   * hold on to these objects; a replaced one would no longer reach them.
   */
  readonly uniforms = {
    weights: { value: new Float32Array(largestGroupCount * channelsPerGroup) },
    selectionWeights: { value: new Float32Array(largestGroupCount * channelsPerGroup) },
    feather: { value: 0.004 },
    depthGuide: { value: 0 },
  }

  regionIds: readonly string[] = []
  selected: ReadonlySet<string> = new Set()
  levels: RegionLevels | undefined
  cues = true
  deepOnly = false
  private profile: EngagementProfile | undefined
  private engagementCurves: readonly EngagementCurve[][] = []

  /** A body that moves has a profile; one without stands still and can be picked. */
  setRegions(regionIds: readonly string[], feather: number, profile?: EngagementProfile): void {
    if (groupCountFor(regionIds.length) > largestGroupCount) {
      throw new Error('Too many anatomical regions for this renderer.')
    }
    // Grouping may throw on an unknown curve, so it runs before the regions, profile and feather
    // change.
    this.engagementCurves = groupEngagementCurves(regionIds, profile?.curves ?? {})
    this.regionIds = regionIds
    this.profile = profile
    this.uniforms.feather.value = feather
  }

  get pickingEnabled(): boolean {
    return !this.profile
  }

  updateColors(time: number): void {
    const { weights, selectionWeights, depthGuide } = this.uniforms
    depthGuide.value = Number(this.deepOnly && this.pickingEnabled)
    weights.value.fill(0)
    selectionWeights.value.fill(0)
    // Any selection turns the cues off, and the levels or the selection itself then decide.
    const profile = this.cues && this.selected.size === 0 ? this.profile : undefined
    this.regionIds.forEach((id, channel) => {
      // Surface regions keep the zeros written above and so disappear from the deep layer.
      if (this.deepOnly && !deepMuscleIds.has(id)) return
      const isSelected = this.selected.has(id)
      // A given level of 0 counts as given: the selected region stays unfilled and gets only its
      // outline.
      weights.value[channel] = profile
        ? engagementLevel(this.engagementCurves[channel] ?? [], profile.frame_range[0] + time * profile.source_fps)
        : (this.levels?.[id] ?? Number(isSelected))
      selectionWeights.value[channel] = Number(isSelected && this.levels !== undefined)
    })
  }
}
