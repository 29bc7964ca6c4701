/** The name of whatever was thrown: a DOMException, as an aborted request throws it, is no Error in every web view. */
export const thrownName = (thrown: unknown): string =>
  typeof thrown === 'object' && thrown !== null && 'name' in thrown ? String(thrown.name) : ''
