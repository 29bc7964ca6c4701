import { fileURLToPath } from 'node:url'
import { ApiServer } from './apiServer'
import { prepareDemo } from './demo/prepareDemo'
import { endpoints } from './endpoints'
import { Service } from './service'
import { readSettings } from './settings'

async function start(): Promise<void> {
  const settings = readSettings(process.env)
  const service = new Service({ database: settings.database })
  prepareDemo(service)
  const pages = fileURLToPath(new URL('../app', import.meta.url))
  const server = new ApiServer({ service, endpoints, pages, port: settings.port })
  const address = await server.listen().catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error
    throw new Error(
      `Port ${settings.port} is taken, perhaps by another Zorvel Health. Stop that program, or choose another port: ZORVEL_PORT=4181 npm start`,
    )
  })
  console.log(`Zorvel Health is ready: ${address}`)
  const stop = () => void server.close().then(() => process.exit(0))
  process.once('SIGINT', stop)
  process.once('SIGTERM', stop)
}

start().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error)
  process.exit(1)
})
