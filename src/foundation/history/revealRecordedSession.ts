import { nextTick } from 'vue'

export interface RecordedSessionTarget {
  readonly sessionIds: readonly (string | number)[]
  readonly records: readonly { readonly instanceId?: string | number | null; readonly entryIndex?: number }[]
}

const marked = (container: ParentNode, name: string) => [...container.querySelectorAll<HTMLElement>(`[data-${name}]`)]
const valueOf = (element: Element, name: string) => element.getAttribute(`data-${name}`)

/** The exercise that all records name, and the set when there is just one record. */
function namedRecord({ records }: RecordedSessionTarget) {
  const instances = new Set(records.map(({ instanceId }) => String(instanceId)))
  const [instance] = instances
  if (instance === undefined || instances.size > 1) return undefined
  return { instance, entryIndex: records.length === 1 ? records[0]?.entryIndex : undefined }
}

/**
 * Finds recorded sessions, or one exercise or set of a session, in a rendered history, opens every level around them and
 * brings them into view.
 */
export function revealRecordedSession(
  target: RecordedSessionTarget,
  container: ParentNode | null | undefined,
): boolean {
  if (!container) return false
  const sessionIds = new Set(target.sessionIds.map(String))
  const sessions = marked(container, 'exercise-session').filter((element) =>
    sessionIds.has(valueOf(element, 'exercise-session') ?? ''),
  )
  const [session] = sessions
  if (!session) return false

  let revealed = session
  let entryIndex: number | undefined
  if (sessionIds.size > 1) {
    revealed = session.closest<HTMLElement>('[data-history-day]') ?? session
  } else {
    const record = namedRecord(target)
    const instance = sessions
      .flatMap((element) => [element, ...marked(element, 'exercise-instance')])
      .find((element) => record && valueOf(element, 'exercise-instance') === record.instance)
    revealed = instance ?? session
    entryIndex = record?.entryIndex
  }

  const closed: HTMLDetailsElement[] = []
  for (let element: Element | null = revealed; element; element = element.parentElement) {
    if (element instanceof HTMLDetailsElement && !element.open) closed.push(element)
  }
  // A row puts its detail into the page only once it is open; the exercise or the set may lie in there.
  const lookAgain = () => void nextTick(() => revealRecordedSession(target, container))
  closed.at(-1)?.addEventListener('toggle', lookAgain, { once: true })
  for (const level of closed) level.open = true

  revealed =
    marked(revealed, 'exercise-entry').find(
      (element) => valueOf(element, 'exercise-entry') === String(entryIndex) && element.getClientRects().length > 0,
    ) ?? revealed

  const summary = revealed instanceof HTMLDetailsElement ? revealed.querySelector('summary') : null
  // A summary takes the focus by itself and stays in the tab order.
  if (!summary) revealed.tabIndex = -1
  const focused = summary ?? revealed
  focused.focus({ preventScroll: true })
  revealed.scrollIntoView({ block: 'center', behavior: 'instant' })
  return true
}
