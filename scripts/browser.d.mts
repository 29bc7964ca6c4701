/**
 * Declares the browser search for TypeScript; undefined means that none was found.
 */
export function findBrowser(): Promise<string | undefined>
export function installBrowser(): Promise<void>
