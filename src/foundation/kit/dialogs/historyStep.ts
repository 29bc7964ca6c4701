import type { RouteLocationNormalized, Router } from 'vue-router'

/**
 * Whether the browser's own buttons lead there, which a dialog takes as the wish to close it. A link or a reminder is
 * to be followed once the dialog is closed.
 */
export const isHistoryStep = (router: Router, { fullPath }: RouteLocationNormalized): boolean =>
  router.resolve(router.options.history.location).fullPath === fullPath
