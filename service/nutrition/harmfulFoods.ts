import { folded } from './foods/foodWords'
import type { NutrientAmounts } from './meals'

/** What parts one food from the next in a text; "Beer, alcohol-free" and "Leberwurst, vegan" are one. */
const betweenFoods =
  /[\n;+&]|(?:,| und| and| mit| with| auf| on) (?!(?:vegan|vegetari(?:an|sch)|alkoholfrei|alcohol.free|non.?alcoholic|koffeinfrei|decaf)(?:$|[\n,)])|0)/

/** Tells whether a text names such a food. Both patterns are written as people write, and folded like the text. */
function foodNamed(words: string, harmless: string): (text: string) => boolean {
  const named = new RegExp(folded(words))
  const spared = new RegExp(folded(`${harmless}|\\b(?:no|without|ohne|keine?n?) \\w*(?:${words})`))
  return (text) =>
    folded(text)
      .split(betweenFoods)
      .some((food) => named.test(food) && !spared.test(food))
}

const meatless = 'vegan|vegetari|veggie|pflanzlich|plant.based'
/** What else pâtés are made of. */
const mild =
  'fisch|fish|lachs|salmon|forelle|trout|makrele|mackerel|thun|tuna|krabben|crab|gemüse|vegetable|pilz|mushroom|' +
  'champignon|linsen|lentil|bean|königin|blätterteig'

/** "Kleber" is gluten, "Leberkäse" mostly holds no liver, and "pâte" with a second word is dough. */
export const namesLiver = foodNamed(
  '\\bliver(?!pool)|(?<!(?<!c)k)leber(?!-?käs|blümchen|tee|wert)|läberli|\\bfoie\\b|\\bpâté\\b|pasteten?\\b|haggis|' +
    '\\bfaggots\\b|braunschweiger(?! mett)|innereien|\\boffal\\b|\\bgiblets\\b',
  `${meatless}|(?:${mild})\\w* ?(?:pâté|pastete)|pâte (?:à|brisée|feuilletée|sablée|sucrée)|liver.free|leberfrei`,
)

/** Without what another food is called too, as muscat, sake, Margarita and Mimosa are. Meat and flowers may be rosé. */
const wines =
  'riesling|chardonnay|cabernet|sauvignon|merlot|pinot|burgunder\\b(?! schinken)|shiraz|syrah|malbec|rioja|chianti|' +
  'bordeaux|beaujolais|chablis|primitivo|tempranillo|zinfandel|lambrusco|barolo|lugana|veltliner|zweigelt|silvaner|' +
  'traminer|dornfelder|trollinger|müller.thurgau|federweißer|spumante|\\bvino\\b|(?:^|\\bglas|glass of) ?rosé(?: \\d|$)'
/** Hugo is a name, unless it is counted or poured. */
const mixedDrinks =
  'sangria|\\bmartinis?\\b(?!.gans)|negroni|daiquiri|cosmopolitan|bellini|\\bmule\\b|bloody mary|mai.tai|cuba libre|' +
  'long island ice|white russian|\\bkir\\b|\\bcaipi(?!ra\\b)|mojito|piña.colada|frozen margarita|irish coffee|\\bgrog\\b|' +
  '(?<!kinder-?)bowle\\b|radler\\b|shandy|\\balster(?:wasser)?\\b|cola.weizen|alcopop|hard seltzer|aperol|campari|\\blillet|' +
  'hugo spritz|(?:\\dx?|\\b(?:glas|glass of|a|eine?n?)) hugos?\\b'

/** "Schwein" and "Insekt" end like drinks; vinegar and wine gums are only called after them. */
export const namesAlcohol = foodNamed(
  '\\bbeers?\\b|biere?\\b|\\bale\\b|\\blager\\b|\\bstout\\b|\\bpils|kölsch\\b|hefeweizen|' +
    `${wines}|${mixedDrinks}|` +
    '\\bwines?\\b|(?<!sch)weine?\\b|wein(?:schorle|brand|soße|sauce|creme)|(?<!in)sekt\\b|prosecco|champagne|crémant|' +
    '\\bcava\\b|\\bcid(?:er|re)\\b|sherry|vermouth|wermut|schnapp?s|likör|liqueur|\\brum(?:kugel|topf|\\b)|' +
    '\\bgin\\b|vodka|wodka|whiske?y|brandy|cognac|grappa|tequila|\\bspirits\\b|spirituose|amaretto|limoncello|ouzo|baileys|' +
    'jägermeister|jagertee|eggnog|eierpunsch',
  'alkoholfrei|alcohol.free|non.?alcoholic|(?:no|without|ohne) al[ck]ohol|(?<![\\d.,])0(?:[.,]0\\b| ?%)|vinegar|essig|' +
    'ginger (?:ale|beer)|root beer|malzbier|wine gum|mocktail|virgin (?!olive)|aroma\\b|flavour\\b|beer.batter',
)

/** A glass of lemon juice leaves less open, a small glass of liqueur more. */
const leastUnexplained = 20

/**
 * Of a drink that goes by its brand, and whose amounts leave alcohol out: nothing else explains the rest of its energy.
 * Other food leaves less than a tenth open, and vinegar a fifth.
 */
export function hidesAlcohol({ alcohol, energy = 0, protein, carbohydrate, fat, fiber = 0 }: NutrientAmounts): boolean {
  if (alcohol !== undefined || protein === undefined || carbohydrate === undefined || fat === undefined) return false
  const unexplained = energy - 4 * (protein + carbohydrate) - 9 * fat - 2 * fiber
  return unexplained > Math.max(leastUnexplained, energy / 4)
}

/** Tea of herbs and fruit has none, decaffeinated coffee hardly any. */
export const namesCaffeine = foodNamed(
  'coffee|kaffee|espresso|cappuccino|\\blatte\\b|macchiato|americano|flat white|mocha\\b|mokka|\\bteas?\\b|tee\\b|' +
    '\\bchai\\b|matcha|\\bmate\\b|\\b[ck]olas?\\b|\\bcoke\\b|energy.?drink|guarana|caffein|koffein|choc|schoko|cocoa|[ck]a[ck]ao|' +
    'café\\b|cortado|ristretto|frapp|cold.?brew|earl grey|sencha|tiramisu|pepsi|spezi\\b|red bull|monster energy',
  'decaf|entkoffein|(?:caffeine|koffein).?fr(?:ee|ei)|herbal|fruit tea|kräuter|früchte|rooibos|peppermint|pfefferminz|' +
    'camomile|chamomile|kamille|fennel|fenchel|hagebutte|ginger tea|ingwer|malzkaffee|getreidekaffee|steak',
)
