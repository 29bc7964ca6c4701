import { ConnectedService } from '@/contract/records/vocabulary'

const services: readonly string[] = Object.values(ConnectedService)

/** Where the person connects a service; null for one that cannot be connected. */
export const connectServiceLink = (service: string): string | null =>
  services.includes(service) ? `/connect?service=${encodeURIComponent(service)}` : null
