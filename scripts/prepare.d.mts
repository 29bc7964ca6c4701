/** Holds the built page in `app` and the built service in `service`. */
export const buildFolder: string
/** Builds the page and the service when their sources changed since the last build. */
export function build(): void
