/** The quiet surface and the ink of each theme. A picture can't read the page's variables, but it knows its scheme. */
const colours =
  'svg{color:#3f5148}rect{fill:#e7ebe3}' + '@media(prefers-color-scheme:dark){svg{color:#cdd7cf}rect{fill:#323e38}}'

/** Drawn for a source whose logo the app does not have: a neutral tile is never a wrong mark. */
function tile(mark: string): string {
  const image =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><style>${colours}</style>` +
    `<rect width="24" height="24" rx="7"/>${mark}</svg>`
  return `data:image/svg+xml,${encodeURIComponent(image)}`
}

const outline = (path: string) =>
  tile(
    `<path d="${path}" fill="none" stroke="currentColor" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>`,
  )

/** A tile with the first letters of the first two words. */
export function letterTile(label: string): string {
  const initials = [...label.matchAll(/[\p{L}\p{N}]+/gu)].slice(0, 2).map(([word]) => [...word][0])
  return lettersTile(initials.join('').toUpperCase())
}

/** A tile with one or two of our own letters: they are not escaped. */
export function lettersTile(letters: string): string {
  return tile(
    '<text x="12" y="16.4" text-anchor="middle" fill="currentColor" font-family="Georgia,serif" font-weight="600" ' +
      `font-size="${[...letters].length > 1 ? 12 : 14}">${letters}</text>`,
  )
}

/** Two links of a chain: some connected service. */
export const connectedTile = outline(
  'M10.5 13.5a3 3 0 0 0 4.3 0l2-2a3 3 0 0 0-4.3-4.3l-.8.8M13.5 10.5a3 3 0 0 0-4.3 0l-2 2a3 3 0 0 0 4.3 4.3l.8-.8',
)
/** A seated figure: some mindfulness app. */
export const mindfulnessTile = outline(
  'M12 5.6a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2M12 11c-2.2 0-3.4 1.6-4.6 4.2M12 11c2.2 0 3.4 1.6 4.6 4.2M12 11v4M6.5 18.5c2 .4 3.8-.6 5.5-2 1.7 1.4 3.5 2.4 5.5 2',
)
