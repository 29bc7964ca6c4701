/*
 * Checks how recorded climbs become project cards, send commands, session choices and form values.
 * Most cases build a ClimbingProjects at the end of March from fixture records, then read its
 * projects or pass them on to the card and form helpers. The day numbers given to inMarch set the
 * order of climbs and whether they lie before or after that moment.
 */
import { expect, it } from 'vitest'
import type { ExerciseProjectRecord } from '@/foundation/training/projectProgress'
import {
  boulderProject,
  endOfMarch,
  englishFormatting,
  historyOf,
  inMarch,
  toldValues,
} from '@tests/support/exerciseHistories'
import { ClimbingProjects } from './climbingProjects'
import { projectFacts } from './projectCard'
import { canSaveProject, projectFields, projectForm } from './projectForm'
import { sendSessionChoices } from './sendSessionChoices'

const presenterOf = (...projects: ExerciseProjectRecord[]) =>
  new ClimbingProjects(historyOf('bouldering'), projects, endOfMarch, englishFormatting)
const shown = (project: ExerciseProjectRecord) =>
  presenterOf(project).projects[0] ?? expect.fail('The project is missing.')
const tried = (attempts: number) => ({ attempts, ascent_outcome: 'attempted' })
const sent = (attempts: number) => ({ attempts, ascent_outcome: 'redpoint' })

it('counts attempts up to the send, and sessions beyond it', () => {
  // The project is set aside as well as sent, and the send wins: its status is completed.
  const project = shown(
    boulderProject(1, [inMarch(20, [tried(9)]), inMarch(9, [tried(2), sent(3)]), inMarch(2, [{}])], { setAside: true }),
  )
  expect(project).toMatchObject({ status: 'completed', grade: '6B', completedAt: '2026-03-09' })
  expect(project.sessions.map(({ attempts, outcome }) => [attempts, outcome])).toEqual([
    [9, 'attempted'],
    [5, 'redpoint'],
    [null, null],
  ])
  // Up to the send on 9 March there are 2 + 3 = 5 attempts; the nine of 20 March come later and
  // don't count. The session of 2 March has no number, hence the "≥", but it still counts among
  // the three sessions.
  expect(projectFacts(project, englishFormatting, '2026-03-20')).toBe('3 sessions · ≥ 5 attempts · sent 9 Mar')
  expect(projectFacts(project, englishFormatting, '2027-01-02')).toMatch(/sent 9 Mar 2026$/)
  expect(projectFacts(shown(boulderProject(1, [inMarch(2, [{}])])), englishFormatting, '2026-03-20')).toContain(
    ' · Attempts not recorded · ',
  )
})

it('lists open projects first, the last tried on top, and ignores climbs still to come', () => {
  const { projects } = presenterOf(
    boulderProject(1, [inMarch(30, [sent(1)])]),
    boulderProject(2, [inMarch(33, [sent(1)])]),
    boulderProject(3, [inMarch(29, [tried(1)])], { setAside: true }),
    boulderProject(4, [inMarch(2, [tried(1)])]),
    boulderProject(5, [inMarch(3, [tried(1)])]),
  )
  // Projects 5, 4 and 2 are open. The only climb of project 2 lies on day 33, past the end of
  // March, so its send is ignored and it comes last of the open ones. Then come the one set aside
  // and the one sent, though both were tried more recently.
  expect(projects.map(({ projectId }) => projectId)).toEqual([5, 4, 2, 3, 1])
})

it.each([
  [{ boulder_grade: 8 }, 'font_boulder:6B'],
  [{ boulder_grade: 7.5 }, 7.5],
  [{}, undefined],
])('sends the grade %o in a form that can be read back', (grade, value) => {
  // Value 8 is a step of the scale and goes out as its code and label. Value 7.5 lies between
  // steps and stays a number, and without a grade the field is left out.
  const project = shown(boulderProject(1, [], { identityValues: toldValues(grade) }))
  const send = { requestId: 'r', occurredAt: { date: '2026-03-31', time: '10:00' }, style: 'flash', attempts: 1 }
  const command = presenterOf().sendCommand('bouldering', project, send)
  expect(command.entries[0]?.values.find(({ fieldCode }) => fieldCode === 'boulder_grade')?.value).toBe(value)
  expect(command.entries[0]?.project).toEqual({ projectId: 1 })
  expect(command).not.toHaveProperty('recordId')
})

it('offers each real session once for a send', () => {
  // Session ids that can't serve as record ids: zero, a negative, a text, and 2 ** 53, which is
  // beyond the safe integers.
  const odd = [0, -1, 'new', 2 ** 53].map((sessionId) => inMarch(30, [], {}, { sessionId }))
  const history = historyOf(
    'bouldering',
    inMarch(24, []),
    inMarch(25, []),
    inMarch(25, []),
    inMarch(31, []),
    inMarch(32, []),
    ...odd,
  )
  // Day 25 appears twice in the history but is offered once, and day 32 is still to come. Day 24
  // already falls among the earlier ones.
  expect(sendSessionChoices(history, endOfMarch, englishFormatting)).toMatchObject({
    recent: [{ recordId: 31 }, { recordId: 25 }],
    earlier: [{ recordId: 24 }],
  })
})

it.each([
  [{ label: '  ' }, false],
  [{ grade: 'font_boulder:6B' }, true],
  [{ grade: 'font_boulder:11Z' }, false],
  [{ label: 'Roof', externalUrl: 'http://a.example' }, false],
  [{ label: 'Roof', externalUrl: 'https://a b' }, false],
  [{ label: 'Roof', externalUrl: '  ' }, true],
])('can save a project opened with %o: %s', (prefill, expected) => {
  // A label or a known grade is enough to save. A link must be a valid https address, while a
  // blank one counts as no link.
  expect(canSaveProject(projectForm(null, prefill, presenterOf().grades))).toBe(expected)
})

it('takes from a prefill only what the edited project lacks', () => {
  // The project's own label is kept over "Other". It has no grade, so the 9 is taken, and the
  // blank notes end up as null.
  const form = projectForm(
    shown(boulderProject(1, [], { identityValues: [] })),
    { label: 'Other', grade: 9, notes: ' ' },
    [],
  )
  expect(projectFields(form)).toEqual({
    label: 'Project 1',
    grade: 9,
    location: null,
    section: null,
    externalUrl: null,
    notes: null,
  })
})
