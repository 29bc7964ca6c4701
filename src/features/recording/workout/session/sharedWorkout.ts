import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { storedText } from '@/foundation/storage/storedValue'
import { persistedResumeVersion } from '../persistedResume'
import { parseStoredWorkout, type WorkoutSessionSnapshot, workoutText } from './storedWorkout'

/** The stored copy of a live workout. Other windows of the account read and write the same one. */
export class SharedWorkout {
  /** A read or a write has failed. */
  unavailable = false
  /** The text that this window has read or written last. */
  private known: string | null = null
  private isAhead = false

  constructor(
    private readonly storage: DeviceStorage | undefined,
    private readonly key: string,
  ) {}

  get isChangedElsewhere(): boolean {
    return this.text() !== this.known
  }

  /** There is a copy to take over. One that could not be replaced is older than what this window has. */
  get hasNews(): boolean {
    if (this.isAhead) return false
    const text = this.text()
    return text !== null && text !== this.known
  }

  read(): WorkoutSessionSnapshot {
    this.known = this.text()
    try {
      return parseStoredWorkout(this.known)
    } catch {
      this.unavailable = true
      return parseStoredWorkout(null)
    }
  }

  write(state: WorkoutSessionSnapshot): void {
    const text = workoutText(state)
    this.isAhead = text !== this.known && !this.store('', text)
    if (this.isAhead) return
    this.known = text
    persistedResumeVersion.value += 1
  }

  /** Keeps what a person gives up in a conflict, until the next one. */
  backUp({ session, pending, timedSet }: WorkoutSessionSnapshot): void {
    this.store(':conflict-backup', JSON.stringify({ session, pending, timedSet }))
  }

  private store(suffix: string, text: string): boolean {
    const isStored = storedText(this.key + suffix, () => this.storage).write(text)
    if (!isStored) this.unavailable = true
    return isStored
  }

  private text(): string | null {
    try {
      return this.storage?.getItem(this.key) ?? null
    } catch {
      this.unavailable = true
      return this.known
    }
  }
}
