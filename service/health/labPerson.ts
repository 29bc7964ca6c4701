import { LabAlert } from '@/contract/reads/labReference'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { minutesAfter, minutesBetween } from '@/foundation/dates/instants'
import { currentBasics } from '../profile/currentBasics'
import type { PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { pregnancyDays } from './careRead'
import { latestReadings } from './countedReadings'
import { labAlert } from './criticalValues'
import { lastBirth } from './lastBirth'
import { isKnownOf } from './medicalNames'
import type { Observation } from './observations'
import type { ReferencePerson } from './referenceRanges'

export type LabBasics = Pick<PersonBasics, 'age' | 'dueDate' | 'sex'>

/** From the 20th week on, and so long after the birth, a pregnancy can raise the blood pressure: NICE NG133. */
const raisesPressure = { daysBefore: 140, daysAfter: 42 }
/** Nobody has to call today about what a pregnancy did to them months ago. */
const daysOfNews = 14

/** Whom a laboratory value of an instant has to be judged for. */
export function labPerson(workspace: Workspace, { age, dueDate, sex }: LabBasics) {
  const pregnancyOn = pregnancyDays(workspace, dueDate)
  const hasDiabetes = isKnownOf(workspace, 'diabetes')
  const birth = lastBirth(workspace)
  const lastWeeks = addDays(workspace.dayOf(), -daysOfNews)
  return (instant: string): ReferencePerson => {
    const day = workspace.dayOf(instant)
    const sinceBirth = birth === null ? Infinity : daysBetween(birth, day)
    // What was measured shortly before the birth is no less urgent after it.
    const gaveBirth =
      day >= lastWeeks && sinceBirth >= -raisesPressure.daysBefore && sinceBirth <= raisesPressure.daysAfter
    return { sex, age, pregnancy: pregnancyOn(day), gaveBirth, hasDiabetes }
  }
}

/** As fields of what the app reads. */
interface AlertFields {
  readonly alert: LabAlert
  /** From then on it says nothing more. */
  readonly alertUntil?: string
}

interface Judged extends AlertFields {
  readonly reading: Observation
}

const minutesInDay = 24 * 60
/** So long sugar helps against a low reading; a sensor soon sends the next one. */
const minutesOfLow = { sensor: 20, meter: 60 }

/** What a low sugar still asks for: first sugar, and then its cause, where no diabetes explains it. */
function lowSugarNow(
  { at, body }: Observation,
  { hasDiabetes, pregnancy }: ReferencePerson,
  now: string,
): AlertFields | undefined {
  const age = minutesBetween(at, now)
  const isSensor = body.data.metricCode === 'interstitial_glucose'
  const treated = minutesOfLow[isSensor ? 'sensor' : 'meter']
  if (age < treated) return { alert: LabAlert.LowSugar, alertUntil: minutesAfter(at, treated) }
  if (isSensor || hasDiabetes || age >= minutesInDay) return undefined
  const alert = pregnancy ? LabAlert.SeeDoctorInPregnancy : LabAlert.SeeDoctorToday
  return { alert, alertUntil: minutesAfter(at, minutesInDay) }
}

const { HospitalNow, PressureInPregnancy, SeeDoctorInPregnancy, SeeDoctorInPregnancyAndCheckUnit } = LabAlert
const forDoctor: ReadonlySet<LabAlert> = new Set([SeeDoctorInPregnancy, SeeDoctorInPregnancyAndCheckUnit])

/** With a high pressure, any of these makes a pre-eclampsia a severe one: NICE NG133. */
const signsOfSeverity: ReadonlySet<string> = new Set([
  'platelets',
  'alanine_aminotransferase',
  'aspartate_aminotransferase',
])

/** What belongs together in a pregnancy asks for the same: both values of one pressure, and what a high one does. */
function inPregnancy(urgent: readonly Judged[]): (alert: LabAlert) => LabAlert {
  const has = (alert: LabAlert) => urgent.some((judged) => judged.alert === alert)
  const hasSign = urgent.some(
    ({ alert, reading }) => forDoctor.has(alert) && signsOfSeverity.has(reading.body.data.metricCode),
  )
  if (!has(HospitalNow) && !(has(PressureInPregnancy) && hasSign)) return (alert) => alert
  return (alert) => (alert === PressureInPregnancy || forDoctor.has(alert) ? HospitalNow : alert)
}

/** Those of the readings that can't wait, by their record. */
export function urgentAmong(workspace: Workspace, readings: readonly Observation[], basics: LabBasics) {
  const personAt = labPerson(workspace, basics)
  const now = workspace.now.toISOString()
  const urgent = readings.flatMap((reading): Judged[] => {
    const { metricCode, unit, value } = reading.body.data
    const person = personAt(reading.at)
    const alert = labAlert(metricCode, unit, value, person)
    const asked = alert === LabAlert.LowSugar ? lowSugarNow(reading, person, now) : alert && { alert }
    return asked ? [{ ...asked, reading }] : []
  })
  const together = inPregnancy(urgent)
  return new Map(urgent.map((judged) => [judged.reading.id, { ...judged, alert: together(judged.alert) }]))
}

/** Of the latest reading of each metric. */
export const urgentReadings = (workspace: Workspace) =>
  urgentAmong(workspace, latestReadings(workspace), currentBasics(workspace))

/** What the app reads of it; nothing for a value that can wait. */
export function alertFields(urgent: ReturnType<typeof urgentAmong>, { id }: Observation): Partial<AlertFields> {
  const { alert, alertUntil } = urgent.get(id) ?? {}
  return { ...(alert && { alert }), ...(alertUntil && { alertUntil }) }
}
