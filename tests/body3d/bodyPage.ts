import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { build } from 'vite'
import { openBrowser } from '@tests/support/browser'
import { TestService } from '@tests/support/testService'

/** Builds the body's test page like the app, under the app's security policy. */
async function buildPage(outDir: string): Promise<void> {
  const app = await readFile('index.html', 'utf8')
  const [policy] = /<meta\s+http-equiv="Content-Security-Policy"[^>]+>/.exec(app) ?? []
  if (!policy) throw new Error('The app has no security policy.')
  await build({
    root: resolve('tests/body3d/page'),
    configFile: resolve('vite.config.ts'),
    logLevel: 'error',
    plugins: [{ name: 'app-policy', transformIndexHtml: (html) => html.replace('<title>', `${policy}<title>`) }],
    build: { outDir },
  })
}

/** The page, served by the local service, and a browser that draws 3D in software. */
export async function startBodyPage() {
  const pages = await mkdtemp(join(tmpdir(), 'zorvel-body-'))
  await buildPage(pages)
  const service = await TestService.start({ pages, checkAnswers: false })
  const browser = await openBrowser(['--use-angle=swiftshader', '--enable-unsafe-swiftshader'])
  return {
    browser,
    address: service.address,
    async close() {
      await browser.close()
      await service.close()
      await rm(pages, { recursive: true, force: true })
    },
  }
}
