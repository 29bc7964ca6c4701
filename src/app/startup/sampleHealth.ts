import { HealthConnectCategory, type HealthConnectStatus } from '@/contract/sync/healthImport'

/** What a browser shows in place of a phone's health data. */
export const sampleHealth: HealthConnectStatus = {
  contractVersion: 1,
  mode: 'sample',
  availability: 'available',
  sourceLabel: 'Health Connect',
  importWindowDays: 30,
  lastSuccessfulSyncAt: null,
  categories: [
    { category: HealthConnectCategory.Steps, permission: 'granted', recordCount: 30 },
    { category: HealthConnectCategory.Sleep, permission: 'granted', recordCount: 28 },
    { category: HealthConnectCategory.HeartRate, permission: 'granted', recordCount: 30 },
    { category: HealthConnectCategory.Weight, permission: 'not_granted', recordCount: 0 },
  ],
}
