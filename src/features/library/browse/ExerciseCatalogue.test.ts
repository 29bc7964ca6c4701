// @vitest-environment happy-dom
import { flushPromises, type VueWrapper } from '@vue/test-utils'
import { describe, expect, it } from 'vitest'
import { equipmentTypeCodes } from '@/contract/exercises/equipment'
import type { ExerciseGuidance } from '@/contract/exercises/guidance'
import type { SessionDomain } from '@/contract/records/timelineEntity'
import { text } from '@/core/locale/textAccess'
import { favorites } from '@/foundation/kit/buttons/favorites'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { type ExerciseCatalogueCategory, type ExerciseCatalogueEntry, mergeRunningEntries } from './exerciseCatalogue'
import ExerciseCatalogue from './ExerciseCatalogue.vue'
import ExerciseEquipmentFilter from './ExerciseEquipmentFilter.vue'
import ExerciseLibraryNavigation from './ExerciseLibraryNavigation.vue'
import { FavoritesStore } from './favoritesStore'

/**
 * The code is the label in lower case, so Squat gets the address /e/squat and Easy_run the code
 * easy_run. Fields in the second argument override the defaults.
 */
const entry = (label: string, more: Partial<ExerciseCatalogueEntry> = {}): ExerciseCatalogueEntry => {
  const code = label.toLowerCase()
  return { code, exerciseCode: code, label, description: '', instanceCount: 0, lastOccurredAt: null, ...more }
}
/**
 * Guidance that says nothing but which equipment is needed, so just the equipment filter has
 * something to match.
 */
const needing = (...equipment: NonNullable<ExerciseGuidance['equipment']>): ExerciseGuidance => ({
  difficulty: null,
  bodyAreas: [],
  muscles: [],
  visualization: null,
  instructions: null,
  equipment,
})
// The earlier instant has the later text.
const earlier = '2026-03-01T10:00:00+09:00'
/**
 * This is 08:00 in UTC, while the one above is 01:00. Sorting the strings instead of the instants
 * would swap them.
 */
const later = '2026-03-01T08:00:00+00:00'

/**
 * Squat has fewer instances than Curl but the later instant, so an order by count would show. Sigh
 * has no guidance at all, and hammer occurs solely as a variant of Curl.
 */
const catalogue: ExerciseCatalogueCategory[] = [
  {
    categoryCode: 'strength',
    domainCode: 'movement',
    label: 'Weights',
    description: '',
    custom: false,
    exercises: [
      entry('Squat', { guidance: needing('barbell'), instanceCount: 2, lastOccurredAt: later }),
      entry('Curl', {
        guidance: needing('dumbbell'),
        instanceCount: 5,
        lastOccurredAt: earlier,
        variants: [{ code: 'hammer', label: 'Hammer', description: '', custom: false }],
      }),
    ],
  },
  {
    categoryCode: 'breath',
    domainCode: 'mindfulness',
    label: 'Breath',
    description: '',
    custom: false,
    exercises: [entry('Sigh')],
  },
]

/**
 * Mounts the catalogue at an address that carries the filters, as the tests set and read them
 * through the query. The favourites always hold Squat, whatever the filters say.
 */
async function library(query: string, domain: SessionDomain = 'movement') {
  const router = await routerAt(`/list?${query}`)
  const liked = new FavoritesStore({ list: async () => [{ scope: 'exercise', code: 'squat' }], set: async () => [] })
  const wrapper = mountWithApp(ExerciseCatalogue, {
    router,
    provide: { [favorites as symbol]: liked },
    props: { catalogue, domain, text, exercisePath: (code) => `/e/${code}`, categoryPath: (code) => `/c/${code}` },
  })
  // The favourites arrive asynchronously, so the first look has to wait for them.
  await flushPromises()
  // Waits for the navigation that a click sets off before it reads the address, or the old one
  // would be returned.
  return { wrapper, address: async () => (await flushPromises(), router.currentRoute.value.fullPath) }
}

/**
 * Undefined means that no part has this heading, an empty list that the part is there without
 * links. The tests for closed categories rely on that difference.
 */
const linksUnder = (wrapper: VueWrapper, heading: string) =>
  wrapper
    .findAll('section section, details')
    .find((part) => part.find('h2, h3').exists() && part.get('h2, h3').text() === heading)
    ?.findAll('li a')
    .map((link) => link.attributes('href'))

it('merges the forms of running into one entry with their sum and their latest instant', () => {
  const entries = [
    entry('Easy_run', { instanceCount: 2, lastOccurredAt: earlier }),
    entry('Walk'),
    entry('Tempo_run', { instanceCount: 1, lastOccurredAt: later }),
  ]
  // 2 and 1 add up to 3. The merged entry takes the place of the first form, ahead of Walk, and
  // the second form leaves no entry behind.
  expect(mergeRunningEntries(entries, 'Running')).toMatchObject([
    { exerciseCode: 'running_session', label: 'Running', instanceCount: 3, lastOccurredAt: later },
    { label: 'Walk' },
  ])
})

