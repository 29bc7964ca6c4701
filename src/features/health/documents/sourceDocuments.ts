/*
 * Filters the list of source documents and words their type and date. The type filter compares the
 * raw `typeLabel`, the same values `sourceTypeLabels` offers, and not the translated fallback of
 * `sourceTypeText`.
 */
import type { SourceDocument } from '@/contract/reads/workspaceReads'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'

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
  // A blank query becomes an empty string, which every text includes, so only the type then
  // narrows the list.
  const sought = query.trim().toLocaleLowerCase()
  // The fields are joined by spaces, so 'report iron' finds a document titled 'Report' with the
  // summary 'Iron'.
  const tells = ({ title, summary, author, typeLabel: type, tags }: Document) =>
    [title, summary, author, type, ...tags.map(({ label }) => label)].filter(Boolean).join(' ').toLocaleLowerCase()
  return documents.filter(
    (document) => (!typeLabel || document.typeLabel === typeLabel) && tells(document).includes(sought),
  )
}

/**
 * Keeps the order of first appearance and skips documents without a label.
 */
export const sourceTypeLabels = (documents: readonly Pick<ListedDocument, 'typeLabel'>[]): string[] => [
  ...new Set(documents.flatMap(({ typeLabel }) => typeLabel || [])),
]

export const sourceTypeText = (
  { type, typeLabel }: Pick<SourceDocument, 'type' | 'typeLabel'>,
  text: TextFunction,
): string => typeLabel ?? text(`mobile.sources.types.${type}`)

export const sourceDateText = (instant: string, formatting: Formatter): string =>
  formatting.date(instant, { weekday: 'long', day: 'numeric', month: 'short', year: 'numeric' })
