/** What an assistant is asked to plan, judge or suggest. */
export const Advice = { Food: 'food', Training: 'training', Health: 'health' } as const
export type Advice = (typeof Advice)[keyof typeof Advice]

const { Food, Training, Health } = Advice

/** Conditions, by single words of their titles, that an adviser on anything else has no need to know of. */
const topics: readonly { readonly words: RegExp; readonly mattersTo: readonly Advice[] }[] = [
  {
    words:
      /^(?:herpes|zoster|genital|anal$|hpv$|hiv(?:-|$)|chlamyd|gonorrh|syphilis|warts?$|erectile|haemorrhoid|hemorrhoid|acne|eczema|psoriasis$|hair$|loss$|akne|ekzem|neurodermitis|schuppenflechte|haarausfall|hämorrhoid|tripper|warzen?$|erektion|feigwarze)/,
    mattersTo: [],
  },
  {
    words:
      /^(?:depress|anxiety|panic|attacks?$|adhd$|ptsd$|bipolar|obsessive|compulsive|burn-?out|insomnia|social$|angst|panik|adhs$|zwangsst|schlafst)/,
    mattersTo: [Health],
  },
  {
    words:
      /^(?:coeliac|celiac|intoleran|lactose$|fructose$|histamine$|gluten$|irritable$|bowel$|reflux|heartburn|gastritis|gallstone|zöliakie|reizdarm|sodbrennen|gallenstein)|(?:intoleranz|unverträglichkeit)$/,
    mattersTo: [Food],
  },
  {
    words:
      /^(?:runner|tennis|golfer|patell|achill|rotator|cuff$|plantar|knee|ankles?$|shoulder|frozen$|elbow|wrist|fingers?$|heels?$|hips?$|foot$|feet$|back$|sprain|strain|fracture|broken$|arms?$|legs?$|tend[io]n|ligament|menisc|pulley|sciatica|knie|knöchel|schulter|ellenbogen|handgelenk|ferse|fuß|hüft|rücken|verstauch|zerrung|gebrochen|bänder|bandscheib|menisk|ischias)|(?:arm|bein|finger|knochen|rippen|leisten)bruch$|sehnen?/,
    mattersTo: [Training, Health],
  },
]

/** Words that name no condition of their own. */
const empty =
  /^(?:[\d.]+|and|or|with|after|the|in|of|on|my|a|und|oder|mit|nach|bei|im|am|der|die|das|left|right|both|old|new|mild|moderate|severe|chronic|acute|recurrent|pains?|aches?|infection|injury|disorder|syndrome|disease|dysfunction|positive|generali[sz]ed|surgery|operation|replacement|positiv|links?|rechts?|(?:linke|rechte|alte|neue|leichte|schwere|chronische|akute)[rsn]?|beide|leicht|schwer|chronisch|akut|schmerz(?:en)?|verletzung|infektion|störung|syndrom|s)$/

/** When in doubt it does: a title may hold two conditions, and a word that isn't known here may matter to anything. */
export const mattersTo = (condition: string, advice: readonly Advice[]): boolean => {
  const words = condition.toLowerCase().match(/[\p{L}\p{M}\d.-]+/gu) ?? []
  const telling = words.filter((word) => !empty.test(word))
  return (
    telling.length === 0 ||
    telling.some((word) => {
      const topic = topics.find((candidate) => candidate.words.test(word))
      return !topic || topic.mattersTo.some((area) => advice.includes(area))
    })
  )
}
