/*
 * Checks how nutrients and supplements are named and grouped, both for entries of the catalogue
 * and for those that only the person's data knows. The expected texts are mostly message keys,
 * because the text function here returns its key.
 */
import { expect, it } from 'vitest'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { groupNutrientsByLabel, nutrientTrackingChoices } from './nutrientLabels'
import { currentSupplements, supplementChoices } from '../supplements/supplementLabels'

/**
 * Returning the key shows which message was chosen and keeps the tests free of any loaded
 * language.
 */
const text = (key: string) => key

it('offers every nutrient by its group; the core ones are followed already', () => {
  // Only iron is added by the person; the other five selected codes below are there without being
  // listed.
  const workspace = {
    nutrition: {
      insights: { today: '2026-03-02', targets: [], overviewCodes: ['iron'], dailyCodes: [], suppressedCodes: [] },
    },
  }
  const groups = nutrientTrackingChoices(workspace, text)
  const items = groups.flatMap((group) => group.items)
  expect(items).toHaveLength(nutrientCatalogue.length)
  expect(items.filter(({ selected }) => selected).map(({ code }) => code)).toEqual([
    'energy',
    'protein',
    'carbohydrate',
    'fiber',
    'fat',
    'iron',
  ])
  expect(groups[0]).toMatchObject({ code: 'essentials', label: 'metricGroups.essentials' })
  // Without insights the person still gets the full set of groups.
  expect(nutrientTrackingChoices({ nutrition: { insights: null } }, text)).toHaveLength(groups.length)
})

it('groups the nutrients of a meal, those that the app does not know by the words that came with them', () => {
  // The "server" prefix tells a label that came with the data from one looked up by code.
  const nutrient = (code: string, groupLabel: string | null) => ({ code, label: `server ${code}`, groupLabel })
  const groups = groupNutrientsByLabel(
    { nutrients: [nutrient('iron', 'x'), nutrient('moon_dust', 'Dust'), nutrient('zinc', null)] },
    text,
  )
  // Zinc comes last and has no group label, yet it joins iron in the first group. Iron's own label
  // "x" is ignored, while the unknown nutrient keeps both its words.
  expect(groups.map(({ label, nutrients }) => [label, nutrients.map((each) => each.label)])).toEqual([
    ['metricGroups.minerals', ['metrics.iron', 'metrics.zinc']],
    ['Dust', ['server moon_dust']],
  ])
})

it('lists the person’s own supplements after those of the catalogue', () => {
  const regimen = (id: string, itemKey: string, name: string) => ({ id, itemKey, name, routine: null })
  const workspace = {
    nutrition: {
      supplements: { current: [regimen('1', 'creatine', 'My powder'), regimen('2', 'grandma', 'Grandma’s tea')] },
    },
  }
  // "My powder" is matched to the catalogue by its key and takes the catalogue's label. The tea
  // has no match, so it keeps its name and gets a code made from its id.
  const current = currentSupplements(workspace, text)
  expect(current.map(({ code, label }) => [code, label])).toEqual([
    ['creatine', 'supplements.entries.creatine.label'],
    ['custom_2', 'Grandma’s tea'],
  ])
  const groups = supplementChoices(workspace, text)
  expect(groups.at(-1)).toEqual({
    code: 'other',
    label: 'supplements.groups.other.label',
    description: 'supplements.groups.other.description',
    items: [{ code: 'custom_2', label: 'Grandma’s tea', selected: true, featured: true }],
  })
  // Both current supplements are selected, the matched one within its catalogue group and the
  // other under "other".
  expect(groups.flatMap(({ items }) => items).filter(({ selected }) => selected)).toHaveLength(2)
})
