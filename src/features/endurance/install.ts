import { defineAsyncComponent } from 'vue'
import type { AppContext } from '@/app/startup/appContext'
import { tutorialSportLinks } from '@/core/tutorials/workspaceTutorials'

export function installEndurance({ app }: AppContext): void {
  app.provide(
    tutorialSportLinks,
    defineAsyncComponent(() => import('./training/OutdoorSportLinks.vue')),
  )
}
