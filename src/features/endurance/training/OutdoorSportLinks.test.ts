// @vitest-environment happy-dom
import { mount, RouterLinkStub } from '@vue/test-utils'
import { expect, it } from 'vitest'
import OutdoorSportLinks from './OutdoorSportLinks.vue'

it('links every sport that records a route exactly once', async () => {
  const links = mount(OutdoorSportLinks, {
    props: { text: (key: string) => key },
    global: { stubs: { RouterLink: RouterLinkStub } },
  })
  const labels = links.findAllComponents(RouterLinkStub).map((link) => link.text())
  expect(labels.slice(0, 3)).toEqual(['exploration.running', 'exploration.cycling', 'exploration.walking'])
  expect(labels.at(3)).toBe('endurance.sports.hiking.title')
  expect(new Set(labels).size).toBe(labels.length)
  expect(labels.filter((label) => /sports\.(running|cycling|walking|swimming)\./.test(label))).toEqual([])
  await links.get('li a').trigger('click')
  expect(links.emitted('navigate')).toHaveLength(1)
})
