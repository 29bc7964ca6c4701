/*
 * Carries out what the person asks of the health source and writes the answers into the shared
 * store. Each operation but opening the settings runs through one wrapper that clears the last
 * error first and turns a rejection into a translated message. The two that ask for permissions or
 * read records also hold the busy flag meanwhile. The state is written only after the source has
 * answered, so a failed call leaves the earlier preview and batch in place.
 */
import { HealthConnectPermission, HealthSourceMode } from '@/contract/sync/healthImport'
import { text } from '@/core/locale/textAccess'
import type { CompanionStoreState } from '@/core/store/companionStoreKey'
import type { StoreMessages } from '@/core/store/storeMessages'
import type { MessageKey } from '@/messages/messageKey'
import type { HealthSource } from './healthSource'

export interface HealthDependencies {
  source: HealthSource
  state: CompanionStoreState
  messages: Pick<StoreMessages, 'showNotice' | 'showError' | 'clearError'>
}

/** Keeps the health preview and the records last read from the device. None of its operations fails. */
export class HealthController {
  constructor(private readonly dependencies: HealthDependencies) {}

  checkStatus(): Promise<void> {
    const { source, state } = this.dependencies
    return this.attempt('mobile.feedback.healthStatusFailed', async () => {
      state.healthPreview = await source.getStatus()
    })
  }

  requestPermissions(): Promise<void> {
    const { source, state, messages } = this.dependencies
    return this.attemptBusily('mobile.feedback.healthChoicesFailed', async () => {
      state.healthPreview = await source.requestPermissions()
      const { categories } = state.healthPreview
      // Only granted categories count. With none the notice is neutral, since a person who grants
      // nothing has made a choice, not met a failure.
      const count = categories.filter(({ permission }) => permission === HealthConnectPermission.Granted).length
      messages.showNotice(
        count ? text('mobile.feedback.healthSharing', { count }) : text('mobile.feedback.healthNotShared'),
        count ? 'done' : 'info',
      )
    })
  }

  loadPreview(): Promise<void> {
    const { source, state, messages } = this.dependencies
    return this.attemptBusily('mobile.feedback.healthRefreshFailed', async () => {
      // Preview and batch come from one read and are replaced together. A null batch counts as
      // zero entries, but outside device mode the example notice comes first, whatever the count.
      const { preview, batch } = await source.readRecent()
      state.healthPreview = preview
      state.healthBatch = batch
      const count = batch?.records.length ?? 0
      if (preview.mode !== HealthSourceMode.Device) messages.showNotice(text('mobile.feedback.healthExample'), 'info')
      else if (count === 0) messages.showNotice(text('mobile.feedback.healthNoEntries'), 'info')
      else messages.showNotice(text('mobile.feedback.healthEntries', { count }))
    })
  }

  async openSettings(): Promise<void> {
    const { source, messages } = this.dependencies
    await source.openSettings().catch(() => messages.showError(text('mobile.feedback.healthSettingsFailed')))
  }

  private async attempt(failureKey: MessageKey, work: () => Promise<void>): Promise<void> {
    const { messages } = this.dependencies
    messages.clearError()
    // The work is an async function, so even an error thrown before its first await arrives here
    // as a rejection.
    await work().catch(() => messages.showError(text(failureKey)))
  }

  private async attemptBusily(failureKey: MessageKey, work: () => Promise<void>): Promise<void> {
    const { state } = this.dependencies
    state.healthBusy = true
    await this.attempt(failureKey, work)
    // Reached after a failure too, because the attempt has already caught the rejection of the
    // work.
    state.healthBusy = false
  }
}
