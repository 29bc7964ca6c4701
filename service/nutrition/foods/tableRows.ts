import { type NutrientCode, nutrientCatalogue } from '@/contract/records/nutrients'
import type { NutrientAmounts } from '../meals'

type Row = Readonly<Record<string, string>>

const nutrientCodes: ReadonlySet<string> = new Set<NutrientCode>(nutrientCatalogue.map(({ code }) => code))

/** Columns are parted by semicolons and named in the first line; the spaces around a cell only line it up. */
export function tableRows(table: string, otherColumns: readonly string[]): Row[] {
  const [head = [], ...lines] = table
    .trim()
    .split('\n')
    .map((line) => line.split(';').map((cell) => cell.trim()))
  const unknown = head.find((column) => !nutrientCodes.has(column) && !otherColumns.includes(column))
  if (unknown !== undefined) throw new Error(`A food table has the unknown column ${unknown}`)
  return lines.map((cells) => Object.fromEntries(head.map((column, index) => [column, cells[index] ?? ''])))
}

/** An empty cell was not measured. */
export function nutrientsOf(row: Row): NutrientAmounts {
  const amounts: NutrientAmounts = {}
  for (const { code } of nutrientCatalogue) if (row[code]) amounts[code] = Number(row[code])
  return amounts
}

/** What else people call a food, in columns of their own. */
export interface FurtherNames {
  readonly en: readonly string[]
  readonly de: readonly string[]
}

export const furtherNameColumns = ['also', 'also in German']

export function furtherNamesOf({ also = '', 'also in German': german = '' }: Row): FurtherNames {
  const parted = (names: string) => names.split(', ').filter(Boolean)
  return { en: parted(also), de: parted(german) }
}
