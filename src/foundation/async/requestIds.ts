/** Gives a write that is tried again unchanged the id that it had, so that the server applies it only once. */
export class RequestIds {
  private last: { readonly signature: string; readonly id: string } | undefined

  idFor(write: unknown): string {
    const signature = signatureOf(write)
    if (this.last?.signature !== signature) this.last = { signature, id: crypto.randomUUID() }
    return this.last.id
  }

  /** Whether it is the write that was sent last, and so would get its id. */
  isLast(write: unknown): boolean {
    return this.last?.signature === signatureOf(write)
  }

  /** Once the outcome is known, the same content is a new write. */
  forget(): void {
    this.last = undefined
  }
}

/** Writes are compared as JSON. */
const signatureOf = (write: unknown) => JSON.stringify([write])
