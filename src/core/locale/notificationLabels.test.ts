import { beforeAll, expect, it } from 'vitest'
import { loadLocaleMessages } from './localisation'
import {
  notificationActionLabelKeys,
  notificationDiscussionSubject,
  notificationKindLabelKeys,
} from './notificationLabels'
import { text } from './textAccess'

beforeAll(() => loadLocaleMessages('en'))

it('has a message for every kind and every action', () => {
  const keys = Object.values({ ...notificationKindLabelKeys, ...notificationActionLabelKeys })
  expect(keys.filter((key) => text(key) === key)).toEqual([])
})

it('discusses a fact with its source, and nothing else', () => {
  const fact = { topic: 'sleep', metricCode: 'deep_sleep', source: 'A study', buttonLabel: 'Ask' } as const
  expect(notificationDiscussionSubject({ fact, title: 'Deep sleep', body: 'comes early.' })).toEqual({
    kind: 'target',
    metricCode: 'deep_sleep',
    note: 'Deep sleep comes early.\nA study',
  })
  expect(notificationDiscussionSubject({ title: 'Week review', body: 'x' })).toBeNull()
})
