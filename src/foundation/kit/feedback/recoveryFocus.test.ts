// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest'
import { RecoveryFocus } from './recoveryFocus'

/**
 * The service compares tabs by `href` and looks for them only in a `nav` inside `main` that marks
 * a current page.
 */
const tabs = (current: string) =>
  `<nav>${['days', 'weeks'].map((tab) => `<a href="#${tab}" ${tab === current ? 'aria-current="page"' : ''}>${tab}</a>`).join('')}</nav>`

let focus: RecoveryFocus

/** Draws a page in place of the one before, as a view does that has just been entered. */
function draw(content: string): void {
  // Replacing the body drops the focused element, as a route change does. The footer lies outside
  // `main`, so its link never counts as a tab.
  document.body.innerHTML = `<main>${content}</main><footer><a href="#other">Other</a></footer>`
  for (const heading of document.querySelectorAll('h1')) {
    // A heading takes focus from a script only with a tab index, and `register` may focus it at
    // once, so this comes first.
    heading.tabIndex = -1
    focus.register(heading, 'heading')
  }
}

const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.focus()
const focused = () => document.activeElement?.textContent

beforeEach(() => {
  focus = new RecoveryFocus()
  draw(`<h1>Left</h1>${tabs('days')}<input />`)
})

it.each([
  ['the heading', 'footer a', '<h1>Entered</h1>', 'Entered'],
  ['the tab that was chosen', 'a[href="#weeks"]', `<h1>Left</h1>${tabs('weeks')}`, 'weeks'],
  ['the heading, with other tabs', 'a[href="#weeks"]', `<h1>Entered</h1>${tabs('days')}`, 'Entered'],
])('has %s of the next page read', async (_what, pressed, next, read) => {
  press(pressed)
  // Starts before the drawing, because the followed tab is read from the focused link, which the
  // drawing removes.
  const entered = focus.enterPage(false)
  draw(next)
  await entered
  expect(focused()).toBe(read)
})

it('waits for a heading that comes later, unless the person has gone on', async () => {
  for (const [act, read] of [
    [() => {}, true],
    [() => document.body.dispatchEvent(new Event('pointerdown', { bubbles: true })), false],
  ] as const) {
    const entered = focus.enterPage(false)
    // No heading is found here, so the attempt stays pending until `register` runs it again for
    // the next drawing. A pointer press in between cancels it.
    draw('Loading')
    await entered
    act()
    draw('<h1>Loaded</h1>')
    expect(document.activeElement?.matches('h1')).toBe(read)
  }
})

it('goes on at the heading that takes the place of the one that was read', async () => {
  const entered = focus.enterPage(false)
  draw('<h1>Workout</h1>')
  await entered
  draw('<h1>Evening strength</h1>')
  expect(focused()).toBe('Evening strength')

  // Focus that moves to another element makes the service forget the heading it had read, so the
  // later headings don't take over.
  press('footer a')
  draw('<h1>Evening strength</h1><button>Undo</button>')
  press('main button')
  draw('<h1>Saved</h1><button>Undo</button>')
  expect(document.activeElement).toBe(document.body)
})

it('leaves the focus to a dialog, to a field and to whoever changes only what the page shows', async () => {
  press('input')
  await focus.enterPage(false)
  expect(document.activeElement?.tagName).toBe('INPUT')

  const entered = focus.enterPage(false)
  draw('<h1>Entered</h1><dialog open><button>Close</button></dialog>')
  press('dialog button')
  await entered
  expect(focused()).toBe('Close')

  press('footer a')
  // The address is the same and so is the heading, hence no new page has come.
  await focus.enterPage(true)
  expect(focused()).toBe('Other')
})
