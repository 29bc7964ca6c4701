/*
 * Collects the foods, notes and photo of a meal and writes them out as a prompt. A selection
 * begins in setBarcode, which clears the one before; findProduct, selectProduct or editProduct
 * then fills it and sets lookupComplete, without which nothing can be added. addProduct moves the
 * selection into the list, as a new item or in place of the edited one, and clears it. Look-ups
 * run asynchronously and share one Latest, so an answer counts only while its ticket is current.
 */
import { shallowReactive } from 'vue'
import type { FoodProduct } from '@/contract/reads/foodSearch'
import { FoodSource } from '@/contract/records/vocabulary'
import { Latest } from '@/foundation/async/latest'
import { withDeadline } from '@/foundation/async/withDeadline'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MessageKey } from '@/messages/messageKey'
import type { CapturedItem } from './mealItems'
import {
  isEatableAmount,
  parseQuantity,
  type PortionUnit,
  portionUnits,
  quantityFractionLabel,
  unitQuantity,
} from './portion'
import { type CapturedProduct, type NumberFormat, productFromFoodComposition } from './products/capturedProduct'
import { validGtin } from './products/gtin'
import { lookupOpenFoodFactsProduct } from './products/openFoodFacts'

export type ProductLookup = (barcode: string, signal: AbortSignal) => Promise<CapturedProduct | null>
export type FailureReporter = (stage: string, error: unknown) => void

const lookupDeadlineMs = 12_000

function itemParagraphs({ barcode, product, amount, unit }: CapturedItem, text: TextFunction): string[] {
  // The count for the unit's text is rounded up to a whole number: 0.5 gives 1, and 1.5 gives 2.
  const portion = [
    ...(barcode ? [text('mealAssistant.prompt.barcode', { barcode })] : []),
    text('mealAssistant.prompt.selectedPortion', {
      amount,
      unit: text(`mealAssistant.units.${unit}`, { count: Math.ceil(amount) }),
    }),
  ]
  if (!product) return portion
  // The url and the barcode have sentences of their own, so the JSON does not repeat them.
  const { url, barcode: _, ...data } = product
  return [...portion, text('mealAssistant.prompt.product', { url }), JSON.stringify(data, null, 2)]
}

/** A meal while it is put together, and the one product that is being chosen for it. The fields are observable. */
export class MealCaptureDraft {
  notes = ''
  photo: File | null = null
  products: readonly CapturedItem[] = []

  barcode = ''
  product: CapturedProduct | null = null
  lookingUp = false
  lookupMessage: MessageKey | '' = ''
  /** Also after a look-up that found nothing: the bare barcode may still be added. */
  lookupComplete = false
  portionAmount = ''
  portionUnit: PortionUnit = 'g'
  /**
   * The item in products that the selection will replace, or null when it will become a new one.
   */
  editingId: number | null = null

  private nextId = 1
  private readonly lookups = new Latest()

  constructor(
    private readonly lookup: ProductLookup = lookupOpenFoodFactsProduct,
    private readonly reportFailure?: FailureReporter,
  ) {
    // The proxy takes the place of the instance, so what the methods write is observed. It is
    // shallow: products has to be replaced by a new array, as a push into the old one would go
    // unnoticed.
    return shallowReactive(this)
  }

  get hasContent(): boolean {
    return this.notes.trim() !== '' || this.photo !== null || this.products.length > 0
  }

  get hasSelection(): boolean {
    return this.barcode !== '' || this.product !== null || this.lookingUp
  }

  /**
   * A food from the Swiss composition data has no barcode, so its provider counts instead. The
   * amount is checked twice, as typed and multiplied by the size of its unit: 9000 servings of 30
   * g pass the first check, but not the second with 270000. A unit of unknown size counts as 1.
   */
  get canAddProduct(): boolean {
    const amount = parseQuantity(this.portionAmount)
    return (
      this.lookupComplete &&
      (validGtin(this.barcode) !== null || this.product?.food.provider === FoodSource.SwissFoodComposition) &&
      isEatableAmount(amount) &&
      isEatableAmount(amount * (unitQuantity(this.portionUnit, this.product)?.amount ?? 1)) &&
      portionUnits(this.product).includes(this.portionUnit)
    )
  }

  /** Begins another selection; an empty text leaves none. */
  setBarcode(text: string): void {
    // Without this, the late answer of a running look-up would fill in the selection that begins
    // here.
    this.cancelLookup()
    this.barcode = text
    this.product = null
    this.lookupMessage = ''
    this.lookupComplete = false
    this.portionAmount = ''
    this.portionUnit = 'g'
    this.editingId = null
  }

