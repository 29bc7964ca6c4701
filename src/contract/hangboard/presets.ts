/*
 * Builds the catalogue of ready-made hangboard sessions and answers which family a session belongs
 * to and which warm-up goes before it. When the module loads, presetOf turns the flat rows of
 * presetTable into nested presets, and the lookups then search that one shared list. Callers that
 * want to change a preset should copy it first, as programmeSessionRoutine does.
 */
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import type { HangResistance } from '@/contract/records/vocabulary'
import { HangArms, HangGrip, type HangboardContext } from './context'
import { presetTable, type PresetRow } from './presetTable'
import type { HangboardProtocol } from './protocol'

export const hangboardFamilies = deepFreeze([
  { id: 'return', title: 'Getting started', description: 'Supported hangs after a break.', icon: 'sprout' },
  { id: 'strength', title: 'Strength', description: 'Single hangs with full recovery.', icon: 'dumbbell' },
  { id: 'repeaters', title: 'Repeaters', description: 'Short rests within each set.', icon: 'refresh' },
  { id: 'capacity', title: 'Endurance', description: 'Steady, low-effort intervals.', icon: 'pace' },
  { id: 'grips', title: 'Grip practice', description: 'Control in a different hand position.', icon: 'hangboard' },
  { id: 'maintenance', title: 'Maintenance', description: 'Less volume around your climbing.', icon: 'infinity' },
  { id: 'assessment', title: 'Assessments', description: 'Repeat the same setup and compare.', icon: 'range' },
  { id: 'warmup', title: 'Warm-ups', description: 'Prepare for your working hangs.', icon: 'flame' },
] as const)
export type HangboardFamily = (typeof hangboardFamilies)[number]
export type HangboardFamilyId = HangboardFamily['id']

export type HangboardCategory = 'Return' | 'Strength' | 'Endurance' | 'Assessment' | 'Warm-up'
export type HangboardExperience = 'Returning' | 'Regular'

export interface HangboardGuidance {
  readonly suitable?: string
  readonly effort?: string
  readonly load?: string
  readonly next?: string
}

export interface HangboardPreset {
  readonly id: string
  readonly title: string
  readonly category: HangboardCategory
  readonly purpose: string
  readonly settings: HangboardProtocol
  readonly context: HangboardContext
  readonly resistance?: HangResistance
  readonly family: HangboardFamilyId
  readonly experience: HangboardExperience
  readonly source?: string
  readonly guidance?: HangboardGuidance
  readonly warmup?: HangboardProtocol
}

const trainingGuideUrl = 'https://latticetraining.com/blog/'

function presetOf(row: PresetRow): HangboardPreset {
  // The timing and grip columns are taken out of the row, and what remains, such as id, title and
  // family, is copied to the preset as it stands.
  const { sets, repetitions, hang, rest, setRest, halfCrimp, edge, followsGuide, ...preset } = row
  // A row without its own edge gets four fingers on 20 mm. The hand is spread twice below so that
  // left and right are separate objects.
  const hand = edge ?? { edgeMm: 20, fingerCount: 4 }
  return {
    ...preset,
    settings: { prepare: 10, sets, repetitions, hang, rest, setRest },
    context: {
      arms: HangArms.Both,
      grip: halfCrimp ? HangGrip.HalfCrimp : HangGrip.OpenHand,
      ...(preset.resistance && { resistance: preset.resistance }),
      leftHand: { ...hand },
      rightHand: { ...hand },
    },
    ...(followsGuide && { source: trainingGuideUrl }),
  }
}

/**
 * This runs while the module loads, so constants that presetOf reads, such as trainingGuideUrl,
 * must be declared above it.
 */
export const hangboardPresets: readonly HangboardPreset[] = deepFreeze(presetTable.map(presetOf))

export function findHangboardPreset(id: string | undefined): HangboardPreset | undefined {
  return hangboardPresets.find((preset) => preset.id === id)
}

/**
 * Used only where a preset names no family. Endurance leads to repeaters, so a capacity session
 * has to state its family itself. The key type admits undefined so that a missing category can be
 * looked up and find nothing.
 */
const familyOfCategory = new Map<string | undefined, HangboardFamilyId>([
  ['Return', 'return'],
  ['Strength', 'strength'],
  ['Endurance', 'repeaters'],
  ['Assessment', 'assessment'],
  ['Warm-up', 'warmup'],
])

export function hangboardFamilyOf(preset: { family?: string; category?: string }): HangboardFamily | undefined {
  const id = preset.family ?? familyOfCategory.get(preset.category)
  return hangboardFamilies.find((family) => family.id === id)
}

/**
 * The warm-up for a session, or undefined when the session is itself a warm-up. A preset's own
 * warm-up comes before the general one.
 */
export function hangboardWarmup(
  preset: Pick<HangboardPreset, 'settings' | 'warmup'> & { category?: string },
): HangboardProtocol | undefined {
  if (preset.category === 'Warm-up') return undefined
  if (preset.warmup) return preset.warmup
  const sets = preset.category === 'Return' ? 2 : 3
  // Only the prepare time survives from the session's settings. A Return preset gets two single
  // hangs of 5 seconds with 60 seconds between them; other categories, or none, get three.
  return { ...preset.settings, sets, repetitions: 1, hang: 5, rest: 0, setRest: 60 }
}
