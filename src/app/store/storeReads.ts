/*
 * Gives the screens their reads, either through caches tied to a version or directly from the
 * repository. A cached read goes through `reads`, where each cache has a loader and a function
 * that tells the version its data belongs to. That version is the snapshot itself or a string for
 * one domain, both derived from `state.bootstrap`. Replacing the snapshot by way of `showVariant`
 * keeps the versions as they were, while assigning a new one directly counts as new data.
 */
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { HistoryQuery, TrainingHistoryQuery } from '@/contract/reads/historyQuery'
import type { TimelineQuery } from '@/contract/reads/timelineQuery'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { VersionedCache } from '@/core/cache/versionedCache'
import { PlanSelectors } from '@/core/store/planSelectors'
import { snapshotOfToday } from '@/core/store/snapshotOfToday'

/** What the screens read from the server: shared and kept while the data stands, or asked for anew each time. */
export class StoreReads extends PlanSelectors {
  /** For a snapshot that only lacks what is being removed, the one that it was made of. */
  private readonly origins = new WeakMap<CompanionSnapshot, CompanionSnapshot>()

  /**
   * The choice of version decides how long an answer lasts. Reads tied to `snapshotVersion` become
   * stale with each new snapshot, while those tied to a domain outlive it if that domain's version
   * is the same. The functions look up `this.repository` and the state only when called.
   */
  readonly reads = {
    programs: new VersionedCache(
      () => this.repository.loadPrograms(),
      () => this.snapshotVersion,
    ),
    timeline: new VersionedCache(
      (query: TimelineQuery) => this.repository.loadTimeline(query),
      () => this.snapshotVersion,
    ),
    trainingHistory: new VersionedCache(
      (query: TrainingHistoryQuery) => this.repository.loadTrainingHistory(query),
      () => this.readVersion(PlanReadDomain.Movement),
    ),
    mealHistory: new VersionedCache(
      (query: HistoryQuery) => this.repository.loadMealHistory(query),
      () => this.readVersion(PlanReadDomain.Nutrition),
    ),
    mindfulness: new VersionedCache(
      (weeks: number) => this.repository.loadMindfulnessProgress(weeks),
      () => this.snapshotVersion,
    ),
    movement: new VersionedCache(
      (weeks: number, includeRecords: boolean) => this.repository.loadMovementProgress(weeks, includeRecords),
      () => this.readVersion(PlanReadDomain.Movement),
    ),
    endurance: new VersionedCache(
      (sport: EnduranceSport, weeks: number) => this.repository.loadEnduranceProgress(sport, weeks),
      () => this.readVersion(PlanReadDomain.Movement),
    ),
    exerciseEvidence: new VersionedCache(
      (exerciseCode: string) => this.repository.loadExerciseEvidence(exerciseCode),
      () => this.readVersion(PlanReadDomain.Movement),
    ),
    sleep: new VersionedCache(
      () => this.repository.loadSleepOverview(),
      () => this.readVersion(PlanReadDomain.Recovery),
    ),
    energyHistory: new VersionedCache(
      () => this.repository.loadEnergyHistory(),
      () => this.readVersion(PlanReadDomain.Recovery),
    ),
    recovery: new VersionedCache(
      () => this.repository.loadMuscleRecovery(),
      () => this.readVersion(PlanReadDomain.Recovery),
    ),
  }

