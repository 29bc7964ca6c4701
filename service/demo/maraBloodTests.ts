/*
 * Turns a table of lab results, keyed by days since the first, into two events on each test day:
 * the appointment in the morning, then the values and a report in the afternoon. A diary written
 * at noon therefore holds the visit without its results, which follow once 16:25 has passed.
 */
import { Confidence, RecordSourceType } from '@/contract/records/vocabulary'
import { appointments } from '../health/appointments'
import { observations } from '../health/observations'
import type { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import { addDocument } from './maraDocuments'
import type { DiaryEvent } from './diary'
import { firstBloodTest } from './maraStory'

/**
 * The unit belongs to the number and is stored with it as given; nothing is converted here.
 */
type Result = readonly [metric: string, value: number, unit: string]

/** By days since the first. */
const bloodTests: Readonly<Record<number, readonly Result[]>> = {
  [firstBloodTest]: [
    ['ferritin', 18, 'ug_l'],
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
    ['ferritin', 29, 'ug_l'],
    ['hemoglobin', 12.8, 'g_dl'],
    ['vitamin_d_25oh', 58, 'nmol_l'],
  ],
  142: [
    ['ferritin', 37, 'ug_l'],
    ['hemoglobin', 13.3, 'g_dl'],
    ['vitamin_d_25oh', 71, 'nmol_l'],
    ['total_cholesterol', 5.0, 'mmol_l'],
    ['ldl_cholesterol', 2.8, 'mmol_l'],
    ['hdl_cholesterol', 1.7, 'mmol_l'],
    ['fasting_glucose', 4.7, 'mmol_l'],
  ],
}

export function maraBloodTestEvents(workspace: Workspace, _day: string, age: number): DiaryEvent[] {
  // One key comes from maraStory. If it were ever 80 or 142, the later entry of the table would
  // replace the first test.
  const results = bloodTests[age]
  if (!results) return []
  return [
    {
      time: '08:00',
      write(at) {
        const visit = { title: 'Blood test', provider: 'Dr Weber', scheduledFor: at }
        appointments.add(workspace, at, visit, { changedAt: at })
      },
    },
    {
      time: '16:25',
      write(at) {
        // Shared by all values of the test, so they carry the same source, confidence and time of
        // change.
        const circumstances = { source: demoSources.labReport, confidence: Confidence.High, changedAt: at }
        for (const [metricCode, value, unit] of results) {
          observations.add(workspace, at, { metricCode, value, unit }, circumstances)
        }
        // The report counts the values, 9 for the first test and 3 on day 80, but does not repeat
        // them. The blood group is found only here, not among the observations.
        addDocument(workspace, at, {
          title: 'Blood test',
          type: RecordSourceType.Document,
          typeLabel: 'Lab report',
          author: 'Dr Weber',
          summary: `${results.length} values, taken before breakfast.`,
          contentMarkdown: 'The values are in the charts. No further test is needed before the next appointment.',
          tags: [{ slug: 'blood', label: 'Blood' }],
          readings: [{ label: 'Blood group', value: 'A positive', reference: null }],
        })
      },
    },
  ]
}
