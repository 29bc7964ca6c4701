/*
 * Describes what merging needs from outside, as two ports with the keys under which they are
 * injected.
 */
import type { InjectionKey } from 'vue'
import type { EnduranceMergePreview } from '@/contract/endurance/mergePreview'
import type { EnduranceMergeCommand, EnduranceMergePreference } from '@/contract/exercises/exerciseRecords'

export interface EnduranceMergePort {
  candidates(instanceId: number): Promise<EnduranceMergePreview>
  /**
   * Resolves to the id that holds the merged activity, which may be the source's own;
   * useEnduranceMerge treats that case differently.
   */
  merge(command: EnduranceMergeCommand): Promise<{ instanceId: number }>
}

export interface EnduranceMergePreferencesPort {
  load(): Promise<EnduranceMergePreference>
  save(preference: EnduranceMergePreference): Promise<EnduranceMergePreference>
}

export const enduranceMerge: InjectionKey<EnduranceMergePort> = Symbol('endurance-merge')
export const enduranceMergePreferences: InjectionKey<EnduranceMergePreferencesPort> =
  Symbol('endurance-merge-preferences')
