/*
 * Reads values of unknown shape from a record's payload and writes them as text or numbers.
 * payloadValueText and entryText call each other to work through lists, firstPayloadText tries
 * several fields in turn, and measurementValueText adds units. Undefined means that there is
 * nothing to show, which lets callers chain fallbacks.
 */
import type { Formatter } from '@/foundation/formatting/formatter'
import { isPlainObject } from '@/foundation/storage/json'
import { unitLabel } from '@/foundation/units/unitLabel'
import { unitLabelKey } from '@/foundation/units/unitLabelKey'

/** The free-form data of a changed record. */
export type Payload = Readonly<Record<string, unknown>>

/**
 * The order is the preference: an entry with both a title and a name is written by its title.
 */
const nameFields = ['title', 'name', 'label', 'reason'] as const

/**
 * 0 and false are not blank and do get written.
 */
const isBlank = (value: unknown): value is null | undefined | string =>
  value === undefined || value === null || (typeof value === 'string' && value.trim() === '')

/** Nothing for a value that is absent or blank. */
export function payloadValueText(formatting: Formatter, value: unknown): string | undefined {
  if (isBlank(value)) return undefined
  if (Array.isArray(value)) {
    // Blank items are dropped: an object named Zinc, an empty string and 5 give "Zinc, 5".
    const texts = value.flatMap((item: unknown) => entryText(formatting, item) ?? [])
    return texts.join(', ') || formatting.text('common.notRecorded')
  }
  if (!isPlainObject(value)) return String(value)
  const { reason } = value
  return typeof reason === 'string' && !isBlank(reason) ? reason : formatting.text('common.missing')
}

/** A record in a list is written as what it is called. */
function entryText(formatting: Formatter, entry: unknown): string | undefined {
  const name = isPlainObject(entry) ? nameFields.map((field) => entry[field]).find((text) => !isBlank(text)) : entry
  return payloadValueText(formatting, name ?? entry)
}

/**
 * The first field with a text wins. An empty list counts as found, because payloadValueText words
 * it as not recorded, so later fields are then not tried.
 */
export function firstPayloadText(formatting: Formatter, payload: Payload, ...fields: string[]): string | undefined {
  for (const field of fields) {
    const text = Object.hasOwn(payload, field) ? payloadValueText(formatting, payload[field]) : undefined
    if (text) return text
  }
  return undefined
}

export function numericPayloadValue(value: unknown): number | undefined {
  // Blank text has to be turned away first, since Number('') is 0, and booleans too, since
  // Number(true) is 1. "12.5" gives 12.5, while "12 kg" gives undefined.
  if (isBlank(value) || (typeof value !== 'number' && typeof value !== 'string')) return undefined
  const number = Number(value)
  return Number.isFinite(number) ? number : undefined
}

/** None for what the name of the metric counts already. */
function unitText(formatting: Formatter, unit: string, amount?: number): string {
  const key = unitLabelKey(unit, amount)
  if (key) return formatting.text(key)
  return unit === 'steps' ? '' : unitLabel(unit)
}

export function measurementValueText(
  formatting: Formatter,
  value: unknown,
  unit: unknown,
  metricCode?: string | null,
): string | undefined {
  const number = numericPayloadValue(value)
  if (number !== undefined) {
    const display = formatting.measurement(typeof unit === 'string' ? unit : null, metricCode)
    const options = { unitLabel: unitText(formatting, display.unit, number) }
    return display.value(formatting.locale(), { value: number, metricCode }, options)
  }
  const text = payloadValueText(formatting, value)
  // The trim removes the trailing space when unitText has no label to add.
  return text && !isBlank(unit) ? `${text} ${unitText(formatting, String(unit))}`.trim() : text
}
