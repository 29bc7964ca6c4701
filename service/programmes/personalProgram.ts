/*
 * Decides how much of a programme's changes to food, activity and focus reach a particular person.
 * The facts that matter are gathered from the workspace into a ProgramPerson; the rest is reckoned
 * from that alone, without further reads. Named exceptions serve two ends: the first that fits
 * gives the text to show, and groups of them hold back parts of a change. What is held back is
 * left out of the result, so the usual targets stay in force.
 */
import { WorkspaceSection } from '@/contract/reads/workspaceReads'
import { ProgramCode } from '@/contract/records/vocabulary'
import { daysBetween } from '@/foundation/dates/dayKeys'
import { clamp } from '@/foundation/numbers/statistics'
import { bodyMassIndex } from '../health/bodyMass'
import { currentLifeStage } from '../health/careRead'
import { lastBirth } from '../health/lastBirth'
import { isKnownOf } from '../health/medicalNames'
import { isPregnancy, type LifeStage } from '../nutrition/referenceIntakes'
import { currentBasics } from '../profile/currentBasics'
import { adultAge, isPregnancyOver, type PersonBasics } from '../profile/personBasics'
import type { Workspace } from '../storage/workspace'
import { currentEnrollment } from './currentEnrolment'
import { bodyTold, enrollmentOf, latestDueDate } from './enrolment'
import {
  daysToCheckUp,
  focusWithoutLoss,
  leastWithoutSurplus,
  lossByBodyMass,
  type ProgramChange,
  programChanges,
  usualFocus,
} from './programChanges'

/** What decides whether a programme may change somebody's food. */
export interface ProgramPerson {
  readonly age: number | null
  /**
   * Null if it cannot be told; the person then gets neither a deficit nor a surplus.
   */
  readonly bodyMass: number | null
  /**
   * Null stands for no known stage. A pregnancy whose trimester is unknown is { trimester: null },
   * which is not the same.
   */
  readonly stage: LifeStage
  readonly gaveBirthLately: boolean
  readonly hadEatingDisorder: boolean
  /** More protein than usual would harm. */
  readonly hasKidneyDisease: boolean
}

const oldAge = 65

type Test = (person: ProgramPerson) => boolean
/**
 * An unknown age passes no test, so nobody is left out for an age that was never given.
 */
const isOfAge =
  (years: number): Test =>
  ({ age }) =>
    age !== null && age >= years
const weighsUpTo =
  (limit: number): Test =>
  ({ bodyMass }) =>
    bodyMass !== null && bodyMass <= limit

/** Who is left out of losing weight, by the text that says so. The first that fits gives the text. */
const exceptionCodes = [
  'pregnant',
  'afterBirth',
  'young',
  'treated',
  'light',
  'veryOld',
  'old',
  'healthyWeight',
] as const
export type ProgramException = (typeof exceptionCodes)[number]

/**
 * Tests may overlap, and the order of exceptionCodes settles which text wins. Somebody of 82 with
 * little weight fits three of them and is told about the weight.
 */
const exceptions: Readonly<Record<ProgramException, Test>> = {
  pregnant: ({ stage }) => isPregnancy(stage),
  // Holds in a pregnancy too, where the stage is also set, so pregnant has to come first in the
  // list.
  afterBirth: ({ stage, gaveBirthLately }) => stage !== null || gaveBirthLately,
  young: ({ age }) => age !== null && age < adultAge,
  treated: ({ hadEatingDisorder }) => hadEatingDisorder,
  light: ({ bodyMass }) => bodyMass !== null && bodyMass < 20,
  veryOld: isOfAge(80),
  old: (person) => isOfAge(oldAge)(person) && weighsUpTo(lossByBodyMass.from65.none)(person),
  healthyWeight: weighsUpTo(lossByBodyMass.adults.none),
}

export const exceptionFrom = (person: ProgramPerson): ProgramException | null =>
  exceptionCodes.find((code) => exceptions[code](person)) ?? null

/**
 * Asks for each code by itself, unlike exceptionFrom, so a match earlier in the list hides
 * nothing.
 */
const isOneOf = (person: ProgramPerson, ...codes: ProgramException[]) => codes.some((code) => exceptions[code](person))

