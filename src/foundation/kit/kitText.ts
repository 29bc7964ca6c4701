import { inject, type InjectionKey } from 'vue'
import type { TextFunction } from '@/foundation/formatting/textFunction'

export const kitText: InjectionKey<TextFunction> = Symbol('kit-text')

/** For the few words that a widget says alike on every screen, such as "Try again". */
export const useKitText = (): TextFunction => inject(kitText, (key) => key)
