import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { Formatter } from '@/foundation/formatting/formatter'
import { currentMeasurementPreferences } from './measurementPreferences'
import { currentLocale, text as appText } from './textAccess'

interface Particulars extends Partial<Pick<Formatter, 'text' | 'label' | 'timeZone'>> {
  readonly locale?: () => ContentLanguage
}

/** A formatter in the person's language and units, for data that names its metrics itself. */
export const personalFormatter = ({
  locale = () => currentLocale.value,
  text = appText,
  label,
  timeZone,
}: Particulars = {}): Formatter =>
  new Formatter(locale, text, (_code, name) => name, label, currentMeasurementPreferences, timeZone)
