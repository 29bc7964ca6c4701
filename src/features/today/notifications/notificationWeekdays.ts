/** The days that the week review can come on, as the preferences number them. */
export const notificationWeekdays: readonly { readonly value: number; readonly key: string }[] = Object.freeze(
  ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'].map((day, index) => ({
    value: index + 1,
    key: `notificationCenter.weekdays.${day}`,
  })),
)
