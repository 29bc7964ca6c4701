import type { Database } from '../storage/database'

export const isPrivate = (database: Database, session: number): boolean =>
  database.get(`SELECT 1 FROM social_visibility WHERE session = ? AND visibility = 'private'`, session) !== undefined

/** For what a session takes over from another one: nobody sees of either what they didn't see before. */
export function narrowAudience(database: Database, from: number, to: number): void {
  const hide = `INSERT INTO social_visibility (session, visibility, revision)
    SELECT ?, visibility, revision FROM social_visibility WHERE session = ? AND visibility = 'private'
    ON CONFLICT DO UPDATE SET visibility = 'private', revision = revision + 1 WHERE visibility <> 'private'`
  database.run(hide, to, from)
  const unpublish = `UPDATE social_visibility SET visibility = 'inherit', revision = revision + 1
    WHERE session = ? AND visibility = 'public'
    AND NOT EXISTS (SELECT 1 FROM social_visibility WHERE session = ? AND visibility = 'public')`
  database.run(unpublish, to, from)
}

/** For two sessions that turn out to be one. Whoever has cheered both keeps the kudos on the one that stays. */
export function moveReactions(database: Database, from: number, to: number): void {
  database.run('UPDATE OR IGNORE social_kudos SET session = ? WHERE session = ?', to, from)
  database.run('UPDATE social_comment SET session = ? WHERE session = ?', to, from)
  narrowAudience(database, from, to)
}
