import { Directory, Filesystem } from '@capacitor/filesystem'
import type { AssistantProvider } from '@/contract/assistant/providers'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { isTransportFailure, tagTransportError } from '@/core/diagnostics/failureDetails'
import { thrownName } from '@/core/diagnostics/thrownName'
import { CorvaneAssistant } from './corvaneAssistant'
import { photoToBase64 } from './photoToBase64'
import { isAndroidPlatform } from './platform'
import { openShareSheet } from './shareFile'

export interface AssistantHandoffRequest {
  prompt: string
  url: string
  /** The address is the person's own and must be opened as it is. */
  preserveUrl: boolean
  photo?: File | null
}

/** Gives a question, with or without a photo, to the person's assistant. What a device cannot do is absent. */
export interface AssistantHandoffPort {
  open(request: AssistantHandoffRequest): Promise<{ photoShared: boolean }>
  reportFailure?(stage: string, error: unknown): void
  shareTargets?(): Promise<AssistantProvider[]>
  sharePhoto?(photo: File): Promise<void>
  takePhoto?(): Promise<File | null>
  choosePhoto?(): Promise<File | null>
}

export interface HandoffDependencies {
  /** Opens the assistant's page in the browser. */
  openPage: AssistantHandoffPort['open']
  capturePhoto: (source: 'camera' | 'gallery') => Promise<File | null>
}

function reportFailure(stage: string, error: unknown): void {
  // The person refused the camera, or has none.
  if (['NotAllowedError', 'NotFoundError'].includes(thrownName(error))) return
  // Asked before the stage takes the place of the tag that says so.
  if (isTransportFailure(error)) return
  const failure = error instanceof Error ? error : new Error('Assistant operation failed')
  appBetaErrorReports.report(`meal assistant: ${stage}`, tagTransportError(failure, { code: stage }))
}

async function openApp({ photo, ...request }: AssistantHandoffRequest): Promise<{ photoShared: boolean }> {
  return CorvaneAssistant.open(photo ? { ...request, imageBase64: await photoToBase64(photo) } : request)
}

async function sharePhoto(photo: File): Promise<void> {
  const { uri } = await Filesystem.writeFile({
    path: `meal-assistant/export-${crypto.randomUUID()}.jpg`,
    data: await photoToBase64(photo),
    directory: Directory.Cache,
    recursive: true,
  })
  await openShareSheet({ files: [uri] })
}

export function createAssistantHandoff({ openPage, capturePhoto }: HandoffDependencies): AssistantHandoffPort {
  if (!isAndroidPlatform()) return { open: openPage, reportFailure }
  return {
    open: openApp,
    reportFailure,
    shareTargets: async () => (await CorvaneAssistant.shareTargets()).providers,
    sharePhoto,
    takePhoto: () => capturePhoto('camera'),
    choosePhoto: () => capturePhoto('gallery'),
  }
}

/** Absent where the phone cannot do it, so that the action is not offered. */
export const openClaudeSetup: ((url: string) => Promise<void>) | undefined = isAndroidPlatform()
  ? (url) => CorvaneAssistant.openClaudeSetup({ url })
  : undefined

export async function installedAssistantProviders(): Promise<AssistantProvider[]> {
  if (!isAndroidPlatform()) return []
  try {
    return (await CorvaneAssistant.installed()).providers
  } catch {
    // The set-up list works without knowing the phone's apps.
    return []
  }
}
