/*
 * Turns a stored reference of provider and name into animation URLs with labels and an
 * attribution. `ExerciseVisualizationRegistry` picks the provider by its code and passes on the
 * name and the locale. One provider derives names from file paths, the other reads a validated
 * manifest. Both fill their maps in the constructor and only look things up afterwards, and an
 * unknown provider or name gives null instead of an error.
 */
import { z } from 'zod'
import { trimmed } from '@/contract/records/textFormats'
import { brandLabel } from '@/contract/sync/brand'
import { contentLanguageOf } from './contentLanguage'
import { secureUrl, visualizationReference, type VisualizationReference } from './guidance'

export interface AnimationView {
  url: string
  label: string | null
  /**
   * Set for `.webm` files only; a `.webp` view leaves it out.
   */
  format?: 'webm'
  fallbackUrl?: string
}

export interface ResolvedVisualization {
  /** One animation, or a pair of views to show side by side. */
  animations: AnimationView[]
  /**
   * Null when the manifest entry gives no attribution; the key itself is required.
   */
  attribution: { label: string; url: string } | null
}

export interface VisualizationProvider {
  readonly code: string
  resolve(reference: string, locale: string): ResolvedVisualization | null
}

export class ExerciseVisualizationRegistry {
  private readonly providers = new Map<string, VisualizationProvider>()

  constructor(providers: readonly VisualizationProvider[]) {
    for (const provider of providers) {
      // Without this check a later provider would silently replace an earlier one with the same
      // code.
      if (this.providers.has(provider.code)) throw new Error('Duplicate exercise visualization provider.')
      this.providers.set(provider.code, provider)
    }
  }

  resolve(visualization: VisualizationReference | null | undefined, locale: string): ResolvedVisualization | null {
    if (!visualization) return null
    // A provider code that is not registered ends in null, just like a name its provider does not
    // know.
    return this.providers.get(visualization.provider)?.resolve(visualization.reference, locale) ?? null
  }
}

export class RepdbVisualizationProvider implements VisualizationProvider {
  readonly code = 'repdb'
  private readonly files = new Map<string, string>()

  constructor(
    files: Readonly<Record<string, string>>,
    private readonly siteUrl: string,
  ) {
    for (const [path, url] of Object.entries(files)) {
      // Windows paths are brought to forward slashes first. The name must follow `/animations/`
      // directly, so `C:\app\animations\squat.webp` gives `squat`, while a file in a deeper
      // subfolder gives nothing. If two paths yield the same name, the later one stays.
      const reference = /\/animations\/([a-z0-9_-]+)\.webp$/.exec(path.replaceAll('\\', '/'))?.[1]
      if (reference) this.files.set(reference, url)
    }
  }

  /**
   * Takes no locale, because these animations have no label to translate.
   */
  resolve(reference: string): ResolvedVisualization | null {
    const url = this.files.get(reference)
    if (url === undefined) return null
    return { animations: [{ url, label: null }], attribution: { label: brandLabel, url: this.siteUrl } }
  }
}

/**
 * Demands at least one folder, lower-case segments that start with a letter or digit, and a
 * `.webm` or `.webp` ending. `a/front.webm` passes; `front.webm`, `/a/front.webm` and
 * `a/../front.webm` do not.
 */
const animationPath = /^(?:[a-z0-9][a-z0-9_-]*\/)+[a-z0-9][a-z0-9_-]*\.web[mp]$/

/**
 * Unknown keys are refused, so a misspelt `fallback` fails instead of being dropped. Labels are
 * required in both languages, which lets `animation` index them without a default.
 */
export const AuthoredViewSchema = z.strictObject({
  file: z.string().regex(animationPath),
  fallback: z.string().regex(animationPath).endsWith('.webp').optional(),
  label: z.strictObject({ en: trimmed(1, 120), de: trimmed(1, 120) }),
})
export type AuthoredView = z.infer<typeof AuthoredViewSchema>

const AuthoredVisualizationSchema = z.strictObject({
  reference: visualizationReference,
  views: z.array(AuthoredViewSchema).min(1).max(2),
  attribution: z.strictObject({ label: trimmed(1, 160), url: secureUrl }).nullable(),
})

export const AuthoredVisualizationManifestSchema = z.strictObject({
  version: z.literal(1),
  exercises: z.array(AuthoredVisualizationSchema),
})
export type AuthoredVisualizationManifest = z.infer<typeof AuthoredVisualizationManifestSchema>

const isVideo = (file: string) => file.endsWith('.webm')

/** Refuses a manifest and assets that do not fit each other when it is built, so that nothing is missing later. */
export class AuthoredVisualizationProvider implements VisualizationProvider {
  readonly code = 'authored'
  private readonly entries = new Map<string, AuthoredVisualizationManifest['exercises'][number]>()
  private readonly assets: ReadonlyMap<string, string>

  constructor(manifest: unknown, assets: Readonly<Record<string, string>>) {
    // The keys must be written exactly like the paths in the manifest, since they are compared as
    // plain strings.
    this.assets = new Map(Object.entries(assets))
    // Collects files and fallbacks across all entries; the final loop compares it with the assets.
    const published = new Set<string>()
    for (const entry of AuthoredVisualizationManifestSchema.parse(manifest).exercises) {
      if (this.entries.has(entry.reference)) throw new Error(`Duplicate authored reference: ${entry.reference}`)
      for (const { file, fallback } of entry.views) {
        // A fallback counts as published like a main file, so neither may appear twice anywhere in
        // the manifest.
        for (const path of fallback === undefined ? [file] : [file, fallback]) {
          if (published.has(path)) throw new Error(`Duplicate authored file: ${path}`)
          published.add(path)
        }
        if (fallback !== undefined && !isVideo(file)) throw new Error('Only videos have compatibility fallbacks')
        // Only the main file has to exist. A fallback without an asset is accepted here, and
        // `animation` then leaves it out. An empty URL counts as missing.
        if (!this.assets.get(file)) throw new Error(`Missing authored file: ${file}`)
      }
      // The set holds true, false or both; two members mean that a video is paired with a picture.
      if (new Set(entry.views.map((view) => isVideo(view.file))).size > 1) {
        throw new Error('Paired views must share a delivery format')
      }
      this.entries.set(entry.reference, entry)
    }
    // Has to run after the loop, because a file may be published by the last entry.
    for (const path of this.assets.keys()) {
      if (!published.has(path)) throw new Error(`Unpublished authored file: ${path}`)
    }
  }

  resolve(reference: string, locale: string): ResolvedVisualization | null {
    const entry = this.entries.get(reference)
    if (!entry) return null
    const language = contentLanguageOf(locale)
    return {
      animations: entry.views.map((view) => this.animation(view, language)),
      attribution: entry.attribution,
    }
  }

  private animation({ file, fallback, label }: AuthoredView, language: keyof AuthoredView['label']) {
    const fallbackUrl = fallback === undefined ? undefined : this.assets.get(fallback)
    // The constructor has refused entries whose main file has no URL, so the empty string only
    // satisfies the type.
    const animation: AnimationView = { url: this.assets.get(file) ?? '', label: label[language] }
    if (isVideo(file)) animation.format = 'webm'
    if (fallbackUrl) animation.fallbackUrl = fallbackUrl
    return animation
  }
}
