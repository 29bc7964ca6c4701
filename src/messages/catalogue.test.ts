/*
 * Guards the English and German message catalogues against lost, missing, surplus, untranslated or
 * broken texts. Both trees are flattened once into maps from dotted key to message, and the checks
 * read those maps. One block of tests runs once per language; the last two tests compare the
 * languages with each other. Most checks gather the offenders into a list and expect it to be
 * empty, so a failure names them all at once.
 */
import { describe, expect, it } from 'vitest'
import {
  exerciseCategoryDescriptionKeys,
  exerciseCategoryNameKeys,
  exerciseDescriptionKeys,
  exerciseFieldNameKeys,
  exerciseNameKeys,
  exerciseSchemaNameKeys,
  exerciseVariantDescriptionKeys,
  exerciseVariantNameKeys,
} from './codes/exerciseKeys'
import { metricGroupDescriptionKeys, metricGroupNameKeys, metricNameKeys } from './codes/metricKeys'
import { nutrientDescriptionKeys, nutrientFoodKeys } from './codes/nutrientKeys'
import {
  supplementDescriptionKeys,
  supplementGroupDescriptionKeys,
  supplementGroupLabelKeys,
  supplementLabelKeys,
} from './codes/supplementKeys'
import { messages as german } from './de'
import { messages as english } from './en'
import type { MessageTree } from './messageTree'
import { readMessage } from './readMessage'

/** The fewest texts that each family holds. A new text needs no change here; one that is taken out on purpose does. */
const fewestTexts = {
  running: 280,
  activityTargets: 24,
  energyOverview: 22,
  shareImage: 10,
  program: 90,
  phase: 2,
  app: 1,
  guided: 108,
  workout: 79,
  recovery: 79,
  planSession: 26,
  connections: 176,
  connectionDirectory: 5,
  movementOverview: 26,
  connect: 88,
  header: 4,
  appearance: 4,
  account: 31,
  common: 65,
  wellbeing: 17,
  components: 2,
  movement: 328,
  measurementSettings: 15,
  healthData: 14,
  bodyData: 3,
  sleep: 54,
  sleepScore: 34,
  explanations: 28,
  plans: 114,
  current: 13,
  workspaceActions: 7,
  mindfulness: 23,
  mindfulnessProgress: 18,
  timeline: 13,
  activities: 77,
  card: 22,
  profile: 74,
  goals: 77,
  exercise: 1608,
  routines: 61,
  movementDiscovery: 56,
  catalogueFilters: 3,
  exerciseGuide: 38,
  body3d: 8,
  exerciseEquipment: 53,
  about: 102,
  mobile: 267,
  profileDetails: 20,
  notificationCenter: 104,
  removal: 23,
  metrics: 264,
  metricGroups: 7,
  metricGroupDescriptions: 7,
  nutrientDescriptions: 65,
  nutrientFoods: 65,
  nutrients: 32,
  supplements: 85,
  regimen: 15,
  sources: 23,
  workspaceTutorials: 23,
  nutrition: 82,
  nutritionPresentation: 35,
  mealAssistant: 122,
  assistantDiscussion: 43,
  ordering: 5,
  overview: 32,
  historyDates: 2,
  emptyFeatures: 1,
  valueRange: 5,
  social: 305,
  crossCountrySkiing: 61,
  bodyLabs: 18,
  climbingPlans: 333,
  climbingSessions: 306,
  cycle: 135,
  dailyReadiness: 41,
  endurance: 249,
  enduranceMerge: 29,
  exerciseWorkspace: 64,
  exploration: 18,
  favorites: 3,
  hangboarding: 400,
  heartHistory: 30,
  historySearch: 14,
  placePicker: 19,
  programs: 25,
  provenance: 7,
  readiness: 3,
  recordingVisibility: 19,
  recoveryOverview: 71,
  sessionStages: 2,
  trainingProgrammes: 64,
  trainingStatus: 71,
  welcome: 14,
}

