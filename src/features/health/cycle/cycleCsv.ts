/*
 * Turns recorded periods and day entries into one CSV text with translated headings, and can wrap
 * such a text in a data address. Periods and days first become partial rows keyed by column name.
 * The column list then decides the order of headings and cells alike, and each of them passes
 * through the same quoting.
 */
import { type CycleRead, MenstrualFlow, PeriodDateUncertainty } from '@/contract/records/cycle'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import {
  cycleFlowLabelKeys,
  cycleMoodLabelKeys,
  cycleMucusLabelKeys,
  cycleSymptomLabelKeys,
  cycleTestLabelKeys,
} from '@/foundation/health/labelKeys'

/**
 * Each name is also the end of a message key, so 'flow' is headed by the text of `cycle.flow`. A
 * new column needs such a message; rows that don't set it get an empty cell.
 */
const columns = [
  'entry',
  'start',
  'end',
  'flow',
  'symptoms',
  'mood',
  'ovulationTest',
  'temperature',
  'mucus',
  'sexualActivity',
  'estimatedDates',
  'notes',
] as const
type Row = Partial<Record<(typeof columns)[number], string | number | null>>

const byteOrderMark = '\uFEFF'
/**
 * Blanks before the sign count too, so ' =1+1' is caught as well as '=1+1'. A negative number also
 * gets the apostrophe.
 */
const formulaStart = /^(?:\s*[=+@-]|[\t\r])/

/** An apostrophe keeps a spreadsheet from running the text as a formula. */
function cell(value: string | number | null | undefined): string {
  const text = String(value ?? '')
  return `"${formulaStart.test(text) ? "'" : ''}${text.replaceAll('"', '""')}"`
}

export function cycleCsv({ periods, days }: Pick<CycleRead, 'periods' | 'days'>, text: TextFunction): string {
  // Undefined reads as no, so a value that must stay blank when unknown has to be tested for null
  // first.
  const yesOrNo = (holds: boolean | undefined) => text(holds ? 'cycle.yes' : 'cycle.no')
  const periodRows = periods.map((period): Row => ({
    entry: text('cycle.recorded'),
    start: period.startedOn,
    end: period.endedOn,
    flow: period.flow === MenstrualFlow.NotRecorded ? null : text(cycleFlowLabelKeys[period.flow]),
    estimatedDates: yesOrNo(period.uncertaintyKind !== PeriodDateUncertainty.Exact),
    notes: period.notes,
  }))
  // A day has no end, which leaves that cell empty.
  const dayRows = days.map((day): Row => ({
    entry: text('cycle.dayDetails'),
    start: day.date,
    flow: day.flow && text(cycleFlowLabelKeys[day.flow]),
    symptoms: day.symptoms.map((symptom) => text(cycleSymptomLabelKeys[symptom])).join(', '),
    mood: day.mood && text(cycleMoodLabelKeys[day.mood]),
    ovulationTest: day.ovulationTest && text(cycleTestLabelKeys[day.ovulationTest]),
    temperature: day.basalTemperatureC,
    mucus: day.cervicalMucus && text(cycleMucusLabelKeys[day.cervicalMucus]),
    sexualActivity: day.sexualActivity === null ? null : yesOrNo(day.sexualActivity),
    estimatedDates: yesOrNo(day.dateUncertain),
    notes: day.notes,
  }))
  const header = columns.map((column) => text(`cycle.${column}`))
  const rows = [...periodRows, ...dayRows].map((row) => columns.map((column) => row[column]))
  // The byte order mark lets spreadsheet programs recognise UTF-8.
  return byteOrderMark + [header, ...rows].map((row) => row.map(cell).join(',')).join('\r\n')
}

/** Half of a surrogate pair, as a note that was cut may end in, cannot be percent-encoded. */
export const csvAddress = (csv: string): string =>
  `data:text/csv;charset=utf-8,${encodeURIComponent(csv.replace(/\p{Surrogate}/gu, '\uFFFD'))}`
