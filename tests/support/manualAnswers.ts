import { flushPromises } from '@vue/test-utils'

/** A port whose calls wait until the test answers them, in any order. */
export function manualAnswers<Answer, Arguments extends unknown[] = unknown[]>() {
  const calls: Arguments[] = []
  const waiting: { resolve(answer: Answer): void; reject(error: unknown): void }[] = []

  function callAt(position: number) {
    const call = waiting.at(position)
    if (!call) throw new Error(`There is no call ${position}.`)
    return call
  }

  return {
    calls,
    ask(...parameters: Arguments): Promise<Answer> {
      calls.push(parameters)
      return new Promise((resolve, reject) => waiting.push({ resolve, reject }))
    },
    /** Answers the last call, or the one at `position`, and waits for what follows from it. */
    async answer(answer: Answer, position = -1): Promise<void> {
      callAt(position).resolve(answer)
      await flushPromises()
    },
    async fail(error: unknown = new Error('offline'), position = -1): Promise<void> {
      callAt(position).reject(error)
      await flushPromises()
    },
  }
}
