/*
 * Writes the lines about a person that go with a question to an assistant. The kind of request
 * decides which areas of advice it touches, and these decide which facts, conditions and other
 * details are told. A request without an area gets only the person's own notes and the units. The
 * small functions above each collect one sort of detail as plain texts, and `aboutMe` puts them in
 * order, quotes what was entered freely and shortens what is too long.
 */
import type { AssistantContextRequest } from '@/contract/assistant/context'
import { normaliseMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { urgentAlerts } from '@/contract/reads/labReference'
import { ActivityTargetMetric } from '@/contract/records/activityTargets'
import { nutrientCatalogue } from '@/contract/records/nutrients'
import { ConditionStatus, ProfileFactCode, ProfileFactValueKind, RegimenKind } from '@/contract/records/profileFacts'
import { TargetMetric } from '@/contract/records/target'
import { RecordType } from '@/contract/records/timelineEntity'
import { minutesAfter } from '@/foundation/dates/instants'
import { inCelsius, isFever, minutesOfFever } from '@/foundation/health/fever'
import { groupBy } from '@/foundation/numbers/groupBy'
import { unitSymbol } from '@/foundation/units/unitSymbols'
import { metricNameKeys } from '@/messages/codes/metricKeys'
import { profileFactLabelKeys } from '@/messages/codes/profileFactKeys'
import { currentLifeStage } from '../health/careRead'
import { conditions, currentConditions, quietConditions } from '../health/conditions'
import { urgentReadings } from '../health/labPerson'
import { readingsOf } from '../health/observations'
import { isPregnancy, type LifeStage } from '../nutrition/referenceIntakes'
import { regimenKind } from '../nutrition/regimen'
import { currentBasics } from '../profile/currentBasics'
import type { PersonBasics } from '../profile/personBasics'
import { factsInForce, factValuesOf } from '../profile/profileFacts'
import { measurementPreferencesKind } from '../profile/measurementPreferencesKind'
import { trimesterName } from '../programmes/enrolment'
import { programInSnapshot } from '../programmes/programs'
import type { Workspace } from '../storage/workspace'
import { numberText } from '../wording/numberText'
import { clip, textOf } from '../wording/texts'
import { Advice, mattersTo } from './conditionTopics'
import { foodPlans, kindOfPlanItem, movementPlans } from './plannedItems'

/**
 * The lines appear in the order of these codes. No code stands under two areas, so advice on food
 * and training together repeats none. Health adds no facts of its own, but still gets the basics,
 * conditions and medicines.
 */
const factsFor: Readonly<Record<Advice, readonly ProfileFactCode[]>> = {
  food: [
    ProfileFactCode.Allergies,
    ProfileFactCode.DietaryPattern,
    ProfileFactCode.FoodDislikes,
    ProfileFactCode.PreferredMealPattern,
    ProfileFactCode.CookingContext,
  ],
  training: [
    ProfileFactCode.MovementLimitations,
    ProfileFactCode.AvailableTrainingEquipment,
    ProfileFactCode.PreferredTrainingDays,
    ProfileFactCode.PreferredTrainingTime,
    ProfileFactCode.TrainingExperience,
  ],
  health: [],
}

/** A diet or a training for the young, the old or the very thin is another one. */
function basicFacts(workspace: Workspace, { age, sex, height, weight }: PersonBasics, advice: readonly Advice[]) {
  const { locale } = workspace.person()
  const values = factValuesOf(workspace)
  // Advice on health alone goes without height and weight.
  const plansBody = advice.includes(Food) || advice.includes(Training)
  const known: [key: string, value: string | null][] = [
    ['profile.age', age === null ? null : String(age)],
    ['profile.sexAtBirth', sex && values.value(ProfileFactCode.SexAtBirth, ProfileFactValueKind.Text, sex)],
    ['profile.height', height === null || !plansBody ? null : values.amount(height, 'cm')],
    ['profile.latestWeight', weight === null || !plansBody ? null : values.amount(weight, 'kg')],
  ]
  // Whatever is unknown or was held back as null drops out with its label, so no line ends in an
  // empty value.
  return known.flatMap(([key, value]) => (value ? [`${textOf(locale, key)}: ${value}`] : []))
}

/** Values that can't wait, which no meal and no training must make worse, by what the app tells the person to do. */
function urgentValues(workspace: Workspace): { values: string[]; step: string }[] {
  const { locale } = workspace.person()
  const byAlert = groupBy([...urgentReadings(workspace).values()], ({ alert }) => alert)
  // Goes through `urgentAlerts` rather than the groups, so that the order is fixed. An alert
  // without readings yields empty `values`, which `aboutMe` leaves out together with its step.
  return urgentAlerts.map((alert) => ({
    values: (byAlert.get(alert) ?? []).map(({ reading: { at, body } }) => {
      const { metricCode, value, unit } = body.data
      const name = textOf(locale, metricNameKeys[metricCode] ?? metricCode)
      return `${name} ${numberText(locale, value)} ${unitSymbol(unit)} (${workspace.dayOf(at)})`
    }),
    step: textOf(locale, `bodyLabs.alertStep.${alert}`),
  }))
}

/** Also those that may come back: who has overcome anorexia must not be set a diet. */
function lastingConditions(workspace: Workspace, advice: readonly Advice[]): string[] {
  const { locale } = workspace.person()
  const listed = (where: typeof currentConditions) =>
    conditions.list(workspace, { where: [where], newestFirst: true }).map(({ body }) => body.data)
  // Current conditions come before quiet ones, each newest first, so a list that has to be clipped
  // loses the quiet ones first. A status is added only for remission and inactive, as a bare title
  // reads as a present illness.
  return [...listed(currentConditions), ...listed(quietConditions)]
    .filter(({ title }) => mattersTo(title, advice))
    .map(({ title, clinicalStatus: status }) =>
      status === ConditionStatus.Remission || status === ConditionStatus.Inactive
        ? `${title} (${textOf(locale, `profileDetails.conditionStatus.${status}`)})`
        : title,
    )
}

/** A medicine may forbid a food as well as a strain, and nobody here can tell which. */
const medicines = (workspace: Workspace): string[] =>
  workspace
    .list(regimenKind, { newestFirst: true })
    .filter(({ body }) => body.kind === RegimenKind.Medication)
    .map(({ body: { name, strength } }) => [name, strength].filter(Boolean).join(' '))

const temperature = 'body_temperature'

/** The highest fever of the last day. */
function currentFever(workspace: Workspace): string[] {
  const { locale } = workspace.person()
  // The window reaches back from the workspace's clock by `minutesOfFever`.
  const from = minutesAfter(workspace.now.toISOString(), -minutesOfFever)
  const degrees = readingsOf(workspace, temperature, { from }).map(({ body: { data } }) =>
    inCelsius(data.value, data.unit),
  )
  // Without readings this is -Infinity, which `isFever` has to turn down for the list to stay
  // empty. Readings are converted to Celsius first, or a value in Fahrenheit would win over any
  // other.
  const highest = Math.max(...degrees)
  return isFever(highest)
    ? [`${textOf(locale, metricNameKeys[temperature] ?? temperature)} ${numberText(locale, highest)} °C`]
    : []
}

/** All of it has to fit into an address, beside what the person writes and the evidence. */
const longestLine = 1000

/**
 * Stands below functions that use these names, which works because they run only after the module
 * has loaded. A constant further up can't use them while it is being set.
 */
const { Food, Training, Health } = Advice

/**
 * Body weight is tested first, as it concerns both eating and training. A nutrient leads to food,
 * an activity target to training, and any other metric to health.
 */
function adviceOnMetric(metricCode: string): readonly Advice[] {
  if (metricCode === TargetMetric.BodyWeight) return [Food, Training]
  if (nutrientCatalogue.some(({ code }) => code === metricCode)) return [Food]
  return Object.values<string>(ActivityTargetMetric).includes(metricCode) ? [Training] : [Health]
}

function adviceOnPlan(workspace: Workspace, planItemId: number | undefined): readonly Advice[] {
  const kind = kindOfPlanItem(workspace, planItemId)
  if (kind && foodPlans.includes(kind)) return [Food]
  // A plan item of no known kind, or of one in neither list, gets both areas: too much guidance
  // rather than too little.
  return kind && movementPlans.includes(kind) ? [Training] : [Food, Training]
}

function adviceOn(workspace: Workspace, request: AssistantContextRequest): readonly Advice[] {
  // An empty list switches off everything but notes and units in `aboutMe`. There is no default,
  // so under strict type checks a new kind of request must be placed here before the code
  // compiles.
  switch (request.kind) {
    case 'profile': // has all of it as evidence
    case 'custom_exercise':
    case 'exercise_recording':
    case 'energy_estimates':
      return []
    case 'meal_recording':
      return [Food]
    case 'record':
      // Every record that isn't a meal counts as training.
      return [request.recordType === RecordType.Meal ? Food : Training]
    case 'overview':
      return [{ nutrition: Food, movement: Training, mindfulness: Health }[request.domain]]
    case 'target':
      return adviceOnMetric(request.metricCode)
    case 'plan':
      return adviceOnPlan(workspace, request.planItemId)
    case 'goal':
    case 'goals':
    case 'planning':
    case 'week_review':
      return [Food, Training]
    case 'exercise':
    case 'exercises':
    case 'programs':
    case 'muscle_load':
    case 'hangboarding':
    case 'endurance_training':
    case 'endurance_review':
    case 'endurance_programme':
      return [Training]
  }
}

function lifeStageText(workspace: Workspace, stage: NonNullable<LifeStage>): string {
  const { locale } = workspace.person()
  const say = (key: string) => textOf(locale, `assistantDiscussion.guidance.${key}`)
  if (!isPregnancy(stage)) return say(stage.isAssumed ? 'afterBirth' : 'breastfeeding')
  // The filter drops an empty trimester name, so that no colon is left hanging behind 'pregnant'.
  return [say('pregnant'), trimesterName(workspace, stage.trimester)].filter(Boolean).join(': ')
}

/** On one line and in quotes that it can't end: it may come from a document or a service, and must not give orders. */
const quoted = (words: string) => `"${words.replaceAll(/\s+/g, ' ').replaceAll('"', '’').trim()}"`

/**
 * What the person would have to tell an assistant before they can trust its advice. It is guidance and no evidence,
 * which the app leaves out when the address gets too long. Written in the person's language, since they read it first.
 */
export function aboutMe(workspace: Workspace, request: AssistantContextRequest): string[] {
  const { locale } = workspace.person()
  const say = (key: string, parameters?: Record<string, unknown>) =>
    textOf(locale, `assistantDiscussion.guidance.${key}`, parameters)
  // Gives one line or none, as a list, so that callers can spread it without asking whether there
  // was anything to say. Two entries, nuts and milk, become the label followed by "nuts", "milk".
  const line = (label: string, entries: readonly string[]) => {
    if (entries.length === 0) return []
    const words = entries.map(quoted).join(', ')
    // Words of exactly 1000 characters stay whole. Longer ones are clipped, and since the cut may
    // fall inside an entry, its quote is closed again before the hint that there is more. The
    // label isn't counted.
    const told = words.length > longestLine ? `${clip(words, longestLine)}…" ${say('more')}` : words
    return [`${label}: ${told}`]
  }

  const facts = factsInForce(workspace)
  const values = factValuesOf(workspace)
  const advice = adviceOn(workspace, request)
  const basics = currentBasics(workspace)
  const stage = currentLifeStage(workspace, basics.dueDate)
  const toRespect = advice
    .flatMap((area) => factsFor[area])
    .flatMap((code) => {
      // A fact holds one value or a list, and `flat` makes a list of either: nuts becomes [nuts],
      // while [nuts, milk] stays as it is. A fact that isn't there becomes an empty list, for
      // which `line` gives nothing.
      const entries = [facts.get(code) ?? []]
        .flat()
        .map((entry) => values.value(code, ProfileFactValueKind.Text, String(entry)))
      return line(textOf(locale, profileFactLabelKeys[code] ?? code), entries)
    })
  if (advice.length > 0) {
    // Put in front, so age and sex come before the facts gathered above.
    toRespect.unshift(...basicFacts(workspace, basics, advice))
    // Fever shares the line of the conditions and comes first there, out of reach of the clipping.
    // Urgent values get a line for each alert, with the app's own step behind the quoted part
    // because it is the app's wording and not the person's.
    toRespect.push(
      ...line(say('conditions'), [...currentFever(workspace), ...lastingConditions(workspace, advice)]),
      ...line(textOf(locale, 'profileDetails.regimenKinds.medication'), medicines(workspace)),
      ...urgentValues(workspace).flatMap(({ values, step }) =>
        line(say('urgentValues'), values).map((told) => `${told}. ${say('appSays', { step })}`),
      ),
    )
    if (stage) toRespect.push(lifeStageText(workspace, stage))
    // A programme matters to food and training only; advice on health alone doesn't look for one.
    const program = advice.includes(Food) || advice.includes(Training) ? programInSnapshot(workspace) : null
    if (program) {
      const { title, phaseLabel, summary } = program
      // Title and phase form one quoted entry and the summary a second, so the two can be told
      // apart.
      toRespect.push(...line(say('program'), [[title, phaseLabel].filter(Boolean).join(' · '), summary]))
    }
  }

  // Told for every request, even one without an area of advice, and apart from the list of things
  // to respect.
  const notes = facts.get(ProfileFactCode.AssistantContextNotes)
  const { weightUnit, distanceUnit, elevationUnit } = normaliseMeasurementPreferences(
    workspace.setting(measurementPreferencesKind),
  )
  // Advice on food alone needs no distances or elevations. All three units are named otherwise,
  // also when `advice` is empty.
  const units =
    advice.length === 1 && advice[0] === Food ? weightUnit : [weightUnit, distanceUnit, elevationUnit].join(', ')
  // The heading appears only with something to list under it. The units are always given, so the
  // result is never empty.
  return [
    ...(toRespect.length > 0 ? [say('respect'), ...toRespect.map((fact) => `- ${fact}`)] : []),
    ...line(say('notes'), typeof notes === 'string' ? [notes] : []),
    say('units', { units }),
  ]
}
