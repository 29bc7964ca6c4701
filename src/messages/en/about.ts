/*
 * Supplies the English text of the page that introduces the app: how a conversation becomes a
 * record, what the reference values rest on, when to see a doctor and what can be done. Every item
 * in capabilities has the same four parts: a title, a description, an example to say to the
 * assistant and the area where the result appears. The groups are only titled and summed up; they
 * do not list their capabilities, so that assignment has to be made elsewhere. Strings are looked
 * up by key, and none contains a placeholder.
 */
import type { MessageTree } from '../messageTree'

/**
 * satisfies checks the object against MessageTree but keeps its own inferred type, so typeof about
 * still knows each key, such as capabilities.mealPlans.title. An annotation would give the
 * constant the type MessageTree instead. Examples include their curly quotation marks, and
 * nutrition and care hold two examples in one string, parted by a middle dot. destination is
 * wording for the reader, sometimes naming several areas as in "Plans and Today", so it cannot
 * serve as a route. The references texts describe how targets are chosen, for example that a
 * personal or program target replaces the general value; keep them true to that logic.
 */
export const about = {
  title: 'About Zorvel Health',
  intro:
    'Zorvel Health keeps meals, training, sleep and health in one place. Tell your own AI assistant what happened or what you have in mind; it turns your words into records and plans that you can check here.',
  tourLabel: 'Take the tour',
  stepsTitle: 'From conversation to record',
  catalogueTitle: 'What you can do',
  tryAsking: 'Try asking:',
  reviewIn: 'See it in:',
  transparencyTitle: 'What the numbers rest on',
  steps: {
    tell: 'Tell your assistant in your own words, send a photo, or enter it here yourself.',
    interpret: 'The assistant sorts out what belongs together, estimates what is missing and says what it assumed.',
    review: 'Check the result in the app. Estimates are marked as such.',
    adjust: 'Change what is not right, here or in the conversation. Your history stays traceable.',
  },
  references: {
    title: 'Reference values for nutrition',
    summary: 'Where targets come from and what they cannot know',
    sourcesTitle: 'Publications used',
    precedence: {
      title: 'Which target applies',
      body: 'A target set by you or your program replaces the general reference value for that nutrient.',
    },
    inputs: {
      title: 'What the reference depends on',
      body: 'Age, sex, height and weight from your profile set the range, and pregnancy or breastfeeding where it applies. Calories, and what depends on them, also rest on your usual training of the last four weeks.',
    },
    boundary: {
      title: 'What it leaves out',
      body: 'Conditions, medication and lab values do not change the ranges automatically. Set a personal target when you need a different one.',
    },
  },
  safety: {
    title: 'Your safety',
    summary: 'When to turn to a doctor instead',
    body: 'Zorvel Health offers no emergency care and does not replace a doctor’s assessment. In an emergency call your local emergency number. Have new, severe or lasting symptoms examined.',
  },
  groups: {
    goalsAndPlans: {
      title: 'Goals and plans',
      summary: 'Decide what matters and bring it into your week',
    },
    recordsAndProgress: {
      title: 'Records and progress',
      summary: 'Record what happens and see how it develops',
    },
    contextAndTrust: {
      title: 'Context and control',
      summary: 'What the app knows about you, where it comes from and how to change it',
    },
  },
  capabilities: {
    profile: {
      title: 'Profile',
      description:
        'Age, height, conditions, medication and other facts that make advice fit you. Earlier values are kept with their dates.',
      example: '“I’m 1.74 m tall and allergic to nuts.”',
      destination: 'Profile',
    },
    emphasis: {
      title: 'What matters to you',
      description: 'Say in the notes for your assistant what should come first. Its suggestions follow them.',
      example: '“Put climbing and sleep first for the next months.”',
      destination: 'Profile',
    },
    programs: {
      title: 'Programs',
      description:
        'A program such as pregnancy, postpartum recovery or a race has phases, and targets change with them.',
      example: '“I’m in week 14 of my pregnancy. Adapt my targets.”',
      destination: 'Today and Profile',
    },
    nutrition: {
      title: 'Meals and nutrients',
      description:
        'Describe a meal, photograph it or scan the barcode. You see calories and nutrients with their range of uncertainty.',
      example: '“Two slices of rye bread with cheese and a coffee with milk.” · “Did I get enough iron this week?”',
      destination: 'Nutrition',
    },
    mealPlans: {
      title: 'Meal plans',
      description:
        'Plan meals with recipe and shopping list for the days ahead, matched to your targets and what you like.',
      example: '“Plan three quick dinners with plenty of protein.”',
      destination: 'Plans and Today',
    },
    movement: {
      title: 'Training and movement',
      description:
        'Record strength training set by set, runs with GPS, climbing, hangboarding and everyday movement, and follow your personal bests.',
      example: '“Squats, 3 × 8 with 60 kg, the last set was hard.”',
      destination: 'Movement',
    },
    plans: {
      title: 'Training plans and appointments',
      description: 'Turn an idea into dated entries with reminders. What you record is linked to what you planned.',
      example: '“Two runs and one strength session a week until May.”',
      destination: 'Movement, Plans and Today',
    },
    goals: {
      title: 'Goals',
      description:
        'Describe what you would like to reach and how you will notice it. Your records show whether you are on course.',
      example: '“I’d like to run 10 km without a break by autumn.”',
      destination: 'Goals',
    },
    targets: {
      title: 'Personal targets',
      description: 'Set your own daily values for nutrients or activity when the general ones do not suit you.',
      example: '“Set my protein target to 110 g a day.”',
      destination: 'Profile',
    },
    measurements: {
      title: 'Body and lab values',
      description: 'Enter weight, measurements and blood results, or send the assistant a photo of the lab report.',
      example: '“Ferritin was 38 µg/l on 3 March.”',
      destination: 'Body & Labs',
    },
    wellbeing: {
      title: 'Sleep quality and stress',
      description: 'Two short ratings a day are enough to see patterns over the weeks.',
      example: '“Slept 4 out of 5, stress is low today.”',
      destination: 'Today',
    },
    care: {
      title: 'Symptoms and appointments',
      description: 'Note symptoms, medication and visits, so that you have them to hand at the next appointment.',
      example: '“Headache since noon, 400 mg ibuprofen at two.” · “Sum up my symptoms for the doctor.”',
      destination: 'Timeline',
    },
    current: {
      title: 'Your day at a glance',
      description: 'What is planned, what is done and what deserves attention today.',
      example: '“What’s left for today?”',
      destination: 'Today',
    },
    trends: {
      title: 'Connections over time',
      description: 'Compare weeks and months and let the assistant look for patterns across areas.',
      example: '“Do I sleep worse after late training?”',
      destination: 'Timeline',
    },
    sources: {
      title: 'Sources',
      description:
        'Documents and conversations that records were drawn from. You can look up where a value comes from.',
      example: '“Which lab report does this vitamin D value come from?”',
      destination: 'Sources',
    },
    corrections: {
      title: 'Corrections',
      description: 'Change or remove an entry whenever you like. Totals and progress follow at once.',
      example: '“Yesterday’s run was 8 km, not 6.”',
      destination: 'Timeline',
    },
    connect: {
      title: 'Your AI assistant',
      description:
        'Connect the assistant you already use. It sees your data only after you agree, and you can end the connection at any time.',
      example: '“What can you see of my Zorvel Health data?”',
      destination: 'Connections',
    },
    health: {
      title: 'Data from your devices',
      description:
        'Bring in steps, sleep, heart rate and workouts from other health apps, on Android for example from Samsung Health.',
      example: '“How has my resting heart rate changed this month?”',
      destination: 'Health',
    },
  },
} satisfies MessageTree
