import { fileURLToPath } from 'node:url'
import { ApiServer } from './http/apiServer'
import { prepareDemo } from './demo/prepareDemo'
import { endpoints } from './endpoints'
import { listenLocally } from './http/listenLocally'
import { Service } from './service'
import { readSettings } from './settings'

async function start(): Promise<void> {
  const { port, database, outside } = readSettings(process.env)
  // Before the database is touched: where the port is taken, nothing is begun.
  const server = await listenLocally(port).catch((error: NodeJS.ErrnoException) => {
    const reason = error.code === 'EADDRINUSE' ? 'it is taken, perhaps by another Zorvel Health' : error.message
    throw new Error(`Port ${port} can't be used: ${reason}. To start on a free port: ZORVEL_PORT=0 npm start`)
  })
  const service = new Service({ database, outside })
  prepareDemo(service)
  const pages = fileURLToPath(new URL('../app', import.meta.url))
  const api = new ApiServer({ server, service, endpoints, pages })
  console.log(`Zorvel Health is ready: ${api.address}`)
  let stopping: Promise<void> | undefined
  const stop = () => {
    stopping ??= api.close().then(() => process.exit(0), fail)
  }
  // The last is what the service hears when its terminal is closed. One stop may send several, and some of them twice.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop)
}

function fail(error: unknown): never {
  console.error(error instanceof Error ? error.message : error)
  process.exit(1)
}

start().catch(fail)
