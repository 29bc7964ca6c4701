/*
 * Words a hangboard setup and its timing for display. Every label goes through the text function
 * passed in, while the unit of a load comes from the current measurement preferences. The facts
 * about a setup include the load text, and the timing summary stands apart, working from the
 * protocol alone.
 */
import { activeHands, effectiveHand, type HangboardContext } from '@/contract/hangboard/context'
import type { HangboardProtocol } from '@/contract/hangboard/protocol'
import { HangResistance } from '@/contract/records/vocabulary'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { dotted } from '@/foundation/formatting/dotted'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { formatMinutesSeconds } from '@/foundation/timing/formatMinutesSeconds'
import { measurementDisplayFor } from '@/foundation/units/measurementDisplay'
import { fieldText } from '../fields/typedMeasure'

export function hangboardLoadText({ resistance, loadKg }: HangboardContext, text: TextFunction): string {
  const measure = measurementDisplayFor('kg', currentMeasurementPreferences())
  const load = loadKg === undefined ? '' : `${fieldText(loadKg, measure)} ${measure.unit}`
  if (resistance === HangResistance.Bodyweight) return text('movement.insights.option.bodyweight')
  // Without a resistance mode a load of zero gives no text, just like a missing one; with assisted
  // or added weight a zero is still written out.
  if (!resistance) return loadKg ? text('hangboarding.unassignedWeight', { weight: load }) : ''
  const isAssisted = resistance === HangResistance.Assisted
  if (loadKg === undefined) return text(isAssisted ? 'hangboarding.assistedHangs' : 'hangboarding.addedWeight')
  return `${text(isAssisted ? 'hangboarding.assistance' : 'hangboarding.addedWeight')}: ${load}`
}

export function hangboardSetupFacts(
  context: HangboardContext,
  text: TextFunction,
): { label: string; value: string; detail?: string }[] {
  const hands = activeHands(context).map((hand) => {
    const { edgeMm, fingerCount } = effectiveHand(context, hand)
    const label = text(`guided.${hand}`)
    const fingers = fingerCount ? text('guided.fingerCount', { count: fingerCount }) : ''
    // The finger count is a detail beside the edge, but moves up to be the value when no edge is
    // known.
    return edgeMm ? { label, value: `${edgeMm} mm`, detail: fingers } : { label, value: fingers }
  })
  return [
    ...hands,
    { label: text('guided.grip'), value: context.grip ? text(`movement.insights.option.${context.grip}`) : '' },
    { label: text('hangboarding.load'), value: hangboardLoadText(context, text) },
  ]
}

export function hangboardTimingSummary(
  { sets, repetitions, hang, rest, setRest }: HangboardProtocol,
  text: TextFunction,
): string {
  // With one repetition per set the sets themselves are the hangs, so they are counted and
  // `setRest` is the rest between them: 3 sets of one 7 s hang with 180 s give "3 × 7 s" and a
  // rest of 3:00.
  const repeats = repetitions > 1
  return dotted(
    repeats && `${text('guided.sets')}: ${sets}`,
    `${repeats ? repetitions : sets} × ${hang} s`,
    `${text('hangboarding.rest')} ${formatMinutesSeconds(repeats ? rest : setRest)}`,
    repeats && sets > 1 && `${text('hangboarding.betweenSets')} ${formatMinutesSeconds(setRest)}`,
  )
}
