/** The demo person's history began this many days ago when it was first written. */
export const daysBack = 160

/** Grows from 0 to 1 over those days. */
export const progressAt = (age: number): number => Math.min(1, age / daysBack)

/** The days that a trend has had: nobody gets faster or lighter for ever. */
export const trendDays = (age: number): number => Math.min(age, 365)

/** A week in bed with a cold: no training, poor nights and little food; ages count the days since the first. */
export const coldBegan = 96
export const coldEnded = 103
export const isIll = (age: number): boolean => age >= coldBegan && age < coldEnded

/** Now and then a whole day goes by without a meal being recorded. */
export const recordsNoFood = (age: number): boolean => age > 0 && age % 39 === 0

/** The first blood test finds little iron and vitamin D; the supplements begin the morning after. */
export const firstBloodTest = 21
export const supplementsBegan = firstBloodTest + 1

/** Push-ups are practised once a week, from the day on which they become a goal until there are ten. */
export const pushUpsBegan = 4
export const tenPushUps = 95

/** Meditating every day is a goal for a while, and then put aside. */
export const meditationBegan = 9
export const meditationPaused = 118

export const saturday = 6
