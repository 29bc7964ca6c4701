/*
 * Collects the endpoints of this folder, and those of the product database, into one list. An
 * entry pairs a file name with a get handler, a post handler or both. Handlers made with read take
 * a query and those made with write a request body, and both run on a workspace, while open ones
 * get only the request and the service. The schemas for input and answer sit beside each handler,
 * so this module holds no logic and its work is done once it has loaded.
 */
import type { Endpoint } from '../http/endpoint'
import { productDatabase } from '../outside/productDatabase'
import { accountProfile } from './accountProfile'
import { assistantPreferences } from './assistantPreferences'
import { companion } from './companion'
import { connections } from './connections'
import { deviceLoginExchange } from './deviceLoginExchange'
import { devices } from './devices'
import { deviceToken } from './deviceToken'
import { enduranceActivities, enduranceHistoryRead, enduranceProgressRead, enduranceWorkoutRead } from './endurance'
import { energyHistoryRead } from './energyHistory'
import { eventsTicket } from './eventsTicket'
import { exerciseEvidenceRead } from './exerciseEvidence'
import { externalAuth } from './externalAuth'
import { favorites } from './favorites'
import { foodBrands } from './foodBrands'
import { foodSearch } from './foodSearch'
import { goalStatus } from './goalStatus'
import { locale } from './locale'
import { mealHistory } from './mealHistory'
import { measurementPreferences } from './measurementPreferences'
import { mindfulnessProgressRead } from './mindfulnessProgress'
import { movementPreferencesWrite, movementProgressRead } from './movementProgress'
import { mealRecording, nutrientTracking, nutritionTargets } from './nutritionWrites'
import { notificationPreferences } from './notificationPreferences'
import { notificationRead } from './notificationRead'
import { onboarding } from './onboarding'
import { planItemEvent } from './planItemEvent'
import { profileFacts } from './profileFacts'
import { programs } from './programs'
import { recordRemoval } from './recordRemoval'
import { recovery } from './recovery'
import { routines } from './routines'
import { sleepArchive, sleepHistoryRead, sleepOverviewRead, sleepTimelineRead } from './sleep'
import { social } from './social'
import { socialPhoto } from './socialPhoto'
import { timeline } from './timeline'
import { trainingHistory } from './trainingHistory'
import { tutorials } from './tutorials'
import { usageAnalytics } from './usageAnalytics'
import { website } from './website'
import { writeMarker } from './writeMarker'

/**
 * An endpoint has to be imported and listed here to be part of this list; exporting it from its
 * module is not enough. One module may supply several entries, as sleep does with four. Callers
 * use the file name inside the entry, not the constant: mealHistory answers as
 * companion-meal-history.php, so renaming a constant leaves the address as it was. The product
 * database comes as an array and is therefore spread.
 */
export const endpoints: readonly Endpoint[] = [
  accountProfile,
  assistantPreferences,
  companion,
  connections,
  deviceLoginExchange,
  devices,
  deviceToken,
  enduranceActivities,
  enduranceHistoryRead,
  enduranceProgressRead,
  enduranceWorkoutRead,
  energyHistoryRead,
  eventsTicket,
  exerciseEvidenceRead,
  externalAuth,
  favorites,
  foodBrands,
  foodSearch,
  goalStatus,
  locale,
  mealHistory,
  mealRecording,
  measurementPreferences,
  mindfulnessProgressRead,
  movementPreferencesWrite,
  movementProgressRead,
  notificationPreferences,
  notificationRead,
  nutrientTracking,
  nutritionTargets,
  onboarding,
  planItemEvent,
  profileFacts,
  programs,
  recordRemoval,
  recovery,
  routines,
  sleepArchive,
  sleepHistoryRead,
  sleepOverviewRead,
  sleepTimelineRead,
  social,
  socialPhoto,
  timeline,
  trainingHistory,
  tutorials,
  usageAnalytics,
  website,
  writeMarker,
  ...productDatabase,
]
