import type { CodeKeys } from './codeKeys'

/** Several facts share a label, and most keys are not spelled like their code. */
export const profileFactLabelKeys: CodeKeys = Object.freeze(
  Object.assign(Object.create(null), {
    cycle_factors: 'cycle.factors',
    birth_date: 'profile.born',
    birth_year: 'profile.born',
    sex_at_birth: 'profile.sexAtBirth',
    height: 'profile.height',
    baseline_weight: 'profile.baselineWeight',
    resting_energy_expenditure: 'profile.restingEnergy',
    due_date: 'profile.dueDate',
    pregnancy_dating_method: 'profile.pregnancyDatingMethod',
    dietary_pattern: 'profile.dietaryPattern',
    allergies: 'profile.allergies',
    condition_status: 'profile.chronicConditions',
    food_dislikes: 'profile.foodDislikes',
    cooking_context: 'profile.cookingContext',
    preferred_meal_pattern: 'profile.preferredMealPattern',
    preferred_training_time: 'profile.trainingTime',
    training_experience: 'profile.trainingExperience',
    available_training_equipment: 'profile.availableTrainingEquipment',
    movement_limitations: 'profile.movementLimitations',
    preferred_training_days: 'profile.preferredTrainingDays',
    preferred_video_creators: 'profile.preferredVideoCreators',
    assistant_name: 'profile.assistant',
    care_context: 'profile.careContext',
    assistant_context_notes: 'profile.referenceNotes',
  }),
)
