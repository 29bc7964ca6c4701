import { expect, it } from 'vitest'
import { paths } from '@/contract/sync/paths'
import { useApp } from '../support/appUnderTest'
import { PacedPage } from '../support/pacedPage'

const app = useApp()

/** The layout shift up to which the Web Vitals call a page good. */
const calmShift = 0.1

// Recorded lately, never recorded, with a programme, with projects, and with statistics below its records.
it.each(['push_up', 'bench_press', 'running_session', 'bouldering', 'back_squat?view=history'])(
  'keeps the page of %s in place while it loads',
  async (exercise) => {
    const page = await app().open('#/more')
    await page.getByRole('heading', { name: 'More', exact: true }).waitFor()
    const paced = await PacedPage.of(page)
    await page.evaluate((hash) => void (location.hash = hash), `${paths.exercises}/${exercise}`)
    const { shift, moved } = await paced.load()
    expect(shift, moved.join()).toBeLessThan(calmShift)
  },
)
