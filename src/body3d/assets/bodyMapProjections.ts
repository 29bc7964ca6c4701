export { bodyProjectionAtlas } from './generated/projectionAtlas'

const documents = import.meta.glob<string>('./generated/projections/*.svg', {
  eager: true,
  query: '?raw',
  import: 'default',
})

/** The SVG text of each projected muscle, by view and region id, such as `back-soleus`. */
export const bodyMapProjections: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(documents).map(([path, text]) => [path.slice(path.lastIndexOf('/') + 1, -'.svg'.length), text]),
)
