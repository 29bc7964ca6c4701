/*
 * Holds the criteria of a food search and the products found so far, page by page. `update` starts
 * afresh without searching, `find` loads the first or the next page, and `retry` repeats what
 * failed. Each request takes a ticket, and an answer whose ticket is no longer current changes
 * nothing.
 */
import { shallowReactive } from 'vue'
import { FoodLabel, type FoodProduct, type FoodSearchQuery } from '@/contract/reads/foodSearch'
import { FoodSource } from '@/contract/records/vocabulary'
import { Latest } from '@/foundation/async/latest'
import { withDeadline } from '@/foundation/async/withDeadline'
import { validGtin } from '../products/gtin'
import { type FoodSearchPort, isSearchable } from './foodSearch'

export type FoodSearchCriteria = Omit<FoodSearchQuery, 'page'>

const searchDeadlineMs = 15_000

export const foodKey = ({ provider, foodId }: FoodProduct): string => `${provider}:${foodId}`

const canBeCaptured = ({ provider, foodId }: FoodProduct) =>
  provider === FoodSource.SwissFoodComposition || validGtin(foodId) !== null

/** The pages of one search. The fields are observable. */
export class FoodSearchResults {
  criteria: FoodSearchCriteria
  products: readonly FoodProduct[] = []
  loading = false
  searched = false
  failed = false
  hasMore = false
  /** How many pages are loaded. */
  page = 0
  private readonly requests = new Latest()

  constructor(
    private readonly search: FoodSearchPort['products'],
    language: string,
  ) {
    this.criteria = { q: '', brand: '', label: FoodLabel.Any, language }
    // Callers get the reactive proxy instead of the bare object, so the writes that methods make
    // through `this` are noticed.
    return shallowReactive(this)
  }

  update(criteria: FoodSearchCriteria): void {
    // Must come before the reset, or an answer still under way could fill the emptied list again.
    this.cancel()
    this.criteria = criteria
    this.products = []
    this.searched = this.failed = this.hasMore = false
    this.page = 0
  }

  async find(more = false): Promise<void> {
    if (this.loading || !isSearchable(this.criteria.q) || (more && !this.hasMore)) return
    const ticket = this.requests.take()
    const query = { ...this.criteria, page: more ? this.page + 1 : 1 }
    this.loading = true
    this.failed = false
    try {
      const answer = await withDeadline(searchDeadlineMs, ticket.signal, (signal) => this.search(query, signal))
      if (!ticket.current) return
      const found = [...(more ? this.products : []), ...answer.products].filter(canBeCaptured)
      // A Map keeps the place of a key's first entry and the value of its last, so a food that
      // comes again is updated where it stands.
      this.products = [...new Map(found.map((product) => [foodKey(product), product])).values()]
      this.hasMore = answer.hasMore
      this.page = query.page
      this.searched = true
    } catch {
      if (ticket.current) this.failed = true
    } finally {
      // A request that was overtaken must not clear the flag of the one that followed it.
      if (ticket.current) this.loading = false
    }
  }

  retry(): Promise<void> {
    // `page` rises only on success: 0 means the first page failed, anything higher that a further
    // one did.
    return this.find(this.page > 0)
  }

  cancel(): void {
    this.requests.cancel()
    this.loading = false
  }
}
