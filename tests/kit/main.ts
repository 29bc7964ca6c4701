/*
 * Starts the widgets' page from what the address asks for: theme and language are applied first,
 * then the wanted sections are loaded and handed to `KitPage`. The locale is awaited before
 * mounting, so the first render has its texts.
 */
import { createApp, type Component } from 'vue'
import { createRouter, createWebHashHistory } from 'vue-router'
import { setLocale, supportedLocale } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { kitText } from '@/foundation/kit/kitText'
import '@/foundation/styles/index.css'
import KitPage from './KitPage.vue'

// Every file in sections/ appears on the page; `?section=Buttons` shows one, `?theme=dark&language=de` its other faces.
const sections = import.meta.glob<Component>('./sections/*.vue', { import: 'default' })
const query = new URLSearchParams(location.search)

const language = supportedLocale(query.get('language')) ?? 'en'
document.documentElement.dataset.theme = query.get('theme') ?? 'light'
await setLocale(language)

/**
 * `./sections/Forms.vue` becomes `Forms`. Without `section` a name is compared with itself, so all
 * stay; filtering before `load` spares fetching the others.
 */
const shown = await Promise.all(
  Object.entries(sections)
    .map(([path, load]) => ({ name: path.replace(/^.*\/|\.vue$/g, ''), load }))
    .filter(({ name }) => name === (query.get('section') ?? name))
    .map(async ({ name, load }) => ({ name, component: await load() })),
)

const router = createRouter({
  history: createWebHashHistory(),
  routes: [{ path: '/:path(.*)*', component: KitPage }],
})
createApp(KitPage, { sections: shown }).use(router).provide(kitText, text).mount('#corvane-app')
