import { type AssistantContext, EvidenceStatus } from '@/contract/assistant/context'
import { type TextFunction, textForCode } from '@/foundation/formatting/textFunction'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import { profileFactLabelKeys } from '@/messages/codes/profileFactKeys'

type Evidence = AssistantContext['evidence'][number]

const mostNames = 8
const code = /^[a-z][a-z0-9_]*$/

/** The name that a record, a goal or an exercise goes by. */
export function ownName(data: unknown): string | null {
  if (typeof data !== 'object' || data === null) return null
  const names = ['title', 'label', 'name'].map((field) => Reflect.get(data, field) as unknown)
  return names.find((name) => typeof name === 'string') ?? null
}

/** All that has a name in the evidence, however the server has arranged it. */
function namesIn(data: unknown, text: TextFunction): string[] {
  if (typeof data === 'string') return code.test(data) ? [] : [data]
  if (Array.isArray(data)) return data.flatMap((entry) => namesIn(entry, text))
  if (typeof data !== 'object' || data === null) return []
  const own = ownName(data)
  if (own !== null) return [own]
  return Object.entries(data).flatMap(([field, value]: [string, unknown]) => {
    const key = metricNameKeys[field] ?? profileFactLabelKeys[field]
    if (key) return [text(key)]
    return typeof value === 'object' ? namesIn(value, text) : []
  })
}

/** What kind of records a piece of evidence holds. */
export function evidenceLabel({ source, arguments: asked }: Evidence, text: TextFunction): string {
  const { domain, metricCode } = asked
  const metric = typeof metricCode === 'string' ? metricNameKeys[metricCode] : undefined
  return (
    (metric && text(metric)) ||
    (source === 'query_history' &&
      typeof domain === 'string' &&
      textForCode(text, `assistantDiscussion.records.${domain}`)) ||
    (textForCode(text, `assistantDiscussion.evidence.${source.replace('workspace/', '')}`) ??
      text('assistantDiscussion.evidence.other'))
  )
}

/** A line for each piece of evidence: what it is, and the names in it. */
export function evidenceInWords(context: AssistantContext, text: TextFunction): { label: string; words: string }[] {
  return context.evidence.map((item) => {
    const names = [...new Set(namesIn(item.data, text))]
    const more = names.length > mostNames ? ` +${names.length - mostNames}` : ''
    const missing =
      item.status === EvidenceStatus.Ready
        ? ''
        : text(
            item.status === EvidenceStatus.Omitted ? 'assistantDiscussion.leftOut' : 'assistantDiscussion.unavailable',
          )
    return { label: evidenceLabel(item, text), words: missing || names.slice(0, mostNames).join(', ') + more }
  })
}
