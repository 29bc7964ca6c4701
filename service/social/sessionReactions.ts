import type { Database } from '../storage/database'

/** Whether the person has said who may see a session. */
export const hasAudience = (database: Database, session: number): boolean =>
  database.get('SELECT 1 FROM social_visibility WHERE session = ?', session) !== undefined

/** For a recording that turns out to be of a session of its own: it stays as private, or as public, as it was. */
export function inheritAudience(database: Database, from: number, to: number): void {
  const sql = `INSERT OR IGNORE INTO social_visibility (session, visibility, revision)
    SELECT ?, visibility, revision FROM social_visibility WHERE session = ?`
  database.run(sql, to, from)
}

/**
 * For two sessions that turn out to be one. Whoever has cheered both keeps the kudos on the one that stays, and what was
 * private in either is private.
 */
export function moveReactions(database: Database, from: number, to: number): void {
  database.run('UPDATE OR IGNORE social_kudos SET session = ? WHERE session = ?', to, from)
  database.run('UPDATE social_comment SET session = ? WHERE session = ?', to, from)
  inheritAudience(database, from, to)
  database.run(
    `UPDATE social_visibility SET visibility = 'private', revision = revision + 1 WHERE session = ?
     AND visibility <> 'private' AND EXISTS (SELECT 1 FROM social_visibility WHERE session = ? AND visibility = 'private')`,
    to,
    from,
  )
}
