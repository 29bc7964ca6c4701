/*
 * Binds the search and filters of an exercise list to the address, as one reactive object whose
 * fields can be read and set directly. Setting a field writes to the address.
 */
import { computed, reactive } from 'vue'
import { muscleCodes } from '@/body3d/viewer/muscles/muscleCatalogue'
import { equipmentCodes } from '@/contract/exercises/equipment'
import { bodyAreaCodes, BodyAreaRole, experienceLevels } from '@/contract/exercises/guidance'
import { useQueryFilters } from './useQueryFilters'

/** The search and the filters of an exercise list, as the address holds them. */
export function useDiscoveryFilter() {
  const { query, selectedTags, tags } = useQueryFilters(muscleCodes, 'muscle')
  const roles = tags([BodyAreaRole.Supporting], 'muscleRole')
  return reactive({
    search: query,
    muscles: selectedTags,
    equipment: tags<string>(equipmentCodes, 'equipment'),
    areas: tags<string>(bodyAreaCodes, 'area'),
    difficulty: tags<string>(experienceLevels, 'difficulty'),
    supporting: computed({
      // The switch is stored as a list of at most one role, so turning it off removes the key from
      // the address.
      get: () => roles.value.length > 0,
      set: (counted) => (roles.value = counted ? [BodyAreaRole.Supporting] : []),
    }),
  })
}
