/** Gives a write that is tried again unchanged the id that it had, so that the server applies it only once. */
export class RequestIds {
  private last: { readonly signature: string; readonly id: string } | undefined

  /** The write is compared as JSON. */
  idFor(write: unknown): string {
    const signature = JSON.stringify([write])
    if (this.last?.signature !== signature) this.last = { signature, id: crypto.randomUUID() }
    return this.last.id
  }

  /** Once the outcome is known, the same content is a new write. */
  forget(): void {
    this.last = undefined
  }
}
