import { WorkspaceSection } from '@/contract/reads/workspaceReads'
import { ProgramCode } from '@/contract/records/vocabulary'

/** What a programme or a phase changes. What it doesn't name stays as it is for everybody. */
export interface ProgramChange {
  /** Kilocalories a day below the need, for whom losing weight is good. */
  readonly deficit?: number
  /** What comes on top of the need, as a share of it, for whom gaining weight is good. */
  readonly surplus?: number
  /** Grams of protein a day, at least, for each kilogram. */
  readonly protein?: number
  /** Minutes of moderate activity a week; null asks for none. */
  readonly minutes?: number | null
  /** What comes first under Today. */
  readonly focus?: readonly WorkspaceSection[]
}

const { Care, EnergyBalance, NextPlan, Orientation, Sleep } = WorkspaceSection

// Academy of Nutrition and Dietetics and others, nutrition and athletic performance, 2016: 1.2 to 2 g.
const proteinForTraining = 1.2
// Morton and others, protein and strength training, 2018: more than this builds no more muscle.
const proteinForMuscle = 1.6
// Leidy and others, protein in weight loss, 2015: 1.2 to 1.6 g.
const proteinInLoss = 1.2
// American College of Sports Medicine, weight loss and prevention of weight regain, 2009.
const minutesToKeepWeight = 200
// Canadian guideline for physical activity throughout the first year after birth, 2025.
const minutesAfterBirth = 120

const beforeRace: ProgramChange = { focus: [NextPlan, Sleep] }

/** A programme that is missing changes nothing. What a phase names holds over its programme. */
export const programChanges: Partial<
  Record<ProgramCode, ProgramChange & { readonly phases?: Readonly<Record<string, ProgramChange>> }>
> = {
  [ProgramCode.Pregnancy]: { focus: [Orientation, Care, NextPlan] },
  [ProgramCode.PostpartumRecovery]: {
    focus: [Care, NextPlan],
    phases: {
      early_recovery: { minutes: null },
      rebuilding: { minutes: minutesAfterBirth },
      return_to_activity: { minutes: minutesAfterBirth },
    },
  },
  [ProgramCode.StrengthFoundations]: { protein: proteinForTraining },
  [ProgramCode.ClimbingPerformance]: { protein: proteinForTraining },
  [ProgramCode.RunningEvent]: {
    protein: proteinForTraining,
    phases: { taper: beforeRace, recovery: beforeRace },
  },
  [ProgramCode.MuscleGain]: {
    focus: [EnergyBalance, NextPlan],
    phases: {
      // Iraki and others, off-season nutrition, 2019: 10 to 20 %, of which the upper part mostly adds fat.
      active_gain: { surplus: 0.1, protein: proteinForMuscle },
      consolidation: { protein: proteinForMuscle },
      transition: { protein: proteinForMuscle },
    },
  },
  [ProgramCode.WeightLoss]: {
    focus: [EnergyBalance, NextPlan, Orientation],
    phases: {
      // AHA/ACC/TOS, guideline for the management of overweight and obesity, 2013. Half of it leads out of the loss.
      active_loss: { deficit: 500, protein: proteinInLoss },
      maintenance_transition: { deficit: 250, protein: proteinInLoss, minutes: minutesToKeepWeight },
    },
  },
  [ProgramCode.WeightMaintenance]: { minutes: minutesToKeepWeight },
  [ProgramCode.NutritionFoundations]: { focus: [EnergyBalance, NextPlan] },
}

/** Under Today, where a programme names nothing: what stands first there for everybody. */
export const usualFocus: readonly WorkspaceSection[] = [NextPlan, EnergyBalance]
/** Under Today, for whom the programme to lose weight leaves the food as it is. */
export const focusWithoutLoss: readonly WorkspaceSection[] = [Orientation, NextPlan]

/**
 * Overweight begins at a body mass index of 25, and from the age of 65 some of it does no harm, while losing weight
 * costs muscle: European Association for the Study of Obesity, obesity in the elderly, 2012. The deficit is full from the
 * upper value on and fades out towards the lower one.
 */
export const lossByBodyMass = { adults: { none: 23, full: 25 }, from65: { none: 30, full: 32 } }
/** From this body mass index on, muscle needs no more food than usual. */
export const leastWithoutSurplus = 30

/** By then the first check-up after a birth is over. */
export const daysToCheckUp = 56

/**
 * The phases after a birth, by the days since it. Goom and others, returning to running postnatal, 2019: from three to six
 * months on. Whoever is ready sooner chooses the next phase sooner.
 */
export const phasesAfterBirth = [
  { phaseCode: 'early_recovery', from: 0 },
  { phaseCode: 'rebuilding', from: daysToCheckUp },
  { phaseCode: 'return_to_activity', from: 182 },
] as const

/** Bosquet and others, effects of tapering on performance, 2007: two weeks. The race is on the last of these days. */
export const daysOfTaper = 14
/** Without a published number: as many easy days as before the race. */
export const daysOfRecovery = 14
