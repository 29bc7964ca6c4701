import { useI18n } from 'vue-i18n'
import type { TextFunction } from '@/foundation/formatting/textFunction'

/** For the few words that a widget says alike on every screen, such as "Try again". */
export function useKitText(): TextFunction {
  const { t } = useI18n({ useScope: 'global' })
  return (key, parameters = {}) => t(key, parameters)
}
