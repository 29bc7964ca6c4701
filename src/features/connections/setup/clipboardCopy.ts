import { shallowReactive } from 'vue'
import { CopyStatus } from '@/foundation/kit/feedback/copyStatus'

/** Copies texts, and knows for a moment which have been. */
export class ClipboardCopy {
  private readonly statuses = shallowReactive(new Map<string, CopyStatus>())

  constructor(
    // A page that is not served securely has none.
    private readonly clipboard: Pick<Clipboard, 'writeText'> | undefined = navigator.clipboard,
    private readonly resetAfterMs = 1800,
  ) {}

  status(key: string): CopyStatus {
    return this.statuses.get(key) ?? CopyStatus.Idle
  }

  async copy(key: string, text: string): Promise<void> {
    const copied = await this.clipboard?.writeText(text).then(
      () => true,
      () => false,
    )
    this.statuses.set(key, copied ? CopyStatus.Copied : CopyStatus.Error)
    if (!copied) return
    setTimeout(() => this.status(key) === CopyStatus.Copied && this.statuses.delete(key), this.resetAfterMs)
  }
}
