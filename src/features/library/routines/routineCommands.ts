import { computed, reactive, shallowRef } from 'vue'
import type { RoutineCommand } from '@/contract/workouts/routine'
import type { RoutineCommandResult } from '@/contract/workouts/routinePage'
import { useCommand } from '@/foundation/async/useCommand'
import { jsonClone, jsonEqual } from '@/foundation/storage/json'

type WithoutId<Command> = Command extends unknown ? Omit<Command, 'requestId'> : never
export type RoutineChange = WithoutId<RoutineCommand>

/**
 * Sends one routine command at a time. One whose outcome is unknown stays pending: it goes out again, with its id,
 * only when it is retried or asked for again exactly, and never in place of another.
 */
export function useRoutineCommands(
  save: (command: RoutineCommand) => Promise<RoutineCommandResult>,
  onSaved: (answer: RoutineCommandResult, change: RoutineChange) => void,
) {
  const last = shallowRef<RoutineChange>()
  const command = useCommand((change: RoutineChange, requestId) => save({ ...change, requestId }), { onSaved })

  function send(change: RoutineChange): Promise<boolean> {
    if (!command.busy && !jsonEqual(change, last.value)) {
      command.reset()
      last.value = jsonClone(change)
    }
    return command.run(jsonClone(change))
  }

  return reactive({
    send,
    retry: () => last.value && send(last.value),
    drop: command.reset,
    busy: computed(() => command.busy),
    failure: computed(() => command.failure),
    pending: computed(() => command.pending),
  })
}
