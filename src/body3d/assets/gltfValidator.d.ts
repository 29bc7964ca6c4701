/**
 * Types the one validator function the asset test calls.
 */
declare module 'gltf-validator' {
  export function validateBytes(
    bytes: Uint8Array,
    options?: { ignoredIssues?: string[] },
  ): Promise<{ issues: { messages: { code: string; pointer?: string }[] } }>
}
