/** Raised on the window when the app goes to the background; running sessions pause or stop. */
export const guidedSessionInterruptEvent = 'corvane:guided-session-interrupt'

export function dispatchGuidedSessionInterrupt(): void {
  window.dispatchEvent(new Event(guidedSessionInterruptEvent))
}
