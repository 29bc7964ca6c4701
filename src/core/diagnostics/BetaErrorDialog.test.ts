// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { nextTick } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import BetaErrorDialog from './BetaErrorDialog.vue'
import { appBetaErrorReports } from './betaErrorReports'

it('shows one report after the other until all are dismissed', async () => {
  const wrapper = mountWithApp(BetaErrorDialog, { props: { text: (key) => key } })
  const { element: dialog } = wrapper.get('dialog')
  expect(dialog.open).toBe(false)

  // Both strings give the same details text, so only the different operations keep the second
  // report from being dropped as already shown.
  appBetaErrorReports.report('first', 'x')
  appBetaErrorReports.report('second', 'x')
  await nextTick()
  expect([dialog.open, wrapper.get('textarea').element.value]).toEqual([true, expect.stringContaining('first')])

  // A cancel event closes a dialog by default. It has to be cancelable and prevented, or the
  // dialog would shut while the second report still waits.
  const escape = new Event('cancel', { cancelable: true })
  dialog.dispatchEvent(escape)
  await nextTick()
  expect([dialog.open, escape.defaultPrevented]).toEqual([true, true])
  expect(wrapper.get('textarea').element.value).toContain('second')

  await wrapper.get('button[data-variant=primary]').trigger('click')
  expect(dialog.open).toBe(false)
})
