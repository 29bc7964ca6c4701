import { type EnergyRequirementKey, energyRequirementKeys } from '@/contract/records/nutrients'
import { energyRequirementFacts, isProfileFactApplicable, type WorkspaceProfile } from '@/contract/records/profileFacts'
import type { ProfileFactDefinition } from './profileFactEditor'

const recordedFacts = ({ sections }: WorkspaceProfile) => sections.flatMap(({ facts }) => facts)

/** The basics that personal recommendations still need, and what of them can be entered now. */
export function profileCompletionNeeds(profile: WorkspaceProfile, asked: readonly EnergyRequirementKey[] | null) {
  const recorded = new Set(recordedFacts(profile).map(({ code }) => code))
  const isMissing = (need: EnergyRequirementKey) => !recorded.has(energyRequirementFacts[need])
  return {
    needs: asked ?? energyRequirementKeys.filter(isMissing),
    definitions: (asked ?? energyRequirementKeys)
      .filter(isMissing)
      .flatMap((need) => profile.editable.find(({ code }) => code === energyRequirementFacts[need]) ?? []),
  }
}

/** What the person can tell about themselves and has not yet. */
export function addableProfileFacts(profile: WorkspaceProfile): ProfileFactDefinition[] {
  const recorded = recordedFacts(profile).map(({ code, input }) => ({ factCode: code, value: input }))
  return profile.editable.filter(
    ({ code }) => !recorded.some(({ factCode }) => factCode === code) && isProfileFactApplicable(code, recorded),
  )
}
