import { useAttrs } from 'vue'

/**
 * For a field that doesn't inherit attributes: `class` places the whole field, all others belong to its control, beside
 * those that tie it to the field's own label and notes.
 */
export function useControlAttributes(): (control?: Readonly<Record<string, unknown>>) => Record<string, unknown> {
  const attributes = useAttrs()
  return (control = {}) => {
    const { class: _outer, 'aria-describedby': ownersNote, ...own } = attributes
    const notes = [control['aria-describedby'], ownersNote].filter(Boolean).join(' ')
    return { ...own, ...control, ...(notes && { 'aria-describedby': notes }) }
  }
}
