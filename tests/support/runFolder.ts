import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { TestProject } from 'vitest/node'

/** Names an empty folder in `ZORVEL_TEST_RUN` for what the files of one run share: nothing in it outlives a change. */
export default function makeRunFolder(project: TestProject): () => void {
  const runs = mkdtempSync(join(tmpdir(), 'zorvel-tests-'))
  const begin = () => void (process.env.ZORVEL_TEST_RUN = mkdtempSync(join(runs, 'run-')))
  begin()
  project.onTestsRerun(begin)
  return () => rmSync(runs, { recursive: true, force: true })
}
