import { openFoodFactsNutrientFields, openFoodFactsSite } from '@/contract/records/openFoodFacts'
import { Binary, Redirect } from '../http/apiServer'
import type { Endpoint } from '../http/endpoint'
import { Refusal } from '../http/refusal'
import { plainJson } from './plainJson'
import { type Product, products } from './products'

const unknownProduct = () => new Refusal(404, 'There is no such product.')

function lookUp({ barcode, name, brand, packageSize, serving, nutrients, ingredients, allergens }: Product): Binary {
  const nutriments = Object.entries(nutrients).flatMap(([code, amount]) => {
    const entry = openFoodFactsNutrientFields[code]
    return entry ? [[`${entry.field}_100g`, amount / entry.factor] as const] : []
  })
  return plainJson({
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

/** One of the database's paths, whose file is named after a barcode. */
function productFolder(folder: string, ending: string, answer: (product: Product) => Binary): Endpoint {
  const prefix = `products/${folder}/`
  return {
    file: prefix,
    get({ file, query, service }) {
      const name = file.slice(prefix.length)
      const barcode = /^\d{8,14}/.exec(name)?.[0]
      if (name !== `${barcode}${ending}`) throw unknownProduct()
      const product = products.find((candidate) => candidate.barcode === barcode)
      if (product) return answer(product)
      if (!service.outside) throw unknownProduct()
      const search = new URLSearchParams(query).toString().replaceAll('%2C', ',')
      return new Redirect(`${openFoodFactsSite}/${folder}/${name}${search && `?${search}`}`)
    },
  }
}

/**
 * Stands in for the open product database that a scanned barcode is looked up in: the same paths and answers, below
 * `/api/products`. For a barcode that is not in the table, the browser is sent on to the real one.
 */
export const productDatabase: readonly Endpoint[] = [
  productFolder('api/v2/product', '.json', lookUp),
  productFolder('product', '', page),
]
