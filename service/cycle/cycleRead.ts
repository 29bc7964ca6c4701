import {
  type CycleDay,
  type CycleFactorCode,
  type CycleRead,
  cycleSymptomCodes,
  CycleTrackingStatus,
} from '@/contract/records/cycle'
import { ProfileFactCode, SexAtBirth } from '@/contract/records/profileFacts'
import { ProgramCode } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { currentPregnancy } from '../health/careRead'
import { lastBirth } from '../health/lastBirth'
import { factsInForce, factToldOn } from '../profile/profileFacts'
import { enrollmentOf } from '../programmes/enrolment'
import type { Workspace } from '../storage/workspace'
import { currentFactors } from './currentFactors'
import { beginsCycle, cycleEstimate, sixMonthsInDays } from './cycleEstimate'
import { cycleDaysUntil, cyclePreferences, periodsUntil } from './cycleRecords'

/** Hardly anybody has a period later in life, and nobody likes to be asked for her last one. */
const lastAgeInDays = 60 * 365.25

/** Enough for everything that is said of the last six months. */
const recent = { periods: 60, days: 2 * sixMonthsInDays }

export const tracksCycle = (workspace: Workspace): boolean =>
  factsInForce(workspace).get('sex_at_birth') === SexAtBirth.Female

/** Who tells of her menopause late may have had her last period shortly before. */
const recentInDays = 42

/** Since her menopause was known, or of late; of half a year ago it has been seen to. */
function bledAfterMenopause(knownSince: string, today: string, bleedings: readonly string[]): boolean {
  const recent = addDays(today, -recentInDays)
  const since = addDays(today, -sixMonthsInDays)
  return bleedings.some((day) => day >= since && (day >= knownSince || day >= recent))
}

/** Most frequent first. */
const symptomCounts = (entries: readonly CycleDay[]): CycleRead['symptomCounts'] =>
  cycleSymptomCodes
    .map((symptom) => {
      const dates = entries.filter(({ symptoms }) => symptoms.includes(symptom)).map(({ date }) => date)
      return { symptom, days: new Set(dates).size }
    })
    .filter(({ days }) => days > 0)
    .sort((first, second) => second.days - first.days)

/** The cycle page exports the `whole` history; a snapshot does with the `recent` one. */
export function cycleRead(workspace: Workspace, extent: 'whole' | 'recent'): CycleRead | null {
  const facts = factsInForce(workspace)
  if (facts.get('sex_at_birth') !== SexAtBirth.Female) return null
  const today = workspace.dayOf()
  const limits = extent === 'recent' ? recent : undefined
  const periods = periodsUntil(workspace, today, limits?.periods)
  const days = cycleDaysUntil(workspace, today, limits?.days)
  const preferences = cyclePreferences(workspace)

  const due = facts.get('due_date')
  const dueDate = typeof due === 'string' ? due : null
  const { told, assumesBreastfeeding } = currentFactors(workspace)
  const born = facts.get(ProfileFactCode.BirthDate)
  const isOver = typeof born === 'string' && born < addDays(today, -lastAgeInDays)
  if (extent === 'recent' && isOver && periods.length + days.length + told.length === 0) return null
  // At that age no bleeding is taken for a period, also where nobody has told of a menopause.
  const applying: CycleFactorCode[] = isOver && told.length === 0 ? ['menopause'] : told
  const isPregnant = currentPregnancy(workspace, dueDate) !== null
  const factors: CycleFactorCode[] = assumesBreastfeeding && !isPregnant ? [...told, 'breastfeeding'] : told
  // An assumption stops no estimate: whoever records periods again may want one. Until then nobody is asked for them.
  const birth = lastBirth(workspace)
  const hasPeriodsAgain = birth === null || periods.some(({ startedOn }) => startedOn > birth)
  const { PausedDueToPregnancy, Active, NoData } = CycleTrackingStatus
  const since = addDays(today, -sixMonthsInDays)
  const bleedings = [
    ...periods.map(({ startedOn }) => startedOn),
    ...days.flatMap(({ date, flow }) => (flow && flow !== 'none' ? date : [])),
  ]
  const knownSince = isOver ? since : (factToldOn(workspace, ProfileFactCode.CycleFactors) ?? today)
  const hasBled = applying.includes('menopause') && bledAfterMenopause(knownSince, today, bleedings)
  return {
    today,
    trackingStatus: isPregnant ? PausedDueToPregnancy : periods.length > 0 ? Active : NoData,
    preferences,
    factors,
    pregnancyProgram: isPregnant && enrollmentOf(workspace)?.programCode === ProgramCode.Pregnancy,
    dueDate,
    lastPeriod: periods.find(beginsCycle) ?? null,
    periods,
    days,
    ...cycleEstimate({
      today,
      periods,
      preferences,
      factors: isPregnant ? ['pregnancy'] : hasPeriodsAgain ? applying : factors,
    }),
    ...(hasBled && { bleedingAfterMenopause: true }),
    symptomCounts: symptomCounts(days.filter(({ date }) => date >= since)),
  }
}

/** The day on which the next period is expected, for a person who wants to be reminded of it. */
export const periodToRemindOf = (workspace: Workspace): string | undefined =>
  cyclePreferences(workspace).reminders ? cycleRead(workspace, 'recent')?.prediction?.expectedOn : undefined
