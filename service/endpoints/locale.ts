/*
 * Saves the language a person has chosen and echoes it back.
 */
import { z } from 'zod'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { type Endpoint, write } from '../http/endpoint'

const LocaleSchema = z.object({ locale: z.enum(ContentLanguage) })

export const locale: Endpoint = {
  file: 'locale.php',
  post: write({
    request: LocaleSchema,
    answer: LocaleSchema,
    domains: [],
    // The parsed body holds nothing but the locale, so savePerson is given that one field.
    run(workspace, chosen) {
      workspace.savePerson(chosen)
      return chosen
    },
  }),
}
