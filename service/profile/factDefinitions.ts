/*
 * Lists the facts of a profile with their section, kind of value and unit. The first table holds
 * what the profile page may change: saving looks a fact up there and refuses a code that it
 * doesn't find. The second adds what is only shown, and the wording of stored facts goes by it.
 * The order within each table is the order on the page.
 */
import {
  type ProfileFactCode,
  ProfileFactGroup,
  ProfileFactValueKind,
  type WorkspaceProfile,
} from '@/contract/records/profileFacts'

/**
 * The label is left out because it depends on the person's language; workspaceProfile adds it when
 * it reads.
 */
export type FactDefinition = Omit<WorkspaceProfile['editable'][number], 'label'>

const { Personal, Food, Movement, Care, Preferences } = ProfileFactGroup
/**
 * These names hide the global Number and Date in this module, where they stand for kinds of value
 * and can't convert or construct anything.
 */
const { Text, Number, Date, TextList } = ProfileFactValueKind

/** What a person can tell about themselves, in the order of the profile page. */
export const factDefinitions: readonly FactDefinition[] = [
  { code: 'birth_date', section: Personal, valueType: Date, unit: null },
  { code: 'sex_at_birth', section: Personal, valueType: Text, unit: null },
  { code: 'height', section: Personal, valueType: Number, unit: 'cm' },
  { code: 'baseline_weight', section: Personal, valueType: Number, unit: 'kg' },
  { code: 'resting_energy_expenditure', section: Personal, valueType: Number, unit: 'kcal_day' },
  { code: 'dietary_pattern', section: Food, valueType: Text, unit: null },
  { code: 'allergies', section: Food, valueType: TextList, unit: null },
  { code: 'food_dislikes', section: Food, valueType: TextList, unit: null },
  { code: 'cooking_context', section: Food, valueType: Text, unit: null },
  { code: 'preferred_meal_pattern', section: Food, valueType: Text, unit: null },
  { code: 'training_experience', section: Movement, valueType: Text, unit: null },
  { code: 'available_training_equipment', section: Movement, valueType: TextList, unit: null },
  { code: 'movement_limitations', section: Movement, valueType: TextList, unit: null },
  { code: 'preferred_training_days', section: Movement, valueType: TextList, unit: null },
  { code: 'preferred_training_time', section: Movement, valueType: Text, unit: null },
  { code: 'care_context', section: Care, valueType: Text, unit: null },
  { code: 'due_date', section: Care, valueType: Date, unit: null },
  { code: 'pregnancy_dating_method', section: Care, valueType: Text, unit: null },
  { code: 'preferred_video_creators', section: Preferences, valueType: TextList, unit: null },
  { code: 'assistant_name', section: Preferences, valueType: Text, unit: null },
  { code: 'assistant_context_notes', section: Preferences, valueType: Text, unit: null },
]

/**
 * Takes a wider set of codes than FactDefinition, so that a fact can be shown without becoming
 * editable. A function that takes a ShownFact accepts an editable one too.
 */
export type ShownFact = Omit<FactDefinition, 'code'> & { readonly code: ProfileFactCode }

/** With those that another page changes. */
export const shownFacts: readonly ShownFact[] = [
  ...factDefinitions,
  { code: 'cycle_factors', section: Care, valueType: TextList, unit: null },
]
