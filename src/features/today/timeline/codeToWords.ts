/** A code or a field's name as it would be spoken. */
export function codeToWords(code: string): string {
  const words = code.replaceAll('_', ' ').replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
  return words.charAt(0).toUpperCase() + words.slice(1)
}
