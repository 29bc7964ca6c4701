/** Cut to the length that a text may have, never through the middle of a character: the service refuses half of one. */
export const cutText = (text: string, length: number): string =>
  text.length > length ? text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '') : text
