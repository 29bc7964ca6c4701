// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import SectionLinks, { type SectionItem } from './SectionLinks.vue'

/**
 * The third item matches the address used below exactly but doesn't say whether it is current; the
 * first says so itself, although its address lacks the query.
 */
const items: SectionItem[] = [
  { label: 'Workout', icon: 'workout', to: '/movement', current: true },
  { label: 'History', icon: 'history', to: '/history', current: false },
  { label: 'Here', icon: 'list', to: '/movement?week=2' },
  { label: 'Notes', icon: 'feed', hash: '#notes' },
]

async function build(props: { submenu?: boolean; heading?: boolean }) {
  const router = await routerAt('/movement?week=2')
  return mountWithApp(SectionLinks, { props: { items, label: 'Movement', ...props }, router })
}

it('marks the current page as its items say, and not by the address', async () => {
  const links = (await build({ heading: true })).findAll('a')
  // An explicit false is written out as "false", while an item that leaves current out gets no
  // aria-current.
  expect(links.map((link) => link.attributes('aria-current'))).toEqual(['page', 'false', undefined, undefined])
  expect(links.map((link) => link.find('h1').exists())).toEqual([true, false, false, false])
  // A hash alone keeps the path and query of the current route.
  expect(links.at(3)?.attributes('href')).toBe('/movement?week=2#notes')
})

it('lays a sub-menu out in three columns at most', async () => {
  const bar = (await build({ submenu: true })).get<HTMLElement>('nav')
  // Four items would need four columns without the limit.
  expect(bar.element.style.getPropertyValue('--columns')).toBe('3')
})
