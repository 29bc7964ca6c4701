/** Time for the browser to begin reading a download. */
const downloadLead = 1000

/**
 * `share` may exist where files can't be shared, so the browser is asked about this very file.
 */
export const canShareFile = (file: File): boolean =>
  typeof navigator.share === 'function' && (navigator.canShare?.({ files: [file] }) ?? false)

export async function shareInBrowser(data: ShareData): Promise<'shared' | 'cancelled'> {
  try {
    await navigator.share(data)
    return 'shared'
  } catch (error) {
    // Closing the share dialog rejects with AbortError, which is a choice and no failure.
    if (error instanceof DOMException && error.name === 'AbortError') return 'cancelled'
    throw error
  }
}

export function downloadFile(file: File): void {
  const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(file), download: file.name })
  link.click()
  // Until it is revoked, the URL keeps the file in memory.
  setTimeout(() => URL.revokeObjectURL(link.href), downloadLead)
}
