/*
 * Builds the setup guides for the assistants that can be connected, with names, steps and links
 * ready to show. `providerGuides` makes every guide through one inner function, and the steps for
 * Claude depend on the device and on whether the connector's address is known. The other exports
 * turn an install link into an Android intent, split translated messages into words and links, and
 * recognise local addresses.
 */
import { brandLabel } from '@/contract/sync/brand'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { openableAddress } from '@/foundation/webAddress'
import type { MessageKey } from '@/messages/messageKey'
import { outsidePages } from '../outsidePages'

export type GuideCode = keyof typeof outsidePages.guides

export interface AssistantProviderGuide {
  readonly code: GuideCode
  readonly name: string
  readonly availability: string
  readonly guideLabel: string
  readonly guideUrl: string
  /** Adds the connector with everything filled in. */
  readonly installUrl: string | null
  /** A description may hold links. */
  readonly steps: readonly { readonly title: string; readonly description: string }[]
  readonly installed: boolean
}

export interface GuideOptions {
  readonly text: TextFunction
  readonly oauthUrl: string | null
  /**
   * Holds guide codes such as `claude`; an entry that matches no code has no effect.
   */
  readonly installed: readonly string[]
  /** Claude is opened as an app. */
  readonly onPhone: boolean
}

type Step = readonly [title: MessageKey, description: MessageKey]

/**
 * Each name yields a title key and a text key: `add` gives `connect.chatgptSteps.add` and
 * `connect.chatgptSteps.addText`.
 */
const chatgptSteps = (['add', 'enter', 'enable'] as const).map((step): Step => [
  `connect.chatgptSteps.${step}`,
  `connect.chatgptSteps.${step}Text`,
])

function claudeSteps({ onPhone, oauthUrl }: GuideOptions): Step[] {
  const step = (name: 'confirm' | 'open' | 'paste' | 'enable'): Step => [
    `connect.claudeSteps.${name}`,
    `connect.claudeSteps.${name}Text`,
  ]
  // The phone has its own description for the first step, so it gets two steps whether or not
  // there is an address.
  if (onPhone) return [['connect.claudeSteps.open', 'connect.claudeSteps.mobileSetup'], step('enable')]
  // With an address the link fills in the form and confirming is enough, which makes two steps.
  // Without one the person opens the page and pastes, which makes three.
  return [...(oauthUrl ? [step('confirm')] : [step('open'), step('paste')]), step('enable')]
}

/**
 * Encoding keeps the address in one parameter: an `&` or `?` of its own would otherwise be read as
 * part of the outer query.
 */
const claudeInstallUrl = (oauthUrl: string) =>
  `${outsidePages.claudeConnectors}?modal=add-custom-connector&connectorName=${encodeURIComponent(brandLabel)}&connectorUrl=${encodeURIComponent(oauthUrl)}`

/** Makes a browser on Android open the app, or the guide where the app is missing. */
export const claudeIntentUrl = (installUrl: string, guideUrl: string): string =>
  `${installUrl.replace(/^https:/, 'intent:')}#Intent;scheme=https;package=com.anthropic.claude;S.browser_fallback_url=${encodeURIComponent(guideUrl)};end`

/** The assistants that are on the phone come first. */
export function providerGuides(options: GuideOptions): AssistantProviderGuide[] {
  const { text, oauthUrl, installed } = options
  const guide = (code: GuideCode, name: string, label: MessageKey, steps: readonly Step[]): AssistantProviderGuide => ({
    code,
    name,
    availability: text(`connect.${code}Availability`),
    guideLabel: text(label),
    guideUrl: outsidePages.guides[code],
    installUrl: code === 'claude' && oauthUrl ? claudeInstallUrl(oauthUrl) : null,
    steps: steps.map(([title, description]) => ({
      title: text(title),
      description: text(description, { mention: '@' }),
    })),
    installed: installed.includes(code),
  })
  // The remaining assistants share their step titles and the label of the guide, but have
  // descriptions of their own under their code.
  const client = (code: Exclude<GuideCode, 'chatgpt' | 'claude'>, name: string) =>
    guide(
      code,
      name,
      'connect.currentGuide',
      (['open', 'authorize', 'use'] as const).map((step) => [
        `connect.clientSteps.${step}`,
        `connect.${code}Steps.${step}`,
      ]),
    )
  // The sort is stable, so assistants with equal `installed` keep the order written here. With
  // Grok alone installed, the list starts Grok, ChatGPT, Claude.
  return [
    guide('chatgpt', 'ChatGPT', 'connect.openaiGuide', chatgptSteps),
    guide('claude', 'Claude', 'connect.claudeGuide', claudeSteps(options)),
    client('gemini', 'Gemini'),
    client('grok', 'Grok'),
    client('mistral', 'Mistral Vibe'),
    client('other', text('connect.otherClient')),
  ].sort((a, b) => Number(b.installed) - Number(a.installed))
}

/** Splits a message at its links, so that it is never put into the page as HTML. */
export function linkedParts(message: string): { words: string; href?: string | undefined }[] {
  // The capturing group makes `split` keep the links as pieces between the plain texts.
  return message.split(/(<a [^>]*>.*?<\/a>)/).map((part) => {
    // A piece that does not match keeps its whole text as `words` and gets no `href`. The pattern
    // expects `href` as the first attribute, so a link written otherwise is shown as plain text,
    // tags included.
    const [, href, words = part] = /^<a href="([^"]*)"[^>]*>(.*)<\/a>$/.exec(part) ?? []
    return { words, href: openableAddress(href) }
  })
}

/**
 * The host name leaves out the port and keeps the brackets of an IPv6 address. Text that is not an
 * absolute URL makes `new URL` throw.
 */
export const isLocalAddress = (url: string): boolean =>
  ['localhost', '127.0.0.1', '[::1]'].includes(new URL(url).hostname)
