/*
 * Bundles a text function, a language, a sport and a distance unit into one object that gives step
 * labels and facts. The constructor builds the formatter once, and the methods pass it to the
 * shared step functions, so both kinds of view get the same wording.
 */
import type { EnduranceStep } from '@/contract/endurance/endurancePrescription'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { DistanceUnit, normaliseMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { runningStepFacts, runningStepKindKeys } from './runningStepFacts'

/** Step texts for views that have no formatter of their own. */
export class RunningStepFormatter {
  readonly formatting: Formatter

  constructor(
    text: TextFunction,
    language: ContentLanguage,
    readonly sport: EnduranceSport,
    distanceUnit: DistanceUnit = DistanceUnit.Km,
  ) {
    const preferences = normaliseMeasurementPreferences({ distanceUnit })
    // The language and the preferences are captured here, so another language or unit needs a new
    // instance. Codes are ignored in favour of the label that comes with them.
    this.formatting = new Formatter(
      () => language,
      text,
      (_code, label) => label,
      undefined,
      () => preferences,
    )
  }

  stepLabel({ kind }: Pick<EnduranceStep, 'kind'>): string {
    return this.formatting.text(runningStepKindKeys[kind])
  }

  stepFacts(step: EnduranceStep): string[] {
    return runningStepFacts(step, this.formatting, this.sport)
  }

  stepTarget(step: EnduranceStep): string {
    return this.stepFacts(step).join(' · ')
  }
}
