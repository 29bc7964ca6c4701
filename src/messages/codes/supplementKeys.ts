import { supplementCatalogue } from '@/contract/records/supplements'
import { codeKeys } from './codeKeys'

const supplementCodes = supplementCatalogue.map(({ code }) => code)
/** The person's own supplements form the group `other`, which the catalogue itself does not use. */
const supplementGroupCodes = [...new Set([...supplementCatalogue.map(({ groupCode }) => groupCode), 'other'])]

export const supplementLabelKeys = codeKeys('supplements.entries', supplementCodes, '.label')
export const supplementDescriptionKeys = codeKeys('supplements.entries', supplementCodes, '.description')
export const supplementGroupLabelKeys = codeKeys('supplements.groups', supplementGroupCodes, '.label')
export const supplementGroupDescriptionKeys = codeKeys('supplements.groups', supplementGroupCodes, '.description')
