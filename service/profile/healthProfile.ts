import type { z } from 'zod'
import type { WorkspaceProfileSchema } from '@/contract/records/profileFacts'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { conditions } from '../health/conditions'
import type { NutrientTarget } from '../nutrition/nutritionInsights'
import { regimenKind } from '../nutrition/regimen'
import { nutrientName, nutrientUnit } from '../nutrition/workspaceMeal'
import type { Workspace } from '../storage/workspace'
import { targetText } from '../wording/targetText'

type Profile = z.input<typeof WorkspaceProfileSchema>

const mostConditions = 40
const mostInRegimen = 60

/** What the profile shows beside the person's own facts. */
export function healthProfile(
  workspace: Workspace,
  targets: readonly NutrientTarget[],
): Pick<Profile, 'conditions' | 'regimen' | 'targets'> {
  const { timezone, locale } = workspace.person()
  return {
    targets: targets
      .filter(({ isPersonal }) => isPersonal)
      .map(({ code, target }) => ({
        id: code,
        label: nutrientName(locale, code),
        target: targetText(target, nutrientUnit(code), locale),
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
