/*
 * Describes the services whose health data can be imported: their label, Android package, the
 * categories they deliver and those proposed at first. Shared category lists are built first and
 * reused by several services, so a change to one list reaches every service that refers to it. The
 * codes form a tuple whose members are the required keys of the table, which ties the two together
 * at compile time. The helpers at the end cover the services that do not follow the general
 * pattern.
 */
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import { bodyMeasurements, importedMeasurements } from '@/contract/records/bodyMeasurements'
import { ConnectedService } from '@/contract/records/vocabulary'
import { HealthConnectCategory } from './healthImport'

/**
 * Short alias that keeps the long category lists below readable.
 */
const C = HealthConnectCategory
/**
 * Tests for the presence of a `byScale` key, not for its value: an entry with `byScale: false`
 * would be selected too.
 */
const scaleMeasurements = importedMeasurements.filter((code) => 'byScale' in bodyMeasurements[code])

/**
 * Weight and body fat are named here, and the remaining measurements follow from
 * `bodyMeasurements`. A measurement marked there as coming from a scale is thereby offered for the
 * scale services without a change here.
 */
export const bodyCompositionCategories: readonly HealthConnectCategory[] = Object.freeze([
  C.Weight,
  C.BodyFat,
  ...scaleMeasurements,
])
/**
 * The Set puts the scale measurements first and then adds the other imported ones, each once. If
 * a, b and c are imported and only b comes from a scale, the order is b, a, c. It removes repeats
 * between those two lists, not against the categories named by hand around it.
 */
export const broadHealthCategories: readonly HealthConnectCategory[] = Object.freeze([
  C.Weight,
  C.BodyFat,
  C.Exercise,
  C.Sleep,
  C.Steps,
  C.RestingHeartRate,
  C.HeartRate,
  C.SystolicBloodPressure,
  C.DiastolicBloodPressure,
  C.HeartRateVariability,
  C.RespiratoryRate,
  C.OxygenSaturation,
  ...new Set([...scaleMeasurements, ...importedMeasurements]),
  C.Vo2Max,
  C.BodyTemperature,
  C.BloodGlucose,
  C.Nutrition,
  C.Hydration,
])
/**
 * Also the default of services that deliver far more: they offer the broad list but propose just
 * these two.
 */
export const activityHealthCategories: readonly HealthConnectCategory[] = Object.freeze([C.Exercise, C.Steps])
export const sleepAndStepsCategories: readonly HealthConnectCategory[] = Object.freeze([C.Sleep, C.Steps])
export const exerciseHealthCategories: readonly HealthConnectCategory[] = Object.freeze([C.Exercise])

/**
 * `defaultCategories` has to be a subset of `categories`, since a service cannot propose what it
 * does not deliver. The type cannot express this; a test checks it. The defaults may be empty, as
 * for the cycle apps, and then the person starts with nothing selected.
 */
export interface ConnectedServiceEntry {
  readonly label: string
  /** The Android package that writes the service's data; null for a group of apps. */
  readonly packageName: string | null
  /**
   * What the service can deliver, and so the widest choice a person has for it.
   */
  readonly categories: readonly HealthConnectCategory[]
  /** The categories proposed when the person connects the service. */
  readonly defaultCategories: readonly HealthConnectCategory[]
}

/** The services whose data can arrive through the phone's health store. */
export const connectedServiceCodes = Object.freeze([
  ConnectedService.SamsungHealth,
  ConnectedService.GoogleFit,
  ConnectedService.Oura,
  ConnectedService.Whoop,
  ConnectedService.MindfulnessApps,
  ConnectedService.CycleApps,
  ConnectedService.Hevy,
  ConnectedService.Fitbit,
  ConnectedService.Garmin,
  ConnectedService.Zepp,
  ConnectedService.Withings,
  ConnectedService.Wyze,
  ConnectedService.Renpho,
  ConnectedService.Eufy,
  ConnectedService.Polar,
  ConnectedService.Cronometer,
  ConnectedService.Liftosaur,
  ConnectedService.Lyfta,
  ConnectedService.Gravl,
] as const)

/**
 * The key type comes from `connectedServiceCodes`, so a code without an entry, or an entry without
 * a code, does not compile. Keep the entries in the order of the codes, because the test compares
 * both as ordered lists. Package names must differ between services, or data could not be traced
 * to one of them. Withings takes the broad list minus nutrition and hydration, so a category added
 * there reaches Withings too.
 */
