// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import OutdoorSportLinks from './OutdoorSportLinks.vue'

it('links every sport that records a route exactly once', async () => {
  const links = mountWithApp(OutdoorSportLinks, {
    props: { text: (key: string) => key },
  })
  // The dialog is opened before the links are gathered, so that those inside it are counted as
  // well.
  await links.get('[aria-haspopup="dialog"]').trigger('click')
  const labels = links.findAll('a').map((link) => link.text())
  expect(labels.slice(0, 3)).toEqual(['exploration.running', 'exploration.cycling', 'exploration.walking'])
  expect(labels.at(3)).toBe('endurance.sports.hiking.title')
  // A set drops repeats, so equal sizes mean that no label occurs twice.
  expect(new Set(labels).size).toBe(labels.length)
  // The first three sports are linked under `exploration` labels, so a second link under the
  // sport's own title would pass the check above.
  expect(labels.filter((label) => /sports\.(running|cycling|walking|swimming)\./.test(label))).toEqual([])
  await links.get('li a').trigger('click')
  expect(links.emitted('navigate')).toHaveLength(1)
})
