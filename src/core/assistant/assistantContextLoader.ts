/*
 * Loads the assistant context of one subject through a port and passes on the state of a `Loader`.
 * Each `load` drops the previous result, stores the new request in `ask` and has the loader run
 * it.
 */
import type { AssistantContext, AssistantContextRequest } from '@/contract/assistant/context'
import { Loader } from '@/foundation/async/loader'
import type { AssistantContextPort } from './assistantPorts'

/** The evidence that the server prepares for one subject at a time. Its fields are observable. */
export class AssistantContextLoader {
  /**
   * The loader gets its task once, so that task looks up the current `ask` on every run.
   */
  private ask: () => Promise<AssistantContext> | null = () => null
  private readonly loader = new Loader(() => this.ask())

  constructor(private readonly port: AssistantContextPort | undefined) {}

  get data(): AssistantContext | null {
    return this.loader.data ?? null
  }

  get loading(): boolean {
    return this.loader.loading
  }

  get failed(): boolean {
    return this.loader.failed
  }

  /** Never fails. */
  async load(reference: AssistantContextRequest, scope: string | undefined): Promise<void> {
    // Comes before the check, so that a call without scope or port clears the earlier subject too.
    this.cancel()
    const { port } = this
    if (!scope || !port) return
    this.ask = () => port.load(reference)
    await this.loader.reload()
  }

  cancel(): void {
    this.loader.set(null)
  }
}
