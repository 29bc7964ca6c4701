import type { CompanionSnapshotPatch } from './snapshot'

interface IssueSink {
  addIssue(issue: { code: 'custom'; path: (string | number)[]; message: string }): void
}

/** Checks that ids are unique and that everything the snapshot refers to is in it. */
export function validateCompanionSnapshot(snapshot: CompanionSnapshotPatch, sink: IssueSink, full = true): void {
  const report = (message: string, ...path: (string | number)[]) => sink.addIssue({ code: 'custom', path, message })

  const unique = <Field extends string>(
    list: string,
    entries: readonly Record<Field, string>[],
    field: Field,
    message = 'ID must be unique.',
  ): Set<string> => {
    const seen = new Set<string>()
    entries.forEach((entry, index) => {
      if (seen.has(entry[field])) report(message, list, index, field)
      seen.add(entry[field])
    })
    return seen
  }

  const planIds = unique('plans', snapshot.plans, 'id')
  unique('days', snapshot.days, 'date', 'Plan day date must be unique.')
  const itemIds = unique('items', snapshot.items, 'id')
  const recipeIds = unique('recipes', snapshot.recipes, 'id')
  const exerciseCodes = snapshot.exercises && unique('exercises', snapshot.exercises, 'code')

  snapshot.items.forEach((item, index) => {
    if (!planIds.has(item.planId)) report('Plan item references an unknown plan.', 'items', index, 'planId')
    if (item.recipeId !== undefined && !recipeIds.has(item.recipeId)) {
      report('Plan item references an unknown recipe.', 'items', index, 'recipeId')
    }
    if (!full || !exerciseCodes) return
    item.workout?.blocks.forEach((block, blockIndex) =>
      block.exercises.forEach(({ exerciseCode }, exerciseIndex) => {
        if (exerciseCodes.has(exerciseCode)) return
        const path = ['items', index, 'workout', 'blocks', blockIndex, 'exercises', exerciseIndex, 'exerciseCode']
        report('Planned exercise instance references an unknown exercise.', ...path)
      }),
    )
  })

  const { shopping } = snapshot
  if (shopping && snapshot.plans.find((plan) => plan.id === shopping.planId)?.revision !== shopping.revision) {
    report('Shopping list must reference the matching plan revision.', 'shopping', 'planId')
  }

  snapshot.days.forEach((day, index) => {
    const seen = new Set<string>()
    day.itemIds.forEach((id, entryIndex) => {
      if (seen.has(id)) report('A plan item can appear only once in a day.', 'days', index, 'itemIds', entryIndex)
      if (!itemIds.has(id)) report('Plan day references an unknown item.', 'days', index, 'itemIds', entryIndex)
      seen.add(id)
    })
  })

  snapshot.deliveryIntents.forEach(({ planItemId }, index) => {
    if (planItemId !== null && !itemIds.has(planItemId)) {
      report('Delivery intent references an unknown item.', 'deliveryIntents', index, 'planItemId')
    }
  })
}
