import {
  bodyRegionsById,
  isMuscleCode,
  type MuscleCode,
  muscleRegionIds,
  muscleRegions,
} from '@/contract/records/muscles'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export interface MuscleOption {
  readonly code: string
  readonly label: string
  /** Ids of regions of the 3D body. */
  readonly regions: readonly string[]
}

export const muscleCodes: readonly MuscleCode[] = Object.keys(muscleRegions).filter(isMuscleCode)

/** Region ids, which for a few muscles differ from the muscle's code. */
export const deepMuscleIds: ReadonlySet<string> = new Set(
  Object.values(bodyRegionsById).flatMap(({ id, depth }) => (depth === 'deep' ? id : [])),
)

export function muscleLabel(code: string, text: TextFunction, fallback = code): string {
  return isMuscleCode(code) ? text(`recovery.muscleNames.${code}`) : fallback
}

/** The catalogue's muscles sorted by label; an extra option replaces the one with its code. */
export function muscleOptions(text: TextFunction, extra: readonly MuscleOption[] = []): MuscleOption[] {
  const known = muscleCodes.map((code) => ({
    code,
    label: muscleLabel(code, text),
    regions: muscleRegionIds[code] ?? [],
  }))
  const byCode = new Map<string, MuscleOption>([...known, ...extra].map((option) => [option.code, option]))
  return [...byCode.values()].sort((a, b) => a.label.localeCompare(b.label))
}

export function prefersFrontView(code: string): boolean {
  return isMuscleCode(code) && muscleRegions[code].preferredView === 'front'
}
