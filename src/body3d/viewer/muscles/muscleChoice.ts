/*
 * Turns muscle codes and catalogue options into what the picker and the painter work with: the
 * next list of chosen codes, the side and layer that suit a choice, the options matching a search,
 * and a level per region. Codes and region ids are different keys, because one option may cover
 * several regions; `regionLevels` is where levels cross from one to the other.
 */
import type { BodyView } from '@/contract/records/muscles'
import type { RegionLevels } from '../painting/regionPaint'
import { deepMuscleIds, type MuscleOption, prefersFrontView } from './muscleCatalogue'

export type AnatomyLayer = 'all' | 'deep'

export const hasDeepRegion = ({ regions }: MuscleOption): boolean => regions.some((id) => deepMuscleIds.has(id))

export const preferredSide = (code: string | undefined): BodyView =>
  code === undefined || prefersFrontView(code) ? 'front' : 'back'

/** A single chosen muscle decides the layer; none or several leave it open. */
export function layerOfChoice(codes: readonly string[], options: readonly MuscleOption[]): AnatomyLayer | undefined {
  if (codes.length !== 1) return undefined
  return options.some((option) => option.code === codes[0] && hasDeepRegion(option)) ? 'deep' : 'all'
}

export function choiceWith(codes: readonly string[], code: string, multiple: boolean): string[] {
  if (!multiple) return [code]
  return codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code]
}

export function regionLevels(options: readonly MuscleOption[], levelOf: (code: string) => number): RegionLevels {
  // If two options share a region, the later option's level wins, because `Object.fromEntries`
  // keeps the last entry for a key.
  return Object.fromEntries(options.flatMap(({ code, regions }) => regions.map((id) => [id, levelOf(code)])))
}

export function optionsMatching(options: readonly MuscleOption[], query: string): MuscleOption[] {
  // A blank query trims to nothing, and every label includes that, so the whole list comes back.
  const wanted = query.trim().toLocaleLowerCase()
  return options.filter(({ label }) => label.toLocaleLowerCase().includes(wanted))
}
