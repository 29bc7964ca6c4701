/** Where a link, a notification or a button leads inside the app. */
export type NavigationDestination =
  | { readonly kind: 'workspace'; readonly route: string }
  | { readonly kind: 'plan-item'; readonly planItemId: string }
  | { readonly kind: 'recipe'; readonly recipeId: string }
  | { readonly kind: 'exercise'; readonly exerciseCode: string }
  | { readonly kind: 'shopping' }
  | { readonly kind: 'plan-day'; readonly day: string }
  | { readonly kind: 'plan'; readonly planId: string }
  | { readonly kind: 'goal'; readonly goalId: string }
  | { readonly kind: 'week-review' }
  | { readonly kind: 'current' }
  | { readonly kind: 'notifications'; readonly notificationId: string | null; readonly discuss?: boolean }
  | { readonly kind: 'social-invitation'; readonly invitationRef: string }
