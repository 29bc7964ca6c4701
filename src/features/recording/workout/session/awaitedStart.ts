const lockOf = (sessionId: string) => `workout-start:${sessionId}`

/** For as long as this page lives, other windows can tell that somebody waits here for the workout to start. */
export function awaitStartHere(sessionId: string): void {
  // Without such locks, another window takes the start for one whose page has ended.
  void globalThis.navigator?.locks?.request(lockOf(sessionId), () => new Promise(() => {})).catch(() => {})
}

export async function isStartAwaited(sessionId: string): Promise<boolean> {
  const { held = [] } = (await globalThis.navigator?.locks?.query().catch(() => undefined)) ?? {}
  return held.some(({ name }) => name === lockOf(sessionId))
}
