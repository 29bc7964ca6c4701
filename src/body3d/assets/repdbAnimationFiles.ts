/** The addresses of the animated WebP clips by path, as `RepdbVisualizationProvider` takes them. */
export const repdbAnimationFiles: Readonly<Record<string, string>> = import.meta.glob<string>(
  './generated/animations/*.webp',
  { eager: true, query: '?url&no-inline', import: 'default' },
)
