/*
 * Turns the guidance of an exercise into labelled rows for display. `guideFacts` builds the rows
 * in a fixed order and gives an empty value to whatever is not known; a last filter then drops the
 * empty rows. Equipment takes more work, as alternatives get lines of their own, which are joined
 * by line breaks into one value.
 */
import { type EquipmentType, excludeEquipment } from '@/contract/exercises/equipment'
import { BodyAreaRole, type ExerciseGuidance } from '@/contract/exercises/guidance'
import { keyedLabel } from '@/core/locale/keyedLabel'
import { dotted } from '@/foundation/formatting/dotted'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { exerciseEquipmentLabels } from '@/messages/codes/equipmentKeys'
import { exerciseGuideLabels as labels } from '@/messages/codes/exerciseGuideLabels'

export interface GuideFact {
  readonly label: string
  readonly value: string
}

function equipmentLines({ equipment, equipmentAlternatives = [] }: ExerciseGuidance, text: TextFunction): string[] {
  // No lines at all means an empty value later, so the equipment row disappears.
  if (!equipment?.length) return []
  const named = (codes: readonly EquipmentType[], separator: string) =>
    codes.map((code) => keyedLabel(text, exerciseEquipmentLabels, code, code)).join(separator)
  // Can come out empty when all the equipment belongs to alternatives; the line for required
  // equipment is then left out.
  const required = named(excludeEquipment(equipment, equipmentAlternatives), ', ')
  // Without alternatives there is nothing to tell apart, so the names stand alone, without a label
  // in front.
  if (equipmentAlternatives.length === 0) return [required]
  return [
    ...(required ? [`${text('exerciseGuide.requiredEquipment')}: ${required}`] : []),
    ...equipmentAlternatives.map(
      (group) => `${text('exerciseGuide.equipmentChoice')}: ${named(group, ` ${text('common.listJoin')} `)}`,
    ),
  ]
}

/** What is known of an exercise, as rows; the equipment may take several lines. */
export function guideFacts(guidance: ExerciseGuidance | null | undefined, text: TextFunction): GuideFact[] {
  if (!guidance) return []
  const { difficulty, bodyAreas, instructions } = guidance
  // Collects the areas with one role, separated by commas. An area with another role adds nothing,
  // and no match gives an empty string.
  const areas = (wanted: BodyAreaRole) =>
    bodyAreas.flatMap(({ code, role }) => (role === wanted ? text(labels.bodyAreas[code]) : [])).join(', ')
  // Either entry may be undefined, as instructions, force and mechanic are all optional.
  const movement = [
    instructions?.force && text(labels.forces[instructions.force]),
    instructions?.mechanic && text(labels.mechanics[instructions.mechanic]),
  ]
  return [
    { label: text('exerciseGuide.difficulty'), value: difficulty ? text(labels.difficulties[difficulty]) : '' },
    { label: text('exerciseGuide.worksAreas'), value: areas(BodyAreaRole.Primary) },
    { label: text('exerciseGuide.alsoWorksAreas'), value: areas(BodyAreaRole.Supporting) },
    { label: text('common.movement'), value: dotted(...movement) },
    { label: text('exerciseGuide.equipment'), value: equipmentLines(guidance, text).join('\n') },
  ].filter(({ value }) => value)
}
