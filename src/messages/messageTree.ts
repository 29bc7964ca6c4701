/**
 * A tree of texts of any depth: each name leads to a message or to a further tree, which
 * `readMessage` descends.
 */
export interface MessageTree {
  readonly [key: string]: string | MessageTree
}
