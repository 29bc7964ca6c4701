/**
 * Holds the literature lists that a programme page shows, as plain read-only data with a title and
 * a link per entry. Each list covers one family of pages; programmeReferences in
 * trainingProgrammes.ts picks the list by page code and returns the array itself, not a copy.
 */
export interface ProgrammeReference {
  readonly title: string
  readonly url: string
}

/**
 * The tests pin the list lengths, so adding or removing an entry here means changing the expected
 * 3 there.
 */
export const strengthReferences: readonly ProgrammeReference[] = [
  {
    title: 'ACSM: Progression models in resistance training for healthy adults',
    url: 'https://doi.org/10.1249/MSS.0b013e3181915670',
  },
  {
    title: 'Schoenfeld et al.: How many times per week should a muscle be trained to maximize muscle hypertrophy?',
    url: 'https://doi.org/10.1080/02640414.2018.1555906',
  },
  { title: 'WHO: Physical activity guidelines', url: 'https://www.who.int/publications/i/item/9789240015128' },
]
export const cyclingReferences: readonly ProgrammeReference[] = [
  { title: 'TrainerRoad: Cycling base training', url: 'https://www.trainerroad.com/blog/' },
]
export const runningReferences: readonly ProgrammeReference[] = [
  {
    title: 'NHS: Couch to 5K running plan',
    url: 'https://www.nhs.uk/live-well/exercise/get-running-with-couch-to-5k/',
  },
  {
    title: 'NHS: Physical activity guidelines for adults',
    url: 'https://www.nhs.uk/live-well/exercise/physical-activity-guidelines-for-adults-aged-19-to-64/',
  },
]
/**
 * Also the fallback for a page code that matches no other list. Several entries share one link, so
 * url can't serve as a unique key; the titles differ.
 */
export const climbingReferences: readonly ProgrammeReference[] = [
  { title: 'Lattice: Footwork drills', url: 'https://latticetraining.com/blog/' },
  { title: 'Lattice: Climbing endurance', url: 'https://latticetraining.com/blog/' },
  { title: 'Beastmaker: Training', url: 'https://www.beastmaker.co.uk/' },
  { title: 'Lattice: Bouldering project practice', url: 'https://latticetraining.com/blog/' },
  { title: 'BMC / Lattice: Sport climbing training', url: 'https://www.thebmc.co.uk/' },
]