  async selectProduct(result: FoodProduct, formatNumber?: NumberFormat): Promise<void> {
    // The food id is the barcode here. The details come from the look-up, and only the name is
    // taken from the search result.
    if (result.provider === FoodSource.OpenFoodFacts) {
      this.setBarcode(result.foodId)
      return this.findProduct(result.name)
    }
    // Has to come first, since it resets the unit and lookupComplete, which are set below. The
    // empty barcode marks a food that has none.
    this.setBarcode('')
    this.product = productFromFoodComposition(result, formatNumber)
    this.portionUnit = this.product.servingQuantity ? 'serving' : 'g'
    this.lookupComplete = true
  }

  editProduct({ id, barcode, product, amount, unit }: CapturedItem): void {
    // Clears editingId and the portion too, so the item's values can only be filled in afterwards.
    // The product is already known, so lookupComplete is set without a look-up.
    this.setBarcode(barcode)
    this.product = product
    this.portionAmount = quantityFractionLabel(amount)
    this.portionUnit = unit
    this.editingId = id
    this.lookupComplete = true
  }

  /** The database knows one name of a product, the search the one in the person's language. */
  async findProduct(chosenName?: string): Promise<void> {
    // Unlike setBarcode, this leaves the portion and editingId alone, so a look-up during an edit
    // still replaces the same item.
    this.cancelLookup()
    this.product = null
    this.lookupComplete = false
    const gtin = validGtin(this.barcode)
    this.lookupMessage = gtin ? '' : 'mealAssistant.invalidBarcode'
    if (!gtin) return
    // From here on the selection holds the checked form of the barcode, not the text as it was
    // typed.
    this.barcode = gtin
    this.lookingUp = true
    const ticket = this.lookups.take()
    try {
      const product = await withDeadline(lookupDeadlineMs, ticket.signal, (signal) => this.lookup(gtin, signal))
      // Another selection may have begun during the wait. The old answer must then change nothing,
      // not even lookingUp, which may already belong to a newer look-up.
      if (!ticket.current) return
      this.product = product && { ...product, name: chosenName || product.name }
      if (!product) this.lookupMessage = 'mealAssistant.notFound'
    } catch (error) {
      // A cancelled look-up ends here too, through its aborted signal, and is no failure to tell
      // anyone about. A missed deadline leaves the ticket current and is reported.
      if (!ticket.current) return
      this.lookupMessage = 'mealAssistant.lookupFailed'
      this.reportFailure?.('product-lookup', error)
    }
    this.lookupComplete = true
    this.lookingUp = false
  }

  cancelLookup(): void {
    this.lookups.cancel()
    this.lookingUp = false
  }

  addProduct(): CapturedItem | undefined {
    if (!this.canAddProduct) return undefined
    const { barcode, product, editingId, portionUnit: unit } = this
    // Only a new item uses up an id; an edited one keeps its own.
    const item = { id: editingId ?? this.nextId++, barcode, product, amount: parseQuantity(this.portionAmount), unit }
    this.products =
      editingId === null
        ? [...this.products, item]
        : this.products.map((other) => (other.id === editingId ? item : other))
    this.setBarcode('')
    return item
  }

  removeProduct(id: number): void {
    this.products = this.products.filter((item) => item.id !== id)
    // If the selection outlived its item, addProduct would find no item with that id to replace,
    // and the food would be lost.
    if (this.editingId === id) this.setBarcode('')
  }

  /** Starts afresh, or from what was put together before. */
  reset(products: readonly CapturedItem[] = [], notes = ''): void {
    this.setBarcode('')
    this.notes = notes
    this.photo = null
    this.products = products
    // One above the highest id taken over, so ids 2 and 5 make the next one 6. The 0 covers an
    // empty list, for which Math.max would give -Infinity.
    this.nextId = Math.max(0, ...products.map(({ id }) => id)) + 1
  }

  /** With an intro of its own, the prompt no longer asks to record a new meal. */
  prompt(text: TextFunction, intro?: string): string {
    const notes = this.notes.trim()
    // Parts that do not apply come out as an empty string, false, null or undefined, and the
    // filter drops them before they are joined by blank lines.
    return [
      intro ?? text('mealAssistant.prompt.intro'),
      notes && text('mealAssistant.prompt.notes', { notes }),
      this.products.some(({ product }) => product) && text('mealAssistant.prompt.foodData'),
      ...this.products.flatMap((item) => itemParagraphs(item, text)),
      this.photo && text('mealAssistant.prompt.photo'),
      intro === undefined && text('mealAssistant.prompt.portion'),
    ]
      .filter(Boolean)
      .join('\n\n')
  }
}
