/*
 * Names in German where a record came from and the two dates that belong to it.
 */
import type { MessageTree } from '../messageTree'

/**
 * recorded is when the entry was made, currentSince when its value began to hold, so the two can
 * differ. import is a reserved word: provenance.import works, but destructuring needs another
 * local name.
 */
export const provenance: MessageTree = {
  conversation: 'Gespräch',
  currentSince: 'Gültig seit',
  document: 'Dokument',
  import: 'Import',
  inference: 'Schlussfolgerung des Assistenten',
  integration: 'Verbundene App',
  recorded: 'Erfasst am',
}
