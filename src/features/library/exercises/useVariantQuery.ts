import { computed, type WritableComputedRef } from 'vue'
import { usePageQuery } from '@/foundation/storage/useQueryParam'

/** The variant that the address names; null stands for the exercise itself. */
export function useVariantQuery(
  variants: () => readonly { readonly code: string }[] | undefined,
): WritableComputedRef<string | null> {
  const { query, change } = usePageQuery()
  return computed({
    get: () => variants()?.find(({ code }) => code === query.value.variant)?.code ?? null,
    set: (code) => void change({ variant: code ?? undefined }),
  })
}
