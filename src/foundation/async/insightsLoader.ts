import { Loader } from './loader'

/** The loader of a progress view, which reads a window of weeks. */
export class InsightsLoader<Insights> extends Loader<Insights> {
  /** The window of the last load that was started. */
  weeks = 12

  constructor(readonly read: (weeks: number) => Promise<Insights>) {
    super(() => read(this.weeks))
  }

  get insights(): Insights | null {
    return this.data ?? null
  }

  set insights(insights: Insights | null) {
    this.data = insights ?? undefined
  }

  get active(): boolean {
    return !this.latest.disposed
  }

  async load(weeks = this.weeks): Promise<void> {
    if (!this.active) return
    this.weeks = weeks
    await this.reload()
  }
}
