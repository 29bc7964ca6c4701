/*
 * Keeps one marker per account in tab storage.
 */
import { tabStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'

export const assistantWelcomeKey = (accountKey: string): string => `lithmore-assistant-welcome:${accountKey}`

const marker = (accountKey: string) => storedText(assistantWelcomeKey(accountKey), tabStorage)

export const dismissAssistantWelcome = (accountKey: string): void => void marker(accountKey).write('dismissed')

/**
 * The presence of a readable value decides, not its content.
 */
export const isAssistantWelcomeDismissed = (accountKey: string): boolean => marker(accountKey).read() !== undefined
