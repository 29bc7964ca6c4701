/*
 * Checks how a snapshot gets its exercise catalogue back and how the catalogue is grouped by
 * category. Both groups start from one parsed fixture, and each test changes just the part it is
 * about.
 */
import { describe, expect, it } from 'vitest'
import { attachExerciseCatalogue, catalogueCategories, CatalogueCategorySchema } from './exerciseCatalogue'
import { CompanionSnapshotPatchSchema, CompanionSnapshotSchema, parseCompanionSnapshot } from './snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'

const full = parseCompanionSnapshot(snapshotFixture())
/**
 * A snapshot without its catalogue, as `attachExerciseCatalogue` has to complete it. `change` is
 * spread last, so a test can replace any field.
 */
const patch = (change: object = {}) =>
  CompanionSnapshotPatchSchema.parse({
    ...snapshotFixture(),
    exercises: undefined,
    exerciseCategories: undefined,
    ...change,
  })
/**
 * The version has to equal that of the fixture; otherwise the cache is ignored and the tests below
 * would get null.
 */
const cached = { version: 'v1', exercises: full.exercises, categories: full.exerciseCategories }

describe('attaching the exercise catalogue', () => {
  it('takes the cached one of the same version, and asks for a new one otherwise', () => {
    expect(attachExerciseCatalogue(patch(), cached)).toEqual(full)
    // Without lists of its own, the patch depends on the cache, so another version or no cache at
    // all gives null.
    expect(attachExerciseCatalogue(patch(), { ...cached, version: 'v0' })).toBeNull()
    expect(attachExerciseCatalogue(patch())).toBeNull()
    // A snapshot that brings both lists needs no cache.
    expect(attachExerciseCatalogue(full, null)).toEqual(full)
  })

  it('drops planned exercises that the catalogue does not know', () => {
    const [item] = snapshotFixture().items
    const [block] = item?.workout.blocks ?? []
    const unknown = { ...block?.exercises[0], exerciseCode: 'gone' }
    const withBlocks = (...blocks: object[]) => ({ ...item, workout: { ...item?.workout, blocks } })
    // This block holds nothing but the unknown exercise, so it should disappear entirely. The
    // mixed one below loses just that exercise and ends up equal to the original block.
    const emptied = { ...block, exercises: [unknown] }
    const mixed = { ...block, exercises: [unknown, ...(block?.exercises ?? [])] }
    const items = [withBlocks(emptied, mixed), { ...withBlocks(emptied), id: 'other' }]

    const attached = attachExerciseCatalogue(patch({ items }), cached)
    expect(attached?.items[0]?.workout?.blocks).toEqual([block])
    // The item itself stays, but the `workout` key is gone rather than left with an empty list of
    // blocks.
    expect(attached?.items[1]).not.toHaveProperty('workout')
    expect(CompanionSnapshotSchema.safeParse(attached).error).toBeUndefined()
  })

  it('names recorded sessions after the category of their first exercise, as far as a session can hold it', () => {
    const { workspace } = snapshotFixture()
    const exercise = {
      id: '1',
      exerciseCode: 'plank',
      label: 'Plank',
      description: null,
      durationMinutes: null,
      perceivedExertion: null,
      videoUrl: null,
      videoTitle: null,
      variantCode: null,
    }
    const session = (exercises: object[]) => ({
      id: '1',
      title: 'Core',
      description: 'Core',
      occurredAt: '2026-03-02T08:00:00Z',
      categoryLabel: 'Old',
      durationMinutes: null,
      activeEnergy: null,
      exercises,
      planItemId: null,
      source: null,
    })
    // One session with a known exercise, one with an unknown code and one without exercises.
    const sessions = [session([exercise]), session([{ ...exercise, exerciseCode: 'gone' }]), session([])]
    const snapshot = patch({ workspace: { ...workspace, movement: { ...workspace.movement, sessions } } })
    // 118 + 1 + 61 makes 180 characters. Cut to 120, there remain the 118 x, the space and a
    // single y, which is the first label expected below.
    const categoryLabel = `${'x'.repeat(118)} ${'y'.repeat(61)}`
    const exercises = full.exercises.map((entry) => ({ ...entry, categoryLabel }))

    const attached = attachExerciseCatalogue(snapshot, { ...cached, exercises })
    const labels = attached?.workspace?.movement.sessions.map((entry) => entry.categoryLabel)
    // The second and third session find no label in the catalogue and keep the old one.
    expect(labels).toEqual([`${'x'.repeat(118)} y`, 'Old', 'Old'])
    expect(CompanionSnapshotSchema.safeParse(attached).error).toBeUndefined()
  })
})

describe('the categories of the catalogue', () => {
  it('list their exercises with what was recorded of them', () => {
    const [strength, stretching] = catalogueCategories(full)
    // The squat is in the catalogue but has no history, so it is listed with 0 sessions and null
    // instead of being left out.
    expect(strength?.exercises.map(({ code, sessions, lastOccurredAt }) => [code, sessions, lastOccurredAt])).toEqual([
      ['plank', 3, '2026-03-02T08:00:00+01:00'],
      ['squat', 0, null],
    ])
    // A category without exercises still appears, with an empty list.
    expect(stretching?.exercises).toEqual([])
    expect(CatalogueCategorySchema.safeParse(strength).error).toBeUndefined()
  })

  it('need no workspace, and are empty without a snapshot', () => {
    // Without a workspace there is no history, so both exercises count 0 sessions.
    const [strength] = catalogueCategories({ ...full, workspace: undefined })
    expect(strength?.exercises.map(({ sessions }) => sessions)).toEqual([0, 0])
    expect(catalogueCategories(null)).toEqual([])
  })
})
