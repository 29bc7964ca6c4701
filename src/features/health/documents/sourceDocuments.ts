import type { SourceDocument } from '@/contract/reads/workspaceReads'

type ListedDocument = Pick<SourceDocument, 'title' | 'summary' | 'author' | 'typeLabel' | 'tags'>

export interface SourceFilter {
  readonly query: string
  /** Empty for every type. */
  readonly typeLabel: string
}

export function filterSources<Document extends ListedDocument>(
  documents: readonly Document[],
  { query, typeLabel }: SourceFilter,
): Document[] {
  const sought = query.trim().toLocaleLowerCase()
  const tells = ({ title, summary, author, typeLabel: type, tags }: Document) =>
    [title, summary, author, type, ...tags.map(({ label }) => label)].filter(Boolean).join(' ').toLocaleLowerCase()
  return documents.filter(
    (document) => (!typeLabel || document.typeLabel === typeLabel) && tells(document).includes(sought),
  )
}

export const sourceTypeLabels = (documents: readonly Pick<ListedDocument, 'typeLabel'>[]): string[] => [
  ...new Set(documents.flatMap(({ typeLabel }) => typeLabel || [])),
]
