import { describe, expect, it } from 'vitest'
import { AssistantPreferencesSchema } from './preferences'
import { assistantProviders, defaultAssistantPreferences, isValidAssistantTemplate } from './providers'

describe('an address template', () => {
  it.each([
    'https://chat.example/new?q={prompt}',
    'https://chat.example?q={prompt}',
    'HTTPS://chat.example/{project}/{prompt}',
    `https://chat.example/${'x'.repeat(2027)}`,
    ...assistantProviders.map(({ template }) => template),
  ])('%s is valid', (template) => {
    expect(isValidAssistantTemplate(template)).toBe(true)
  })

  it.each([
    'https://{prompt}.example/',
    'https://chat.example{prompt}',
    'https:///{prompt}/',
    'https://chat.example/{other}?q={prompt}',
    'https://chat.example/{{prompt}}',
    'http://chat.example/?q={prompt}',
    'https://anna:secret@chat.example/',
    'https://{prompt}@chat.example/',
    'https://chat.example\\{prompt}',
    ' https://chat.example/',
    'https://',
    `https://chat.example/${'x'.repeat(2028)}`,
  ])('%s is not', (template) => {
    expect(isValidAssistantTemplate(template)).toBe(false)
  })
})

describe('assistant preferences', () => {
  const own = { id: 'own', provider: 'custom', name: 'Mine', template: 'https://chat.example/', projectUrl: '' }
  const accepts = (defaultId: string, ...assistants: object[]) =>
    AssistantPreferencesSchema.safeParse({ defaultId, assistants }).success

  it('have one default among assistants with ids of their own', () => {
    expect(accepts('own', own)).toBe(true)
    expect(accepts('other', own)).toBe(false)
    expect(accepts('own', own, own)).toBe(false)
  })

  it('need a project where an address asks for it', () => {
    const withProject = { ...own, projectUrl: 'https://chat.example/{project}' }
    expect(accepts('own', withProject)).toBe(false)
    expect(accepts('own', { ...withProject, project: '  ' })).toBe(false)
    expect(accepts('own', { ...withProject, project: 'health' })).toBe(true)
  })

  it('start with a copy that can be edited', () => {
    const first = defaultAssistantPreferences()
    first.assistants.pop()
    expect(AssistantPreferencesSchema.safeParse(defaultAssistantPreferences()).success).toBe(true)
  })
})
