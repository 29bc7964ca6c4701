/*
 * Plays a lost connection against a small in-memory list of projects and checks that a second try
 * leaves one project, not two. The first send fails either before or after the list has changed,
 * and the second must then create or update accordingly.
 */
import { expect, it } from 'vitest'
import { ProjectCreation } from './projectCreation'

const fields = { grade: 8, location: null, section: null, externalUrl: null, notes: null }
const creationOf = (label: string | null) =>
  ({ action: 'create', exerciseCode: 'bouldering', label, ...fields }) as const

it.each([
  { lost: 'answer', first: 'Roof', second: 'Roof' },
  { lost: 'answer', first: 'Roof', second: 'Big roof' },
  { lost: 'answer', first: null, second: null },
  { lost: 'request', first: 'Roof', second: 'Roof' },
])('makes one project when the $lost for $first is lost and $second is saved', async ({ lost, first, second }) => {
  // Project 1 exists before the first try and shares its label, so a match by label alone would
  // pick the wrong one.
  const labels = new Map<number, string | null>([[1, first]])
  let isFirst = true
  const creation = new ProjectCreation(
    async (command) => {
      const projectId = command.action === 'create' ? labels.size + 1 : command.projectId
      // A lost request stores nothing, while a lost answer stores the project and then throws.
      if ('label' in command && !(isFirst && lost === 'request')) labels.set(projectId, command.label)
      if (isFirst) throw new TypeError('offline')
      return { projectId }
    },
    async () => [...labels].map(([projectId, label]) => ({ projectId, label })),
  )
  await expect(creation.send(creationOf(first))).rejects.toThrow('offline')
  isFirst = false
  // This project is also new since the first try, but its label was never sent from here, so it
  // must stay untouched.
  labels.set(labels.size + 1, 'From another window')

  const { projectId } = await creation.send(creationOf(second))
  expect(labels.get(projectId)).toBe(second)
  labels.delete(projectId)
  expect([...labels.values()]).toEqual([first, 'From another window'])
})
