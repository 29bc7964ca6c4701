/** Tests pass on any day: with the setting DAYS_AHEAD they run as on a later one. */
export const daysAhead = Number(process.env.DAYS_AHEAD || 0)

/** Runs in the pages too, so it uses nothing from outside itself. */
export function moveClock(days) {
  const Today = Date
  const now = () => Today.now() + days * 86_400_000
  globalThis.Date = new Proxy(Today, {
    get: (_, name) => (name === 'now' ? now : Reflect.get(Today, name)),
    apply: () => new Today(now()).toString(),
    construct: (_, given, made) => Reflect.construct(Today, given.length > 0 ? given : [now()], made),
  })
}
