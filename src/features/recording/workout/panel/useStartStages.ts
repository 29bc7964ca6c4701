import { usesActivityTimer } from '@/contract/workouts/liveExercise'
import { completedSets, definitionOf, runningActivity } from '@/contract/workouts/workoutParts'
import { activeSessionStages, SessionStagePhase, useSessionStages } from '@/features/recording/stages/sessionStage'
import { steadyComputed } from '@/foundation/async/steadyComputed'
import type { WorkoutScreen } from './workoutScreen'

/** The questions before the work, such as where the climbing takes place. */
export function useStartStages({ controller, live, serverNow, stageBusy, stageSubject, ask }: WorkoutScreen) {
  const registered = useSessionStages()

  function subjectOf(exerciseKeys: readonly string[] | undefined, revisit: boolean) {
    const subject = stageSubject()
    const exercises = subject.exercises.filter(({ key = '' }) => exerciseKeys?.includes(key) ?? true)
    return { ...subject, exercises, revisit }
  }

  /** The first start of a clock clears the exercise's values, and with them the answers: so the clock is there before. */
  function giveClocks(keys: readonly (string | undefined)[]): void {
    controller.edit((session) => {
      for (const exercise of session.exercises) {
        const definition = definitionOf(session, exercise)
        const isClocked = definition && usesActivityTimer(definition) && completedSets(exercise).length === 0
        if (isClocked && keys.includes(exercise.key))
          exercise.activity ??= { elapsedMilliseconds: 0, runningSince: null, stoppedAt: null }
      }
    })
  }

  /** Resolves to whether the work may begin. */
  async function askFor(exerciseKeys?: readonly string[], revisit = false): Promise<boolean> {
    if (stageBusy.value) return false
    const subject = subjectOf(exerciseKeys, revisit)
    const stages = activeSessionStages(registered, SessionStagePhase.Start, subject)
    if (stages.length === 0) return true
    stageBusy.value = true
    try {
      const clocked = live.value && runningActivity(live.value)
      const askedAt = serverNow()
      giveClocks(stages.flatMap(({ targets }) => targets.map(({ key }) => key)))
      const confirmed = await ask(SessionStagePhase.Start, subject)
      // Only now, as of then: stopped while the question is open, it would stand for good if the app ended meanwhile.
      if (clocked) void controller.setActivityRunning(clocked.key, false, askedAt)
      if (confirmed) void controller.save()
      if (clocked && (confirmed || revisit || exerciseKeys)) void controller.setActivityRunning(clocked.key, true)
      return confirmed
    } finally {
      stageBusy.value = false
    }
  }

  async function setActivity(exerciseKey: string, running: boolean): Promise<void> {
    if (!running || (await askFor([exerciseKey]))) await controller.setActivityRunning(exerciseKey, running)
  }

  /** The question that the header offers to open again. */
  const revisitable = steadyComputed(() => {
    const [first] = live.value
      ? activeSessionStages(registered, SessionStagePhase.Start, subjectOf(undefined, true))
      : []
    return first && { title: first.title, icon: first.icon ?? 'edit' }
  })

  return { askFor, setActivity, revisitable }
}

export type StartStages = ReturnType<typeof useStartStages>
