import type { SourceDocument } from '@/contract/reads/workspaceReads'
import { type ProfileFactsUpdate, RegimenKind } from '@/contract/records/profileFacts'
import type { RecordSource } from '@/contract/records/recordSource'
import { Confidence, RecordSourceType, SourceDocumentStatus } from '@/contract/records/vocabulary'
import { addDays, instantAt } from '../days'
import { appointments } from '../health/appointments'
import { observations } from '../health/observations'
import { regimenKind, type StoredRegimen } from '../nutrition/regimen'
import { trackedNutrientsKind } from '../nutrition/nutritionPreferences'
import { saveProfileFacts } from '../profile/profileFacts'
import { sourceKind } from '../sources/sourceDocuments'
import { Workspace } from '../workspace'
import type { DiaryEvent } from './diary'

const facts: ProfileFactsUpdate['facts'] = [
  { factCode: 'birth_date', value: '1991-05-14' },
  { factCode: 'sex_at_birth', value: 'female' },
  { factCode: 'height', value: 169 },
  { factCode: 'baseline_weight', value: 66.2 },
  { factCode: 'dietary_pattern', value: 'Mostly plants, fish twice a week' },
  { factCode: 'food_dislikes', value: ['Liver', 'Fennel'] },
  { factCode: 'cooking_context', value: 'Cooks for two, half an hour on weekdays' },
  { factCode: 'training_experience', value: 'Two years of strength training, new to running' },
  { factCode: 'available_training_equipment', value: ['Gym membership', 'Yoga mat', 'Resistance bands'] },
  { factCode: 'preferred_training_time', value: 'After work' },
]

const supplement = (itemKey: string, name: string, strength: string, instructions: string): StoredRegimen => ({
  kind: RegimenKind.Supplement,
  itemKey,
  name,
  strength,
  routine: 'Every morning',
  instructions,
  localTime: '08:10',
})
const supplements = [
  supplement('vitamin_d', 'Vitamin D', '1000 IU', 'With breakfast, from October to April.'),
  supplement('iron', 'Iron with vitamin C', '1 tablet', 'Not together with coffee or tea.'),
]

const labReport: RecordSource = {
  type: RecordSourceType.Document,
  label: 'Lab report, Dr Weber',
  quote: null,
  reason: null,
}

/** What each blood test found beside the iron stores, and the days on which they were taken. */
const bloodTests: Readonly<Record<number, readonly (readonly [metric: string, value: number, unit: string])[]>> = {
  21: [
    ['hemoglobin', 12.1, 'g_dl'],
    ['vitamin_d_25oh', 41, 'nmol_l'],
    ['serum_vitamin_b12', 268, 'pmol_l'],
    ['tsh', 1.9, 'miu_l'],
    ['total_cholesterol', 5.4, 'mmol_l'],
    ['ldl_cholesterol', 3.2, 'mmol_l'],
    ['hdl_cholesterol', 1.6, 'mmol_l'],
    ['fasting_glucose', 4.8, 'mmol_l'],
  ],
  80: [
    ['hemoglobin', 12.8, 'g_dl'],
    ['vitamin_d_25oh', 58, 'nmol_l'],
  ],
  142: [
    ['hemoglobin', 13.3, 'g_dl'],
    ['vitamin_d_25oh', 71, 'nmol_l'],
    ['total_cholesterol', 5.0, 'mmol_l'],
    ['ldl_cholesterol', 2.8, 'mmol_l'],
    ['hdl_cholesterol', 1.7, 'mmol_l'],
    ['fasting_glucose', 4.7, 'mmol_l'],
  ],
}

type Text = Pick<SourceDocument, 'title' | 'type' | 'summary' | 'contentMarkdown'> &
  Partial<Pick<SourceDocument, 'typeLabel' | 'author' | 'tags' | 'status' | 'readings'>>

function addSource(workspace: Workspace, at: string, text: Text): void {
  workspace.add(sourceKind, at, {
    status: SourceDocumentStatus.Processed,
    destination: null,
    typeLabel: null,
    author: null,
    externalUrl: null,
    tags: [],
    mentions: [],
    readings: [],
    ...text,
  })
}

const documents: Readonly<Record<number, Text>> = {
  3: {
    title: 'First conversation about running',
    type: RecordSourceType.Conversation,
    typeLabel: 'Conversation',
    summary: 'Where Mara stands, what she wants to reach by spring and which evenings are free.',
    contentMarkdown:
      'Two strength sessions a week stay as they are. Running starts with **three short runs**, at a pace that still allows a conversation.\n\n- Tuesday and Thursday after work\n- a longer run on Sunday',
    tags: [{ slug: 'running', label: 'Running' }],
  },
  40: {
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
  110: {
    title: 'Food diary from paper',
    type: RecordSourceType.ManualImport,
    typeLabel: 'Import',
    status: SourceDocumentStatus.NeedsReview,
    summary: 'Notes from the week in bed. Some amounts are missing.',
    contentMarkdown: 'Mostly soup, toast and tea. An apple on Thursday.',
  },
}

function bloodTestEvent(workspace: Workspace, results: NonNullable<(typeof bloodTests)[number]>): DiaryEvent {
  return {
    time: '16:25',
    write(at) {
      for (const [metricCode, value, unit] of results) {
        observations.add(
          workspace,
          at,
          { metricCode, value, unit },
          { source: labReport, confidence: Confidence.High, changedAt: at },
        )
      }
      addSource(workspace, at, {
        title: 'Blood test',
        type: RecordSourceType.Document,
        typeLabel: 'Lab report',
        author: 'Dr Weber',
        summary: `${results.length + 1} values, taken before breakfast.`,
        contentMarkdown: 'The values are in the charts. No further test is needed before the next appointment.',
        tags: [{ slug: 'blood', label: 'Blood' }],
        readings: [{ label: 'Blood group', value: 'A positive', reference: null }],
      })
    },
  }
}

/** On the fifth of a month the person books what is due six weeks later, so that something always lies ahead. */
const bookings = ['Dental hygiene', 'Check-up with Dr Weber', 'Skin check']
const daysUntilAppointment = 45

function bookingEvent(workspace: Workspace, day: string): DiaryEvent {
  const title = bookings[Number(day.slice(5, 7)) % bookings.length] ?? 'Check-up'
  return {
    time: '12:15',
    write(at) {
      const scheduledFor = instantAt(addDays(day, daysUntilAppointment), '08:30', workspace.person().timezone)
      appointments.add(
        workspace,
        scheduledFor,
        { title, provider: 'Praxis am Park', notes: 'Bring the insurance card.', scheduledFor },
        { changedAt: at },
      )
    },
  }
}

/** What the person told about themselves, and what doctors and assistants added. */
export function maraProfileEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const results = bloodTests[age]
  const document = documents[age]
  const introduction: DiaryEvent = {
    time: '09:00',
    write(at) {
      // Facts are in force from the day on which they are told.
      const then = new Workspace(workspace.database, workspace.account, new Date(at))
      saveProfileFacts(then, { requestId: '', facts })
      for (const item of supplements) workspace.add(regimenKind, at, item)
      workspace.saveSetting(trackedNutrientsKind, ['iron', 'vitamin_c', 'calcium', 'folate', 'vitamin_d', 'sodium'])
    },
  }
  return [
    ...(age === 0 ? [introduction] : []),
    ...(results ? [bloodTestEvent(workspace, results)] : []),
    ...(document ? [{ time: '21:10', write: (at: string) => addSource(workspace, at, document) }] : []),
    ...(day.endsWith('-05') ? [bookingEvent(workspace, day)] : []),
  ]
}
