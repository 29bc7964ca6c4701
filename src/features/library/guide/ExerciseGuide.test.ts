// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { ExerciseGuidance } from '@/contract/exercises/guidance'
import type { AnimationView } from '@/contract/exercises/visualization'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import type * as animations from './animation/exerciseAnimations'
import ExerciseGuide from './ExerciseGuide.vue'
import ExerciseVariantSelector from './ExerciseVariantSelector.vue'
import { exerciseVisualization, visualizedVariants } from './exerciseVisualization'
import PacedMovement from './PacedMovement.vue'

/**
 * Hoisted, because the mock factories are lifted above the imports and could not reach an ordinary
 * constant. The player double writes here what the components ask of it, and the tests read it
 * back.
 */
const media = vi.hoisted(() => ({
  kinds: [] as string[],
  playing: false,
  phases: [] as number[],
  released: 0,
  // Replaced whenever a player is created; a test calls it to report that the animation at an
  // index has failed.
  fail: (_index: number) => {},
}))

// The table holds a single file, so the cossack squat has a clip and the pull-up has none.
vi.mock('@/body3d/assets/repdbAnimationFiles', () => ({
  repdbAnimationFiles: { './animations/cossack-squat.webp': '/cossack.webp' },
}))
vi.mock('./animation/exerciseAnimations', async (original) => ({
  ...(await original<typeof animations>()),
  // Mirrors the choice of format: a view that names a format loads as video, unless the
  // compatibility flag asks for WebP. Each disposal is counted.
  loadExerciseAnimations: async (views: AnimationView[], _signal: unknown, _report: unknown, compatibility: boolean) =>
    views.map((view) => ({
      view,
      kind: view.format && !compatibility ? 'video' : 'webp',
      animation: { width: 8, height: 8, dispose: () => (media.released += 1) },
    })),
  // Draws nothing, as the test environment needs no real canvas here. Disposing also sets playing
  // to false, so a player that is gone never looks as if it were running.
  createAnimationPlayer(_canvas: unknown, loaded: animations.LoadedAnimation[], fail: (index: number) => void) {
    Object.assign(media, { kinds: loaded.map(({ kind }) => kind), fail })
    return {
      setPlaying: (playing: boolean) => (media.playing = playing),
      follow: (phase: number) => media.phases.push(phase),
      dispose: () => (media.playing = false),
    }
  },
}))

/**
 * Guidance with nothing to show; each test adds just the part that it is about.
 */
const bare: ExerciseGuidance = {
  difficulty: null,
  bodyAreas: [],
  muscles: [],
  visualization: null,
  equipment: null,
  instructions: null,
}
const clip = { provider: 'repdb', reference: 'cossack-squat' }
const pullUp = { provider: 'repdb', reference: 'pull-up' }

/**
 * Answers every media query with a match. It is an event target so that code listening for changes
 * can still subscribe.
 */
const preferReducedMotion = () => vi.stubGlobal('matchMedia', () => Object.assign(new EventTarget(), { matches: true }))

/**
 * Mounts the guide and waits for pending promises, since the animations load asynchronously and
 * the player exists only afterwards.
 */
async function guide(guidance: Partial<ExerciseGuidance>, views: AnimationView[] = [], locale = 'en') {
  const visualization = { animations: views, attribution: null }
  const props = { guidance: { ...bare, ...guidance }, visualization, exerciseLabel: 'Squat', locale, translate: text }
  const wrapper = mountWithApp(ExerciseGuide, { props })
  await flushPromises()
  return wrapper
}

