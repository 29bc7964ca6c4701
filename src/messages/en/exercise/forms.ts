/*
 * Holds the English texts of the forms in which an exercise or a session is recorded, edited or
 * created. Seven plain objects, without functions or state, group the texts by screen or control.
 * `satisfies MessageTree` checks the shape of each object but leaves its own keys in its type,
 * which an annotation would replace by those of MessageTree. Words in braces, such as {number},
 * are placeholders to be filled with a value, so a translation has to keep their spelling. Texts
 * use the curly ’ as apostrophe, which needs no escape inside single quotes.
 */
import type { MessageTree } from '../../messageTree'

/**
 * The 100 in `tooManySets` is plain text, not a placeholder, so it has to be changed by hand if
 * the limit moves. By its wording exactly 100 sets are still fine and 101 are too many. The
 * snake_case keys under `fields` are the same five that `recording.fieldHelp` explains, so a field
 * renamed here needs the same change there.
 */
export const edit = {
  sessionTitle: 'Edit session',
  rename: 'Rename',
  sessionLoading: 'Loading session…',
  tooManySets: 'This exercise has more than 100 sets and can’t be edited.',
  sessionLoadFailed: 'This session could not be loaded. Close the dialog and try again.',
  sessionSaved: 'Session saved',
  title: 'Edit exercise',
  loading: 'Loading exercise…',
  loadFailed: 'This exercise could not be loaded. Close it and try again.',
  saved: 'Exercise saved',
  details: 'Details',
  link: 'Link',
  failed: 'Saving failed. Check your connection. If the session has changed, open the editor again.',
  save: 'Save',
  cancel: 'Cancel',
  undo: 'Undo',
  undoFailed: 'The change could not be undone.',
  notes: 'Notes',
  unspecified: 'Not specified',
  session: 'Session',
  importedFrom: 'Imported from {source}',
  saving: 'Saving…',
  fields: {
    repetitions: 'Reps',
    weight: 'Weight',
    added_load: 'Added weight',
    assistance_load: 'Assistance',
    set_role: 'Type',
  },
  types: {
    working: 'Normal',
    warmup: 'Warm-up',
    technique: 'Technique',
  },
} satisfies MessageTree

/**
 * `fieldHelp.set_role` is one string with four \n, which gives five lines, one for each set type.
 * The letters that open those lines (N, W, T, D, F) repeat the values of `typeMarks`: a mark
 * changed in one place only would leave the help explaining a letter that no longer appears. The
 * `\n` shows as a line break only where the display keeps white space.
 */
export const recording = {
  add: 'Record',
  record: 'Record',
  save: 'Save',
  saved: 'Saved',
  failed: 'Saving failed. Try again.',
  remove: 'Remove',
  optional: 'More details',
  separateSides: 'Separate sides',
  setOptions: 'Set options',
  exerciseRemoved: 'Exercise removed',
  entryRemoved: 'Entry removed',
  date: 'Date',
  time: 'Time',
  totalDuration: 'Length of the whole workout (minutes)',
  entryOptions: 'Entry options',
  entry: 'Entry {number}',
  addEntry: 'Add entry',
  removeEntry: 'Remove entry {number}',
  fieldHelp: {
    repetitions: 'Count every complete movement; half ones don’t count.',
    weight: 'The total weight you move, bar included; with two dumbbells, the weight of one.',
    added_load: 'Only what you hang on or hold; your body weight is not part of it.',
    assistance_load: 'How much the band or machine takes off you; less help means more work for you.',
    set_role:
      'N · Normal: a work set that counts\nW · Warm-up: a light set to get ready\nT · Technique: easy weight, clean movement\nD · Drop set: straight on with less weight\nF · To failure: until no clean repetition is left',
  },
  typeMarks: {
    working: 'N',
    warmup: 'W',
    technique: 'T',
    drop: 'D',
    failure: 'F',
  },
  effort: {
    title: 'Effort',
    question: 'How hard was the workout?',
    explanation:
      'Rate the whole workout, its easier parts included. Go by how it felt today, not by its hardest moment.',
    perExercise:
      'A single exercise can have its own effort. Enter it under the details while recording, or edit the exercise later.',
    skip: 'Skip',
    appliesTo: 'Applies to',
  },
} satisfies MessageTree

/**
 * Every kind of entry has the same four keys, so code can pick the kind first and then read the
 * same key from it. `entry` and `remove` carry {number}: with 3, the set texts become "Set 3" and
 * "Remove set 3". `add` and `removeLast` name no number. Keys and visible words differ in places:
 * `segment` reads "Section" and `problem` reads "Boulder", so search by key rather than by text.
 */
export const entries = {
  set: {
    entry: 'Set {number}',
    add: 'Add set',
    remove: 'Remove set {number}',
    removeLast: 'Remove set',
  },
  interval: {
    entry: 'Interval {number}',
    add: 'Add interval',
    remove: 'Remove interval {number}',
    removeLast: 'Remove interval',
  },
  segment: {
    entry: 'Section {number}',
    add: 'Add section',
    remove: 'Remove section {number}',
    removeLast: 'Remove section',
  },
  route: {
    entry: 'Route {number}',
    add: 'Add route',
    remove: 'Remove route {number}',
    removeLast: 'Remove route',
  },
  problem: {
    entry: 'Boulder {number}',
    add: 'Add boulder',
    remove: 'Remove boulder {number}',
    removeLast: 'Remove boulder',
  },
  observation: {
    entry: 'Entry {number}',
    add: 'Add entry',
    remove: 'Remove entry {number}',
    removeLast: 'Remove entry',
  },
} satisfies MessageTree

/**
 * The message sets the lower bound as exclusive: a duration of 0 hours, 0 minutes and 0 seconds is
 * refused, one second is enough.
 */
export const input = {
  positiveDuration: 'Enter a duration greater than zero.',
  increase: 'Increase',
  decrease: 'Decrease',
  hours: 'Hours',
  minutes: 'Minutes',
  seconds: 'Seconds',
} satisfies MessageTree

/**
 * {options} and {scales} each stand for a whole list within one sentence, so the value has to
 * arrive already joined: "easy, hard" gives "One of: easy, hard". `optional` is the one text here
 * in lower case.
 */
export const schema = {
  sessionFields: 'For the whole session',
  whatIsTracked: 'What is recorded',
  entryFields: 'For each entry',
  optional: 'optional',
  oneOf: 'One of: {options}',
  inScales: 'In these scales: {scales}',
} satisfies MessageTree

/**
 * {muscle} takes a muscle's display name, not its key, as it lands inside visible text: "Biceps"
 * gives "Role: Biceps" and "Remove Biceps". `primary` and `supporting` name the two roles.
 */
export const create = {
  title: 'New exercise',
  name: 'Name',
  description: 'Description',
  category: 'Category',
  recording: 'What do you want to record?',
  muscles: 'Muscles',
  chooseMuscles: 'Choose muscles',
  primary: 'Main muscle',
  supporting: 'Supporting',
  muscleRole: 'Role: {muscle}',
  removeMuscle: 'Remove {muscle}',
  loadFailed: 'Loading failed. Try again.',
} satisfies MessageTree
