/*
 * Builds the sections of the profile view by joining recorded facts with the definitions that may
 * still be added, and leaves out sections that end up with neither.
 */
import type { ProfileFactEntry, WorkspaceProfile } from '@/contract/records/profileFacts'
import { addableProfileFacts } from './profileCompletion'
import type { ProfileFactDefinition } from './profileFactEditor'

export interface ProfileSection {
  readonly code: string
  readonly label: string
  readonly facts: readonly (ProfileFactEntry & { readonly editable: boolean })[]
  /** Basics that are missing. */
  readonly needed: readonly ProfileFactDefinition[]
  /**
   * Does not repeat what is in needed.
   */
  readonly addable: readonly ProfileFactDefinition[]
}

/** The sections that have something to show or to add. */
export function profileSections(
  profile: WorkspaceProfile,
  needed: readonly ProfileFactDefinition[],
  canEdit: boolean,
): ProfileSection[] {
  // A missing basic would otherwise be offered twice. With height needed and both height and
  // weight addable, only weight stays here.
  const addable = addableProfileFacts(profile).filter(({ code }) => !needed.some((need) => need.code === code))
  return profile.sections
    .map(({ code, label, facts }) => {
      // Without the right to edit this is false for every definition, so a section then survives
      // through its recorded facts alone.
      const isOffered = ({ section }: ProfileFactDefinition) => canEdit && section === code
      return {
        code,
        label,
        facts: facts.map((fact) => ({
          ...fact,
          editable: canEdit && profile.editable.some((definition) => definition.code === fact.code),
        })),
        needed: needed.filter(isOffered),
        addable: addable.filter(isOffered),
      }
    })
    .filter((section) => section.facts.length + section.needed.length + section.addable.length > 0)
}
