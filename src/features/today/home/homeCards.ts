import type { Component, InjectionKey } from 'vue'
import type { OverviewCardCode } from './overviewCardRegistry'

/** What each card of the home screen shows; a registered card without an entry is not offered. */
export const homeCards: InjectionKey<Readonly<Partial<Record<OverviewCardCode, Component>>>> = Symbol('homeCards')
