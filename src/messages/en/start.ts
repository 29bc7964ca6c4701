import { app } from './app'
import { assistantDiscussion } from './assistantDiscussion'
import { common } from './common'
import { connect } from './connect'
import { connections } from './connections'
import { current } from './current'
import { cycle } from './cycle'
import { endurance } from './endurance'
import { energyOverview } from './energyOverview'
import { exploration } from './exploration'
import { guided } from './guided'
import { header } from './header'
import { healthData } from './healthData'
import { mealAssistant } from './mealAssistant'
import { metricGroupDescriptions } from './metricGroupDescriptions'
import { metricGroups } from './metricGroups'
import { metrics } from './metrics'
import { mindfulness } from './mindfulness'
import { mobile } from './mobile'
import { movement } from './movement'
import { movementDiscovery } from './movementDiscovery'
import { notificationCenter } from './notificationCenter'
import { nutrition } from './nutrition'
import { ordering } from './ordering'
import { overview } from './overview'
import { plans } from './plans'
import { programs } from './programs'
import { recordingVisibility } from './recordingVisibility'
import { recoveryOverview } from './recoveryOverview'
import { removal } from './removal'
import { running } from './running'
import { sleep } from './sleep'
import { social } from './social'
import { trainingStatus } from './trainingStatus'
import { workout } from './workout'
import { workspaceActions } from './workspaceActions'
import { workspaceTutorials } from './workspaceTutorials'
import type { MessageTree } from '../messageTree'

/** The families that the shell, the day's plan and the reminders need at once. All others follow the first screen. */
export const startMessages = {
  app,
  assistantDiscussion,
  common,
  connect,
  connections,
  current,
  cycle,
  endurance,
  energyOverview,
  exploration,
  guided,
  header,
  healthData,
  mealAssistant,
  metricGroupDescriptions,
  metricGroups,
  metrics,
  mindfulness,
  mobile,
  movement,
  movementDiscovery,
  notificationCenter,
  nutrition,
  ordering,
  overview,
  plans,
  programs,
  recordingVisibility,
  recoveryOverview,
  removal,
  running,
  sleep,
  social,
  trainingStatus,
  workout,
  workspaceActions,
  workspaceTutorials,
} satisfies MessageTree
