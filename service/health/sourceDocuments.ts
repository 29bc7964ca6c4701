/*
 * Defines how source documents are stored and lists the newest 300, taking id and time of capture
 * from the record, since the stored body has neither.
 */
import type { SourceDocument } from '@/contract/reads/workspaceReads'
import { kind, type Workspace } from '../storage/workspace'

/** Dated by when the document came in. */
export type StoredSource = Omit<SourceDocument, 'id' | 'capturedAt'>
export const sourceKind = kind<StoredSource>('source_document')

const mostSources = 300

export const sourcesRead = (workspace: Workspace): SourceDocument[] =>
  workspace
    .list(sourceKind, { newestFirst: true, limit: mostSources })
    .map(({ id, at, body }) => ({ ...body, id: String(id), capturedAt: at }))
