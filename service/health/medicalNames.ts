import { regimenKind } from '../nutrition/regimen'
import type { Workspace } from '../storage/workspace'
import { conditions, currentConditions } from './conditions'

interface Names {
  readonly conditions?: RegExp
  /** Whatever has become of the condition since. */
  readonly evenIfOver?: boolean
  readonly medicines?: RegExp
}

/** Not the adrenal glands beside them. */
const kidneys = /kidney|(?<!ad)renal|nephr|glomerul|\bckd\b|dialysis|(?<!neben)niere|dialyse/i

/** By words in the names of what the person has and takes: a list of generic names, and the brands that people write. */
const namesOf = {
  /** Not that of a pregnancy, which ends with it: who takes insulin for it is found by the medicine. */
  diabetes: {
    conditions:
      /(?<!pre-?|pr[aä]e?-?|borderline |no |kein |history of |risk of |gestational |schwangerschafts-?)(?:diabet|zuckerkrank|\blada\b|\bt[12]dm?\b)(?!es insipidus|es[ -]?risi|es in (?:the|der) famil)/i,
    medicines:
      /insulin|glargin|lispro|aspart\b|detemir|degludec|gliclazid|glimepirid|glibenclamid|glipizid|glyburid|repaglinid|lantus|toujeo|levemir|tresiba|novorapid|novolog|humalog|fiasp|apidra/i,
  },
  kidneyDisease: { conditions: kidneys },
  /** The need for potassium is that of healthy kidneys: others can't get rid of it. */
  highPotassium: {
    conditions: new RegExp(
      `${kidneys.source}|heart failure|herzinsuffizienz|herzschwäche|addison|adrenal insuff|nebennierenins`,
      'i',
    ),
    medicines:
      /spironolacton|eplerenon|finerenon|amilorid|triamteren|\w{2}pril\b|sartan\b|sacubitril|aliskiren|trimethoprim|co-?trim|c[iy]closporin|tacrolimus|aldactone|inspra|kerendia|entresto/i,
  },
  /** These thin the blood by working against vitamin K. */
  vitaminKBlocker: {
    medicines:
      /warfarin|phenprocoumon|acenocoumarol|fluindion|coumadin|jantoven|marcumar|marcoumar|falithrom|sintrom|vitamin.k.antagonist/i,
  },
  eatingDisorder: {
    conditions: /eating disorder|anorexi|bulimi|binge|arfid|ess-?st(?:ö|oe)rung|magersucht|ess-?(?:brech-?)?sucht/i,
    evenIfOver: true,
  },
  /** The rest of the name says to what. */
  intolerance: { conditions: /allerg|intoleran|unvertr(?:ä|ae)glich|coeliac|celiac|z(?:ö|oe)liakie/i },
} as const satisfies Readonly<Record<string, Names>>

type Sign = keyof typeof namesOf

export function conditionsNamed(workspace: Workspace, sign: Sign): string[] {
  const { conditions: named, evenIfOver }: Names = namesOf[sign]
  if (!named) return []
  return conditions
    .list(workspace, evenIfOver ? {} : { where: [currentConditions] })
    .map(({ body }) => body.data.title)
    .filter((title) => named.test(title.normalize('NFC')))
}

/** Whether the person has, by their conditions and their medicines, what must change a value or an advice. */
export function isKnownOf(workspace: Workspace, sign: Sign): boolean {
  const { medicines }: Names = namesOf[sign]
  return (
    workspace.list(regimenKind).some(({ body }) => medicines?.test(body.name) === true) ||
    conditionsNamed(workspace, sign).length > 0
  )
}
