/*
 * Holds the built-in workout routines as plain typed data; nothing is computed here. Each routine
 * joins a code and a version with a level, a goal, a duration, texts in English and German, and an
 * ordered list of steps. The texts and the steps depend on each other: notes mention repetition
 * numbers, the order of exercises and sometimes another routine by its title. A change to a step
 * therefore means reading both notes again. The imports are types only, so the table needs no
 * other module at run time.
 */
import type { ExperienceLevel } from '@/contract/exercises/guidance'
import type { RoutineGoal } from '@/contract/workouts/routine'

/** In each set, and on each side where one side works at a time; positions are held for so many seconds. */
type Dose = { readonly repetitions: readonly [lower: number, upper: number] } | { readonly seconds: number }

/**
 * A step is measured either in repetitions or in seconds, and one with neither doesn't compile.
 * The goblet squat of the first routine has 3 sets of 8 to 12 repetitions with 90 seconds of rest;
 * its plank has 2 sets of 30 seconds with 45 seconds of rest. Code that reads a step has to check
 * which of the two properties is there before using it. The type doesn't compare the two bounds of
 * a range, so keep the lower one first, as all steps below do.
 */
export type RoutineStep = Dose & {
  /**
   * The code of an exercise, typed as a plain string, so the compiler doesn't notice a
   * misspelling. Copy codes instead of composing them, since their word order varies:
   * squat_dumbbell and bent_over_row_dumbbell stand beside dumbbell_row and dumbbell_curl. The
   * same exercise can appear in several routines with different doses. The bench press has 3 sets
   * of 5 to 8 in the barbell routine, 4 sets of 6 to 10 on the push day and 5 sets of 3 to 5 for
   * upper body strength. The dose thus belongs to the step, not to the exercise.
   */
  readonly exercise: string
  /**
   * Left out where the step names no particular form of the exercise. The quick full body routine
   * sets it for its dumbbell row, which uses both arms at once. The other dumbbell rows leave it
   * out, and their notes say that the numbers count for each arm. Adding or removing a variant can
   * therefore change what the repetitions mean, so the notes in both languages have to be checked
   * along with it.
   */
  readonly variant?: string
  /**
   * Counts the sets of this step alone. Three sets of 8 to 12 repetitions make 24 to 36 in all, or
   * that many for each side where one side works at a time. For steps that share a round, the
   * number is also the number of rounds: the three circuit steps of the quick routine have 3 sets
   * each, and its notes ask for three rounds. Keep the numbers equal within a round, or some
   * rounds would lack an exercise. The rides are one set without rest.
   */
  readonly sets: number
  /** Seconds. */
  readonly rest: number
  /** Steps of one round are done in turn. */
  readonly round?: string
}

/**
 * Everything that describes one routine, independent of any user. All properties are required, so
 * a routine without German texts or without a duration doesn't compile. Only steps have optional
 * parts. The properties are read-only for the compiler, which stops code from changing a shared
 * entry by accident; whoever wants to adapt a routine has to build a new object. Nothing here
 * marks exercises that work one side at a time: that is said in the notes alone.
 */
