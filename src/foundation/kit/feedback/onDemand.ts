import { type Component, defineComponent, h, ref, shallowRef } from 'vue'
import { askedFor } from '../../async/askedFor'
import NotLoaded from './NotLoaded.vue'

export type LoadComponent<Loaded extends Component = Component> = () => Promise<{ default: Loaded }>

/** Everything that the scripts run so far load on demand. The start-up fetches it once the page is at rest. */
export const onDemandLoads = new Set<() => Promise<unknown>>()

/**
 * A component whose code comes when it is first shown, or says that it could not. It hands on properties, events and
 * slots, but no template ref. Call it outside `<script setup>`, or nothing is fetched in advance before its host shows.
 */
export function onDemand<Loaded extends Component>(load: LoadComponent<Loaded>, { isDialog = false } = {}): Loaded {
  const loaded = shallowRef<Component>()
  const fetchCode = async () => (loaded.value ??= (await load()).default)
  onDemandLoads.add(fetchCode)

  const standIn: Component = defineComponent({
    inheritAttrs: false,
    setup(_props, { attrs, slots }) {
      const failed = ref(false)
      const retry = () => fetchCode().catch(() => (failed.value = true))
      if (!loaded.value) askedFor(retry())
      return () => {
        if (loaded.value) return h(loaded.value, attrs, slots)
        return failed.value ? h(NotLoaded, { retry, takesFocus: isDialog }) : null
      }
    },
  })
  return standIn as Loaded
}
