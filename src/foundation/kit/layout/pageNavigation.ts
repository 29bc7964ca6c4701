import { inject, type InjectionKey, type Ref } from 'vue'

/** How a page heading reaches the way back to the page's parent. */
export interface PageNavigation {
  readonly canReturn: Readonly<Ref<boolean>>
  readonly backLabel: Readonly<Ref<string>>
  back(): void
}
export const PageNavigation: InjectionKey<PageNavigation> = Symbol('PageNavigation')

export function usePageNavigation(): PageNavigation | null {
  return inject(PageNavigation, null)
}
