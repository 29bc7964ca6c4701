/*
 * Holds the state of the merge dialog, from loading the candidates to opening the merged activity.
 * A new preview sets the candidate, the candidate sets the route, and `confirm` sends both as one
 * fixed choice. The answer is used only if the same recording is still shown.
 */
import { computed, inject, ref, shallowRef, watch } from 'vue'
import { useRouter } from 'vue-router'
import type { EnduranceMergeCandidate } from '@/contract/endurance/mergePreview'
import { enduranceSportPath } from '@/contract/endurance/sports'
import type { EnduranceMergeRoute } from '@/contract/exercises/exerciseRecords'
import { useCommand } from '@/foundation/async/useCommand'
import { useLoader } from '@/foundation/async/useLoader'
import { sportOfActivity } from '../activity/activityTexts'
import { obviousRoute } from './mergeChoice'
import { enduranceMerge } from './mergePorts'

interface Choice {
  readonly sourceInstanceId: number
  readonly candidate: EnduranceMergeCandidate
  readonly route: EnduranceMergeRoute
}

interface MergeEvents {
  onChanged(): void
  /** While true, the recording may be gone from the server and is not worth reading. */
  onRemoving(isRemoving: boolean): void
}

/** The imports that a recording can be merged with, the person's choice among them, and the merge. */
export function useEnduranceMerge(instanceId: () => number, { onChanged, onRemoving }: MergeEvents) {
  const port = inject(enduranceMerge, null)
  const router = useRouter()
  const open = ref(false)
  const candidate = shallowRef<EnduranceMergeCandidate>()
  const route = ref<EnduranceMergeRoute>()

  const loader = useLoader(() => port?.candidates(instanceId()), { key: instanceId })
  // A failed load counts as no preview, so the watcher below drops the candidate.
  const preview = computed(() => (loader.failed ? undefined : loader.data))

  const command = useCommand(
    async ({ sourceInstanceId, candidate: { recording, previewToken, addSensorReadings }, route: kept }: Choice) =>
      port?.merge({
        sourceInstanceId,
        targetInstanceId: recording.instanceId,
        previewToken,
        route: kept,
        ...(addSensorReadings && { addSensorReadings }),
      }),
    { onSaved: (merged, choice) => merged && choice.sourceInstanceId === instanceId() && show(merged, choice) },
  )

  function show(merged: { instanceId: number }, choice: Choice): void {
    open.value = false
    // When the source itself received the merge, its candidates are out of date: they are dropped
    // before the owner hears of the change.
    if (merged.instanceId === choice.sourceInstanceId) {
      loader.set(undefined)
      onChanged()
    }
    const { sport } = sportOfActivity(choice.candidate.recording)
    void router.replace({ path: enduranceSportPath(sport), query: { detail: merged.instanceId, merged: '1' } })
  }

  // Announces a possible removal before the request starts and takes it back only when the command
  // does not succeed. Added readings leave the source in place, so they announce none.
  async function confirm(): Promise<void> {
    if (!candidate.value || !route.value || command.busy) return
    onRemoving(!candidate.value.addSensorReadings)
    const choice = { sourceInstanceId: instanceId(), candidate: candidate.value, route: route.value }
    if (!(await command.run(choice))) onRemoving(false)
  }

  watch(instanceId, () => (open.value = false))
  // A single candidate is preselected; with none or several the choice is empty. The reset also
  // removes the message of an earlier failure.
  watch(preview, (fresh) => {
    candidate.value = fresh?.candidates.length === 1 ? fresh.candidates[0] : undefined
    command.reset()
  })
  // Choosing another candidate discards a route picked for the previous one.
  watch(candidate, (chosen) => (route.value = preview.value && chosen && obviousRoute(preview.value.source, chosen)))

  return { open, loader, preview, candidate, route, command, confirm }
}
