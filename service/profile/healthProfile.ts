/*
 * Gathers what the profile page shows around the person's own facts: what their references are
 * tailored to, their personal targets, their conditions and their regimen. The caller hands in the
 * targets, the basics and the programme, already worked out; the rest is read from the workspace.
 * Targets that aren't personal are left out. Everything is worded here in the person's language,
 * so the result is meant for showing and not for further reckoning.
 */
import type { z } from 'zod'
import type { WorkspaceProgram } from '@/contract/reads/workspaceReads'
import type { WorkspaceProfileSchema } from '@/contract/records/profileFacts'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { currentLifeStage } from '../health/careRead'
import { conditions } from '../health/conditions'
import { usualTrainingEnergy } from '../movement/usualTraining'
import type { NutrientTarget } from '../nutrition/nutritionInsights'
import { isPregnancy } from '../nutrition/referenceIntakes'
import { regimenKind } from '../nutrition/regimen'
import { nutrientName, nutrientUnit } from '../nutrition/workspaceMeal'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'
import { clip, textOf } from '../wording/texts'
import { trimesterName } from '../programmes/enrolment'
import { adultBasics, type PersonBasics } from './personBasics'
import { factValuesOf } from './profileFacts'

/**
 * The shape before the schema has parsed it, as the code here builds it.
 */
type Profile = z.input<typeof WorkspaceProfileSchema>

/**
 * Both lists are read newest first, so beyond the limit it is the oldest entries that drop out.
 */
const mostConditions = 40
/**
 * Each entry is shown with one time of day on all seven weekdays, since only a local time is read
 * from what is stored.
 */
const mostInRegimen = 60

/** A pregnancy, or the time in which a child is breastfed, and how the app knows of it. */
function lifeStage(workspace: Workspace, { dueDate }: PersonBasics) {
  // Answers with a list of one row or none, so that the caller can spread it among the parameters
  // without a check.
  const stage = currentLifeStage(workspace, dueDate)
  if (!stage) return []
  const { locale } = workspace.person()
  // What isn't a pregnancy is shown as breastfeeding. The value then tells whether that was
  // assumed after a birth or told by the person.
  if (!isPregnancy(stage)) {
    const source = stage.isAssumed ? 'assumedAfterBirth' : 'toldUnderCycle'
    return [{ label: textOf(locale, 'cycle.factor.breastfeeding'), value: textOf(locale, `profile.${source}`) }]
  }
  // Where no name for the trimester is found, the row says instead how the app knows of the
  // pregnancy.
  const value = trimesterName(workspace, stage.trimester) ?? textOf(locale, 'profile.toldUnderCycle')
  return [{ label: textOf(locale, 'cycle.factor.pregnancy'), value }]
}

/** What the general references are reckoned from; the weight is the latest one, not the one that the profile began with. */
function tailoring(workspace: Workspace, basics: PersonBasics, program: WorkspaceProgram | null): Profile['tailoring'] {
  // Null when age, height or weight is unknown, when the person is younger than 19, or when the
  // sex is neither of the two that the references know. A due date doesn't rule anyone out here,
  // unlike in knownBasics, so lifeStage can add its row.
  const known = adultBasics(basics)
  if (!known) return null
  const { locale } = workspace.person()
  const values = factValuesOf(workspace)
  // Rounded to tens: 234 becomes 230. Anything below 5 becomes 0, and the row is then left out
  // further down.
  const training = Math.round(usualTrainingEnergy(workspace, known.weight) / 10) * 10
  return {
    profiles: program
      ? [
          {
            label: clip([program.title, program.phaseLabel].filter(Boolean).join(' · '), 120),
            description: program.summary,
          },
        ]
      : [],
    parameters: [
      { label: textOf(locale, 'profile.age'), value: String(known.age) },
      { label: textOf(locale, 'profile.sexAtBirth'), value: values.value('sex_at_birth', 'text', known.sex) },
      { label: textOf(locale, 'profile.height'), value: values.amount(known.height, 'cm') },
      { label: textOf(locale, 'profile.latestWeight'), value: values.amount(known.weight, 'kg') },
      ...lifeStage(workspace, basics),
      ...(training > 0
        ? [{ label: textOf(locale, 'profile.usualTraining'), value: values.amount(training, 'kcal') }]
        : []),
    ],
  }
}

/** What the profile shows beside the person's own facts. */
export function healthProfile(
  workspace: Workspace,
  targets: readonly NutrientTarget[],
  basics: PersonBasics,
  program: WorkspaceProgram | null,
): Pick<Profile, 'conditions' | 'regimen' | 'targets' | 'tailoring'> {
  // The time zone is needed for conditions without a noted start: the moment of the record is
  // turned into a day there.
  const { timezone, locale } = workspace.person()
  return {
    tailoring: tailoring(workspace, basics, program),
    targets: targets
      .filter(({ isPersonal }) => isPersonal)
      .map(({ code, target, caution }) => ({
        id: code,
        label: nutrientName(locale, code),
        target: targetText(target, nutrientUnit(code), locale),
        ...(caution && { caution }),
        rationale: null,
        source: null,
      })),
    conditions: conditions
      .list(workspace, { newestFirst: true, limit: mostConditions })
      .map(({ at, body: { data } }) => ({
        label: data.title,
        status: data.clinicalStatus,
        since: data.startedOn ?? formatZonedDate(at, timezone),
        note: data.notes ?? null,
      })),
    regimen: workspace
      .list(regimenKind, { newestFirst: true, limit: mostInRegimen })
      .map(({ id, body: { kind, name, strength, instructions, localTime } }) => ({
        id: String(id),
        kind,
        name,
        strength,
        instructions,
        schedule: [{ dose: null, localTime, weekdays: [1, 2, 3, 4, 5, 6, 7], note: null }],
      })),
  }
}
