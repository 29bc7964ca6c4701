/*
 * Offers one exercise as the subject of the recording stages and builds the Start and Save stages
 * from it. The stages reach the answers only through the subject's functions, which read and write
 * a map private to each call. At saving, `answeredValues` applies the Save stages and turns what
 * the map then holds into field values.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { fieldValuesFromForm, type RecordingField } from '@/features/recording/fields/recordingForm'
import {
  type ActiveSessionStage,
  activeSessionStages,
  SessionFlow,
  SessionStagePhase,
  type SessionStageSubject,
  useSessionStages,
} from '@/features/recording/stages/sessionStage'

/** The settings before the start and the questions before saving, each ready for `SessionStageFields`. */
export function useRecorderStages(exerciseCode: string, label: string, fields: readonly RecordingField[]) {
  const answers = new Map<string, string>()
  const subject: SessionStageSubject = {
    flow: SessionFlow.Recording,
    domain: SessionDomain.Movement,
    exercises: [
      {
        exerciseCode,
        label,
        fields,
        value: (code) => answers.get(code),
        holds: (code) => answers.has(code),
        write: (code, text) => void answers.set(code, text),
      },
    ],
  }
  const registered = useSessionStages()
  const pagesOf = (phase: SessionStagePhase) => ({
    subject,
    stages: activeSessionStages(registered, phase, subject),
    // The answer is only held on the stage here; the Save stages are applied later, in
    // `answeredValues`.
    onAnswer: (stage: ActiveSessionStage, answer: unknown) => (stage.answer = answer),
  })
  const questions = pagesOf(SessionStagePhase.Save)

  function answeredValues(): FieldValue[] {
    // Emptied first, so that a field which no stage writes this time keeps no text from an earlier
    // call.
    answers.clear()
    for (const stage of questions.stages) stage.apply()
    return fieldValuesFromForm(fields, Object.fromEntries(answers))
  }

  return { settings: pagesOf(SessionStagePhase.Start), questions, answeredValues }
}
