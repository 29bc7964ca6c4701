/*
 * Makes a sorted list of goal presenters from the snapshot in the store and splits it by status.
 * Sorting happens once, in the constructor; the filtered lists are made on each read and keep that
 * order.
 */
import { computed, type ComputedRef } from 'vue'
import type { WorkspaceGoal } from '@/contract/records/goal'
import { GoalStatus } from '@/contract/records/vocabulary'
import { useTimelineFormatting } from '@/core/locale/timelineFormatting'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import type { GoalHost } from './goalHost'
import { GoalPresenter } from './goalPresenter'

/** The person's goals in their own order. */
export class GoalList {
  readonly all: readonly GoalPresenter[]

  constructor(host: GoalHost, { items }: { readonly items: readonly WorkspaceGoal[] }) {
    // The copy keeps the sort from reordering the array in the store. Goals with equal sort order
    // go by id, so their order does not depend on how they arrive.
    this.all = [...items]
      .sort((a, b) => a.sortOrder - b.sortOrder || a.goalId - b.goalId)
      .map((goal) => new GoalPresenter(host, goal))
  }

  get active(): GoalPresenter[] {
    return this.withStatus(GoalStatus.Active)
  }

  get paused(): GoalPresenter[] {
    return this.withStatus(GoalStatus.Paused)
  }

  get history(): GoalPresenter[] {
    return this.withStatus(GoalStatus.Achieved, GoalStatus.Retired)
  }

  private withStatus(...statuses: GoalStatus[]): GoalPresenter[] {
    return this.all.filter(({ goal }) => statuses.includes(goal.status))
  }
}

/** The goals of the signed-in person, as the latest snapshot has them. */
export function useGoalsPresenter(): ComputedRef<GoalList> {
  const store = useCompanionStore()
  const formatting = useTimelineFormatting()
  // When the goals in the store change, a whole new list with new presenters is made, so a
  // presenter should not be held on to. Before there is a snapshot or a workspace the list is
  // empty.
  return computed(
    () =>
      new GoalList({ formatting, dates: formatting.dates }, { items: store.state.bootstrap?.workspace?.goals ?? [] }),
  )
}
