import { z } from 'zod'
import type { Cost } from './cost'

// As the page runs, whose policy forbids generated code; it has to be said before any schema is made.
z.config({ jitless: true })

const rows = import.meta.glob<{ default: () => Promise<Cost | readonly Cost[]> }>('./rows/*.ts')
const asked = process.argv[2] ?? ''
const textOf = (value: number, unit: string) => `${value.toFixed(value < 10 ? 2 : 0)} ${unit}`

/** What a person meets first, and every day. */
const isOpening = (file: string) => file.endsWith('/opening.ts')
const inOrder = Object.entries(rows).sort(([one], [other]) => Number(isOpening(other)) - Number(isOpening(one)))

for (const [file, load] of inOrder) {
  if (!file.includes(asked)) continue
  const { default: measure } = await load()
  for (const { what, value, unit, aim } of [await measure()].flat()) {
    const goal = aim === undefined ? '' : `aim: ${aim} ${unit}`
    console.log(`${what.padEnd(64)}${textOf(value, unit).padStart(10)}   ${goal}`.trimEnd())
  }
}
process.exit(0)