/** Each group of texts with the tables that say which codes have one. */
const codeTables: Record<string, readonly Readonly<Record<string, string>>[]> = {
  'exercise.names': [exerciseNameKeys],
  'exercise.descriptions': [exerciseDescriptionKeys],
  'exercise.categoryNames': [exerciseCategoryNameKeys],
  'exercise.categoryDescriptions': [exerciseCategoryDescriptionKeys],
  'exercise.fieldNames': [exerciseFieldNameKeys],
  'exercise.schemaNames': [exerciseSchemaNameKeys],
  'exercise.variantNames': [exerciseVariantNameKeys],
  'exercise.variantDescriptions': [exerciseVariantDescriptionKeys],
  metrics: [metricNameKeys],
  metricGroups: [metricGroupNameKeys],
  metricGroupDescriptions: [metricGroupDescriptionKeys],
  nutrientDescriptions: [nutrientDescriptionKeys],
  nutrientFoods: [nutrientFoodKeys],
  'supplements.entries': [supplementLabelKeys, supplementDescriptionKeys],
  'supplements.groups': [supplementGroupLabelKeys, supplementGroupDescriptionKeys],
}

/** Shown as markup in the set-up guides of the assistants; everywhere else a text is plain. */
const linkMessages = [
  'connect.chatgptSteps.addText',
  'connect.chatgptUpdates.text',
  'connect.claudeSteps.openText',
  'connect.geminiSteps.open',
  'connect.grokSteps.open',
  'connect.mistralSteps.open',
]

/**
 * Joins the names on the way down with dots, as message keys are written: { card: { ui: 'x' } }
 * gives ['card.ui', 'x'].
 */
function flatten(tree: MessageTree, path = ''): [key: string, message: string][] {
  return Object.entries(tree).flatMap(([name, node]): [string, string][] =>
    typeof node === 'string' ? [[path + name, node]] : flatten(node, `${path}${name}.`),
  )
}

/**
 * The tree serves readMessage and the count per family; the map serves look-ups by full key.
 */
const catalogues = {
  en: { tree: english, texts: new Map(flatten(english)) },
  de: { tree: german, texts: new Map(flatten(german)) },
}
/**
 * Pairing each language with the other lets the key check run in both directions.
 */
const languages = [
  { language: 'en', other: 'de' },
  { language: 'de', other: 'en' },
] as const

/**
 * The bar counts as a separator only with a space on both sides.
 */
const pluralForms = (message: string) => message.split(' | ')
/**
 * Repeats and order do not matter, since translations may move a placeholder: "{b} {a} {a}" gives
 * "a, b".
 */
const placeholders = (message: string) =>
  [...new Set([...message.matchAll(/\{(\w+)\}/g)].map(([, name]) => name))].sort().join(', ')

/** Common words that the other language does not have. A capital with an umlaut may begin a name (Müllerian). */
const foreignWords = {
  en: [
    /(?<!\p{L})(und|oder|der|das|den|dem|ein|eine|einen|ist|sind|nicht|kein|keine|mit|für|von|zum|zur|auf|bei|wird|werden|du|dein|deine|noch)(?!\p{L})/iu,
    /(?<!\p{L})\p{Ll}*[äöüß]/u,
  ],
  de: [/(?<!\p{L})(and|the|with|from|for|of|your|you|is|are|this|that|when|have|has|by)(?!\p{L})/iu],
}

