import { nutrientCatalogue } from '@/contract/records/nutrients'
import { Binary } from '../http/apiServer'
import type { Endpoint } from '../http/endpoint'
import { type Product, products } from './products'

/** Where a nutrient's field is not simply its code. */
const fieldNames: Readonly<Record<string, string>> = {
  energy: 'energy-kcal',
  carbohydrate: 'carbohydrates',
  protein: 'proteins',
}
const gramsInUnit: Readonly<Record<string, number>> = { kcal: 1, g: 1, mg: 1e-3, ug: 1e-6 }

const json = (body: object) => new Binary('application/json', Buffer.from(JSON.stringify(body)))

function lookUp({ barcode, name, brand, packageSize, serving, nutrients, ingredients, allergens }: Product): Binary {
  const nutriments = nutrientCatalogue.flatMap(({ code, unitCode }) => {
    const amount = nutrients[code]
    const factor = gramsInUnit[unitCode]
    const field = fieldNames[code] ?? code.replaceAll('_', '-')
    return amount === undefined || factor === undefined ? [] : [[`${field}_100g`, amount * factor] as const]
  })
  return json({
    code: barcode,
    status: 1,
    product: {
      product_name: name.en,
      brands: brand,
      quantity: packageSize,
      serving_size: serving,
      nutrition_data_per: '100g',
      ingredients_text: ingredients,
      allergens,
      nutriments: Object.fromEntries(nutriments),
    },
  })
}

function page({ barcode, name, brand, packageSize, ingredients }: Product): Binary {
  const content = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${name.en}</title>
<body style="max-width: 36em; margin: 2em auto; padding: 0 1em; font: 1em/1.5 system-ui">
<h1>${name.en}</h1><p>${brand} · ${packageSize} · ${barcode}</p><p>${ingredients}</p>`
  return new Binary('text/html; charset=utf-8', Buffer.from(content))
}

/**
 * Stands in for the open product database that a scanned barcode is looked up in: the same paths and answers, below
 * `/api/products`. A barcode that is not in the table gets the 404 that any unknown file gets.
 */
export const productDatabase: readonly Endpoint[] = products.flatMap((product) => [
  { file: `products/api/v2/product/${product.barcode}.json`, get: () => lookUp(product) },
  { file: `products/product/${product.barcode}`, get: () => page(product) },
])
