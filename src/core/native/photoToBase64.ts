/** The bytes of a photo as the text that the phone's plugins take. */
export const photoToBase64 = (photo: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader()
    const fail = () => reject(new Error('Photo unavailable'))
    reader.onerror = fail
    reader.onload = () => {
      // A data URL: the bytes follow its first comma.
      const { result } = reader
      if (typeof result === 'string') resolve(result.slice(result.indexOf(',') + 1))
      else fail()
    }
    reader.readAsDataURL(photo)
  })
