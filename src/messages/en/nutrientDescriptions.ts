/*
 * Describes in a sentence or a few what each nutrient does, where it comes from and, for some,
 * when to be careful. The entries are fixed text without placeholders, keyed by nutrient
 * identifier in alphabetical order. Several belong together although they stand apart: omega_3
 * covers ala, epa and dha, fiber covers its soluble and insoluble kinds, and vitamins D, E and K
 * have entries for their separate forms. A change to one of these statements should be checked
 * against its relatives. The wording uses British spelling while the keys do not, so the key is
 * fiber and the text says fibre.
 */
import type { MessageTree } from '../messageTree'

/**
 * Some sentences carry amounts or warnings that must stay intact when the text is shortened.
 * Caffeine has three limits: 200 mg at once, 400 mg a day, and 200 mg a day in pregnancy; with
 * half left after about five hours, 200 mg at 17:00 still leaves roughly 100 mg at 22:00. The
 * warnings on retinol in pregnancy and on vitamin K with blood thinners belong to the same kind.
 * For net_carbohydrate, 60 g in total with 8 g of fibre gives 52 g. The vitamin E entries agree
 * that only alpha-tocopherol counts towards the recommendation.
 */
export const nutrientDescriptions = {
  added_sugars:
    'Sugars put in during production, cooking or at the table. They bring energy but hardly any other nutrients.',
  ala: 'The plant omega-3 that your body cannot make itself. A small share is turned into EPA and DHA.',
  alcohol: 'Provides 7 kcal per gram and no nutrients. It disturbs sleep and recovery, and no amount is free of risk.',
  beta_tocopherol: 'A rarer form of vitamin E. It does not count towards the vitamin E recommendation.',
  betaine:
    'Helps to convert homocysteine and to keep the fluid inside cells in balance. Your body also makes it from choline.',
  biotin: 'Takes part in the metabolism of fat, carbohydrates and amino acids. Deficiency is rare.',
  caffeine:
    'Makes you more alert and can improve endurance. Half of it is still in your body after roughly five hours, so a late coffee can cost sleep. Keep to 200 mg at once and 400 mg a day, or 200 mg a day in pregnancy.',
  calcium: 'Gives bones and teeth their strength and lets muscles contract and nerves pass on signals.',
  carbohydrate:
    'The quickest source of energy for muscles and brain. Stored as glycogen, it carries you through hard training.',
  chloride: 'Keeps fluids in balance together with sodium and is part of stomach acid.',
  cholesterol:
    'A part of cell membranes, hormones and bile acids. Your body makes enough of it, so food does not have to supply any.',
  choline:
    'Needed for cell membranes, for transporting fat out of the liver and for a messenger between nerves and muscles.',
  chromium: 'Thought to support the action of insulin. Whether people depend on it is still being debated.',
  copper: 'Helps the body to use iron, build connective tissue and release energy in the cells.',
  delta_tocopherol: 'A form of vitamin E that protects oils from going rancid. The body retains little of it.',
  dha: 'A long-chain omega-3 that is built into the brain and the retina. It matters most in pregnancy and early childhood.',
  dihydrophylloquinone: 'Forms from vitamin K1 when vegetable oils are hardened. It is less active than K1 itself.',
  energy:
    'What your body gains from food to keep warm, move and renew itself. Over weeks, the balance with what you burn shows in your weight.',
  epa: 'A long-chain omega-3 from which the body makes messengers that help to regulate inflammation.',
  ergothioneine: 'An antioxidant that only fungi and some bacteria produce. Its role in people is still being studied.',
  fat: 'Stores energy, is part of every cell and lets you absorb vitamins A, D, E and K. The kind of fat matters more than the total.',
  fiber:
    'The part of plants that you do not digest. It fills you up, keeps digestion moving and feeds your gut bacteria.',
  fluoride: 'Hardens tooth enamel and makes it more resistant to acid.',
  folate:
    'Needed for cell division and blood formation. Before and early in pregnancy it lowers the risk of neural tube defects.',
  gamma_tocopherol:
    'The most common form of vitamin E in many vegetable oils. Blood holds much less of it than of alpha-tocopherol.',
  glutathione:
    'One of the cells’ own antioxidants. Most of it is broken down in digestion, and your body makes its own from amino acids.',
  hydration:
    'Carries nutrients, cools you through sweat and keeps your circulation going. You need more in the heat and when you train.',
  insoluble_fiber: 'Adds bulk to the stool and helps food to pass through the gut.',
  iodine: 'The thyroid makes its hormones from it. They set the pace of your metabolism.',
  iron: 'Carries oxygen in the blood and in muscles. Menstruation, pregnancy and much endurance training raise the need.',
  linoleic_acid: 'The omega-6 fatty acid that has to come from food. It keeps the skin’s barrier intact.',
  magnesium: 'Involved in several hundred enzyme reactions, among them muscle relaxation and energy supply.',
  manganese: 'Supports enzymes that build bone and cartilage and protect cells.',
  menaquinone_4: 'A form of vitamin K2 from animal foods. Body tissues can also make it from K1.',
  molybdenum: 'A helper of enzymes that break down sulphur-containing amino acids and purines.',
  monounsaturated_fat: 'A fat that is liquid at room temperature. In place of saturated fat it lowers LDL cholesterol.',
  net_carbohydrate: 'Total carbohydrates minus fibre: the part that your body digests and that raises blood glucose.',
  niacin: 'Helps to turn food into usable energy. The body can also form it from the amino acid tryptophan.',
  omega_3:
    'A family of polyunsaturated fats for cell membranes, heart and brain. ALA comes from plants, EPA and DHA mainly from the sea.',
  omega_6: 'Polyunsaturated fats for skin and cell membranes. Most people get enough of them without trying.',
  pantothenic_acid: 'Part of coenzyme A, which your cells need to use fat, carbohydrates and protein.',
  phosphorus: 'Works with calcium in bones and teeth and is part of ATP, the energy currency of cells.',
  phylloquinone: 'The main form of vitamin K in food, made by green plants. Fat helps you to absorb it.',
  phytosterols:
    'Plant substances that resemble cholesterol. Around 2 g a day reduce how much cholesterol the gut absorbs.',
  polyunsaturated_fat: 'Includes the essential omega-3 and omega-6 fatty acids, which your body cannot produce.',
  potassium:
    'Steers nerve signals, muscles and heartbeat. Plenty of it counteracts the effect of salt on blood pressure.',
  protein:
    'Builds and repairs muscles, tendons, enzymes and immune cells. Spread over the day, it supports training best.',
  riboflavin: 'Needed to release energy from food and to activate other B vitamins. Light destroys it.',
  saturated_fat:
    'Mostly solid at room temperature. Too much raises LDL cholesterol and with it the risk of heart disease.',
  selenium: 'Part of enzymes that protect cells and activate thyroid hormones.',
  sodium: 'Regulates fluid and blood pressure and is lost in sweat. Most of it comes from salt in ready-made food.',
  soluble_fiber: 'Swells to a gel in the gut, which slows the rise in blood glucose and can lower LDL cholesterol.',
  sugars: 'All sugars together: those in fruit and milk as well as added ones.',
  thiamin: 'Lets nerves and muscles gain energy from carbohydrates. The more of them you eat, the more you need.',
  trans_fat: 'Raises LDL and lowers HDL cholesterol. The less, the better.',
  vitamin_a_rae:
    'Needed for sight in the dark, skin and immune defence. RAE counts retinol and the carotenes the body turns into it. Too much retinol can harm an unborn child: in pregnancy, avoid liver and supplements with retinol.',
  vitamin_b12:
    'Keeps nerves healthy and helps to form red blood cells. Plant foods hold practically none, so vegans need a supplement or fortified food.',
  vitamin_b6: 'Takes part in protein metabolism and in forming nerve messengers and haemoglobin.',
  vitamin_c: 'Needed for collagen in skin and tendons. It also helps you to absorb iron from plants.',
  vitamin_d:
    'Enables the body to take in calcium and supports bones and muscles. Your skin forms it in sunlight, hardly at all in winter.',
  vitamin_d2: 'The form of vitamin D that fungi produce under UV light. It raises blood levels less lastingly than D3.',
  vitamin_d3: 'The form of vitamin D that skin forms in the sun and that animal foods contain.',
  vitamin_e:
    'Protects the fats in cell membranes from oxidation. Only alpha-tocopherol counts towards the recommendation.',
  vitamin_k:
    'Needed for blood clotting and for bone. If you take blood thinners, keep your intake steady and talk to your doctor.',
  zinc: 'Involved in wound healing, immune defence and cell division. It is harder to absorb from plant foods.',
} satisfies MessageTree
