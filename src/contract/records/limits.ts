// The server refuses more, so the app offers no more. Apart from the schemas, which are slow to make.

export const mostExercises = 100
/** Of one exercise. */
export const mostSets = 100
export const mostHangs = 200
export const mostSplits = 2000
/** Of one confirmed set, each in the unit that it is stored in. */
export const mostInSet = {
  repetitions: 1000,
  duration: 86_400,
  distance: 1_000_000,
  perceived_exertion: 10,
  weight: 1000,
  added_load: 500,
  assistance_load: 500,
}

export const photoTypes: readonly string[] = ['image/jpeg', 'image/png', 'image/webp']
export const largestPhotoBytes = 5 * 1024 * 1024
/** What a phone's camera takes, at 50 megapixels. Whoever opens the page has to hold them all in memory. */
export const largestPhotoPixels = 8192 * 6144
