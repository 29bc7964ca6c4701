// The phone, the app and the phone's own reminder scheduler know these things by the same names.

export const guidedActionType = 'CORVANE_GUIDED'
export const planStepActionType = 'CORVANE_PLAN_STEP'
export const discussActionType = 'CORVANE_DISCUSS'
export const discussActionId = 'discuss'

export const factsChannelId = 'corvane_facts'
export const remindersChannelId = 'corvane_reminders'
export const socialChannelId = 'corvane_social'
export const checkInChannelId = 'corvane_check_in'
export const workoutChannelId = 'corvane_workout'
export const workoutRestChannelId = 'corvane_workout_rest'

export const ongoingWorkoutNotificationId = 2_147_000_001
export const restOverNotificationId = 2_147_000_002

/** Sums up what followed people did; made by the phone, so no reminder of the account stands behind it. */
export const activitySummaryNotificationId = 'activity:summary'
