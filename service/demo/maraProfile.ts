/*
 * Supplies what the demo person tells about herself and what she books, as diary events that
 * depend on the age of the history or on the date. The first day brings the basic facts and the
 * nutrients to track, a later one the supplements, and the fifth of each month an appointment.
 * Remarks made to the assistant come as separate events on their own days. Facts are saved through
 * a workspace whose clock stands at the time of the event, so that they do not count from the
 * moment of writing.
 */
import { type ProfileFactsUpdate, RegimenKind } from '@/contract/records/profileFacts'
import { addDays, weekdayOf } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { appointments } from '../health/appointments'
import { trackedNutrientsKind } from '../nutrition/nutritionPreferences'
import { regimenKind, type StoredRegimen } from '../nutrition/regimen'
import { saveProfileFacts } from '../profile/profileFacts'
import { Workspace } from '../storage/workspace'
import { demoSources } from './demoSources'
import type { DiaryEvent } from './diary'
import { saturday, supplementsBegan } from './maraStory'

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

/**
 * Fills in what the supplements share. They are due at 08:10, five minutes after the event that
 * adds them, so the regimen is in place before its first dose.
 */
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
  supplement(
    'vitamin_d',
    'Vitamin D',
    '1000 IU',
    'With a meal, until the blood level is back in range and through the winter.',
  ),
  supplement('iron', 'Iron with vitamin C', '1 tablet', 'Not together with coffee or tea.'),
]

const bookings = ['Dental hygiene', 'Check-up with Dr Weber', 'Skin check']
const daysUntilAppointment = 45

/** Books what is due six weeks later, so that something always lies ahead. */
function bookAppointment(workspace: Workspace, day: string, at: string): void {
  // The month picks the title, so the three take turns: May gives 5 % 3 = 2, the skin check, and
  // June 0, the dental hygiene. December gives 0 and January 1, so the turn also holds across the
  // new year.
  const title = bookings[Number(day.slice(5, 7)) % bookings.length] ?? 'Check-up'
  const due = addDays(day, daysUntilAppointment)
  // An appointment due at the weekend moves to Monday: a Saturday by 8 - 6 = 2 days, a Sunday by 8
  // - 7 = 1. This needs weekdays numbered from 1 for Monday to 7 for Sunday.
  const workday = weekdayOf(due) < saturday ? due : addDays(due, 8 - weekdayOf(due))
  const scheduledFor = instantAt(workday, '08:30', workspace.person().timezone)
  const appointment = { title, provider: 'Praxis am Park', notes: 'Bring the insurance card.', scheduledFor }
  // The record lies at the time of the appointment itself; the time of booking is kept only as
  // changedAt.
  appointments.add(workspace, scheduledFor, appointment, { changedAt: at })
}

function introduce(workspace: Workspace, at: string): void {
  // Facts are in force from the day on which they are told.
  const then = new Workspace(workspace.database, workspace.account, new Date(at))
  saveProfileFacts(then, { requestId: '', facts })
  workspace.saveSetting(trackedNutrientsKind, ['iron', 'vitamin_c', 'calcium', 'folate', 'vitamin_d', 'sodium'])
}

/** What the demo person tells about themselves on the first day, and the appointments that they make each month. */
export function maraProfileEvents(workspace: Workspace, day: string, age: number): DiaryEvent[] {
  const events: DiaryEvent[] = []
  if (age === 0) events.push({ time: '09:00', write: (at) => introduce(workspace, at) })
  if (age === supplementsBegan) {
    events.push({ time: '08:05', write: (at) => supplements.forEach((item) => workspace.add(regimenKind, at, item)) })
  }
  if (day.endsWith('-05')) events.push({ time: '12:15', write: (at) => bookAppointment(workspace, day, at) })
  return events
}

/**
 * The equipment told at age 30 repeats the three items from the first day beside the new one, so
 * that the list is complete by itself.
 */
const remarks: readonly { age: number; quote: string; facts: ProfileFactsUpdate['facts'] }[] = [
  {
    age: 9,
    quote: 'Kiwi makes my mouth itch, so please leave it out of my meal plans.',
    facts: [{ factCode: 'allergies', value: ['Kiwi'] }],
  },
  {
    age: 30,
    quote: 'I bought a 12 kg kettlebell for the days when I stay at home.',
    facts: [
      {
        factCode: 'available_training_equipment',
        value: ['Gym membership', 'Yoga mat', 'Resistance bands', '12 kg kettlebell'],
      },
    ],
  },
]

/** What the demo person mentions to their assistant later on, and the assistant keeps. */
export const maraRemarkEvents = (workspace: Workspace, _day: string, age: number): DiaryEvent[] =>
  remarks
    .filter((remark) => remark.age === age)
    .map(({ quote, facts: told }) => ({
      time: '20:40',
      write(at) {
        // The clock is set back as in introduce, so the remark holds from its own evening.
        const then = new Workspace(workspace.database, workspace.account, new Date(at))
        saveProfileFacts(then, { requestId: '', facts: told }, { ...demoSources.assistant, quote })
      },
    }))
