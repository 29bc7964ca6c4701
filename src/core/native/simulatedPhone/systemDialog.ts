/*
 * Builds a new modal dialog for each call and removes it again when it is answered. The buttons
 * and the cancel event all end in one close step, which settles the promise.
 */
import './systemDialog.css'

/** A sheet of the phone's own: resolves with the place of the chosen option, or -1. */
export function showSystemDialog(title: string, options: readonly string[], message?: string): Promise<number> {
  const dialog = document.createElement('dialog')
  dialog.className = 'system-dialog'
  dialog.ariaLabel = title
  const heading = document.createElement('h2')
  heading.textContent = title
  dialog.append(heading)
  // An empty message adds no paragraph. The tab index lets the keyboard reach the text.
  if (message) dialog.append(Object.assign(document.createElement('p'), { textContent: message, tabIndex: 0 }))
  return new Promise((resolve) => {
    const close = (choice: number) => {
      dialog.remove()
      resolve(choice)
    }
    options.forEach((option, index) => {
      const button = document.createElement('button')
      button.type = 'button'
      button.textContent = option
      button.addEventListener('click', () => close(index))
      dialog.append(button)
    })
    dialog.addEventListener('cancel', () => close(-1))
    // The dialog must be in the document first, since showModal throws on an unconnected element.
    document.body.append(dialog)
    dialog.showModal()
  })
}
