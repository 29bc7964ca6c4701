/*
 * Checks how a profile is divided into sections for display, with and without the right to edit.
 * One parsed profile with a recorded sex and three sections serves both tests, and height is
 * passed in as the missing basic.
 */
import { expect, it } from 'vitest'
import { WorkspaceProfileSchema } from '@/contract/records/profileFacts'
import { profileSections } from './profileSections'

const definition = (code: string, section: string) => ({ code, section, label: code, valueType: 'text', unit: null })
/**
 * With male recorded, the due date cannot apply, which leaves the care section without anything to
 * offer.
 */
const sex = {
  id: '1',
  code: 'sex_at_birth',
  label: 'Sex',
  value: 'Male',
  input: 'male',
  effectiveFrom: '2026-03-05',
  source: null,
}
const profile = WorkspaceProfileSchema.parse({
  sections: [
    { code: 'personal', label: 'About you', facts: [sex] },
    { code: 'food', label: 'Food', facts: [] },
    { code: 'care', label: 'Care', facts: [] },
  ],
  targets: [],
  editable: [
    definition('height', 'personal'),
    definition('baseline_weight', 'personal'),
    definition('sex_at_birth', 'personal'),
    definition('allergies', 'food'),
    definition('due_date', 'care'),
  ],
})
const height = profile.editable.slice(0, 1)

it('offers a missing basic once, and no section in which nothing can apply', () => {
  // Height is listed as needed and so not again as addable; sex is recorded and not offered
  // either.
  expect(profileSections(profile, height, true)).toMatchObject([
    { facts: [{ editable: true }], needed: [{ code: 'height' }], addable: [{ code: 'baseline_weight' }] },
    { code: 'food', needed: [], addable: [{ code: 'allergies' }] },
  ])
})

it('shows only what is recorded where nothing can be edited', () => {
  // Without editing, the food section has neither facts nor offers and disappears too.
  expect(profileSections(profile, height, false)).toMatchObject([
    { facts: [{ editable: false }], needed: [], addable: [] },
  ])
})
