import { regimenKind } from '../nutrition/regimen'
import type { Workspace } from '../storage/workspace'
import { conditions, currentConditions } from './conditions'

interface Names {
  readonly conditions?: RegExp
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
} as const satisfies Readonly<Record<string, Names>>

/** Whether the person has, by their current conditions and their medicines, what must change a value or an advice. */
export function isKnownOf(workspace: Workspace, sign: keyof typeof namesOf): boolean {
  const names: Names = namesOf[sign]
  return (
    workspace.list(regimenKind).some(({ body }) => names.medicines?.test(body.name) === true) ||
    conditions
      .list(workspace, { where: [currentConditions] })
      .some(({ body }) => names.conditions?.test(body.data.title) === true)
  )
}
