import type { MealEditDraft } from '@/contract/reads/recordedEdits'
import { cutText } from '@/contract/records/cutText'
import { isFoodDatabaseSource } from '@/contract/records/food'
import type { MealEdit } from '@/contract/records/nutritionLog'
import { type CapturedItem, capturedItemLines } from '@/features/nutrition/capture/mealItems'
import { quantityFractionLabel } from '@/features/nutrition/capture/portion'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { foodUnitText } from '../mealDetails'

/** Such as "150 g" and "1/2 pack (400 g)", with nothing of the person's own after it. */
const plainPortion = /^[\d./]+ \p{L}+( \(.+\))?$/u

/**
 * The notes of a captured meal list its portions, one a line, and would go on naming amounts that an edit has changed.
 * Those lines follow the foods; all that the person wrote stays.
 */
export function withPortionNotes(
  edit: MealEdit,
  saved: MealEditDraft,
  added: readonly CapturedItem[],
  text: TextFunction,
): MealEdit {
  const unlisted = new Set(saved.components.filter(({ provider }) => isFoodDatabaseSource(provider)))
  const foodCount = unlisted.size
  const lines = (edit.notes ?? saved.notes).split('\n').flatMap((line) => {
    const food = [...unlisted].find(
      ({ name }) => line.startsWith(`${name} — `) && plainPortion.test(line.slice(`${name} — `.length)),
    )
    if (!food) return [line]
    unlisted.delete(food)
    const quantity = edit.products ? edit.products.find(({ index }) => index === food.index)?.quantity : food.quantity
    if (quantity === undefined) return []
    if (quantity === food.quantity) return [line]
    return [`${food.name} — ${quantityFractionLabel(quantity)} ${foodUnitText(food.unit, text, quantity)}`]
  })
  if (unlisted.size === foodCount) return edit
  if (added.length > 0) lines.push(capturedItemLines(added, text))
  const notes = cutText(lines.join('\n'), 5000)
  return notes === saved.notes ? edit : { ...edit, notes }
}
