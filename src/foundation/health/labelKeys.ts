/*
 * Builds the tables that lead from a stored code to the key of its message, one table for each
 * group of codes. The codes come mostly from the contract lists, so the tables follow them. Flows
 * merge two lists through a `Set`, which keeps a code found in both from appearing twice.
 */
import {
  cervicalFluidCodes,
  cycleFactorCodes,
  cycleFlowCodes,
  cycleMoodCodes,
  cyclePredictionReasons,
  cycleSymptomCodes,
  MenstrualFlow,
  ovulationTestResults,
} from '@/contract/records/cycle'
import { SexAtBirth } from '@/contract/records/profileFacts'
import { codeKeys, type CodeKeys } from '@/messages/codes/codeKeys'
import type { MessageKey } from '@/messages/messageKey'

/** A message key for each code of a list; any other text has none. */
type LabelKeys<Code extends string> = Readonly<Record<Code, MessageKey>> & CodeKeys

/**
 * Narrows the result of `codeKeys`, so that each listed code is typed as having a message key.
 */
function labelKeys<Code extends string>(family: string, codes: readonly Code[]): LabelKeys<Code> {
  return codeKeys(family, codes)
}

export const cycleFactorLabelKeys = labelKeys('cycle.factor', cycleFactorCodes)
export const cycleSymptomLabelKeys = labelKeys('cycle.symptom', cycleSymptomCodes)
/** Day flows and period flows together. */
export const cycleFlowLabelKeys = labelKeys('cycle.flowValue', [
  ...new Set([...cycleFlowCodes, ...Object.values(MenstrualFlow)]),
])
export const cycleMoodLabelKeys = labelKeys('cycle.moodValue', cycleMoodCodes)
export const cycleTestLabelKeys = labelKeys('cycle.testValue', ovulationTestResults)
export const cycleMucusLabelKeys = labelKeys('cycle.mucusValue', cervicalFluidCodes)
export const cycleReasonLabelKeys = labelKeys('cycle.reason', cyclePredictionReasons)
export const profileSexLabelKeys = labelKeys('profile.sex', Object.values(SexAtBirth))
/**
 * These codes are spelled out here; a new one also needs a message in each language.
 */
export const profileDietLabelKeys = labelKeys('profile.diet', ['vegetarian', 'vegan', 'omnivore', 'pescatarian'])
