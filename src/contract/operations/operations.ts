import { everydayOperations } from './everyday'
import type { Operation } from './operation'
import { socialOperations } from './social'
import { startOperations } from './start'

/** Everything that the app's client can ask the server for, by the names of the client's methods. */
export const operations = { ...startOperations, ...everydayOperations, ...socialOperations }
export type Operations = typeof operations

/** They are the client's methods. */
export type OperationMethods = {
  [Name in keyof Operations]: Operations[Name] extends Operation<
    infer _Method,
    infer _Request,
    infer _Answer,
    infer Parameters,
    infer Result
  >
    ? (...parameters: Parameters) => Promise<Result>
    : never
}

/** Those that change nothing. */
export type ReadMethods = {
  [Name in keyof Operations as Operations[Name]['method'] extends 'GET' ? Name : never]: OperationMethods[Name]
}
