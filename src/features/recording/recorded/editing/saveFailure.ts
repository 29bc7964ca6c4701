import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { RecordedEditorState } from '../recordedEditor'

/** The service's reason for a refusal. Without words from it, the rejection is a bare code or the browser's own error. */
export function saveFailure({ rejection, unconfirmed }: RecordedEditorState<unknown>, text: TextFunction): string {
  if (unconfirmed) return text('common.saveUnconfirmed')
  return rejection?.includes(' ') ? rejection : text('exercise.edit.failed')
}
