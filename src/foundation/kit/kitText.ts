import { useI18n } from 'vue-i18n'
import { quickText } from '@/foundation/formatting/quickText'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** For the few words that a widget says alike on every screen, such as "Try again". */
export function useKitText(): TextFunction {
  return quickText(useI18n({ useScope: 'global' }))
}
