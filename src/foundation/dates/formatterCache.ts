const capacity = 64

type Locales = string | readonly string[]

/** Asking the platform takes longer than formatting a number, and there are only a few. */
const canonicalNames = new Map<string, string>()
function canonicalName(locales: Locales | undefined): string {
  const asked = String(locales)
  const name = canonicalNames.get(asked) ?? Intl.getCanonicalLocales(locales).join()
  canonicalNames.set(asked, name)
  return name
}

/** Turns a factory of locale formatters into one that shares them: the same locales and options give the same formatter. */
export function memoizeLocaleFormatter<Options extends object, Formatter>(
  create: (locales: Locales | undefined, options: Options | undefined) => Formatter,
): (locales?: Locales, options?: Options) => Formatter {
  const formatters = new Map<string, Formatter>()
  return (locales, options) => {
    // Naming the options orders them; absent ones leave no trace.
    const chosen = JSON.stringify(options ?? {}, Object.keys(options ?? {}).sort())
    const key = `${canonicalName(locales)} ${chosen}`
    const cached = formatters.get(key)
    if (cached !== undefined) return cached

    const formatter = create(locales, options)
    const [oldest] = formatters.keys()
    if (oldest !== undefined && formatters.size >= capacity) formatters.delete(oldest)
    formatters.set(key, formatter)
    return formatter
  }
}

export const cachedDateTimeFormat = memoizeLocaleFormatter(
  (locales, options: Intl.DateTimeFormatOptions | undefined) => new Intl.DateTimeFormat(locales, options),
)

export const cachedNumberFormat = memoizeLocaleFormatter(
  (locales, options: Intl.NumberFormatOptions | undefined) => new Intl.NumberFormat(locales, options),
)
