/*
 * Gathers the English message families of this folder into one tree. Each family is imported as a
 * plain object and placed under its own name, so the sign-out label ends up at header.signOut and
 * a nested one at healthData.groups.sleep. Importing this module therefore loads every family
 * listed here at once. The smaller table in start.ts takes some of the same objects under the same
 * names, so a path that works there also works here with identical text. Nothing is computed or
 * changed on the way: wording is edited in the family's own module.
 */
import { about } from './about'
import { account } from './account'
import { activities } from './activities'
import { activityTargets } from './activityTargets'
import { app } from './app'
import { appearance } from './appearance'
import { assistantDiscussion } from './assistantDiscussion'
import { body3d } from './body3d'
import { bodyData } from './bodyData'
import { bodyLabs } from './bodyLabs'
import { card } from './card'
import { catalogueFilters } from './catalogueFilters'
import { climbingPlans } from './climbingPlans'
import { climbingSessions } from './climbingSessions'
import { common } from './common'
import { components } from './components'
import { connect } from './connect'
import { connectionDirectory } from './connectionDirectory'
import { connections } from './connections'
import { crossCountrySkiing } from './crossCountrySkiing'
import { current } from './current'
import { cycle } from './cycle'
import { dailyReadiness } from './dailyReadiness'
import { emptyFeatures } from './emptyFeatures'
import { endurance } from './endurance'
import { enduranceMerge } from './enduranceMerge'
import { energyOverview } from './energyOverview'
import { exercise } from './exercise'
import { exerciseEquipment } from './exerciseEquipment'
import { exerciseGuide } from './exerciseGuide'
import { exerciseWorkspace } from './exerciseWorkspace'
import { explanations } from './explanations'
import { exploration } from './exploration'
import { favorites } from './favorites'
import { goals } from './goals'
import { guided } from './guided'
import { hangboarding } from './hangboarding'
import { header } from './header'
import { healthData } from './healthData'
import { heartHistory } from './heartHistory'
import { historyDates } from './historyDates'
import { historySearch } from './historySearch'
import { mealAssistant } from './mealAssistant'
import { measurementSettings } from './measurementSettings'
import { metricGroupDescriptions } from './metricGroupDescriptions'
import { metricGroups } from './metricGroups'
import { metrics } from './metrics'
import { mindfulness } from './mindfulness'
import { mindfulnessProgress } from './mindfulnessProgress'
import { mobile } from './mobile'
import { movement } from './movement'
import { movementDiscovery } from './movementDiscovery'
import { movementOverview } from './movementOverview'
import { notificationCenter } from './notificationCenter'
import { nutrientDescriptions } from './nutrientDescriptions'
import { nutrientFoods } from './nutrientFoods'
import { nutrients } from './nutrients'
import { nutrition } from './nutrition'
import { nutritionPresentation } from './nutritionPresentation'
import { ordering } from './ordering'
import { overview } from './overview'
import { phase } from './phase'
import { placePicker } from './placePicker'
import { planSession } from './planSession'
import { plans } from './plans'
import { profile } from './profile'
import { profileDetails } from './profileDetails'
import { program } from './program'
import { programs } from './programs'
import { provenance } from './provenance'
import { readiness } from './readiness'
import { recordingVisibility } from './recordingVisibility'
import { recovery } from './recovery'
import { recoveryOverview } from './recoveryOverview'
import { regimen } from './regimen'
import { removal } from './removal'
import { routines } from './routines'
import { running } from './running'
import { sessionStages } from './sessionStages'
import { shareImage } from './shareImage'
import { sleep } from './sleep'
import { sleepScore } from './sleepScore'
import { social } from './social'
import { sources } from './sources'
import { supplements } from './supplements'
import { timeline } from './timeline'
import { trainingProgrammes } from './trainingProgrammes'
import { trainingStatus } from './trainingStatus'
import { valueRange } from './valueRange'
import { welcome } from './welcome'
import { wellbeing } from './wellbeing'
import { workout } from './workout'
import { workspaceActions } from './workspaceActions'
import { workspaceTutorials } from './workspaceTutorials'
import type { MessageTree } from '../messageTree'

/**
 * Shorthand properties make the import name double as the first part of each message path, so
 * renaming an import here changes the path of every message in that family. A new family needs
 * both its import and an entry in this object; with the import alone its texts stay out of the
 * tree. The order of entries does not affect lookup by name. Mind the near twins, such as program
 * and programs, recovery and recoveryOverview, or connect and connections: they are separate
 * families, and swapping them would still give a well-formed tree. Because satisfies checks the
 * shape without widening the type, the exact keys stay visible to TypeScript.
 */
export const messages = {
  running,
  activityTargets,
  energyOverview,
  shareImage,
  program,
  phase,
  app,
  guided,
  workout,
  recovery,
  planSession,
  connections,
  connectionDirectory,
  movementOverview,
  connect,
  header,
  appearance,
  account,
  common,
  wellbeing,
  components,
  movement,
  measurementSettings,
  healthData,
  bodyData,
  sleep,
  sleepScore,
  explanations,
  plans,
  current,
  workspaceActions,
  mindfulness,
  mindfulnessProgress,
  timeline,
  activities,
  card,
  profile,
  goals,
  exercise,
  routines,
  movementDiscovery,
  catalogueFilters,
  exerciseGuide,
  body3d,
  exerciseEquipment,
  about,
  mobile,
  profileDetails,
  notificationCenter,
  removal,
  metrics,
  metricGroups,
  metricGroupDescriptions,
  nutrientDescriptions,
  nutrientFoods,
  nutrients,
  supplements,
  regimen,
  sources,
  workspaceTutorials,
  nutrition,
  nutritionPresentation,
  mealAssistant,
  assistantDiscussion,
  ordering,
  overview,
  historyDates,
  emptyFeatures,
  valueRange,
  social,
  crossCountrySkiing,
  bodyLabs,
  climbingPlans,
  climbingSessions,
  cycle,
  dailyReadiness,
  endurance,
  enduranceMerge,
  exerciseWorkspace,
  exploration,
  favorites,
  hangboarding,
  heartHistory,
  historySearch,
  placePicker,
  programs,
  provenance,
  readiness,
  recordingVisibility,
  recoveryOverview,
  sessionStages,
  trainingProgrammes,
  trainingStatus,
  welcome,
} satisfies MessageTree
