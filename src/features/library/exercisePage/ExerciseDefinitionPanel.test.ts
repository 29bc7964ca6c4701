// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { ExerciseDefinitionSchema } from '@/contract/exercises/exerciseDefinition'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { exercisesByCode } from '../../../../service/catalogue/exerciseCatalogue'
import ExerciseDefinitionPanel from './ExerciseDefinitionPanel.vue'

/**
 * Has a description of its own and one variant, so the text shown tells which of the two the panel
 * chose.
 */
const own = ExerciseDefinitionSchema.parse({
  code: 'my_lift',
  label: 'My lift',
  description: 'As I do it.',
  categoryCode: 'strength',
  categoryLabel: 'Strength',
  custom: true,
  video: null,
  variants: [{ code: 'slow', label: 'Slow', description: 'Five seconds down.', custom: true }],
})

// A code that matches no variant falls back to the description of the exercise.
it.each([
  ['slow', 'Five seconds down.'],
  ['unknown', 'As I do it.'],
])('introduces the variant %s with “%s”', async (variant, introduction) => {
  // The variant reaches the panel through the address and not through a prop, so the router must
  // stand at it before mounting.
  const router = await routerAt(`/exercises/my_lift?variant=${variant}`)
  expect(mountWithApp(ExerciseDefinitionPanel, { router, props: { exercise: own } }).text()).toBe(introduction)
})

it('introduces the hardest lifts as the catalogue does', () => {
  const snatch = ExerciseDefinitionSchema.parse(exercisesByCode('en').get('snatch'))
  const introduction = mountWithApp(ExerciseDefinitionPanel, { props: { exercise: snatch } })
    .get('p')
    .text()
  expect(introduction).toBe(snatch.description)
  // The comparison above would hold for whatever the catalogue says; this one fails if the warning
  // is dropped from the text.
  expect(introduction).toContain('learn it light and with someone watching')
})

it.each([
  ['https://videos.example/lift', ['https://videos.example/lift noopener noreferrer']],
  ['javascript:alert(1)', []],
  ['intent://videos.example', []],
])('links the video %s only if it is a web address', (url, links) => {
  const video = { url, title: null, creator: null, startSeconds: null, endSeconds: null }
  const wrapper = mountWithApp(ExerciseDefinitionPanel, { props: { exercise: { ...own, video } } })
  // Joins address and `rel` into one string per link, so a single comparison covers both and the
  // number of links. An empty list means that no link is rendered at all.
  expect(wrapper.findAll('a').map((link) => `${link.attributes('href')} ${link.attributes('rel')}`)).toEqual(links)
})
