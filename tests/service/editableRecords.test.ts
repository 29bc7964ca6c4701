/*
 * Looks for exercises that the service holds or imports but that its own check or the edit form
 * would not accept as they are. It gathers them from one account's trainings and from converted
 * sample health records, runs each through the check for recorded exercises, and opens one per
 * code in the edit form to see that nothing changes. Findings go into a set that must end up
 * empty, so a failing run names them all at once.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import {
  exerciseEditDraft as formOf,
  exerciseEditFromDraft,
  hasExerciseEditChanges,
} from '@/features/recording/recorded/editing/exerciseEdit'
import { sampleHealthRecords } from '@/foundation/health/sampleHealthRecords'
import { TestService } from '@tests/support/testService'
import { personExercises } from '../../service/catalogue/personExercises'
import { ownRecord } from '../../service/connections/importedRecords'
import { trainings } from '../../service/movement/trainings'
import { readExerciseEditDraft } from '../../service/workouts/editDrafts'
import { checkExerciseRecord } from '../../service/workouts/exerciseRecording'
import { requireDefinition } from '../../service/workouts/recordSession'

let running: TestService
beforeAll(async () => {
  running = await TestService.start()
})
afterAll(() => running.close())

it.each(['mara', 'jonas'])('has nothing in %s’s history, or in an import, that the edit form could not say', (name) => {
  const workspace = running.service.workspace(running.service.accounts.idOf(name) ?? 0)
  const catalogue = personExercises(workspace)
  const imported = sampleHealthRecords(
    { packageName: 'app', timezone: 'UTC' },
    ['exercise', 'mindfulness'],
    8,
    workspace.now,
  )
    .map((record) => ownRecord(workspace, record, 'garmin'))
    .flatMap((own) => (own?.type === 'training' ? own.data : []))
  const exercises = [...trainings.list(workspace).map(({ body }) => body.data), ...imported].flatMap(
    ({ details }) => details.exercises,
  )
  // Both loops below would pass on an empty list. Demanding a known code here shows that there was
  // something to check.
  expect(exercises.map(({ exerciseCode }) => exerciseCode)).toContain('meditation_session')

  const problems = new Set<string>()
  for (const exercise of exercises) {
    try {
      checkExerciseRecord(workspace, requireDefinition(catalogue, exercise.exerciseCode), exercise)
    } catch (error) {
      problems.add(String(error))
    }
  }
  // The map keeps the last exercise of each code, so the form is opened once per code.
  for (const exercise of new Map(exercises.map((each) => [each.exerciseCode, each])).values()) {
    const saved = readExerciseEditDraft(catalogue, 1, exercise, 'en')
    if (hasExerciseEditChanges(exerciseEditFromDraft(saved, formOf(saved, text)))) {
      problems.add(`${saved.label} is changed by opening it`)
    }
  }
  expect([...problems]).toEqual([])
})
