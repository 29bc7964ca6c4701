/*
 * Provides the German wording for the cross-country skiing area: starting a session, browsing
 * history and progress, and choosing a workout or a multi-week plan. The catalogue has three
 * levels. Groups sort workouts by aim, routines describe single sessions, and programmes describe
 * a series of stages with entry conditions and recovery advice. Routines and programmes share
 * title and purpose, but a routine says whom it suits under suitability, whereas a programme uses
 * eligibility and recovery. The keys easy, technique and benchmark occur under both groups and
 * routines with different texts, so a lookup needs the full path.
 */
import type { MessageTree } from '../messageTree'

/**
 * Durations and repeat counts are written out as words, with no slots, so they must be edited by
 * hand whenever a workout or plan changes. firstGlide describes six rounds of four minutes gliding
 * plus one standing, 6 × (4 + 1) = 30 minutes; tempo is 10 + 4 + 10 = 24 minutes without warm-up.
 * The programme texts also fix facts about stages: fitness calls its fourth stage deliberately
 * shorter, and tenK says the stage before the race is lighter. startFailed promises that a retry
 * restores the same session, so a retry must not create a second one.
 */
export const crossCountrySkiing: MessageTree = {
  title: 'Skilanglauf',
  move: 'Langlaufen',
  freeRun: 'Freies Langlaufen',
  startTitle: 'Langlaufen starten',
  start: 'Einheit starten',
  startFailed: 'Die Einheit konnte nicht starten. Versuche es erneut, um dieselbe Einheit wiederherzustellen.',
  search: 'Einheiten suchen',
  noHistory: 'Noch keine Langlaufeinheiten erfasst',
  noProgress: 'Dein Fortschritt erscheint hier nach der ersten erfassten Einheit auf Skiern.',
  loadFailed: 'Skilanglauf konnte nicht geladen werden. Versuche es erneut.',
  groups: {
    beginner: {
      title: 'Erste Schritte auf Skiern',
      description: 'Kurze Gleitphasen mit Zeit zum Durchatmen',
    },
    easy: {
      title: 'Lockeres Langlaufen',
      description: 'Entspannte Einheiten für Grundlage und Erholung',
    },
    endurance: {
      title: 'Ausdauer',
      description: 'Längere Touren mit gleichmäßiger Anstrengung',
    },
    technique: {
      title: 'Technik',
      description: 'Gleichgewicht, Gleiten und ein kräftiger Stockschub',
    },
    speed: {
      title: 'Tempo und Anstiege',
      description: 'Härtere Abschnitte mit voller Erholung dazwischen',
    },
    benchmark: {
      title: 'Standortbestimmung und Wettkämpfe',
      description: 'Eine feste Strecke zum Wiederholen und Vergleichen',
    },
  },
  routines: {
    firstGlide: {
      title: 'Erstes Gleiten',
      purpose: 'Sechsmal vier Minuten gleiten und danach jeweils eine Minute stehen und durchatmen.',
      suitability: 'Für deine ersten Tage auf Skiern. Such dir eine flache, gespurte Loipe.',
    },
    easy: {
      title: 'Lockeres Langlaufen',
      purpose: 'Vierzig gleichmäßige Minuten für deine Grundlage.',
      suitability: 'Für alle, die eine halbe Stunde bequem langlaufen können.',
    },
    recovery: {
      title: 'Regenerationseinheit',
      purpose: 'Zwanzig bis dreißig sanfte Minuten, nach denen du frischer bist als vorher.',
      suitability: 'Für den Tag nach einer harten Einheit. Meide steile Loipen.',
    },
    long: {
      title: 'Lange Tour',
      purpose: 'Fünfundsiebzig Minuten in einem Tempo, bei dem du dich unterhalten kannst.',
      suitability: 'Für alle, die eine Stunde in der Loipe gewohnt sind. Nimm etwas zu trinken mit.',
    },
    technique: {
      title: 'Technikblöcke',
      purpose: 'Sechs Blöcke von drei Minuten mit je einer Aufgabe, etwa länger auf einem Ski zu stehen.',
      suitability: 'Für alle, die sicher gleiten und weniger Kraft verschenken möchten.',
    },
    doublePole: {
      title: 'Doppelstockschub',
      purpose: 'Achtmal eine Minute Doppelstockschub. Das kräftigt Rumpf und Arme.',
      suitability: 'Für Geübte mit gesunden Schultern und etwas Praxis in der Ebene.',
    },
    uphill: {
      title: 'Bergintervalle',
      purpose: 'Fünf harte Anstiege von drei Minuten. Fahr so langsam zurück, wie du es brauchst.',
      suitability: 'Für Trainierte, die sicher aufsteigen und bremsen können.',
    },
    tempo: {
      title: 'Tempoblöcke',
      purpose: 'Zweimal zehn Minuten nahe am Renntempo, dazwischen vier lockere Minuten.',
      suitability: 'Für Erfahrene mit mindestens drei Einheiten pro Woche.',
    },
    benchmark: {
      title: 'Standortbestimmung über 10 km',
      purpose: 'Lauf 10 km gleichmäßig und vergleiche mit deinem früheren Ergebnis auf derselben Loipe.',
      suitability: 'Für Ausgeruhte, die diese Strecke schon im Training laufen.',
    },
  },
  programmes: {
    firstSeason: {
      title: 'Erste Saison',
      purpose: 'In sechs Etappen vom ersten Gleiten zu 45 Minuten am Stück.',
      eligibility:
        'Du kannst 30 Minuten bequem aktiv sein und hast drei freie Tage pro Woche. Langlauferfahrung brauchst du nicht.',
      recovery: 'Lass einen Tag zwischen den Einheiten, denn Stürze und Balancieren ermüden mehr, als die Uhr zeigt.',
    },
    fitness: {
      title: 'Fit durch den Winter',
      purpose: 'Zwei Einheiten pro Woche, die deine Tour auf 75 Minuten verlängern.',
      eligibility: 'Du läufst 40 Minuten bequem und hast zwei freie Tage pro Woche.',
      recovery:
        'Die vierte Etappe ist absichtlich kürzer. Bleiben Beine oder Rücken schwer, wiederhole die aktuelle Etappe.',
    },
    tenK: {
      title: 'Vorbereitung auf 10 km',
      purpose: 'Acht Etappen mit Anstiegen und langen Touren bis zum Rennen über 10 km.',
      eligibility: 'Du läufst etwa 50 Minuten bequem und hast Zeit für drei Einheiten pro Woche.',
      recovery: 'Leg die Anstiege auf Tage, an denen du ausgeruht bist. Die Etappe vor dem Rennen entlastet.',
    },
  },
}
