/*
 * Builds the sentences that the simulated recorder speaks, from templates and number formats in
 * the coaching configuration. progressSentence picks a template by how much distance there is to
 * report, and lapSentence gives the lap count that can precede it. Both return an empty text when
 * the configuration has no speech.
 */
import type { VoiceCoachingConfig } from '@/foundation/tracking/voiceCoaching'

/** Active time and distance of a recording. */
export interface Standing {
  readonly seconds: number
  readonly metres: number
}

/**
 * A placeholder without a value stays in the text as it is.
 */
const filled = (template: string, values: Record<string, string>) =>
  template.replace(/\{(\w+)\}/g, (token, name: string) => values[name] ?? token)

/** Distance and time, with the pace since the last announcement or the average speed. */
export function progressSentence(
  { speech, unitMetres, paceMetres }: VoiceCoachingConfig,
  now: Standing,
  last: Standing,
): string {
  if (!speech) return ''
  const { templates, language, showsSpeed } = speech
  const number = (value: number, maximumFractionDigits: number) =>
    value.toLocaleString(language, { maximumFractionDigits })
  // The formatted text decides between one and many, so 1.04 units, rounded to "1" in English,
  // take the singular.
  const counted = (count: string, one: string, many: string) => (count === '1' ? one : filled(many, { count }))
  const duration = (exact: number) => {
    // Rounding comes before the split, so 59.6 s becomes 1 minute and not 60 seconds. Parts that
    // are zero are left out: 3605 s gives 1 hour and 5 seconds.
    const seconds = Math.round(exact)
    const parts = [
      [Math.floor(seconds / 3600), templates.hour, templates.hours],
      [Math.floor(seconds / 60) % 60, templates.minute, templates.minutes],
      [seconds % 60, templates.second, templates.seconds],
    ] as const
    return parts.flatMap(([count, one, many]) => (count > 0 ? counted(String(count), one, many) : [])).join(' ')
  }

  const time = duration(now.seconds)
  if (now.metres < 10) return filled(templates.timeOnly, { time })
  const distance = counted(number(now.metres / unitMetres, 1), templates.unitOne, templates.unitOther)
  if (showsSpeed) {
    // Units per hour over the whole recording: 5000 m in 900 s with a unit of 1000 m is 20.
    const speed = filled(templates.speed, { value: number((now.metres / unitMetres / now.seconds) * 3600, 1) })
    return filled(templates.splitSpeed, { distance, time, speed })
  }
  // Under 10 m since the last announcement there is no pace, which also keeps the division below
  // away from zero.
  if (now.metres - last.metres < 10) return filled(templates.distanceTime, { distance, time })
  // Seconds scaled to paceMetres: 150 s for the last 500 m with paceMetres 1000 gives 300 s,
  // spoken as 5 minutes.
  const pace = filled(templates.pace, {
    time: duration(((now.seconds - last.seconds) * paceMetres) / (now.metres - last.metres)),
  })
  return filled(templates.split, { distance, time, pace })
}

export const lapSentence = ({ speech }: VoiceCoachingConfig, count: number): string =>
  filled(speech?.templates.lapComplete ?? '', { count: String(count) })
