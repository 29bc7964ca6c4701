/*
 * Creates the tables for what passes between people, from shares and follows to comments and
 * published routines. Their rows point to accounts and records and mostly vanish along with them.
 * The statements do not allow for tables that already exist, so this runs once for a database.
 */
import type { Database } from '../storage/database'

/**
 * Completes a column definition after its name. SQLite carries out the cascade only on connections
 * where foreign keys are switched on.
 */
const account = 'INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE'
const record = 'INTEGER NOT NULL REFERENCES record (id) ON DELETE CASCADE'

/** What lies between two people belongs to neither workspace. */
export function socialTables(database: Database): void {
  // SQLite counts nulls in a unique index as different from each other, so kudos_once turns a
  // missing comment into 0, an id that the automatic numbering does not give out. Kudos by account
  // 7 on record 40 itself is indexed as 40, 7, 0, and a second one is refused. Deleting the
  // comment that opens a thread deletes its replies, but deleting the account in reply_to only
  // empties that column. The routine in social_import is a plain number, so the row outlasts that
  // routine.
  database.execute(`
    CREATE TABLE social_share (owner ${account}, viewer ${account}, scope TEXT NOT NULL, PRIMARY KEY (owner, viewer)) STRICT;
    CREATE TABLE social_block (blocker ${account}, blocked ${account}, PRIMARY KEY (blocker, blocked)) STRICT;

    CREATE TABLE social_follow (
      follower ${account},
      owner ${account},
      ref TEXT NOT NULL UNIQUE,
      selection TEXT,
      revision INTEGER NOT NULL,
      PRIMARY KEY (follower, owner)
    ) STRICT;
    CREATE INDEX follow_of_owner ON social_follow (owner);

    CREATE TABLE social_invitation (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      ref TEXT NOT NULL UNIQUE,
      publisher ${account},
      recipient INTEGER REFERENCES account (id) ON DELETE CASCADE,
      mode TEXT NOT NULL,
      state TEXT NOT NULL,
      scope TEXT NOT NULL,
      selection TEXT,
      token TEXT,
      expires_at TEXT NOT NULL
    ) STRICT;

    CREATE TABLE social_visibility (record ${record} PRIMARY KEY, visibility TEXT NOT NULL, revision INTEGER NOT NULL) STRICT;

    CREATE TABLE social_comment (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      ref TEXT NOT NULL UNIQUE,
      record ${record},
      author ${account},
      thread INTEGER REFERENCES social_comment (id) ON DELETE CASCADE,
      reply_to INTEGER REFERENCES account (id) ON DELETE SET NULL,
      body TEXT NOT NULL,
      created_at TEXT NOT NULL,
      edited_at TEXT
    ) STRICT;
    CREATE INDEX comment_of_record ON social_comment (record, thread, id);
    CREATE INDEX comment_of_thread ON social_comment (thread);

    CREATE TABLE social_kudos (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      record ${record},
      comment INTEGER REFERENCES social_comment (id) ON DELETE CASCADE,
      author ${account},
      kind TEXT NOT NULL
    ) STRICT;
    CREATE UNIQUE INDEX kudos_once ON social_kudos (record, author, ifnull(comment, 0));

    CREATE TABLE social_report (
      comment INTEGER NOT NULL REFERENCES social_comment (id) ON DELETE CASCADE,
      reporter ${account},
      PRIMARY KEY (comment, reporter)
    ) STRICT;

    CREATE TABLE social_publication (
      routine ${record} PRIMARY KEY,
      ref TEXT NOT NULL UNIQUE,
      owner ${account},
      published INTEGER NOT NULL,
      body TEXT NOT NULL
    ) STRICT;

    CREATE TABLE social_import (
      publication INTEGER NOT NULL REFERENCES social_publication (routine) ON DELETE CASCADE,
      importer ${account},
      routine INTEGER NOT NULL,
      PRIMARY KEY (publication, importer)
    ) STRICT;`)
}
