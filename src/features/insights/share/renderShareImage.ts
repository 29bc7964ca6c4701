import { brandLabel } from '@/contract/sync/brand'
import type { ShareImageCard, ShareImageChart } from './shareImageCard'

/** Breaks a text at its spaces. What has no room ends in an ellipsis. */
export function wrapText(words: string, mostLines: number, fits: (line: string) => boolean): string[] {
  const lines: string[] = []
  for (const word of words.match(/\S+/g) ?? []) {
    const longer = `${lines.at(-1)} ${word}`
    if (lines.length > 0 && fits(longer)) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.slice(0, mostLines).map((line, index) => {
    const isCutOff = index === mostLines - 1 && lines.length > mostLines
    if (!isCutOff && fits(line)) return line
    const characters = [...line]
    while (characters.length > 0 && !fits(`${characters.join('')}…`)) characters.pop()
    return `${characters.join('')}…`
  })
}

/** Other people see the image, so it is the same in both themes. */
export const shareImagePalette = Object.freeze({
  paper: '#faf9f3',
  ink: '#1e2d27',
  muted: '#60736a',
  rule: '#d9dfd7',
  movement: '#577b91',
})
const { paper, ink, muted, rule, movement } = shareImagePalette

const width = 1080
const margin = 72
const chartStretch = 1.3

const displayFont = (size: number) => `600 ${size}px "Newsreader Variable"`
const plainFont = (size: number, weight = 400) => `${weight} ${size}px system-ui`

let brandMark: Promise<HTMLImageElement> | undefined

/** A canvas doesn't wait for a font. The font comes in pieces by alphabet, so it is asked for the very words. */
export async function loadShareImageAssets(words: string): Promise<HTMLImageElement> {
  await document.fonts.load(displayFont(43), words)
  if (!brandMark) {
    const image = Object.assign(new Image(), { src: `${import.meta.env.BASE_URL}icon.svg` })
    brandMark = image.decode().then(() => image)
    brandMark.catch(() => (brandMark = undefined))
  }
  return brandMark
}

class Sheet {
  constructor(readonly context: CanvasRenderingContext2D) {}

  write(
    words: string,
    x: number,
    y: number,
    font: string,
    fillStyle: string,
    textAlign: CanvasTextAlign = 'left',
  ): void {
    Object.assign(this.context, { font, fillStyle, textAlign }).fillText(words, x, y)
  }

  /** Tells the baseline that follows it. */
  block(words: string, y: number, size: number, mostLines: number, color: string, strong = false): number {
    const font = strong ? displayFont(size) : plainFont(size)
    this.context.font = font
    const lines = wrapText(words, mostLines, (line) => this.context.measureText(line).width <= width - 2 * margin)
    lines.forEach((line, index) => this.write(line, margin, y + index * size * 1.35, font, color))
    return y + lines.length * size * 1.35
  }

  stroke(points: readonly { x: number; y: number }[], strokeStyle: string, lineWidth: number): void {
    const context = Object.assign(this.context, { strokeStyle, lineWidth, lineJoin: 'round' })
    context.beginPath()
    for (const { x, y } of points) context.lineTo(x, y)
    context.stroke()
  }

  hairline(from: number, to: number, y: number): void {
    this.stroke(
      [
        { x: from, y },
        { x: to, y },
      ],
      rule,
      1,
    )
  }

  chart({ geometry, kind, unit, firstDate, lastDate }: ShareImageChart, top: number): void {
    const { context } = this
    const { left, right, barWidth } = geometry
    const font = plainFont(22)
    context.save()
    context.translate(margin, top)
    this.write(unit, 0, -4, font, muted)
    for (const { y, label } of geometry.yTicks) {
      this.hairline(left, right, y * chartStretch)
      this.write(label, left - 16, y * chartStretch + 7, font, muted, 'right')
    }

    const points = geometry.points.map(({ x, y }) => ({ x, y: y * chartStretch }))
    if (kind === 'line') this.stroke(points, movement, 4)
    context.fillStyle = movement
    for (const { x, y } of points) {
      context.beginPath()
      if (kind === 'bars') context.rect(x - barWidth / 2, y, barWidth, geometry.baseline * chartStretch - y)
      else context.arc(x, y, 5, 0, 2 * Math.PI)
      context.fill()
    }

    const datesAt = 237 * chartStretch
    if (firstDate === lastDate) {
      this.write(firstDate, (left + right) / 2, datesAt, font, muted, 'center')
    } else {
      this.write(firstDate, left, datesAt, font, muted)
      this.write(lastDate, right, datesAt, font, muted, 'right')
    }
    context.restore()
  }
}

/** The card as a PNG, with the service's public address in its footer. */
export async function renderShareImage(card: ShareImageCard, publicAddress: string): Promise<Blob> {
  const mark = await loadShareImageAssets(`${brandLabel} ${card.title} ${card.highlight}…`)
  const height = card.kind === 'workout' && card.rows.length <= 2 ? 1080 : 1350
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const context = canvas.getContext('2d')
  if (!context) throw new Error('Image rendering unavailable')
  const sheet = new Sheet(context)

  context.fillStyle = paper
  context.fillRect(0, 0, width, height)
  context.drawImage(mark, margin, 64, 58, 58)
  sheet.write(brandLabel, 150, 107, displayFont(43), ink)
  sheet.write(card.eyebrow, margin, 202, plainFont(25, 600), movement)

  let y = sheet.block(card.title, 278, 62, 2, ink, true) + 18
  y = sheet.block(card.subtitle, y, 27, 2, muted) + 42
  y = sheet.block(card.highlight, y, card.chart ? 76 : 44, card.chart ? 1 : 2, movement, true) + 24
  if (card.chart) {
    const top = Math.min(y + 28, 695)
    sheet.chart(card.chart, top)
    sheet.block(card.details.join(' · '), top + 370, 24, 4, muted)
  } else {
    for (const row of card.rows) y = sheet.block(row, y + 21, 30, 1, ink) + 10
    sheet.block(card.remainder, y + 15, 25, 1, muted)
  }

  const { host, pathname } = new URL(publicAddress)
  sheet.hairline(margin, width - margin, height - 138)
  sheet.block(`${host}${pathname.replace(/\/$/, '')}`, height - 84, 26, 1, muted)

  const image = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'))
  if (!image) throw new Error('Image export failed')
  return image
}
