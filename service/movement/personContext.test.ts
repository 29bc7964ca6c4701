/*
 * Follows one new person through the sources of body weight that personContext reads, with a
 * service whose database lives in memory. The steps build on each other, so their order matters.
 */
import { expect, it } from 'vitest'
import { TargetMetric } from '@/contract/records/target'
import { demoPeople } from '../demo/people'
import { observations } from '../health/observations'
import { saveProfileFacts } from '../profile/profileFacts'
import { retractRecord } from '../records/records'
import { Service } from '../service'
import { personContext } from './personContext'

it('takes the latest weighing that counts, however long ago, and before the first one the weight of the profile', () => {
  const service = new Service({ database: ':memory:' })
  const [person] = demoPeople
  if (!person) throw new Error('There is nobody to weigh.')
  const workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
  expect(personContext(workspace).weight).toBeNull()
  saveProfileFacts(workspace, { requestId: '', facts: [{ factCode: 'baseline_weight', value: 60 }] })
  expect(personContext(workspace).weight).toBe(60)
  observations.add(workspace, '2025-01-01T07:00:00Z', { metricCode: TargetMetric.BodyWeight, value: 62, unit: 'kg' })
  // These 300 counts are newer than the weighing, so a search through just the latest observations
  // of every kind could miss it.
  for (let day = 0; day < 300; day++) {
    observations.add(workspace, '2025-06-01T07:00:00Z', { metricCode: 'step_count', value: day, unit: 'count' })
  }
  const mistaken = { metricCode: TargetMetric.BodyWeight, value: 620, unit: 'kg' }
  // The retracted weighing is dated after the one of 62 kg and would win if retracting it had no
  // effect.
  retractRecord(workspace, observations.add(workspace, '2025-06-02T07:00:00Z', mistaken))
  expect(personContext(workspace).weight).toBe(62)
  service.close()
})
