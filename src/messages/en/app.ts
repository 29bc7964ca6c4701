import type { MessageTree } from '../messageTree'

export const app: MessageTree = {
  refreshFailed: "Couldn't refresh. Your latest changes may not be shown.",
}
