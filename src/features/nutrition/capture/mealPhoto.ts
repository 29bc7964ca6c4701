/**
 * Checks the type and size of a chosen picture, then redraws it on a canvas as a JPEG of limited
 * dimensions.
 */
export const mealPhotoTypes: readonly string[] = ['image/jpeg', 'image/png', 'image/webp']
export const mealPhotoName = 'meal.jpg'

const largestFile = 15 * 1024 * 1024
const longestSide = 1600

/** A JPEG of a size that can be handed on. Drawing it anew also leaves its metadata, such as the place, behind. */
export async function normaliseMealPhoto(file: File): Promise<File> {
  if (!mealPhotoTypes.includes(file.type) || file.size === 0 || file.size > largestFile) {
    throw new Error('Unsupported photo')
  }
  const image = await createImageBitmap(file)
  try {
    // Never above 1, so small pictures aren't enlarged; 4000 x 3000 gives 0.4 and thus 1600 x
    // 1200.
    const scale = Math.min(1, longestSide / Math.max(image.width, image.height))
    const canvas = document.createElement('canvas')
    // A very narrow picture could round to 0 pixels, which can't be drawn.
    canvas.width = Math.max(1, Math.round(image.width * scale))
    canvas.height = Math.max(1, Math.round(image.height * scale))
    const surface = canvas.getContext('2d')
    if (!surface) throw new Error('Photo unavailable')
    // JPEG has no transparency; without this ground, see-through parts would turn black.
    surface.fillStyle = 'white'
    surface.fillRect(0, 0, canvas.width, canvas.height)
    surface.drawImage(image, 0, 0, canvas.width, canvas.height)
    const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.88))
    if (!jpeg) throw new Error('Photo unavailable')
    return new File([jpeg], mealPhotoName, { type: 'image/jpeg' })
  } finally {
    // Frees the decoded pixels on failure as well.
    image.close()
  }
}
