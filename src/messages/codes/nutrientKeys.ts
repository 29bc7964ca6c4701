/*
 * Builds the description and food message keys of the nutrients from the codes in the contract's
 * catalogue.
 */
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { codeKeys } from './codeKeys'

const nutrientCodes = nutrientCatalogue.map(({ code }) => code)

export const nutrientDescriptionKeys = codeKeys('nutrientDescriptions', nutrientCodes)
export const nutrientFoodKeys = codeKeys('nutrientFoods', nutrientCodes)