  /**
   * These reads are not cached. The repository's functions are taken over as they are when the
   * store is constructed, so the base class must have set `repository` by then, and the functions
   * must not need the repository as their `this`.
   */
  readonly loadEnduranceMergeCandidates = this.repository.loadEnduranceMergeCandidates
  readonly loadEnduranceTraining = this.repository.loadEnduranceTraining
  readonly loadHangboardHistory = this.repository.loadHangboardHistory
  readonly loadHangboarding = this.repository.loadHangboarding
  readonly loadClimbingSessions = this.repository.loadClimbingSessions
  readonly loadRecordingDefaults = this.repository.loadRecordingDefaults
  readonly loadTrainingProgrammes = this.repository.loadTrainingProgrammes
  readonly loadDailyActivityTargets = this.repository.loadDailyActivityTargets
  readonly loadTutorials = this.repository.loadTutorials
  readonly loadCycle = this.repository.loadCycle
  readonly loadMeasurementPreferences = this.repository.loadMeasurementPreferences
  readonly loadSleepTimeline = this.repository.loadSleepTimeline
  readonly loadSleepArchive = this.repository.loadSleepArchive
  readonly loadSleepHistory = this.repository.loadSleepHistory
  readonly loadEnduranceHistory = this.repository.loadEnduranceHistory
  readonly loadEnduranceActivities = this.repository.loadEnduranceActivities
  readonly loadEnduranceWorkout = this.repository.loadEnduranceWorkout
  readonly loadRunningRouteExport = this.repository.loadRunningRouteExport
  readonly loadPlanTrainingSessions = this.repository.loadPlanTrainingSessions

  readonly loadPrograms = () => this.reads.programs.load()
  readonly loadTimeline = (query: TimelineQuery) => this.reads.timeline.load(query)
  readonly loadTrainingHistory = (query: TrainingHistoryQuery) => this.reads.trainingHistory.load(query)
  readonly loadMealHistory = (query: HistoryQuery) => this.reads.mealHistory.load(query)
  /**
   * The default is filled in before the cache is asked, so a call without weeks and a call with 12
   * ask for the same thing.
   */
  readonly loadMindfulnessProgress = (weeks = 12) => this.reads.mindfulness.load(weeks)
  readonly loadExerciseEvidence = (exerciseCode: string) => this.reads.exerciseEvidence.load(exerciseCode)
  readonly loadMovementProgress = (weeks = 12, includeRecords = true) => this.reads.movement.load(weeks, includeRecords)
  readonly loadSleepOverview = () => this.reads.sleep.load()
  readonly loadEnergyHistory = () => this.reads.energyHistory.load()
  readonly loadMuscleRecovery = () => this.reads.recovery.load()
  readonly loadEnduranceProgress = (sport: EnduranceSport, weeks: number) => this.reads.endurance.load(sport, weeks)

  /** Changes with every snapshot that the server sends, and with every change of what the snapshot says. */
  get snapshotVersion(): CompanionSnapshot | null {
    const { bootstrap } = this.state
    // If B was made from A, both give A, so going from A to B looks like no change. Null without a
    // snapshot.
    return bootstrap && (this.origins.get(bootstrap) ?? bootstrap)
  }

  /** Changes when the server's data of the domain has changed, or the account. */
  readVersion(domain: PlanReadDomain): string | undefined {
    const { bootstrap } = this.state
    if (!bootstrap) return undefined
    // The account comes first, so equal versions of two accounts still differ. Where the server
    // gave no version for the domain, the sync cursor takes its place, and the reads then become
    // stale whenever the cursor moves.
    return JSON.stringify([bootstrap.account.id, bootstrap.readVersions?.[domain] ?? bootstrap.syncCursor])
  }

  /** As long as the server can't be reached, the device alone knows that a new day has begun. */
  showToday(): void {
    const { state } = this
    // Set even when there is no snapshot yet, so the day is right in any case.
    state.day = this.todayDate
    const shown = state.bootstrap && snapshotOfToday(state.bootstrap, this.now())
    // The same object back means there is nothing to change, and the state is left alone.
    if (shown && shown !== state.bootstrap) this.showVariant(shown)
  }

  /** Shows another state of the same snapshot, which makes no read stale: the server has not changed yet. */
  protected showVariant(snapshot: CompanionSnapshot): void {
    // Has to be read before the state is replaced. As it already leads back to the origin, a
    // variant C of a variant B of A is recorded as made from A, and one lookup is enough. Without
    // a snapshot before it, the new one is its own version.
    const origin = this.snapshotVersion
    if (origin) this.origins.set(snapshot, origin)
    this.state.bootstrap = snapshot
  }

  /**
   * Drops what is kept whatever the versions say. Going through `reads` itself includes a cache
   * added there later.
   */
  protected invalidateReads(): void {
    for (const read of Object.values(this.reads)) read.invalidate()
  }
}
