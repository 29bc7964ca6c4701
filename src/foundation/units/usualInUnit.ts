import type { UsualRange } from '../numbers/slipNotice'

/** What people lift, cover, climb and burn in one go, in the unit that it is typed in. */
const ranges: Readonly<Record<string, UsualRange>> = {
  kg: { most: 999 },
  lb: { most: 2200 },
  km: { most: 999 },
  mi: { most: 999 },
  m: { most: 99_999 },
  ft: { most: 300_000 },
  mm: { most: 999 },
  'm/s': { most: 99 },
  kcal: { least: 10 },
  W: { least: 10 },
  bpm: { least: 20, most: 300 },
  '/min': { least: 10, most: 300 },
}

export const usualInUnit = (unit: string | null | undefined): UsualRange | undefined => ranges[unit ?? '']
