import { useAttrs } from 'vue'

/** For a field that doesn't inherit attributes: `class` places the whole field, all others belong to its control. */
export function useControlAttributes(): () => Record<string, unknown> {
  const attributes = useAttrs()
  return () => {
    const { class: _outer, ...control } = attributes
    return control
  }
}
