import { storedLocale } from '@/core/locale/localisation'

// The catalogues may be what could not be loaded.
const texts = {
  en: {
    title: 'Zorvel Health could not be loaded',
    body: 'Nothing is lost. Check your connection and try again.',
    retry: 'Try again',
  },
  de: {
    title: 'Zorvel Health konnte nicht geladen werden',
    body: 'Nichts ist verloren. Prüfe deine Verbindung und versuche es noch einmal.',
    retry: 'Noch einmal versuchen',
  },
} as const

/** A plain page with a way to load again, unless the app is already on screen. */
export function showLoadFailure(reload: () => void = () => location.reload()): void {
  const root = document.querySelector('#corvane-app')
  if (!root || root.childElementCount > 0) return
  const locale = storedLocale()
  const { title, body, retry } = texts[locale]
  const page = document.createElement('main')
  page.className = 'load-failure'
  page.lang = locale
  const heading = document.createElement('h1')
  heading.textContent = title
  const explanation = document.createElement('p')
  explanation.textContent = body
  const button = document.createElement('button')
  button.type = 'button'
  button.textContent = retry
  button.addEventListener('click', reload)
  page.append(heading, explanation, button)
  root.append(page)
}
