/*
 * Plays the phone's activity recorder inside a browser page. Starting, stopping and the script
 * helpers append dated incidents to a stored list for the session, and outingOf replays that list
 * through a SimulatedOuting to get fixes, events and announcements. A one-second timer and
 * successful reads both bring the same cached outing up to the present. The incidents and the
 * running session are in phone storage, so a reload loses the cache but the next outingOf call can
 * rebuild it.
 */
import { simulatedCentre } from '@/foundation/tracking/simulatedTrack'
import type { ActivityRecorderPlugin } from '../corvaneActivityRecorder'
import { phoneError } from './phoneBridge'
import { readFromPhone, removeFromPhone, writeToPhone } from './phoneStorage'
import { type Incident, SimulatedOuting } from './simulatedOuting'

/** What is wrong with the phone, until it is set otherwise. */
interface Trouble {
  refusal?: 'location_denied' | 'location_disabled' | 'screen_off_gps' | 'unavailable'
  readsFail?: boolean
  areaDelayMilliseconds?: number
}

/** What was due while the page was closed is not said afterwards. */
const freshMilliseconds = 3000

// Only this file writes these entries.
const keyOf = (sessionId: string) => `recording:${sessionId}`
const incidentsOf = (sessionId: string) => (readFromPhone(keyOf(sessionId)) ?? []) as Incident[]
const runningSession = () => readFromPhone('recorder:running') as string | undefined
const trouble = () => (readFromPhone('recorder:trouble') ?? {}) as Trouble

const outings = new Map<string, SimulatedOuting>()
let ticking: ReturnType<typeof setInterval> | undefined

/**
 * Without a running session the incident is dropped. A new one goes to the end of the list,
 * because a cached outing remembers by index how many it has already taken.
 */
function note(sessionId: string | undefined, incident: Incident): void {
  if (sessionId) writeToPhone(keyOf(sessionId), [...incidentsOf(sessionId), incident])
}

function speak(sentence: string, language: string): void {
  if ('speechSynthesis' in globalThis)
    speechSynthesis.speak(Object.assign(new SpeechSynthesisUtterance(sentence), { lang: language }))
}

/** The outing as it stands now. */
function outingOf(sessionId: string | undefined): SimulatedOuting | undefined {
  const incidents = sessionId ? incidentsOf(sessionId) : []
  const [first] = incidents
  // The first incident has to be a start, since it gives the outing its start time. Later starts
  // of the same session only change the coach and the state.
  if (!sessionId || first?.kind !== 'start') return undefined
  const outing = outings.get(sessionId) ?? new SimulatedOuting(first.at, first.coach)
  outings.set(sessionId, outing)
  // The count from before the advance marks where the new announcements begin. A rebuilt outing
  // produces its old ones again, and the age check keeps those silent: one from 2 s ago is spoken,
  // one from 3 s ago is not.
  const [said, now] = [outing.announcements.length, Date.now()]
  outing.advance(incidents, now)
  for (const { at, sentence, language } of outing.announcements.slice(said)) {
    if (now - at < freshMilliseconds) speak(sentence, language)
  }
  return outing
}

const isRestricted = () => trouble().refusal === 'screen_off_gps'

export const CorvaneActivityRecorder: ActivityRecorderPlugin = {
  currentPosition: async () => simulatedCentre,
  cancelCurrentPosition: async () => {},
  warmGps: async () => {},
  status: async () => ({ screenOffGpsRestricted: isRestricted() }),
  async openBatterySaverSettings() {
    if (isRestricted()) writeToPhone('recorder:trouble', { ...trouble(), refusal: undefined })
    dispatchEvent(new Event('focus'))
  },
  async start({ sessionId, coach, paused }) {
    const { refusal } = trouble()
    // Refusing comes before the first write, so a refused start leaves neither an incident nor a
    // running session.
    if (refusal) throw phoneError('The recorder did not start.', refusal)
    note(sessionId, { kind: 'start', at: Date.now(), coach, paused })
    writeToPhone('recorder:running', sessionId)
    // Repeated starts, as for a pause or resume, keep the one timer. It looks up the running
    // session at each tick.
    ticking ??= setInterval(() => outingOf(runningSession()), 1000)
  },
  async read({ sessionId, after }) {
    if (trouble().readsFail) throw phoneError('The recording could not be read.', 'unavailable')
    const { fixes = [], events = [], countdown = null } = outingOf(sessionId) ?? {}
    // The caller passes back the last next as after: with 12 fixes and after 10 it gets the fixes
    // at 10 and 11 and next 12. Events are returned whole each time.
    return {
      fixes: fixes.slice(after),
      next: Math.max(after, fixes.length),
      events,
      autoPauseCountdown: countdown,
      screenOffGpsRestricted: isRestricted(),
    }
  },
  async area() {
    await new Promise((resolve) => setTimeout(resolve, trouble().areaDelayMilliseconds))
    return { area: 'Lindenpark' }
  },
  async stop() {
    // The stop has to be noted while the session is still entered as running, or it would have no
    // list to go to.
    note(runningSession(), { kind: 'stop', at: Date.now() })
    removeFromPhone('recorder:running')
    clearInterval(ticking)
    ticking = undefined
  },
  async clear({ sessionId }) {
    // A cached outing left behind would meet a new list under the same id with its old position
    // and fixes.
    outings.delete(sessionId)
    removeFromPhone(keyOf(sessionId))
  },
}

/** What can happen on an outing, for the console and for tests. All of it outlasts a reload. */
export const recorderScript = {
  standStill: (seconds: number) => note(runningSession(), { kind: 'standstill', at: Date.now(), seconds }),
  loseSignal: (seconds: number) => note(runningSession(), { kind: 'gap', at: Date.now(), seconds }),
  /** The next fix lies more than 500 m off. */
  jump: () => note(runningSession(), { kind: 'jump', at: Date.now() }),
  setTrouble: (wanted: Trouble = {}) => writeToPhone('recorder:trouble', wanted),
  announcements: () => outingOf(runningSession())?.announcements.map(({ sentence }) => sentence) ?? [],
}