describe.each(languages)('the $language catalogue', ({ language, other }) => {
  const { tree, texts } = catalogues[language]

  it('has lost no family and no text', () => {
    const families: MessageTree = tree
    // A family that is gone counts as zero texts and is reported like one that shrank, for example
    // "phase: 0 of 2".
    const lost = Object.entries(fewestTexts).flatMap(([family, fewest]) => {
      const node = families[family] ?? {}
      const count = typeof node === 'string' ? 0 : flatten(node).length
      return count < fewest ? [`${family}: ${count} of ${fewest}`] : []
    })
    expect(lost).toEqual([])
  })

  it('has no key that the other language lacks', () => {
    // Passing for both languages means that the two sets of keys are equal.
    expect([...texts.keys()].filter((key) => !catalogues[other].texts.has(key))).toEqual([])
  })

  it('has a text for each code of the code tables, and no other', () => {
    // A blank text counts as missing too, hence the trim.
    const missing = Object.values(codeTables).flatMap((tables) =>
      tables.flatMap((table) => Object.values(table).filter((key) => !texts.get(key)?.trim())),
    )
    const listed = new Set(
      Object.values(codeTables).flatMap((tables) => tables.flatMap((table) => Object.values(table))),
    )
    // The dot after the group keeps the match to whole names. Texts outside these groups have no
    // code table and are not judged here.
    const extra = [...texts.keys()].filter(
      (key) => Object.keys(codeTables).some((group) => key.startsWith(`${group}.`)) && !listed.has(key),
    )
    expect({ missing, extra }).toEqual({ missing: [], extra: [] })
  })

  it('speaks its own language', () => {
    // German gyms call many exercises by their English names.
    const foreign = [...texts].filter(([key, message]) => {
      // Tags and placeholder names are code, not language, so they go before the words are looked
      // at.
      const words = message.replace(/<[^>]*>|\{\w+\}/g, '')
      return !key.startsWith('exercise.names.') && foreignWords[language].some((pattern) => pattern.test(words))
    })
    expect(foreign).toEqual([])
  })

  it('holds markup only in the messages that are shown as markup: one link each', () => {
    // Plain text, one https link with a label that is not empty, then plain text. A second tag of
    // any kind does not fit.
    const link = /^[^<>]*<a href="https:\/\/[^"<>]+"[^<>]*>[^<>]+<\/a>[^<>]*$/
    const withMarkup = [...texts].filter(([, message]) => /[<>]/.test(message))
    // The keys found are sorted, so linkMessages must stay in alphabetical order. A listed message
    // that loses its link fails here as well.
    expect(withMarkup.map(([key]) => key).sort()).toEqual(linkMessages)
    expect(withMarkup.filter(([, message]) => !link.test(message))).toEqual([])
  })

  it('renders every form of every message as it is written', () => {
    const wrong = [...texts].flatMap(([key, message]) => {
      const forms = pluralForms(message)
      return forms.flatMap((form, index) => {
        // Two forms stand for one and more, three for none, one and more.
        const count = forms.length === 3 ? index : index + 1
        // Each placeholder is filled with its own name in angle quotes, so one that is left out or
        // mixed up shows in the result. They are taken from the whole message, as one form may
        // lack a placeholder that another has.
        const values = Object.fromEntries(
          [...message.matchAll(/\{(\w+)\}/g)].map(([, name = '']): [string, string | number] => [name, `‹${name}›`]),
        )
        // Replaces the quoted name by a number, which the choice of the plural form needs. With
        // two forms the counts are 1 and 2; with three they are 0, 1 and 2.
        if (forms.length > 1 || 'count' in values) values.count = count
        const expected = form.replace(/\{(\w+)\}/g, (_, name: string) => String(values[name]))
        const shown = readMessage(tree, key, values)
        // The second test catches a form that renders faithfully but is blank.
        return shown === expected && /\S/.test(shown) ? [] : [{ key, shown, expected }]
      })
    })
    expect(wrong).toEqual([])
  })
})

it('gives both languages the same placeholders and plural forms', () => {
  const unequal = [...catalogues.en.texts].flatMap(([key, message]) => {
    // A key without a counterpart is compared with itself and passes, because the key check
    // already reports it.
    const counterpart = catalogues.de.texts.get(key) ?? message
    const equal =
      placeholders(message) === placeholders(counterpart) &&
      pluralForms(message).length === pluralForms(counterpart).length
    return equal ? [] : [{ key, en: message, de: counterpart }]
  })
  expect(unequal).toEqual([])
})

it('leaves no sentence untranslated', () => {
  // Equal texts are allowed while they have fewer than three words of two or more letters, as
  // names and short labels are often the same in both languages. Placeholders are not counted:
  // "{count} kg" has one word.
  const same = [...catalogues.en.texts].filter(
    ([key, message]) =>
      message === catalogues.de.texts.get(key) &&
      (message.replace(/\{\w+\}/g, '').match(/\p{L}{2,}/gu) ?? []).length >= 3,
  )
  expect(same).toEqual([])
})
