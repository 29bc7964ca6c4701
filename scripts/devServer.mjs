import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { cpSync } from 'node:fs'
import { get } from 'node:http'
import { createServer as createSocketServer } from 'node:net'
import { join } from 'node:path'
import { build, createServer } from 'vite'
import { buildFolder, root } from './prepare.mjs'

const devFolder = join(buildFolder, 'dev')

async function freePort(wanted = 0) {
  const probe = createSocketServer().listen(wanted, '127.0.0.1')
  await once(probe, 'listening')
  const { port } = probe.address()
  await once(probe.close(), 'close')
  return port
}

/** Starts the service, and again whenever its sources change. Settles once it answers for the first time. */
async function watchService(port) {
  const outDir = join(devFolder, 'service')
  const env = { ...process.env, ZORVEL_PORT: String(port) }
  const watcher = await build({
    root,
    mode: 'service',
    logLevel: 'warn',
    build: { outDir, emptyOutDir: true, watch: {} },
  })
  let service
  let ended = Promise.resolve()
  let restarts = Promise.resolve()
  process.on('exit', () => service?.kill())
  return new Promise((ready) => {
    const restart = async () => {
      service?.kill()
      await ended
      service = spawn(process.execPath, [join(outDir, 'main.js')], { env, stdio: ['ignore', 'pipe', 'inherit'] })
      ended = once(service, 'exit')
      // Its first line names its own address, which has no working page.
      service.stdout.once('data', () => ready(service.stdout.pipe(process.stdout)))
    }
    watcher.on('event', ({ code }) => {
      if (code === 'BUNDLE_END') restarts = restarts.then(restart)
    })
  })
}

/** Vite adds styles as inline elements and reloads over a socket; the shipped policy forbids both. */
const relaxPolicy = {
  name: 'relax-policy',
  transformIndexHtml: (html) =>
    html
      .replace("style-src 'self'", "style-src 'self' 'unsafe-inline'")
      .replace("connect-src 'self'", "connect-src 'self' ws://127.0.0.1:* ws://localhost:*"),
}

/** The service takes changes from its own pages only: the page's requests are made to look so, and no others. */
const proxyTo = (target) => ({
  target,
  changeOrigin: true,
  ws: true,
  configure: (proxy) => {
    const adopt = (outgoing, { headers }) => {
      if (headers.origin === `http://${headers.host}`) outgoing.setHeader('origin', target)
    }
    proxy.on('proxyReq', adopt).on('proxyReqWs', adopt)
  },
})

/** The service hands out the demo account's cookie with its own page, so each visit is repeated there. */
function shareGreeting(service) {
  cpSync(join(root, 'index.html'), join(devFolder, 'app', 'index.html'))
  const greet = (request, response, next) => {
    if (request.url.split('?')[0] !== '/') return next()
    const { host: _host, ...headers } = request.headers
    get(service, { headers }, (answer) => {
      const cookies = answer.resume().headers['set-cookie']
      if (cookies) response.setHeader('set-cookie', cookies)
      next()
    }).on('error', () => next())
  }
  return { name: 'share-greeting', configureServer: ({ middlewares }) => void middlewares.use(greet) }
}

process.once('SIGINT', () => process.exit(0))
// Otherwise the service's build would make this a production process, without hot reload.
process.env.NODE_ENV = 'development'
const port = Number(process.env.ZORVEL_PORT || 4180)
// The same each time where it is free, since the browser's session is named after it.
const servicePort = await freePort(port + 1).catch(() => freePort())
const service = `http://127.0.0.1:${servicePort}`
await watchService(servicePort)
const page = await createServer({
  root,
  plugins: [relaxPolicy, shareGreeting(service)],
  server: {
    host: '127.0.0.1',
    port,
    proxy: { '/api': proxyTo(service), '/user_area.php': proxyTo(service) },
  },
})
await page.listen()
page.printUrls()
