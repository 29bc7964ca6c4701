/*
 * Keeps an exercise workspace's section, period and project in the route's query and builds the
 * links that lead to other sections. The links start from the query as it stands, so a chosen
 * period carries over from one section to the next.
 */
import { computed } from 'vue'
import { type RouteLocationRaw, useRoute } from 'vue-router'
import { z } from 'zod'
import { HistoryRange } from '@/contract/reads/historyQuery'
import { MovementSection } from '@/contract/reads/movementSection'
import { useQueryParam } from '@/foundation/storage/useQueryParam'

/** Where the person is in an exercise's workspace. It lives in the address, so it survives a reload and going back. */
export function useWorkspacePlace() {
  const route = useRoute()
  const view = useQueryParam('view', z.enum(MovementSection).default(MovementSection.Overview))
  const recorded = useQueryParam('recorded', z.string().optional())

  function locationOf(
    section: MovementSection,
    own: { project?: number; recorded?: string | number } = {},
  ): RouteLocationRaw {
    // These three belong to a single section, so they are taken out before the rest is copied. A
    // leftover recorded would make section give History whatever view says. Only session comes
    // back, for Sessions alone, and own is spread last so that its values win.
    const { session, project: _project, recorded: _recorded, ...kept } = route.query
    return {
      path: route.path,
      query: { ...kept, view: section, ...(section === MovementSection.Sessions && { session }), ...own },
    }
  }

  return {
    section: computed(() => (recorded.value ? MovementSection.History : view.value)),
    period: useQueryParam('period', z.enum(HistoryRange).default(HistoryRange.AllTime)),
    projectId: useQueryParam('project', z.coerce.number().optional()),
    sectionLocation: (section: MovementSection) => locationOf(section),
    projectLocation: (project: number) => locationOf(MovementSection.Projects, { project }),
    recordLocation: ({ instanceId }: { readonly instanceId?: string | number }) =>
      locationOf(MovementSection.History, { recorded: instanceId }),
  }
}