export interface BuiltinRoutineFacts {
  /**
   * Names the routine regardless of language, while titles are text for people and differ between
   * English and German. Codes are unique in the table, but the compiler doesn't check that, so
   * compare a new one with the existing ones. Don't read facts out of a code. The words strength
   * or hypertrophy appear in some codes and not in others: bodyweight_upper has strength as its
   * goal, bodyweight_lower has general fitness, and dumbbell_lower has hypertrophy. The level and
   * goal properties are what counts.
   */
  readonly code: string
  /** Raised with every change to the exercises, so that nobody copies a routine that they haven’t seen. */
  readonly version: number
  /**
   * Set by hand for the routine as a whole and not derived from its steps. The same exercise
   * occurs at different levels: push-ups are in the beginner's bodyweight routine with 5 to 12
   * repetitions and in the intermediate one with 10 to 20. The two advanced entries are the
   * strength days for upper and lower body, with 3 to 5 repetitions in their main lifts and up to
   * 210 seconds of rest. When a dose changes much, check whether the level still suits it.
   */
  readonly level: ExperienceLevel
  /**
   * Also set by hand. In this table, routines for hypertrophy stay between 6 and 15 repetitions,
   * and the barbell routines for strength stay at 8 or fewer with long rests in the big lifts.
   * That is no rule to compute with, though: the bodyweight routine for strength goes up to 20
   * push-ups, because there the load can't simply be raised. General fitness covers mixed routines
   * as well as all the rides, whose steps have no repetitions at all.
   */
  readonly goal: RoutineGoal
  /**
   * The duration of the whole session, rests included, as a round figure that nothing
   * recalculates. In Full body barbell A, resting after every set takes 3 × 150 + 3 × 150 + 3 ×
   * 120 = 1260 seconds, which is 21 of its 40 minutes; lifting and warming up share the remainder.
   * For the rides it equals the single step exactly: 1200 seconds are 20 minutes, 2700 are 45 and
   * 5400 are 90. Change the steps and this number together.
   */
  readonly minutes: number
  /**
   * Notes are plain text, mostly two paragraphs with an empty line between them, so a display that
   * collapses line breaks would run them together. They repeat numbers from the steps. In the
   * first routine, "if six are too many" refers to the lower bound of the push-ups, and in Full
   * body barbell A the eight repetitions that call for more weight are the upper bound of all
   * three lifts. Such sentences go stale silently when a range is edited.
   */
  readonly en: { readonly title: string; readonly notes: string }
  /**
   * Says the same as the English text, but as German of its own rather than word for word, with
   * German conventions such as the decimal comma in 2,5 kg. It addresses the reader informally,
   * with du. Where notes point to another routine, they use its title in the same language:
   * Ganzkörper mit Langhantel A names Ganzkörper mit Langhantel B. Renaming a routine therefore
   * means searching the notes of the others too, in both languages.
   */
  readonly de: { readonly title: string; readonly notes: string }
  /**
   * The order is the order of training, and the notes count on it: the push day says that the
   * bench press comes first, and the pull day gives advice from the second exercise on. Steps with
   * the same round label stand next to each other. On the day for arms and shoulders, the press
   * and the lateral raise are finished first; then curls and pushdowns alternate three times, with
   * 45 seconds of rest after each. Inserting another step between them would blur that round.
   */
  readonly steps: readonly RoutineStep[]
}

/**
 * The type annotation checks each entry where it is written, so a missing property is reported at
 * the routine concerned. Read-only holds for the compiler only; the objects aren't frozen at run
 * time. Related routines stand together, from full body to split days, bodyweight, dumbbells and
 * finally the rides. A new routine needs an unused code, both languages and at least one step. For
 * an existing one, even a small change to its exercises, such as 4 sets of goblet squats in place
 * of 3, calls for version 2.
 */
