/** Breaks a text at its spaces. What has no room ends in an ellipsis. */
export function wrapText(words: string, mostLines: number, fits: (line: string) => boolean): string[] {
  const lines: string[] = []
  for (const word of words.match(/\S+/g) ?? []) {
    const longer = `${lines.at(-1)} ${word}`
    if (lines.length > 0 && fits(longer)) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.slice(0, mostLines).map((line, index) => {
    const isCutOff = index === mostLines - 1 && lines.length > mostLines
    if (!isCutOff && fits(line)) return line
    const characters = [...line]
    while (characters.length > 0 && !fits(`${characters.join('')}…`)) characters.pop()
    return `${characters.join('')}…`
  })
}
