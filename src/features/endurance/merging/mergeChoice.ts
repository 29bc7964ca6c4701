/*
 * Decides which route survives a merge, which notice explains that, and how a recording reads as
 * one line. The functions are pure: useEnduranceMerge applies the route rule whenever a candidate
 * is chosen, and takes undefined to mean that an answer is still needed.
 */
import type { EnduranceMergeCandidate, EnduranceMergePreview } from '@/contract/endurance/mergePreview'
import { EnduranceMergeRoute } from '@/contract/exercises/exerciseRecords'
import { formatDistance } from '@/foundation/formatting/activityFormats'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'

export type MergedRecording = EnduranceMergePreview['source']

/** The route that stays; nothing where the person has to choose. */
export function obviousRoute(
  own: MergedRecording,
  candidate: EnduranceMergeCandidate,
): EnduranceMergeRoute | undefined {
  // A count of zero, null or a missing count means no route.
  const importHasRoute = Boolean(candidate.recording.routePoints)
  if (!own.routePoints) return importHasRoute ? EnduranceMergeRoute.Imported : EnduranceMergeRoute.None
  // Added readings leave the own recording its route, and the dialog offers no choice.
  return importHasRoute && !candidate.addSensorReadings ? undefined : EnduranceMergeRoute.Lithmore
}

/**
 * Added readings are tested first, because obviousRoute settles on the own route for them too and
 * they would otherwise get the copyRoute notice. No route and no answer yet both fall to the
 * intro.
 */
export function noticeKey(candidate: EnduranceMergeCandidate | undefined, route: EnduranceMergeRoute | undefined) {
  if (candidate?.addSensorReadings) return 'enduranceMerge.addSensorReadings'
  if (route === EnduranceMergeRoute.Lithmore) return 'enduranceMerge.copyRoute'
  return route === EnduranceMergeRoute.Imported ? 'enduranceMerge.keepRoute' : 'enduranceMerge.intro'
}

export function recordingLine(
  { title, startedAt, endedAt, distanceMeters, sourceLabel }: MergedRecording & { sourceLabel?: string | null },
  formatting: Formatter,
  brief = false,
): string {
  return dotted(
    title,
    !brief && formatting.date(startedAt),
    formatting.range(formatting.time(startedAt), formatting.time(endedAt)),
    !brief && sourceLabel,
    formatDistance(distanceMeters, formatting, undefined, 2),
  )
}
