/*
 * Joins the endpoints for products, the map and places into one list, in that order.
 */
import type { Endpoint } from '../http/endpoint'
import { mapService } from './map/mapService'
import { placeService } from './map/placeService'
import { productDatabase } from './productDatabase'

export const outsideEndpoints: readonly Endpoint[] = [...productDatabase, ...mapService, ...placeService]
