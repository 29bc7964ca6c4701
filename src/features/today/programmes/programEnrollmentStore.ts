/*
 * Holds the loaded catalogue of programs together with the enrolment, and sends changes of
 * enrolment through a port. `load` comes first, because `choose` and `save` do nothing until the
 * catalogue has data. `choose` saves at once when nothing would be left behind; otherwise it parks
 * the request in `pending` until `save` confirms it or `cancel` drops it. The answer to a save
 * replaces the whole catalogue, and the getters derive from that, so no second copy of the
 * enrolment is kept.
 */
import { reactive, shallowReactive } from 'vue'
import type { ProgramEnrollment, ProgramEnrollmentUpdate, Programs } from '@/contract/programmes/enrolment'
import { Loader } from '@/foundation/async/loader'
import { jsonEqual } from '@/foundation/storage/json'

export type Program = Programs['programs'][number]

export interface EnrollmentPort {
  load(): Promise<Programs>
  save(change: ProgramEnrollmentUpdate): Promise<Programs>
  /** The enrolment was changed elsewhere. */
  isConflict(error: unknown): boolean
}

/** The one program that a person follows, and the switch to another. Its fields are observable. */
export class ProgramEnrollmentStore {
  readonly catalogue = new Loader(() => this.port.load())
  /** The chosen phase, by program. */
  readonly drafts = reactive<Record<string, string | undefined>>({})
  busy = false
  saveFailure: { readonly isConflict: boolean; readonly error: unknown } | null = null
  /** A switch that waits to be confirmed, with the enrolment that the person saw when they asked. */
  pending: { readonly program: Program; readonly from: ProgramEnrollment } | null = null

  constructor(private readonly port: EnrollmentPort) {
    // Callers receive the proxy instead of the bare object, so methods called on it write through
    // it and are observed. It is shallow: only reassigned fields notify, which is why `drafts` is
    // made reactive separately.
    return shallowReactive(this)
  }

  get active(): ProgramEnrollment | null {
    return this.catalogue.data?.active ?? null
  }

  get current(): Program | undefined {
    return this.catalogue.data?.programs.find(({ code }) => code === this.active?.programCode)
  }

  get available(): Program[] {
    // Compared by identity, which works because `current` comes out of the same array. Without a
    // current program, the whole list stays.
    return this.catalogue.data?.programs.filter((program) => program !== this.current) ?? []
  }

  get unavailable(): boolean {
    return this.busy || this.catalogue.loading || this.catalogue.failed || !this.catalogue.data
  }

  selectedPhase({ code, phases }: Program): Program['phases'][number] | undefined {
    return phases.find((phase) => phase.code === this.drafts[code])
  }

  async load(): Promise<void> {
    const before = this.active
    await this.catalogue.reload()
    // An unchanged enrolment leaves the drafts alone, so a reload doesn't discard a phase that was
    // picked but not saved.
    if (!jsonEqual(before, this.active)) this.showActivePhase()
  }

  async choose(program: Program): Promise<'saved' | 'left' | undefined> {
    if (this.unavailable) return undefined
    if (!this.active || this.active.programCode === program.code) return this.save(program)
    this.pending = { program, from: this.active }
    return undefined
  }

  cancel(): void {
    this.pending = null
  }

  /** Null leaves the program. */
  async save(program: Program | null): Promise<'saved' | 'left' | undefined> {
    if (this.unavailable) return undefined
    Object.assign(this, { busy: true, saveFailure: null })
    try {
      this.catalogue.set(
        await this.port.save({
          programCode: program?.code ?? null,
          phaseCode: (program && this.selectedPhase(program)?.code) ?? null,
          expectedEnrollment: this.pending?.from ?? this.active,
          mutationId: crypto.randomUUID(),
        }),
      )
      return program ? 'saved' : 'left'
    } catch (error) {
      this.saveFailure = { isConflict: this.port.isConflict(error), error }
      await this.load()
      // `load` resets the draft only if the enrolment differs. After a refusal it may be the same
      // as before, and the refused phase would stay selected without this call.
      this.showActivePhase()
      return undefined
    } finally {
      // Runs after success and failure alike, and only after the reload, so a failed switch has to
      // be asked for again.
      Object.assign(this, { busy: false, pending: null })
    }
  }

  dispose(): void {
    this.catalogue.dispose()
  }

  private showActivePhase(): void {
    if (this.active) this.drafts[this.active.programCode] = this.active.phaseCode ?? undefined
  }
}
