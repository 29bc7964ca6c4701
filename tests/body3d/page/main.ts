/*
 * Starts the test page: it mounts one view as the address's query asks and offers the probes to
 * the tests through `window.loadProbes`. The mount waits for the locale, so nothing is rendered
 * before the language is set.
 */
import { createApp } from 'vue'
import { z } from 'zod'
import { setLocale, supportedLocale } from '@/core/locale/localisation'
import '@/foundation/styles/index.css'
import BodyPage from './BodyPage.vue'
import type * as probes from './probes'

declare global {
  interface Window {
    loadProbes(): Promise<typeof probes>
  }
}

z.config({ jitless: true })
// Imported on demand, so that opening the page does not by itself fetch the probes and the 3D code
// they need.
window.loadProbes = () => import('./probes')

// `?show=selector`, `filter`, `body` or a motion key; `below` puts it out of sight; `theme=dark`; `language=de`.
const query = new URLSearchParams(location.search)
const language = supportedLocale(query.get('language')) ?? 'en'
document.documentElement.dataset.theme = query.get('theme') ?? 'light'
await setLocale(language)

createApp(BodyPage, { show: query.get('show') ?? '', below: query.has('below') }).mount('#corvane-app')
