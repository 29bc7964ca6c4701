/*
 * Adds three documents to the demo diary, each on a fixed day since its start. maraDocumentEvents
 * looks the age up in the table, and addDocument stores the document when the event is written and
 * links it to the running goal if it is tagged so.
 */
import type { SourceDocument } from '@/contract/reads/workspaceReads'
import { RecordSourceType, SourceDocumentStatus } from '@/contract/records/vocabulary'
import { sourceKind } from '../health/sourceDocuments'
import type { Workspace } from '../storage/workspace'
import { linkSource } from './demoGoals'
import type { DiaryEvent } from './diary'

/**
 * Title, type, summary and text must be given. The other fields fall back to the defaults in
 * addDocument.
 */
type DemoDocument = Pick<SourceDocument, 'title' | 'type' | 'summary' | 'contentMarkdown'> &
  Partial<Pick<SourceDocument, 'typeLabel' | 'author' | 'tags' | 'status' | 'readings'>>

/** By days since the first. */
const documents: Readonly<Record<number, DemoDocument>> = {
  3: {
    title: 'First conversation about running',
    type: RecordSourceType.Conversation,
    typeLabel: 'Conversation',
    summary: 'Where Mara stands, what she wants to reach by spring and which evenings are free.',
    contentMarkdown:
      'Two strength sessions a week stay as they are. Running starts with **three short runs**, at a pace that still allows a conversation.\n\n- Tuesday and Thursday after work\n- a longer run on Sunday',
    tags: [{ slug: 'running', label: 'Running' }],
  },
  110: {
    title: 'Food diary from paper',
    type: RecordSourceType.ManualImport,
    typeLabel: 'Import',
    status: SourceDocumentStatus.NeedsReview,
    summary: 'Notes from the week in bed. Some amounts are missing.',
    contentMarkdown: 'Mostly soup, toast and tea. An apple on Thursday.',
  },
  126: {
    title: 'Exercises for a runner’s knee',
    type: RecordSourceType.Document,
    typeLabel: 'Handout',
    author: 'Praxis am Park',
    summary: 'Three exercises for the hips and thighs, and how much pain is acceptable while running.',
    contentMarkdown:
      '1. Step-downs, 3 × 10 on each side\n2. Side plank, 3 × 30 seconds\n3. Wall sit, 3 × 40 seconds\n\nPain up to 3 of 10 is fine as long as it is gone the next morning.',
    tags: [
      { slug: 'knee', label: 'Knee' },
      { slug: 'running', label: 'Running' },
    ],
  },
}

export function addDocument(workspace: Workspace, at: string, document: DemoDocument): void {
  // The document is spread last, so what it gives wins over the defaults: the paper food diary
  // keeps NeedsReview, while the two others become Processed.
  const id = workspace.add(sourceKind, at, {
    status: SourceDocumentStatus.Processed,
    destination: null,
    typeLabel: null,
    author: null,
    externalUrl: null,
    tags: [],
    mentions: [],
    readings: [],
    ...document,
  })
  // The running goal is set at age 2, a day before the earliest document with this tag. The food
  // diary has no tags and is not linked.
  if (document.tags?.some(({ slug }) => slug === 'running')) linkSource(workspace, 'running', id)
}

export function maraDocumentEvents(workspace: Workspace, _day: string, age: number): DiaryEvent[] {
  // Ages without a document give undefined, and so a day without events.
  const document = documents[age]
  return document ? [{ time: '21:10', write: (at) => addDocument(workspace, at, document) }] : []
}
