// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { RouterLink } from 'vue-router'
import { mountWithApp } from '@tests/support/mountWithApp'
import ExplainedText, { type ExplainedTextValue } from './ExplainedText.vue'
import ExplanationLink from './ExplanationLink.vue'
import { explanationLinks, ExplanationTopic } from './explanationTopics'
import ExplanationsPanel from './ExplanationsPanel.vue'

/**
 * The repeated topic is dropped, which leaves two links with the sleep score first. The text
 * function returns its key, so no messages are needed.
 */
const links = explanationLinks(
  [ExplanationTopic.SleepScore, ExplanationTopic.ActiveCalories, ExplanationTopic.SleepScore],
  (key) => key,
)

it.each<[ExplainedTextValue, string]>([
  ['540 kcal', '540 kcal'],
  [{ text: '540 kcal' }, '540 kcal'],
  [{ text: '540 kcal', explanations: links.slice(0, 1) }, '540 kcal\u2060*'],
  [{ text: '540 kcal', explanations: links }, '540 kcal\u206012'],
  [{ text: '', explanations: links }, ''],
])('writes %j as "%s"', (value, text) => {
  const explained = mountWithApp(ExplainedText, { props: { value } })
  expect(explained.text()).toBe(text)
  // The markers follow the word joiner, one character for each link: `*` gives 1, `12` gives 2,
  // and a text without the joiner gives 0. That many targets are then expected.
  const shown = text.split('\u2060')[1]?.length ?? 0
  const targets = explained.findAllComponents(RouterLink).map((link) => link.props('to'))
  expect(targets).toEqual(['/explanations/sleep-score', '/explanations/active-calories'].slice(0, shown))
})

it('leads outside only to web pages, and keeps its click to itself', async () => {
  const link = (href: string) =>
    mountWithApp(ExplanationLink, { props: { label: 'Source', marker: '1', href, to: '/about' } })
  const outside = link('https://example.org/a')
  expect(outside.attributes()).toMatchObject({
    href: 'https://example.org/a',
    target: '_blank',
    rel: 'noopener noreferrer',
  })
  // A `javascript:` address is no web page, so the link must fall back to the route in `to`.
  expect(link('javascript:alert(1)').findComponent(RouterLink).props('to')).toBe('/about')

  const toggle = vi.fn()
  // Keeps the test environment from following the link. It doesn't stop the event from bubbling,
  // so the card's listener still shows whether the component does.
  outside.element.addEventListener('click', (event: Event) => event.preventDefault())
  const card = document.createElement('div')
  card.addEventListener('click', toggle)
  card.append(outside.element)
  outside.element.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  expect(toggle).not.toHaveBeenCalled()
})

it('explains the topics that there are', () => {
  const panel = (topic: string) => mountWithApp(ExplanationsPanel, { props: { topic, text: (key) => key } })
  // Heading ids join the topic and section ids, in the order of the table.
  expect(
    panel('sleep-score')
      .findAll('h2')
      .map((heading) => heading.attributes('id')),
  ).toEqual(
    ['duration', 'continuity', 'timing', 'calculation', 'availability', 'heart-rate'].map(
      (section) => `explanation-sleep-score-${section}`,
    ),
  )
  // Plain objects inherit `constructor`, so a lookup that accepted inherited names would take it
  // for a topic.
  expect(panel('constructor').text()).toBe('explanations.notFound')
})
