/*
 * Checks the words shown to a person for shared evidence and for the subject of a discussion,
 * against the real English messages. Each evidence case fills in one item over the defaults of
 * contextOf and expects a single line with a label and the names found in the data. The subject
 * cases share one context, whose only name is "Lentil soup".
 */
import { expect, it } from 'vitest'
import type { AssistantContext } from '@/contract/assistant/context'
import { loadLocaleMessages } from '../locale/localisation'
import { text } from '../locale/textAccess'
import type { AssistantSubject } from './assistantDiscussion'
import { evidenceInWords } from './sharedWords'
import { subjectName } from './subjectName'

// The tables below use text, which needs the messages, so they are loaded before any case runs.
await loadLocaleMessages('en')

type Evidence = AssistantContext['evidence'][number]
const contextOf = (evidence: Partial<Evidence>): AssistantContext => ({
  generatedAt: '2026-03-05T10:00:00Z',
  handoffHints: [],
  evidence: [{ source: 'get_plan', arguments: {}, status: 'ready', ...evidence }],
})

// In the first case the numbers are skipped, 'completed' looks like a code and is dropped, and the
// second "Run" is merged with the first. With ten titles, eight are listed and the rest become
// "+2". A source without a label of its own falls back to "Other records".
it.each<[Partial<Evidence>, string, string]>([
  [
    {
      data: {
        training: {
          '2026-03-05': [
            [4, 'Run'],
            [5, 'Squats', 'completed'],
            [6, 'Run'],
          ],
        },
      },
    },
    'Plans',
    'Run, Squats',
  ],
  [{ source: 'get_targets', data: { iron: '≥ 18 mg', protein: '≥ 90 g' } }, 'Targets', 'Iron, Protein'],
  [
    {
      source: 'query_history',
      arguments: { domain: 'movement' },
      data: [{ title: 'Legs', exercises: ['back_squat'] }],
    },
    'Workouts',
    'Legs',
  ],
  [{ source: 'query_history', arguments: { metricCode: 'body_weight' }, data: [{ value: 64 }] }, 'Body weight', ''],
  [{ data: Array.from({ length: 10 }, (_, index) => ({ title: `${index}` })) }, 'Plans', '0, 1, 2, 3, 4, 5, 6, 7 +2'],
  [{ source: 'get_goals', status: 'omitted' }, 'Goals', 'Left out, because the text would be too long'],
  [{ source: 'get_something_new', data: 1 }, 'Other records', ''],
])('says %j in words', (evidence, label, words) =>
  expect(evidenceInWords(contextOf(evidence), text)).toEqual([{ label, words }]),
)

// Only the record takes its name from the evidence; the others are named by their kind or code,
// although the evidence has a name to offer.
it.each<[AssistantSubject, string | null]>([
  [{ kind: 'goals' }, 'Goals'],
  [{ kind: 'record', recordType: 'meal', recordId: 4 }, 'Lentil soup'],
  [{ kind: 'exercise', exerciseCode: 'back_squat', domain: 'movement' }, 'Back squat'],
  [{ kind: 'endurance_training', sport: 'running', context: '' }, 'Running'],
  [{ kind: 'target', metricCode: 'iron', note: '' }, 'Iron'],
])('names %j', (subject, name) =>
  expect(subjectName(subject, contextOf({ data: { title: 'Lentil soup' } }), text)).toBe(name),
)
