import { computed } from 'vue'
import { GoalAssessmentState } from '../goals/goalAssessment'
import { useGoalsPresenter } from '../goals/useGoalsPresenter'
import { mostHomeGoals } from './homeSections'

/** The active goals that the home screen names: first the one that needs attention. */
export function useHomeGoals() {
  const goals = useGoalsPresenter()
  return computed(() => {
    const { active } = goals.value
    const atRisk = active.filter(({ assessment }) => assessment === GoalAssessmentState.AtRisk)
    const [priority] = atRisk
    const shown = priority ? [priority, ...active.filter((goal) => goal !== priority)] : active
    return { activeCount: active.length, atRiskCount: atRisk.length, priority, shown: shown.slice(0, mostHomeGoals) }
  })
}
