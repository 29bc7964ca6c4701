/*
 * Turns a programme and its stages into display text. The programme's own copy key selects its
 * wording, while session lengths are worked out from the expanded steps of each prescription.
 */
import { EnduranceStepKind } from '@/contract/endurance/endurancePrescription'
import { expandEnduranceSteps } from '@/contract/endurance/enduranceSteps'
import type { EnduranceProgramme, EnduranceProgrammeWeek } from '@/contract/endurance/library'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { keyFromCode } from '@/messages/messageKey'
import { distanceRangeText, totalTexts } from '../training/runningPlanSummary'

export function programmeTexts({ copy, weeks, frequency }: EnduranceProgramme, text: TextFunction) {
  const say = (name: string) => text(keyFromCode(`${copy}.${name}`))
  return {
    title: say('title'),
    purpose: say('purpose'),
    eligibility: say('eligibility'),
    recovery: say('recovery'),
    commitment: text('running.programmeCommitment', { weeks: weeks.length, sessions: frequency }),
  }
}

/** How long each session of a stage is; a race is as long as its distance. */
export const programmeWeekSummary = ({ sessions }: EnduranceProgrammeWeek, formatting: Formatter): string =>
  sessions
    .map((prescription, index) => {
      const work = expandEnduranceSteps(prescription).filter(({ kind }) => kind === EnduranceStepKind.Work)
      // A distance stands for the session just when there is a single work step; with several, one
      // step's distance would understate the whole.
      const distance = work.length === 1 ? work[0]?.distanceMetres : undefined
      // A total duration wins over the distance, and a session with neither reads as open.
      // Sessions are numbered from 1, so index 0 becomes session 1.
      const length =
        totalTexts(prescription, formatting).duration ??
        (distance ? distanceRangeText(distance, formatting) : formatting.text('running.steps.open'))
      return `${formatting.text('running.session', { count: index + 1 })}: ${length}`
    })
    .join(' · ')
