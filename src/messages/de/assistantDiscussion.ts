/*
 * Gives the German wording for handing recent records to an assistant to discuss them. While the
 * records are being prepared `preparing` applies, and if that fails `contextUnavailable` explains
 * that the assistant can fetch them itself once opened, so the failure is not presented as the end
 * of the conversation. The person's own note is marked as optional.
 */
import type { MessageTree } from '../messageTree'

/**
 * `discuss` and `discussShort` name the same action at two lengths, so a change of verb should be
 * made in both.
 */
export const assistantDiscussion: MessageTree = {
  preparing: 'Deine letzten Aufzeichnungen werden für den Assistenten vorbereitet…',
  contextUnavailable:
    'Deine letzten Aufzeichnungen konnten nicht vorbereitet werden. Der Assistent kann sie nach dem Öffnen abrufen.',
  discuss: 'Mit Assistent besprechen',
  discussShort: 'Besprechen',
  description: 'Möchtest du etwas ergänzen? (optional)',
  descriptionHint: 'Schreib, worum es gehen soll, oder mach im Assistenten weiter',
  shared: 'Was übergeben wird',
}
