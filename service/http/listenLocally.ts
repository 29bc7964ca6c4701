import { once } from 'node:events'
import { createServer, type Server } from 'node:http'

/** Takes a port of the loopback interface; whoever calls before there is something to answer waits. */
export async function listenLocally(port: number): Promise<Server> {
  const server = createServer()
  server.listen(port, '127.0.0.1')
  await once(server, 'listening')
  return server
}
