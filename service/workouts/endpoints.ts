import type { Endpoint } from '../http/endpoint'
import { exerciseRecording } from './exerciseRecording'
import { workoutSession } from './live/workoutSession'
import { exerciseEdit, sessionEdit } from './recordedEdits'

export const workoutEndpoints: readonly Endpoint[] = [exerciseRecording, sessionEdit, exerciseEdit, workoutSession]
