import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { RecordedEditorState } from '../recordedEditor'

/** The service's reason for a refusal. Without words from it, the rejection is a bare code or the browser's own error. */
export const saveFailure = ({ rejection, unconfirmed }: RecordedEditorState<unknown>, text: TextFunction): string =>
  !unconfirmed && rejection?.includes(' ') ? rejection : text('exercise.edit.failed')