// Changes the object in place, because the mocks hold on to this very object.
beforeEach(() => void Object.assign(media, { kinds: [], playing: false, phases: [], released: 0 }))
// Without this, the stubbed media query or the fake clock of one test would leak into the next.
afterEach(() => {
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

describe('the guide', () => {
  // In the second case barbell and dumbbell are alternatives to each other, so only the bench
  // remains as required, although all three are listed as equipment.
  it.each<[Partial<ExerciseGuidance>, string]>([
    [{ equipment: ['barbell', 'bench'] }, 'Barbell, Bench'],
    [
      { equipment: ['barbell', 'dumbbell', 'bench'], equipmentAlternatives: [['barbell', 'dumbbell']] },
      `You need: Bench\nOne of these: Barbell ${text('common.listJoin')} Dumbbell`,
    ],
  ])('tells required equipment from a choice', async (guidance, expected) => {
    const wrapper = await guide(guidance)
    expect([wrapper.get('h3').text(), wrapper.get('dd').text()]).toEqual(['Details', expected])
  })

  // A regional locale finds the texts of its language, de-AT those of de. French has none here, so
  // the English step appears.
  it.each([
    ['de-AT', 'Tief'],
    ['fr-FR', 'Low'],
  ])('gives the steps for %s', async (locale, step) => {
    // One word fills both the description and the single step, which makes it plain which language
    // was taken.
    const texts = (only: string) => ({ description: only, instructions: [only], tips: [] })
    const instructions = {
      locales: { en: texts('Low'), de: texts('Tief') },
      force: 'push',
      mechanic: 'compound',
      attribution: null,
    } as const
    const wrapper = await guide({ instructions }, [], locale)
    expect(['h3', 'dd', 'li'].map((tag) => wrapper.get(tag).text())).toEqual([
      'How to do it',
      'Push · Several joints',
      step,
    ])
  })

  it('leaves an animation that was folded away still until it is pressed', async () => {
    const wrapper = await guide({}, [{ url: '/a.webp', label: null }])
    expect(media.playing).toBe(true)
    // The first press folds the section and the second opens it again. The events report the new
    // state each time, false and then true, while the animation stays still until its own button
    // is pressed.
    await wrapper.get('h3 button').trigger('click')
    await wrapper.get('h3 button').trigger('click')
    expect([media.playing, wrapper.emitted('toggled')]).toEqual([false, [[false], [true]]])
    await wrapper.get('[aria-label="Play movement"]').trigger('click')
    expect(media.playing).toBe(true)
  })

  it('starts still for a person who prefers reduced motion', async () => {
    preferReducedMotion()
    // The view names no format, so it loads as WebP; the player is there but must not have been
    // started.
    await guide({}, [{ url: '/a.webp', label: null }])
    expect(media).toMatchObject({ kinds: ['webp'], playing: false })
  })

  it('shows two views, turns to WebP when a video fails, and drops the picture with its last view', async () => {
    // Three views are given, but only the first two are expected on the screen.
    const views = ['a', 'b', 'c'].map((url) => ({
      url,
      label: null,
      format: 'webm' as const,
      fallbackUrl: `${url}.webp`,
    }))
    const wrapper = await guide({ difficulty: 'beginner' }, views)
    const shown = [media.kinds]
    // Failing the first view three times walks through the stages: both videos are replaced by
    // WebP, then one WebP view is left, then none.
    for (let failures = 0; failures < 3; failures++) {
      media.fail(0)
      await flushPromises()
      // The recorded kinds keep their last value when no new player is created, so a missing
      // canvas is what counts as an empty list.
      shown.push(wrapper.find('canvas').exists() ? media.kinds : [])
    }
    expect(shown).toEqual([['video', 'video'], ['webp', 'webp'], ['webp'], []])
    // The details outlive the picture: the difficulty is still shown after the last view has gone.
    expect([media.released, wrapper.get('dd').text()]).toEqual([2, 'Beginner'])
  })
})

describe('a visualization', () => {
  it('is a 3D motion first, then a clip that credits the app, or nothing', () => {
    // The pull-up resolves to a 3D model with no animations, the squat to its file from the mocked
    // table, and an unknown reference to null.
    expect(exerciseVisualization.resolve(pullUp, 'en')).toMatchObject({ model3d: 'pullup', animations: [] })
    expect(exerciseVisualization.resolve(clip, 'en')).toMatchObject({
      animations: [{ url: '/cossack.webp' }],
      attribution: { label: 'Zorvel Health' },
    })
    expect(exerciseVisualization.resolve({ provider: 'authored', reference: 'unknown' }, 'en')).toBeNull()
  })

  it('puts its variants in a row, and shows a choice from the menu beside them', () => {
    // Wide brings no guidance of its own, while rings states that it has no visualization. Rings
    // is the chosen value, and the test expects it as a pressed button beside the other two.
    const own = [
      { code: 'wide', label: 'Wide' },
      { code: 'rings', label: 'Rings', guidance: { visualization: null } },
    ]
    const { base, variants } = visualizedVariants({ ...bare, visualization: pullUp }, own, 'en')
    const props = {
      variants,
      baseVisualized: base,
      modelValue: 'rings',
      label: 'Variant',
      defaultLabel: 'Plain',
      moreLabel: 'More',
    }
    const buttons = mountWithApp(ExerciseVariantSelector, { props }).findAll('[aria-pressed]')
    expect(buttons.map((button) => `${button.text()} ${button.attributes('aria-pressed')}`)).toEqual([
      'Plain false',
      'Wide false',
      'Rings true',
    ])
  })
})

describe('a paced movement', () => {
  // The fake clock is set before mounting so that the component's timers run on it. One second
  // then passes, a third of the 3000 ms loop.
  async function paced(exerciseCode: string) {
    vi.useFakeTimers()
    const props = {
      exerciseCode,
      exerciseLabel: 'Squat',
      text,
      guidance: { visualization: clip },
      locale: 'en',
      loopMs: 3000,
      playing: true,
    }
    const wrapper = mountWithApp(PacedMovement, { props })
    await vi.advanceTimersByTimeAsync(1000)
    return wrapper
  }

  it('moves about 30 times a second, and returns to the start when it stops', async () => {
    const wrapper = await paced('cossack_squat')
    // The bounds allow 20 to 33 updates in the one second that has passed, which leaves room for
    // rounding of the timer around 30.
    expect(media.phases.length).toBeGreaterThan(19)
    expect(media.phases.length).toBeLessThan(34)
    await wrapper.setProps({ playing: false })
    // The last phase sent must be 0, so the picture does not freeze in the middle of a movement.
    expect([media.phases.at(-1), media.playing]).toEqual([0, false])
  })

  it('stays at the start under reduced motion', async () => {
    preferReducedMotion()
    await paced('cossack_squat')
    // A single phase of 0 places the figure; any further entry would mean that it moved.
    expect(media).toMatchObject({ phases: [0], playing: false })
  })

  it.each([
    ['cossack_squat', true],
    ['battle_ropes', false],
  ])('falls back to a stick figure for %s: %s', async (code, hasFigure) => {
    const wrapper = await paced(code)
    // After the failure the clip is passed again as a new object with equal content. That must not
    // bring the canvas back; the stick figure stays where the exercise has one.
    media.fail(0)
    await wrapper.setProps({ guidance: { visualization: { ...clip } } })
    expect([wrapper.find('canvas').exists(), wrapper.find('svg').exists()]).toEqual([false, hasFigure])
  })
})
