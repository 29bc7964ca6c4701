/** Short facts on one line, without those that are missing. */
export const dotted = (...parts: readonly (string | number | false | null | undefined)[]): string =>
  parts.filter(Boolean).join(' · ')
