/** What an assistant is asked to plan, judge or suggest. */
export const Advice = { Food: 'food', Training: 'training', Health: 'health' } as const
export type Advice = (typeof Advice)[keyof typeof Advice]

const { Food, Training, Health } = Advice

/** Conditions, by words in their titles, that an adviser on anything else has no need to know of. */
const topics: readonly { readonly words: RegExp; readonly mattersTo: readonly Advice[] }[] = [
  {
    words:
      /herpes|hpv|hiv\b|chlamyd|gonorrh|syphilis|wart|erectile|haemorrhoid|hemorrhoid|acne|eczema|psoriasis|hair loss|akne|ekzem|neurodermitis|schuppenflechte|haarausfall|hämorrhoid|tripper|warze|erektion|feigwarze/i,
    mattersTo: [],
  },
  {
    words:
      /depress|anxiety|panic|adhd|ptsd|bipolar|obsessive|burn-?out|insomnia|angst|panik|\badhs\b|zwangsst|schlafst/i,
    mattersTo: [Health],
  },
  {
    words:
      /coeliac|celiac|intoleran|irritable bowel|reflux|heartburn|gastritis|gallstone|zöliakie|unverträglichkeit|reizdarm|sodbrennen|gallenstein/i,
    mattersTo: [Food],
  },
  {
    words:
      /knee|ankle|shoulder|elbow|wrist|finger|heel|\bhip\b|\bfoot\b|back pain|sprain|strain|fracture|broken|tend[io]n|ligament|menisc|pulley|sciatica|knie|knöchel|schulter|handgelenk|ferse|\bfuß|hüft|rücken|verstauch|zerrung|bruch|gebrochen|sehne|bänder|bandscheib|menisk|ischias/i,
    mattersTo: [Training, Health],
  },
]

/** A condition that isn't known here may matter to anything. */
export const mattersTo = (condition: string, advice: readonly Advice[]): boolean => {
  const topic = topics.find(({ words }) => words.test(condition))
  return !topic || topic.mattersTo.some((area) => advice.includes(area))
}
