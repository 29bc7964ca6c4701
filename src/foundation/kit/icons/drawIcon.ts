import type { LucideIcon, LucideIconData } from '@lucide/vue'
import { h, type VNode } from 'vue'
import './icon.css'

/** The library's components only hand their shapes on, to a second component. */
const shapesOf = (icon: LucideIcon) =>
  (icon({}, { attrs: {}, slots: {}, emit: () => {} }) as VNode).props?.['icon'].node as LucideIconData['node']

/**
 * An icon of the library as plain elements. Its own two components and dozen attributes, for each of the hundred icons of
 * a page, were a third of all that the page mounted.
 */
export const drawIcon = (icon: LucideIcon, className: string, size = 24): VNode =>
  h(
    'svg',
    { class: `drawn-icon ${className}`, viewBox: '0 0 24 24', width: size, height: size, 'aria-hidden': 'true' },
    shapesOf(icon).map(([tag, attributes]) => h(tag, attributes)),
  )
