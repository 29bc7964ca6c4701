/** What the phone keeps outside the page, kept here beside the page's own storage. */
const keyOf = (name: string) => `simulated-phone:${name}`

export function readFromPhone(name: string): unknown {
  const text = localStorage.getItem(keyOf(name))
  return text === null ? undefined : (JSON.parse(text) as unknown)
}

export const writeToPhone = (name: string, value: unknown): void =>
  localStorage.setItem(keyOf(name), JSON.stringify(value))

export const removeFromPhone = (name: string): void => localStorage.removeItem(keyOf(name))