describe('the library', () => {
  it('lists own exercises by their latest instant, with the categories closed', async () => {
    const { wrapper } = await library('')
    // The heading Weights is found, but a closed category holds no links.
    expect([linksUnder(wrapper, 'My exercises'), linksUnder(wrapper, 'Weights')]).toEqual([['/e/squat', '/e/curl'], []])
  })

  it('hands the filters and the matched variant on, and keeps a favourite that they hide', async () => {
    // Curl matches by its variant alone, so its link replaces the old variant with hammer. Squat
    // fits neither the search nor the equipment, yet stays a favourite, and its link drops the
    // variant since none matched.
    const { wrapper } = await library('q=hammer&equipment=dumbbell&variant=old')
    const found = ['/e/curl?q=hammer&equipment=dumbbell&variant=hammer']
    expect([linksUnder(wrapper, 'My exercises'), linksUnder(wrapper, 'Weights')]).toEqual([found, found])
    expect(linksUnder(wrapper, text('favorites.title'))).toEqual(['/e/squat?q=hammer&equipment=dumbbell'])
    expect(wrapper.text()).toContain('Curl · Hammer')
  })

  // The search is trimmed before it is quoted back, as the spaces around oar show. For mindfulness
  // the equipment is ignored: Sigh needs none and is still found with barbell in the address.
  it.each<[string, SessionDomain, string]>([
    ['q=weights', 'movement', '0 exercises'],
    ['q=weights&equipment=barbell', 'movement', 'No exercise matches.'],
    ['q=%20oar%20&muscleRole=supporting', 'movement', 'No exercise matches oar.'],
    ['q=sigh&equipment=barbell', 'mindfulness', 'Sigh'],
    ['q=oar&equipment=barbell', 'mindfulness', 'No practice matches “oar”.'],
  ])('answers %s in %s with “%s”', async (query, domain, expected) => {
    expect((await library(query, domain)).wrapper.text()).toContain(expected)
  })

  it('takes a filter away by its chip or all of them at once, and keeps the search', async () => {
    const { wrapper, address } = await library(
      'q=a&muscle=quadriceps&muscleRole=supporting&equipment=barbell&area=back',
    )
    // Just the equipment goes. The muscle, its role and the area have to survive in the address.
    await wrapper.get('[aria-label="Remove filter: Barbell"]').trigger('click')
    expect(await address()).toBe('/list?q=a&muscle=quadriceps&muscleRole=supporting&area=back')
    // The clicked chip disappears, so the focus must move somewhere useful, here to the search
    // field.
    expect(document.activeElement).toBe(wrapper.get('input[type=search]').element)
    await wrapper.get('.chips > [aria-label="Clear filters"]').trigger('click')
    // Clearing removes the remaining filters in one step, including the muscle role, but the
    // search is not a filter.
    expect(await address()).toBe('/list?q=a')
  })
})

describe('the equipment filter', () => {
  // Offers the first few types in catalogue order, with dumbbell already chosen.
  const filter = (count: number) =>
    mountWithApp(ExerciseEquipmentFilter, {
      props: { modelValue: ['dumbbell'], available: equipmentTypeCodes.slice(0, count), inline: true, translate: text },
    })

  it('is searchable from nine options on, also by a group’s name', async () => {
    expect(filter(8).find('input').exists()).toBe(false)
    const wrapper = filter(9)
    // The group's name matches none of the options by itself, it opens the group with all six of
    // its options.
    await wrapper.get('input').setValue(text('exerciseEquipment.groups.free_weights'))
    expect(wrapper.findAll('details[open] [aria-pressed]')).toHaveLength(6)
    // An emptied search brings both groups back closed, even though one of them holds the chosen
    // dumbbell.
    await wrapper.get('input').setValue('')
    expect([wrapper.findAll('details').length, wrapper.findAll('details[open]').length]).toEqual([2, 0])
  })

  it('reports a choice in the catalogue’s order', async () => {
    // The one option not yet pressed is barbell. It is chosen second but reported first, because
    // the result follows the catalogue and not the clicks.
    const wrapper = filter(2)
    await wrapper.get('[aria-pressed=false]').trigger('click')
    expect(wrapper.emitted('update:modelValue')).toEqual([[['barbell', 'dumbbell']]])
  })
})

// The search goes along between exercises and routines but not to programmes. Difficulty, goal,
// scope and days stay with the library they belong to, so each row expects them on one link alone.
it.each([
  [
    'exercises',
    'q=a&difficulty=advanced',
    ['/exercises?q=a&difficulty=advanced', '/routines?q=a', '/training-programmes'],
  ],
  [
    'routines',
    'q=a&goal=strength&scope=builtin',
    ['/exercises?q=a', '/routines?q=a&goal=strength&scope=builtin', '/training-programmes'],
  ],
  ['programmes', 'days=3', ['/exercises', '/routines', '/training-programmes?days=3']],
] as const)('carries the filters of %s that hold in the other libraries', async (selected, query, expected) => {
  const wrapper = mountWithApp(ExerciseLibraryNavigation, {
    router: await routerAt(`/x?${query}`),
    props: { selected, text },
  })
  // Restricted to the labelled navigation, and compared in order: exercises, routines, programmes.
  expect(
    wrapper.findAll(`[aria-label="${text('routines.library')}"] a`).map((link) => link.attributes('href')),
  ).toEqual(expected)
})
