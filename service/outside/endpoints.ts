import type { Endpoint } from '../http/endpoint'
import { productDatabase } from './productDatabase'

export const outsideEndpoints: readonly Endpoint[] = [...productDatabase]
