import { describe, expect, it } from 'vitest'
import { CompanionSnapshotPatchSchema, CompanionSnapshotSchema, parseCompanionSnapshot } from './snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { emptyWorkspaceBody, emptyWorkspaceCurrent } from './workspace'

const issuesOf = (change: object) =>
  CompanionSnapshotSchema.safeParse({ ...snapshotFixture(), ...change }).error?.issues.map(({ path }) =>
    path.join('.'),
  ) ?? []

describe('the workspace snapshot', () => {
  it('fills in what the server may leave out, with lists of its own each time', () => {
    const [first, second] = [parseCompanionSnapshot(snapshotFixture()), parseCompanionSnapshot(snapshotFixture())]
    expect(first.workspace?.current).toEqual(emptyWorkspaceCurrent)
    expect(first.workspace?.body).toEqual(emptyWorkspaceBody)
    first.workspace?.current.sections.push({ code: 'sleep', featured: true })
    first.workspace?.body.weight.pop()
    expect(second.workspace?.current.sections).toEqual([])
    expect(emptyWorkspaceCurrent.sections).toEqual([])
  })

  it('may come without the exercise catalogue only as a patch', () => {
    const { exercises, exerciseCategories, ...rest } = snapshotFixture()
    expect(CompanionSnapshotSchema.parse({ ...rest, exercises }).exerciseCategories).toEqual([])
    expect(CompanionSnapshotSchema.safeParse({ ...rest, exerciseCategories }).success).toBe(false)
    const patch = CompanionSnapshotPatchSchema.parse(rest)
    expect(patch.exercises).toBeUndefined()
    expect(patch.exerciseCategories).toBeUndefined()
  })

  it.each([
    [{ unknownField: 1 }, ['']],
    [{ readVersions: { movement: '1', nutrition: '1' } }, ['readVersions.recovery']],
    [{ readVersions: { movement: '1', nutrition: '1', recovery: '' } }, ['readVersions.recovery']],
    [{ account: { ...snapshotFixture().account, firstRun: false } }, ['account.firstRun']],
    [{ account: { ...snapshotFixture().account, firstRun: true }, workspace: undefined }, []],
  ])('with %j has issues at %j', (change, paths) => {
    expect(issuesOf(change)).toEqual(paths)
  })

  it('holds each list up to its limit', () => {
    const { plans, days, items, recipes, deliveryIntents, exerciseCategories } = snapshotFixture()
    const repeated = (entries: object[], length: number) =>
      Array.from({ length }, (_, index) => ({
        ...entries[0],
        id: `id-${index}`,
        date: new Date(Date.UTC(2026, 0, 1 + index)).toISOString().slice(0, 10),
      }))
    const lists = { plans, days, items, recipes, deliveryIntents, exerciseCategories }
    const limits = { plans: 50, days: 45, items: 500, recipes: 100, deliveryIntents: 500, exerciseCategories: 60 }
    for (const [list, limit] of Object.entries(limits)) {
      const entries = Object.entries(lists).find(([name]) => name === list)?.[1] ?? []
      const isTooLong = (length: number) =>
        CompanionSnapshotSchema.safeParse({
          ...snapshotFixture(),
          [list]: repeated(entries, length),
        }).error?.issues.some(({ code, path }) => code === 'too_big' && path.join('.') === list) ?? false
      expect([list, isTooLong(limit), isTooLong(limit + 1)]).toEqual([list, false, true])
    }
  })
})
