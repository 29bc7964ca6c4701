import {
  type EnergyRequirementKey,
  energyRequirementKeys,
  EnergyEstimateAvailability,
} from '@/contract/records/nutrients'
import { isPlausibleProfileFact } from '@/contract/records/profileFactLimits'
import { type ProfileFactValue, SexAtBirth } from '@/contract/records/profileFacts'
import { addDays } from '@/foundation/dates/dayKeys'

/** What energy and nutrient needs are estimated from; null is unknown. */
export interface PersonBasics {
  age: number | null
  sex: string | null
  /** In centimetres. */
  height: number | null
  /** In kilograms. */
  weight: number | null
  /** The weight that the profile began with. */
  baselineWeight: number | null
  /** In kilocalories a day, where it was measured. */
  restingEnergy: number | null
  /** Null once a pregnancy of that date is surely over. */
  dueDate: string | null
}

export type KnownBasics = Record<'age' | 'height' | 'weight', number> & {
  sex: typeof SexAtBirth.Female | typeof SexAtBirth.Male
}

export interface RecordedProfile {
  readonly sections: readonly {
    readonly facts: readonly { readonly code: string; readonly input?: ProfileFactValue | null | undefined }[]
  }[]
}

/** The reference values are made for adults. */
export const adultAge = 19

const fullAge = 18

/** No birth comes later: BMC Pregnancy and Childbirth 2014;14:172, week 44. */
const mostDaysOverdue = 28

export const isPregnancyOver = (dueDate: string, today: string): boolean => today > addDays(dueDate, mostDaysOverdue)

/** False while the age is unknown. */
export const isMinor = ({ age }: Pick<PersonBasics, 'age'>): boolean => age !== null && age < fullAge

/** The latest weighing counts for more than the weight that the profile began with, unless nobody can weigh that. */
export function personBasics({ sections }: RecordedProfile, today: string, latestWeight: number | null): PersonBasics {
  const inputs = new Map(sections.flatMap(({ facts }) => facts.map(({ code, input }) => [code, input] as const)))
  const numberOf = (code: string) => {
    const input = inputs.get(code)
    return typeof input === 'number' ? input : null
  }
  const textOf = (code: string) => {
    const input = inputs.get(code)
    return typeof input === 'string' ? input : null
  }
  const isWeight = latestWeight !== null && isPlausibleProfileFact('baseline_weight', latestWeight, today)
  const born = textOf('birth_date')
  const dueDate = textOf('due_date')
  const hadBirthday = born !== null && born.slice(5) <= today.slice(5)
  return {
    age: born === null ? null : Number(today.slice(0, 4)) - Number(born.slice(0, 4)) - (hadBirthday ? 0 : 1),
    sex: textOf('sex_at_birth'),
    height: numberOf('height'),
    weight: isWeight ? latestWeight : numberOf('baseline_weight'),
    baselineWeight: numberOf('baseline_weight'),
    restingEnergy: numberOf('resting_energy_expenditure'),
    dueDate: dueDate === null || isPregnancyOver(dueDate, today) ? null : dueDate,
  }
}

export const missingBasics = (basics: PersonBasics): EnergyRequirementKey[] =>
  energyRequirementKeys.filter((key) => basics[key] === null)

/** The basics when there are reference intakes for the person, be they those for pregnancy. */
export function adultBasics({
  age,
  sex,
  height,
  weight,
}: Pick<PersonBasics, 'age' | 'sex' | 'height' | 'weight'>): KnownBasics | null {
  if (age === null || height === null || weight === null || age < adultAge) return null
  return sex === SexAtBirth.Female || sex === SexAtBirth.Male ? { age, sex, height, weight } : null
}

/** The basics when the usual equations apply to the person, which they don't in pregnancy. */
export const knownBasics = (basics: PersonBasics): KnownBasics | null =>
  basics.dueDate === null ? adultBasics(basics) : null

export function referenceStatus(basics: PersonBasics): EnergyEstimateAvailability {
  if (missingBasics(basics).length > 0) return EnergyEstimateAvailability.NeedsProfile
  return adultBasics(basics) ? EnergyEstimateAvailability.Available : EnergyEstimateAvailability.NotApplicable
}
