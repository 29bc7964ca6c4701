/** Builds the page and the service when their sources changed since the last build. */
export function build(): void
