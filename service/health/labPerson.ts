import { currentBasics } from '../profile/currentBasics'
import type { PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { pregnancyDays } from './careRead'
import { latestReadings } from './countedReadings'
import { labAlert } from './criticalValues'
import type { Observation } from './observations'
import type { ReferencePerson } from './referenceRanges'

export type LabBasics = Pick<PersonBasics, 'age' | 'dueDate' | 'sex'>

/** Whom a laboratory value of an instant has to be judged for. */
export function labPerson(workspace: Workspace, { age, dueDate, sex }: LabBasics) {
  const pregnancyOn = pregnancyDays(workspace, dueDate)
  return (instant: string): ReferencePerson => ({ sex, age, pregnancy: pregnancyOn(workspace.dayOf(instant)) })
}

/** As a field of what the app reads; absent for a value that can wait. */
export function alertField(person: ReferencePerson, { metricCode, unit, value }: Observation['body']['data']) {
  const alert = labAlert(metricCode, unit, value, person)
  return alert && { alert }
}

/** Of the latest reading of each metric, those that can't wait, by their record. */
export function urgentReadings(workspace: Workspace) {
  const personAt = labPerson(workspace, currentBasics(workspace))
  return new Map(
    latestReadings(workspace).flatMap((reading) => {
      const judged = alertField(personAt(reading.at), reading.body.data)
      return judged ? [[reading.id, { ...judged, reading }] as const] : []
    }),
  )
}