/** How much of the deficit somebody's weight calls for, from 0 to 1. */
function shareOfDeficit(person: ProgramPerson): number {
  if (person.bodyMass === null || exceptions.veryOld(person)) return 0
  // Rises evenly from none to full, with limits of their own from 65 on: halfway between the two
  // the share is 0.5. Beyond either limit it is held at 0 or 1.
  const { none, full } = lossByBodyMass[isOfAge(oldAge)(person) ? 'from65' : 'adults']
  return clamp((person.bodyMass - none) / (full - none), 0, 1)
}

/** What a programme changes for a person: less than for others where it might harm. */
export function changeFor(programCode: ProgramCode, phaseCode: string | null, person: ProgramPerson): ProgramChange {
  const { phases = {}, ...whole } = programChanges[programCode] ?? {}
  // Values of the phase come last and win over those of the whole programme; what neither names
  // falls back to the defaults.
  const { deficit = 0, surplus = 0, protein, minutes, focus = usualFocus } = { ...whole, ...phases[phaseCode ?? ''] }
  const isLoss = programCode === ProgramCode.WeightLoss
  const keepsFood = isOneOf(person, 'pregnant', 'afterBirth', 'treated')
  // Young and light people matter here in weight loss alone; in other programmes they keep the
  // energy balance among the first sections.
  const keepsEnergy = keepsFood || (isLoss && isOneOf(person, 'young', 'light'))
  const mayGain = person.bodyMass !== null && person.bodyMass < leastWithoutSurplus
  // Those of the time after a birth are fewer than usual, so everybody may follow them.
  const keepsMinutes =
    programCode !== ProgramCode.PostpartumRecovery && isOneOf(person, 'pregnant', 'afterBirth', 'young')
  // Spreading false adds no key, so a part that is held back is absent and not set to undefined.
  return {
    ...(!keepsFood && { deficit: deficit * shareOfDeficit(person), surplus: mayGain ? surplus : 0 }),
    ...(protein !== undefined && !keepsFood && !person.hasKidneyDisease && { protein }),
    ...(minutes !== undefined && !keepsMinutes && { minutes }),
    focus:
      keepsEnergy && focus.includes(WorkspaceSection.EnergyBalance) ? (isLoss ? focusWithoutLoss : usualFocus) : focus,
  }
}

/** Whoever has changed from the programme for a pregnancy to another one may still carry the child. */
function mayBePregnant(workspace: Workspace, birth: string | null): boolean {
  // Goes by the enrolment as stored, because told also remembers a pregnancy that came before the
  // current programme.
  const told = bodyTold(enrollmentOf(workspace))
  if (told?.programCode !== ProgramCode.Pregnancy) return false
  const latest = latestDueDate(told)
  // A birth that was already past when the programme for the pregnancy began belongs to an earlier
  // child and does not end this one.
  const isBorn = birth !== null && !isPregnancyOver(birth, told.startedOn)
  return !isBorn && latest !== null && !isPregnancyOver(latest, workspace.dayOf())
}

export function programPerson(workspace: Workspace, basics: PersonBasics = currentBasics(workspace)): ProgramPerson {
  // Read once for both uses below, the guess at a pregnancy and the time since the birth.
  const birth = lastBirth(workspace)
  return {
    age: basics.age,
    bodyMass: bodyMassIndex(workspace, basics),
    stage:
      currentLifeStage(workspace, basics.dueDate) ?? (mayBePregnant(workspace, birth) ? { trimester: null } : null),
    gaveBirthLately: birth !== null && daysBetween(birth, workspace.dayOf()) < daysToCheckUp,
    hadEatingDisorder: isKnownOf(workspace, 'eatingDisorder'),
    hasKidneyDisease: isKnownOf(workspace, 'kidneyDisease'),
  }
}

/** What the enrolled programme changes for the person today. */
export function currentProgramChange(workspace: Workspace, basics?: PersonBasics): ProgramChange {
  // Takes the phase as it stands today, which may be later than the chosen one. Without a
  // programme, or with one that changes nothing, the result is empty and the person's facts are
  // not gathered.
  const { programCode, phaseCode } = currentEnrollment(workspace) ?? {}
  return programCode && programChanges[programCode]
    ? changeFor(programCode, phaseCode ?? null, programPerson(workspace, basics))
    : {}
}
