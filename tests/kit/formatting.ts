/*
 * Builds a formatter that reads the locale through a function, so a later change can reach it, and
 * that is given UTC.
 */
import { setLocale } from '@/core/locale/localisation'
import { currentLocale, text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'

/** The page's own address chooses the language: `?language=de`. */
void setLocale(new URLSearchParams(location.search).get('language') === 'de' ? 'de' : 'en')

export const formatting = new Formatter(
  () => currentLocale.value,
  text,
  (_code, fallback) => fallback,
  undefined,
  undefined,
  () => 'UTC',
)
