/** A request that the service declines: the HTTP status, the words for the person and, where the contract has one, the code. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly code?: string,
  ) {
    super(message)
    this.name = 'Refusal'
  }
}
