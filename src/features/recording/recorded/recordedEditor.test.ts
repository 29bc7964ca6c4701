/*
 * Runs the editor against a fake port of three mocks and reads the outcome from its state.
 * `editorOver` builds a new editor over the shared mocks, and one-off rejections queue the
 * failures. A rejection without `refused: true` plays a lost answer, one with it a definite no,
 * and the editor has to treat the two differently. The two session tests bring their own load and
 * save to check the version and the mode that the session editor adds.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { RecordedEditResult, SessionEditDraft } from '@/contract/reads/recordedEdits'
import { createRecordedEditor, type RecordedEditCommand, type RecordId } from './recordedEditor'
import { createRecordedSessionEditor } from './recordedEditors'

interface Draft {
  recordId: number
  title: string
}
interface Edit {
  title: string
}

const session: SessionEditDraft = {
  recordId: 7,
  occurredAt: { date: '2026-03-02', time: '08:00' },
  sessionTitle: 'Core',
  exercises: [],
  canAddExercises: true,
}

const load = vi.fn<(recordId: RecordId, instanceId: RecordId) => Promise<Draft>>()
const save = vi.fn<(command: RecordedEditCommand<Edit>) => Promise<RecordedEditResult>>()
const undo = vi.fn<(activityId: RecordId) => Promise<unknown>>()
const editorOver = () => createRecordedEditor<Draft, Edit, [RecordId]>({ load, save, undo })

// The reset also drops queued one-off rejections and recorded calls, so call counts and mutation
// ids start afresh in each test.
beforeEach(() => {
  load.mockReset().mockImplementation(async (recordId) => ({ recordId: Number(recordId), title: 'Core' }))
  // The id differs from the 7 that the tests open, so a save visibly moves the record.
  save.mockReset().mockResolvedValue({ recordId: 9, activityId: 31 })
  undo.mockReset().mockResolvedValue(undefined)
})

describe('RecordedEditor', () => {
  it('sends only the same command until its outcome is known, and then a new one for another edit', async () => {
    const editor = editorOver()
    await editor.open(7, 2)
    save.mockRejectedValueOnce(new Error('offline'))
    await editor.save({ title: 'Legs' })
    // Returns before it reaches the port, because the outcome of `Legs` is unknown and this is
    // another edit. The call count therefore stays at 1.
    await editor.save({ title: 'Arms' })
    expect([save.mock.calls.length, editor.holds, editor.state.failed]).toEqual([1, true, true])
    // A refusal settles the outcome: the hold ends, but the dialog stays open with its draft so
    // that the edit can be corrected.
    save.mockRejectedValueOnce(Object.assign(new Error('The record was changed.'), { refused: true }))
    await editor.save({ title: 'Legs' })
    expect([editor.holds, editor.state.open, editor.state.rejection]).toEqual([false, true, 'The record was changed.'])
    await editor.save({ title: 'Arms' })
    // The blocked `Arms` left no call, so the three are `Legs`, `Legs` and `Arms`: one id for the
    // retry, a new one for the other edit.
    const [first, second, third] = save.mock.calls.map(([command]) => command.mutationId)
    expect(second).toBe(first)
    expect(third).not.toBe(first)
    expect(editor.state).toMatchObject({ open: false, draft: null, rejection: null, failed: false })
  })

  it('tells a save that may have arrived from one that was refused', async () => {
    const editor = editorOver()
    await editor.open(7, 2)
    save.mockRejectedValueOnce(new Error('offline'))
    await editor.save({ title: 'Legs' })
    expect(editor.state.unconfirmed).toBe(true)
    save.mockRejectedValueOnce(Object.assign(new Error('future'), { refused: true }))
    await editor.save({ title: 'Legs' })
    expect(editor.state).toMatchObject({ failed: true, unconfirmed: false })
    save.mockRejectedValueOnce(new Error('offline'))
    await editor.save({ title: 'Arms' })
    // Opening again clears the unconfirmed mark, so even a lost answer no longer holds the form.
    await editor.open(7, 2)
    expect(editor.holds).toBe(false)
  })

  it('follows the record to its new id, and back when the save is undone', async () => {
    const editor = editorOver()
    await editor.open('7', 2)
    await editor.save({ title: 'Legs' })
    // `from` is the number 7 although the editor was opened with '7', since the command takes its
    // id from the loaded draft.
    expect(editor.state.recordLocation).toEqual({ from: 7, to: 9 })
    undo.mockRejectedValueOnce(new Error('offline'))
    await editor.undo()
    // The failed undo throws before the receipt is cleared and the location swapped, which is what
    // makes the second attempt possible.
    expect(editor.state).toMatchObject({ failed: true, saved: { activityId: 31 } })
    await editor.undo()
    expect(undo).toHaveBeenLastCalledWith(31)
    expect(editor.state).toMatchObject({ failed: false, saved: null, recordLocation: { from: 9, to: 7 } })
  })

  it('names what was saved, and offers no undo that the server has refused', async () => {
    const editor = editorOver()
    await editor.open(7, 2)
    await editor.save({ title: 'Legs' }, 'Legs')
    expect(editor.state.saved?.name).toBe('Legs')
    undo.mockRejectedValueOnce(new Error('offline'))
    await editor.undo()
    expect([editor.state.failed, editor.state.undoRefusal]).toEqual([true, null])
    undo.mockRejectedValueOnce(Object.assign(new Error('It was corrected later.'), { refused: true }))
    await editor.undo()
    expect([editor.state.failed, editor.state.undoRefusal]).toEqual([true, 'It was corrected later.'])
  })

  it('ignores a draft that arrives after the dialog was closed or opened again', async () => {
    const editor = editorOver()
    // Not awaited, so that closing overtakes the load. Its ticket is then out of date, and the
    // late draft of record 7 is dropped.
    const first = editor.open(7, 2)
    editor.close()
    const second = editor.open(8, 3)
    await Promise.all([first, second])
    expect(editor.state).toMatchObject({ open: true, loading: false, draft: { recordId: 8 } })
  })

  it('loads the draft of a record that another recording has moved', async () => {
    const editor = editorOver()
    // Without a draft there is nothing to move, so this returns before loading.
    await editor.relocate(8)
    expect(load).not.toHaveBeenCalled()
    await editor.open(7, 2)
    load.mockRejectedValueOnce(new Error('offline'))
    await editor.relocate(8)
    // The 2 comes from the details kept by `open`. The location is set before the load, so it
    // stands although the load fails and leaves no draft.
    expect(load).toHaveBeenLastCalledWith(8, 2)
    expect(editor.state).toMatchObject({ recordLocation: { from: 7, to: 8 }, failed: true, draft: null })
  })

  it.each([
    ['an added exercise alone', [], 'second'],
    ['a set that was changed elsewhere', [{ entry: 0, fields: [] }], 'first'],
  ])('after %s, the session’s form belongs to the %s version', async (_, rows, expected) => {
    const exercise = { recordId: 7, instanceId: 1, exerciseCode: 'squat', label: 'Squat', activeEnergy: null }
    const loadSession = vi
      .fn()
      .mockResolvedValueOnce({ ...session, version: 'first', exercises: [{ ...exercise, rows: [] }] })
      .mockResolvedValueOnce({
        ...session,
        version: 'second',
        exercises: [
          { ...exercise, rows },
          { ...exercise, instanceId: 2, rows: [] },
        ],
      })
    const saveSession = vi.fn(async () => ({ recordId: 7, activityId: 31 }))
    const editor = createRecordedSessionEditor({ load: loadSession, save: saveSession, undo })
    await editor.open(7)
    // Loads the second draft. Instance 2 is unknown to the first one and doesn't count as a
    // change, so 'second' stays; differing rows in instance 1 do count, and 'first' is put back.
    await editor.relocate(7)
    await editor.save({ sessionNotes: 'Deep' })
    expect(saveSession).toHaveBeenCalledWith(expect.objectContaining({ expectedVersion: expected }))
  })

  it('does nothing else while it saves', async () => {
    const editor = createRecordedSessionEditor({
      load: async () => session,
      save: async ({ recordId }) => ({ recordId, activityId: 31 }),
      undo,
    })
    await editor.open(7, true)
    // Not awaited: `saving` is set before the first pause, so the close and open below meet the
    // guard.
    const saving = editor.save({ sessionTitle: 'Legs' })
    editor.close()
    void editor.open(8)
    // `open(8)` would have set `rename` to its default, false, if the mode weren't guarded as
    // well.
    expect([editor.state.open, editor.mode.rename]).toEqual([true, true])
    await saving
    expect(editor.state.saved?.recordId).toBe(7)
  })
})