export const builtinRoutineTable: readonly BuiltinRoutineFacts[] = [
  {
    code: 'full_body_foundation',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 30,
    en: {
      title: 'Full body foundation',
      notes:
        'Train this two or three times a week with a day off in between. Stop each set while two more clean repetitions would be possible.\n\nDo the push-ups on your knees or with your hands on a bench if six are too many. In the rows, the numbers count for each arm. When you reach the upper number in every set, take the next heavier dumbbell.',
    },
    de: {
      title: 'Ganzkörper-Grundlage',
      notes:
        'Trainier das zwei- bis dreimal pro Woche mit einem freien Tag dazwischen. Beende jeden Satz, solange noch zwei saubere Wiederholungen möglich wären.\n\nMach die Liegestütze auf den Knien oder mit den Händen auf einer Bank, wenn sechs zu viele sind. Beim Rudern gelten die Zahlen für jeden Arm. Schaffst du in jedem Satz die obere Zahl, nimm die nächstschwerere Hantel.',
    },
    steps: [
      { exercise: 'goblet_squat', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'push_up', sets: 3, repetitions: [6, 12], rest: 90 },
      { exercise: 'dumbbell_row', sets: 3, repetitions: [8, 12], rest: 75 },
      { exercise: 'plank', sets: 2, seconds: 30, rest: 45 },
    ],
  },
  {
    code: 'full_body_barbell_a',
    version: 1,
    level: 'intermediate',
    goal: 'strength',
    minutes: 40,
    en: {
      title: 'Full body barbell A',
      notes:
        'Alternate this day with Full body barbell B, three sessions a week in all. Warm up each lift with the empty bar and two lighter sets.\n\nAdd 2.5 kg once you get eight repetitions in all three sets.',
    },
    de: {
      title: 'Ganzkörper mit Langhantel A',
      notes:
        'Wechsle diesen Tag mit Ganzkörper mit Langhantel B ab, insgesamt drei Einheiten pro Woche. Wärm dich für jede Übung mit der leeren Stange und zwei leichteren Sätzen auf.\n\nLeg 2,5 kg drauf, sobald du in allen drei Sätzen acht Wiederholungen schaffst.',
    },
    steps: [
      { exercise: 'back_squat', sets: 3, repetitions: [5, 8], rest: 150 },
      { exercise: 'bench_press', sets: 3, repetitions: [5, 8], rest: 150 },
      { exercise: 'barbell_row', sets: 3, repetitions: [6, 8], rest: 120 },
    ],
  },
  {
    code: 'full_body_barbell_b',
    version: 1,
    level: 'intermediate',
    goal: 'strength',
    minutes: 40,
    en: {
      title: 'Full body barbell B',
      notes:
        'The counterpart to Full body barbell A. Two work sets of deadlifts are enough, because they tire the whole body.\n\nUse a band for the pull-ups if you can’t do four, and add weight once eight are easy.',
    },
    de: {
      title: 'Ganzkörper mit Langhantel B',
      notes:
        'Das Gegenstück zu Ganzkörper mit Langhantel A. Beim Kreuzheben genügen zwei Arbeitssätze, denn sie ermüden den ganzen Körper.\n\nNimm für die Klimmzüge ein Band, wenn keine vier gehen, und häng Gewicht an, sobald acht leicht sind.',
    },
    steps: [
      { exercise: 'deadlift', sets: 2, repetitions: [4, 6], rest: 180 },
      { exercise: 'overhead_press', sets: 3, repetitions: [5, 8], rest: 150 },
      { exercise: 'pull_up', sets: 3, repetitions: [4, 8], rest: 120 },
    ],
  },
  {
    code: 'full_body_dumbbells',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 35,
    en: {
      title: 'Full body with dumbbells',
      notes:
        'Everything works with one pair of dumbbells and a bit of floor. Choose a weight that suits the shoulder press.\n\nIf it gets too light for your legs, take three seconds for the way down instead of buying new dumbbells.',
    },
    de: {
      title: 'Ganzkörper mit Kurzhanteln',
      notes:
        'Alles geht mit einem Paar Kurzhanteln und etwas Boden. Wähl ein Gewicht, das zum Schulterdrücken passt.\n\nWird es für die Beine zu leicht, geh drei Sekunden lang abwärts, statt neue Hanteln zu kaufen.',
    },
    steps: [
      { exercise: 'squat_dumbbell', sets: 3, repetitions: [10, 15], rest: 75 },
      { exercise: 'floor_press_dumbbell', sets: 3, repetitions: [8, 12], rest: 75 },
      { exercise: 'bent_over_row_dumbbell', sets: 3, repetitions: [8, 12], rest: 75 },
      { exercise: 'dumbbell_rdl', sets: 3, repetitions: [10, 12], rest: 75 },
      { exercise: 'dumbbell_shoulder_press', sets: 2, repetitions: [8, 12], rest: 75 },
    ],
  },
  {
    code: 'upper_body_foundation',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 25,
    en: {
      title: 'Upper body foundation',
      notes:
        'Pairs well with Lower body foundation on another day. Take one light set of each exercise first to find the path.\n\nThe last two repetitions of a set may be hard, but should look like the first ones.',
    },
    de: {
      title: 'Oberkörper-Grundlage',
      notes:
        'Passt gut zur Unterkörper-Grundlage an einem anderen Tag. Mach von jeder Übung zuerst einen leichten Satz, um die Bewegung zu finden.\n\nDie letzten zwei Wiederholungen dürfen schwer sein, sollen aber aussehen wie die ersten.',
    },
    steps: [
      { exercise: 'dumbbell_bench_press', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'lat_pulldown', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'dumbbell_shoulder_press', sets: 3, repetitions: [8, 12], rest: 90 },
    ],
  },
  {
    code: 'lower_body_foundation',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 25,
    en: {
      title: 'Lower body foundation',
      notes:
        'Write down the seat settings the first time: it saves you the search later. Lower the weight slowly in every exercise.\n\nWhen all sets reach the upper number, add a little weight, and do the calf raises on one leg.',
    },
    de: {
      title: 'Unterkörper-Grundlage',
      notes:
        'Notier dir beim ersten Mal die Sitzeinstellungen, das spart später das Suchen. Senk das Gewicht bei jeder Übung langsam.\n\nErreichen alle Sätze die obere Zahl, nimm etwas mehr Gewicht und mach das Wadenheben auf einem Bein.',
    },
    steps: [
      { exercise: 'leg_press', sets: 3, repetitions: [10, 12], rest: 90 },
      { exercise: 'leg_curl', sets: 3, repetitions: [10, 12], rest: 75 },
      { exercise: 'standing_calf_raise', sets: 3, repetitions: [12, 15], rest: 60 },
    ],
  },
  {
    code: 'push_hypertrophy',
    version: 1,
    level: 'intermediate',
    goal: 'hypertrophy',
    minutes: 40,
    en: {
      title: 'Push day for muscle',
      notes:
        'Together with the pull and leg days this makes a week of three, or six if you recover well. The bench press comes first, while you’re fresh.\n\nLeave one or two repetitions in reserve, and go to the limit only in the last set of pushdowns.',
    },
    de: {
      title: 'Drücken für Muskelaufbau',
      notes:
        'Mit dem Zug- und dem Beintag ergibt das eine Woche mit drei Einheiten, oder sechs, wenn du dich gut erholst. Bankdrücken kommt zuerst, solange du frisch bist.\n\nLass ein bis zwei Wiederholungen übrig und geh nur im letzten Satz Trizepsdrücken an die Grenze.',
    },
    steps: [
      { exercise: 'bench_press', sets: 4, repetitions: [6, 10], rest: 120 },
      { exercise: 'dumbbell_shoulder_press', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'chest_fly', sets: 3, repetitions: [10, 15], rest: 75 },
      { exercise: 'cable_triceps_pushdown', sets: 3, repetitions: [10, 15], rest: 60 },
    ],
  },
  {
    code: 'pull_hypertrophy',
    version: 1,
    level: 'intermediate',
    goal: 'hypertrophy',
    minutes: 40,
    en: {
      title: 'Pull day for muscle',
      notes:
        'Rows first, because they ask most of your lower back. From the second exercise on, hold each repetition for a second where it is shortest.\n\nUse straps if your grip ends a set before your back does.',
    },
    de: {
      title: 'Ziehen für Muskelaufbau',
      notes:
        'Rudern kommt zuerst, denn es fordert den unteren Rücken am meisten. Halt ab der zweiten Übung jede Wiederholung am Ende des Zugs eine Sekunde.\n\nNimm Zughilfen, wenn der Griff den Satz vor dem Rücken beendet.',
    },
    steps: [
      { exercise: 'barbell_row', sets: 4, repetitions: [6, 10], rest: 120 },
      { exercise: 'lat_pulldown', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'face_pull', sets: 3, repetitions: [12, 15], rest: 60 },
      { exercise: 'barbell_curl', sets: 3, repetitions: [8, 12], rest: 75 },
    ],
  },
  {
    code: 'legs_hypertrophy',
    version: 1,
    level: 'intermediate',
    goal: 'hypertrophy',
    minutes: 45,
    en: {
      title: 'Leg day for muscle',
      notes:
        'Two big lifts first, then two machines to finish the job. Expect sore legs for a day or two after the first time.\n\nLower the weight for three seconds on the machines and don’t lock your knees hard.',
    },
    de: {
      title: 'Beine für Muskelaufbau',
      notes:
        'Erst zwei große Übungen, dann zwei Maschinen für den Rest. Rechne nach dem ersten Mal mit ein, zwei Tagen Muskelkater.\n\nSenk das Gewicht an den Maschinen drei Sekunden lang und drück die Knie nicht hart durch.',
    },
    steps: [
      { exercise: 'back_squat', sets: 4, repetitions: [6, 10], rest: 150 },
      { exercise: 'romanian_deadlift', sets: 3, repetitions: [8, 12], rest: 120 },
      { exercise: 'leg_extension', sets: 3, repetitions: [10, 15], rest: 75 },
      { exercise: 'leg_curl', sets: 3, repetitions: [10, 15], rest: 75 },
    ],
  },
  {
    code: 'upper_strength',
    version: 1,
    level: 'advanced',
    goal: 'strength',
    minutes: 60,
    en: {
      title: 'Upper body strength',
      notes:
        'For lifters who know their weights. Work up in three or four lighter sets and keep the bar speed high: a repetition that grinds ends the set.\n\nTake the full rest. Use safety pins or a partner on the bench.',
    },
    de: {
      title: 'Oberkörper-Kraft',
      notes:
        'Für alle, die ihre Gewichte kennen. Steigere dich in drei bis vier leichteren Sätzen und beweg die Stange zügig: Eine zähe Wiederholung beendet den Satz.\n\nNimm dir die ganze Pause. Beim Bankdrücken gehören Sicherheitsablagen oder ein Partner dazu.',
    },
    steps: [
      { exercise: 'bench_press', sets: 5, repetitions: [3, 5], rest: 210 },
      { exercise: 'barbell_row', sets: 4, repetitions: [5, 6], rest: 180 },
      { exercise: 'overhead_press', sets: 4, repetitions: [3, 5], rest: 180 },
    ],
  },
  {
    code: 'lower_strength',
    version: 1,
    level: 'advanced',
    goal: 'strength',
    minutes: 55,
    en: {
      title: 'Lower body strength',
      notes:
        'Squats and deadlifts on one day are hard work: leave at least three days before you repeat it. Warm up each of them in several steps.\n\nThe split squats are there for balance between the sides, so keep them moderate. Their numbers count for each leg.',
    },
    de: {
      title: 'Unterkörper-Kraft',
      notes:
        'Kniebeugen und Kreuzheben an einem Tag sind harte Arbeit: Lass bis zum nächsten Mal mindestens drei Tage vergehen. Wärm dich für beide in mehreren Stufen auf.\n\nDie Split Squats gleichen die Seiten aus, also halt sie moderat. Ihre Zahlen gelten für jedes Bein.',
    },
    steps: [
      { exercise: 'back_squat', sets: 5, repetitions: [3, 5], rest: 210 },
      { exercise: 'deadlift', sets: 3, repetitions: [3, 5], rest: 210 },
      { exercise: 'split_squat', sets: 3, repetitions: [6, 8], rest: 90 },
    ],
  },
  {
    code: 'bodyweight_basics',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 25,
    en: {
      title: 'Bodyweight basics',
      notes:
        'You need nothing but two square metres of floor. Start with the smaller number and add one repetition per set from week to week. In the lunges and bird dogs, the numbers count for each side.\n\nPut your hands on a table for the push-ups until five are possible on the floor.',
    },
    de: {
      title: 'Eigengewicht-Grundlagen',
      notes:
        'Du brauchst nur zwei Quadratmeter Boden. Fang mit der kleineren Zahl an und leg von Woche zu Woche eine Wiederholung pro Satz drauf. Bei Ausfallschritten und Bird Dogs gelten die Zahlen für jede Seite.\n\nStütz dich bei den Liegestützen auf einen Tisch, bis am Boden fünf möglich sind.',
    },
    steps: [
      { exercise: 'push_up', sets: 3, repetitions: [5, 12], rest: 60 },
      { exercise: 'reverse_lunge', sets: 3, repetitions: [6, 10], rest: 60 },
      { exercise: 'glute_bridge', sets: 3, repetitions: [10, 15], rest: 45 },
      { exercise: 'bird_dog', sets: 2, repetitions: [6, 8], rest: 45 },
    ],
  },
  {
    code: 'bodyweight_upper',
    version: 1,
    level: 'intermediate',
    goal: 'strength',
    minutes: 30,
    en: {
      title: 'Bodyweight upper body',
      notes:
        'Pull-ups come first, because they need the freshest arms. Finish each set one repetition before your form changes.\n\nOnce you reach the upper numbers, slow down the way down before you add weight.',
    },
    de: {
      title: 'Oberkörper mit Eigengewicht',
      notes:
        'Klimmzüge kommen zuerst, denn sie brauchen die frischesten Arme. Beende jeden Satz eine Wiederholung, bevor die Haltung nachlässt.\n\nErreichst du die oberen Zahlen, werd auf dem Weg nach unten langsamer, bevor du Gewicht dazunimmst.',
    },
    steps: [
      { exercise: 'pull_up', sets: 4, repetitions: [4, 8], rest: 120 },
      { exercise: 'dip', sets: 3, repetitions: [5, 10], rest: 120 },
      { exercise: 'push_up', sets: 3, repetitions: [10, 20], rest: 75 },
    ],
  },
  {
    code: 'bodyweight_lower',
    version: 1,
    level: 'intermediate',
    goal: 'general_fitness',
    minutes: 30,
    en: {
      title: 'Bodyweight lower body',
      notes:
        'One leg at a time makes your own weight heavy enough. The numbers count for each side; begin with the weaker one.\n\nA chair against the wall replaces the bench.',
    },
    de: {
      title: 'Unterkörper mit Eigengewicht',
      notes:
        'Auf einem Bein ist das eigene Gewicht schwer genug. Die Zahlen gelten für jede Seite, fang mit der schwächeren an.\n\nEin Stuhl an der Wand ersetzt die Bank.',
    },
    steps: [
      { exercise: 'bulgarian_split_squat', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'lateral_lunge', sets: 3, repetitions: [8, 10], rest: 60 },
      { exercise: 'single_leg_glute_bridge', sets: 3, repetitions: [8, 12], rest: 45 },
    ],
  },
  {
    code: 'core_control',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 20,
    en: {
      title: 'Core control',
      notes:
        'Short enough to follow another workout or to stand alone on a free day. Breathe calmly all the way through.\n\nIn side planks and bird dogs, the numbers count for each side. If your lower back begins to work in the leg raises, bend your knees.',
    },
    de: {
      title: 'Rumpfkontrolle',
      notes:
        'Kurz genug als Abschluss eines anderen Trainings oder allein an einem freien Tag. Atme die ganze Zeit ruhig weiter.\n\nBeim Seitstütz und bei Bird Dogs gelten die Zahlen für jede Seite. Meldet sich beim Beinheben der untere Rücken, beug die Knie.',
    },
    steps: [
      { exercise: 'plank', sets: 3, seconds: 30, rest: 45 },
      { exercise: 'side_plank', sets: 2, seconds: 20, rest: 30 },
      { exercise: 'bird_dog', sets: 2, repetitions: [6, 10], rest: 30 },
      { exercise: 'lying_leg_raise', sets: 2, repetitions: [8, 12], rest: 45 },
    ],
  },
  {
    code: 'dumbbell_upper',
    version: 1,
    level: 'beginner',
    goal: 'hypertrophy',
    minutes: 35,
    en: {
      title: 'Dumbbell upper body',
      notes:
        'Heavy exercises first, small ones at the end. You’ll need two or three different pairs, or dumbbells that you can adjust.\n\nIn the rows, the numbers count for each arm. Two such days a week are enough for visible progress.',
    },
    de: {
      title: 'Oberkörper mit Kurzhanteln',
      notes:
        'Die schweren Übungen zuerst, die kleinen zum Schluss. Du brauchst zwei oder drei verschiedene Paare oder verstellbare Hanteln.\n\nBeim Rudern gelten die Zahlen für jeden Arm. Zwei solche Tage pro Woche reichen für sichtbare Fortschritte.',
    },
    steps: [
      { exercise: 'dumbbell_bench_press', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'dumbbell_row', sets: 3, repetitions: [8, 12], rest: 75 },
      { exercise: 'lateral_raise', sets: 3, repetitions: [12, 15], rest: 60 },
      { exercise: 'dumbbell_curl', sets: 3, repetitions: [10, 12], rest: 60 },
    ],
  },
  {
    code: 'dumbbell_lower',
    version: 1,
    level: 'beginner',
    goal: 'hypertrophy',
    minutes: 30,
    en: {
      title: 'Dumbbell lower body',
      notes:
        'Squat, hinge and step: three movements cover the whole leg. For the step-ups choose a height at which you don’t have to push off from below; their numbers count for each leg.\n\nIf the dumbbells are light, pause for two seconds at the lowest point.',
    },
    de: {
      title: 'Unterkörper mit Kurzhanteln',
      notes:
        'Beugen, Heben und Steigen: Drei Bewegungen decken das ganze Bein ab. Wähl beim Step-up eine Höhe, bei der du dich unten nicht abstoßen musst; die Zahlen gelten für jedes Bein.\n\nSind die Hanteln leicht, warte am tiefsten Punkt zwei Sekunden.',
    },
    steps: [
      { exercise: 'goblet_squat', sets: 4, repetitions: [8, 12], rest: 90 },
      { exercise: 'dumbbell_rdl', sets: 3, repetitions: [8, 12], rest: 90 },
      { exercise: 'step_up', sets: 3, repetitions: [8, 10], rest: 75 },
    ],
  },
  {
    code: 'quick_full_body',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 15,
    en: {
      title: 'Quick full body',
      notes:
        'Go through the three exercises in turn and rest for half a minute before the next one: that is a round. Do three.\n\nOn very full days one round is still better than none.',
    },
    de: {
      title: 'Schneller Ganzkörper',
      notes:
        'Mach die drei Übungen nacheinander mit einer halben Minute Pause vor der nächsten: Das ist eine Runde. Drei davon genügen.\n\nAn sehr vollen Tagen ist eine Runde immer noch besser als keine.',
    },
    steps: [
      { exercise: 'goblet_squat', sets: 3, repetitions: [10, 12], rest: 30, round: 'circuit' },
      { exercise: 'push_up', sets: 3, repetitions: [6, 12], rest: 30, round: 'circuit' },
      {
        exercise: 'dumbbell_row',
        variant: 'bent_over_two_arm',
        sets: 3,
        repetitions: [10, 12],
        rest: 30,
        round: 'circuit',
      },
    ],
  },
  {
    code: 'posterior_chain',
    version: 1,
    level: 'intermediate',
    goal: 'hypertrophy',
    minutes: 35,
    en: {
      title: 'Posterior chain',
      notes:
        'A good second leg day next to squats, and a remedy for long hours of sitting. Put a pad on the bar for the hip thrusts.\n\nKeep one repetition in reserve in the deadlifts: a tired back rounds.',
    },
    de: {
      title: 'Hintere Muskelkette',
      notes:
        'Ein guter zweiter Beintag neben Kniebeugen und ein Ausgleich für langes Sitzen. Polstere die Stange für die Hip Thrusts.\n\nLass beim Kreuzheben eine Wiederholung übrig: Ein müder Rücken wird rund.',
    },
    steps: [
      { exercise: 'romanian_deadlift', sets: 4, repetitions: [6, 10], rest: 120 },
      { exercise: 'hip_thrust', sets: 3, repetitions: [8, 12], rest: 120 },
      { exercise: 'back_extension', sets: 3, repetitions: [10, 15], rest: 75 },
    ],
  },
  {
    code: 'arms_shoulders',
    version: 1,
    level: 'intermediate',
    goal: 'hypertrophy',
    minutes: 30,
    en: {
      title: 'Arms and shoulders',
      notes:
        'An extra day for muscles that come last elsewhere. Curls and pushdowns take turns, so one side of the arm rests while the other works.\n\nLeave a day between this and heavy pressing.',
    },
    de: {
      title: 'Arme und Schultern',
      notes:
        'Ein Zusatztag für Muskeln, die sonst zuletzt drankommen. Curls und Trizepsdrücken wechseln sich ab: Eine Seite des Arms ruht, während die andere arbeitet.\n\nLass zwischen diesem Tag und schwerem Drücken einen Tag frei.',
    },
    steps: [
      { exercise: 'dumbbell_shoulder_press', sets: 4, repetitions: [8, 10], rest: 90 },
      { exercise: 'lateral_raise', sets: 3, repetitions: [12, 15], rest: 60 },
      { exercise: 'dumbbell_curl', sets: 3, repetitions: [8, 12], rest: 45, round: 'arms' },
      { exercise: 'cable_triceps_pushdown', sets: 3, repetitions: [10, 15], rest: 45, round: 'arms' },
    ],
  },
  {
    code: 'short_easy_ride',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 20,
    en: {
      title: 'Short easy ride',
      notes: 'Pick a flat, quiet route and a light gear. Ride so that you could talk in whole sentences throughout.',
    },
    de: {
      title: 'Kurze lockere Fahrt',
      notes:
        'Wähl eine flache, ruhige Strecke und einen leichten Gang. Fahr so, dass du die ganze Zeit in ganzen Sätzen reden könntest.',
    },
    steps: [{ exercise: 'cycling_session', sets: 1, seconds: 1200, rest: 0 }],
  },
  {
    code: 'steady_ride',
    version: 1,
    level: 'beginner',
    goal: 'general_fitness',
    minutes: 45,
    en: {
      title: 'Steady ride',
      notes:
        'Roll easily for the first ten minutes, then keep an even effort. Shift down on climbs instead of pushing harder.',
    },
    de: {
      title: 'Gleichmäßige Fahrt',
      notes:
        'Roll die ersten zehn Minuten locker und halte dann eine gleichmäßige Anstrengung. Schalte am Berg herunter, statt fester zu treten.',
    },
    steps: [{ exercise: 'cycling_session', sets: 1, seconds: 2700, rest: 0 }],
  },
  {
    code: 'long_steady_ride',
    version: 1,
    level: 'intermediate',
    goal: 'general_fitness',
    minutes: 90,
    en: {
      title: 'Long ride',
      notes:
        'For riders who manage an hour comfortably. Start slower than feels necessary, and take water and something to eat.',
    },
    de: {
      title: 'Lange Ausfahrt',
      notes:
        'Für alle, die eine Stunde bequem schaffen. Fahr langsamer los, als nötig scheint, und nimm Wasser und etwas zu essen mit.',
    },
    steps: [{ exercise: 'cycling_session', sets: 1, seconds: 5400, rest: 0 }],
  },
]
