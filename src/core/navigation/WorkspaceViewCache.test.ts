// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { defineComponent, h } from 'vue'
import { createRouter, createWebHashHistory, RouterView } from 'vue-router'
import { mountWithApp } from '@tests/support/mountWithApp'
import WorkspaceViewCache from './WorkspaceViewCache.vue'

/** Shows pages that tell how often a page of their kind was built. */
async function showPages() {
  // Made anew in each call, so every test starts counting at 1.
  const built = new Map<string, number>()
  const view = (name: string) =>
    defineComponent({
      name,
      setup() {
        // Setup runs once per built page, and the render function keeps the number from then. A
        // page that was kept therefore still shows its old number, while "NutritionView 2" proves
        // a second build.
        const count = (built.get(name) ?? 0) + 1
        built.set(name, count)
        return () => h('p', `${name} ${count}`)
      },
    })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/nutrition', component: view('NutritionView') },
      { path: '/nutrients/:nutrientCode', component: view('NutrientView') },
      { path: '/current', component: view('CurrentView') },
      { path: '/social', component: view('SocialView') },
      { path: '/movement', component: view('MovementView') },
    ],
  })
  // The router is placed on a page before mounting, so the first render already has a matched
  // route.
  await router.replace('/current')
  const root = mountWithApp(
    defineComponent({
      props: { scope: { type: String, default: 'mara' } },
      // The scope is a prop of the root, so a test can change accounts with setProps and without a
      // navigation.
      setup: (props) => () =>
        h(RouterView, null, {
          default: ({ Component }: { Component: ReturnType<typeof h> | undefined }) =>
            h(WorkspaceViewCache, { component: Component, scope: props.scope, revision: '', retainedViews: [] }),
        }),
    }),
    { router },
  )
  const visit = async (path: string) => {
    await router.push(path)
    // The route changes before the page is rendered; without this wait the text could still be
    // that of the previous page.
    await root.vm.$nextTick()
    return root.text()
  }
  return { root, visit }
}

test('the nutrition page stays as it was while a nutrient is shown, and no longer', async () => {
  const { visit } = await showPages()
  expect(await visit('/nutrition')).toBe('NutritionView 1')
  await visit('/nutrients/iron')
  expect(await visit('/nutrition')).toBe('NutritionView 1')
  // A page other than a nutrient ends the retention, so the next visit builds number 2.
  await visit('/current')
  expect(await visit('/nutrition')).toBe('NutritionView 2')
})

test('the feed keeps its pages while a workout of it is read', async () => {
  const { visit } = await showPages()
  expect(await visit('/social')).toBe('SocialView 1')
  // The profile and occurrence in the query mark this as a workout opened from the feed. The plain
  // /movement further down lacks them, and the feed is then built again.
  await visit('/movement?section=sessions&profile=p&occurrence=o')
  expect(await visit('/social')).toBe('SocialView 1')
  await visit('/movement')
  expect(await visit('/social')).toBe('SocialView 2')
})

test('the nutrition page is built afresh for another window or another account', async () => {
  const { root, visit } = await showPages()
  await visit('/nutrition')
  // The plain address and a window of 30d count as the same page, so the first build is still
  // shown.
  expect(await visit('/nutrition?window=30d')).toBe('NutritionView 1')
  await visit('/nutrients/iron')
  expect(await visit('/nutrition?window=phase')).toBe('NutritionView 2')
  // No navigation happens here: the new scope alone replaces the page being shown, taking the
  // count from 2 to 3.
  await root.setProps({ scope: 'jonas' })
  expect(root.text()).toBe('NutritionView 3')
})