export const connectedServices: Readonly<Record<(typeof connectedServiceCodes)[number], ConnectedServiceEntry>> =
  deepFreeze({
    samsung_health: {
      label: 'Samsung Health',
      packageName: 'com.sec.android.app.shealth',
      categories: broadHealthCategories,
      defaultCategories: activityHealthCategories,
    },
    google_fit: {
      label: 'Google Fit',
      packageName: 'com.google.android.apps.fitness',
      categories: broadHealthCategories,
      defaultCategories: activityHealthCategories,
    },
    oura: {
      label: 'Oura',
      packageName: 'com.ouraring.oura',
      categories: [C.Weight, C.Exercise, C.Sleep, C.Steps, C.HeartRateVariability, C.HeartRate, C.Height],
      defaultCategories: [C.Sleep, C.Steps],
    },
    whoop: {
      label: 'WHOOP',
      packageName: 'com.whoop.android',
      categories: [C.Exercise, C.Sleep, C.Steps, C.RestingHeartRate, C.RespiratoryRate, C.OxygenSaturation],
      defaultCategories: [C.Sleep, C.Steps],
    },
    mindfulness_apps: {
      label: 'Mindfulness apps',
      packageName: null,
      categories: [C.Mindfulness],
      defaultCategories: [C.Mindfulness],
    },
    cycle_apps: {
      label: 'Cycle apps',
      packageName: null,
      categories: [C.MenstrualPeriod, C.MenstrualFlow],
      defaultCategories: [],
    },
    hevy: { label: 'Hevy', packageName: 'com.hevy', categories: [C.Exercise], defaultCategories: [C.Exercise] },
    fitbit: {
      label: 'Google Health (Fitbit)',
      packageName: 'com.fitbit.FitbitMobile',
      categories: broadHealthCategories,
      defaultCategories: sleepAndStepsCategories,
    },
    garmin: {
      label: 'Garmin Connect',
      packageName: 'com.garmin.android.apps.connectmobile',
      categories: [C.Weight, C.BodyFat, C.HeartRate, C.Exercise, C.Sleep, C.Steps, C.RestingHeartRate],
      defaultCategories: sleepAndStepsCategories,
    },
    zepp: {
      label: 'Zepp / Amazfit',
      packageName: 'com.huami.watch.hmwatchmanager',
      categories: [
        C.Weight,
        C.Exercise,
        C.Sleep,
        C.Steps,
        C.RestingHeartRate,
        C.RespiratoryRate,
        C.OxygenSaturation,
        C.Height,
        C.Vo2Max,
      ],
      defaultCategories: sleepAndStepsCategories,
    },
    withings: {
      label: 'Withings',
      packageName: 'com.withings.wiscale2',
      categories: broadHealthCategories.filter((category) => category !== C.Nutrition && category !== C.Hydration),
      defaultCategories: [C.Weight, C.BodyFat],
    },
    wyze: {
      label: 'Wyze Scale',
      packageName: 'com.hualai',
      categories: bodyCompositionCategories,
      defaultCategories: bodyCompositionCategories,
    },
    renpho: {
      label: 'RENPHO Health',
      packageName: 'com.renpho.health',
      categories: bodyCompositionCategories,
      defaultCategories: bodyCompositionCategories,
    },
    eufy: {
      label: 'eufy Life',
      packageName: 'com.oceanwing.smarthome',
      categories: bodyCompositionCategories,
      defaultCategories: bodyCompositionCategories,
    },
    polar: {
      label: 'Polar Flow',
      packageName: 'fi.polar.polarflow',
      categories: [
        C.Weight,
        C.Height,
        C.Vo2Max,
        C.HeartRate,
        C.Exercise,
        C.Sleep,
        C.Steps,
        C.RestingHeartRate,
        C.OxygenSaturation,
      ],
      defaultCategories: sleepAndStepsCategories,
    },
    cronometer: {
      label: 'Cronometer',
      packageName: 'com.cronometer.android.gold',
      categories: [
        C.Weight,
        C.BodyFat,
        C.RestingHeartRate,
        C.HeartRateVariability,
        C.RespiratoryRate,
        C.OxygenSaturation,
        C.Height,
        C.BodyWaterMass,
        C.BodyTemperature,
        C.BloodGlucose,
        C.Nutrition,
        C.Hydration,
      ],
      defaultCategories: [C.Nutrition, C.Hydration],
    },
    liftosaur: {
      label: 'Liftosaur',
      packageName: 'com.liftosaur.www.twa',
      categories: [C.Weight, C.BodyFat, C.Exercise],
      defaultCategories: [C.Exercise],
    },
    lyfta: { label: 'Lyfta', packageName: 'com.lyfta', categories: [C.Exercise], defaultCategories: [C.Exercise] },
    gravl: {
      label: 'Gravl',
      packageName: 'com.liteup.getgains',
      categories: [C.Exercise],
      defaultCategories: [C.Exercise],
    },
  })

/**
 * Says nothing about whether the service has an entry in `connectedServices`: Ultrahuman has none
 * and still gives true, while Cronometer has one and gives false. Look up an entry separately.
 */
export const isConnectableService = (service: ConnectedService): boolean => service !== ConnectedService.Cronometer

/**
 * Ultrahuman has to be handled first because the table has no entry for it; reading `label` from
 * the missing entry would throw. The comparison also narrows the type, so that the lookup compiles
 * for the services that remain.
 */
export const connectedServiceLabel = (service: ConnectedService): string =>
  service === ConnectedService.Ultrahuman ? 'Ultrahuman' : connectedServices[service].label

/**
 * Uses an object and a type of the same name: code refers to `IntegrationTransport.CloudApi`,
 * while the type is the union of the strings.
 */
export const IntegrationTransport = {
  HealthConnect: 'health_connect',
  HevyApi: 'hevy_api',
  CloudApi: 'cloud_api',
} as const
export type IntegrationTransport = (typeof IntegrationTransport)[keyof typeof IntegrationTransport]
