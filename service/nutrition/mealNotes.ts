import type { WorkspaceMeal } from '@/contract/reads/nutrition'
import type { NutrientCode } from '@/contract/records/nutrients'
import { NoteSeverity } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { currentLifeStage } from '../health/careRead'
import { currentBasics } from '../profile/currentBasics'
import type { Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import { namesLiver } from './harmfulFoods'
import { knownAmounts } from './knownAmounts'
import type { Meal } from './meals'
import { isPregnancy } from './referenceIntakes'
import { nutrientName } from './workspaceMeal'

/** Bread and juice hold less, in grams. */
const leastAlcohol = 1
/** An older meal may be from before the pregnancy, and nothing can be done about it. */
const daysOfNews = 7

/** Says beside a meal what can harm the child of the person who eats it, whichever nutrients she follows. */
export function mealNotes(
  workspace: Workspace,
  { dueDate } = currentBasics(workspace),
): (meal: Meal) => WorkspaceMeal['notes'] {
  const stage = currentLifeStage(workspace, dueDate)
  if (!stage) return () => []
  const { locale } = workspace.person()
  const earliest = addDays(workspace.dayOf(), -daysOfNews)
  return ({ at, body: { data } }) => {
    if (workspace.dayOf(at) < earliest) return []
    const { components } = data.details
    const { nutrients, partial } = knownAmounts(data)
    const names = [data.title, data.description, ...components.map(({ name }) => name)].join('\n')
    const note = (code: NutrientCode, caution: string) => ({
      severity: NoteSeverity.Warning,
      message: nutrientName(locale, code),
      suggestion: textOf(locale, `nutrients.caution.${caution}`),
    })
    // Where the amount is open, there was a drink that has some: a product's amounts leave alcohol out.
    const { alcohol = leastAlcohol } = nutrients
    const hasAlcohol = alcohol >= leastAlcohol || partial.includes('alcohol')
    return [
      ...(isPregnancy(stage) && namesLiver(names) ? [note('vitamin_a_rae', 'liver')] : []),
      ...(hasAlcohol ? [note('alcohol', isPregnancy(stage) ? 'alcoholInPregnancy' : 'alcoholInMilk')] : []),
    ]
  }
}
