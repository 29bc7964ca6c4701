import { socialTables } from '../social/socialTables'
import type { Database } from './database'

type Migration = (database: Database, now: Date) => void

/** A retracted record is in no list. A query has to say so in these very words to be served by `record_in_time`. */
export const isCounted = "body ->> '$.retracted' IS NULL"

/**
 * A file's version is the number of these that it has been through. Append only: one that has run on somebody's file
 * never runs there again. A new kind of record, setting, series, index or demo chapter needs none. They call no code that
 * may change: what is derived from records keeps its version with it, and is renewed when that is older.
 */
export const migrations: readonly Migration[] = [
  firstTables,
  roomForYears,
  socialTables,
  nothing,
  commentsKeptOnce,
  importedWeightsInTimeline,
  nothing,
  nothing,
  importsOnTheirDays,
  reactionsToSessions,
]

function firstTables(database: Database): void {
  database.execute(`
    CREATE TABLE account (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      username TEXT NOT NULL UNIQUE,
      password TEXT NOT NULL,
      first_name TEXT NOT NULL,
      last_name TEXT NOT NULL,
      email TEXT,
      locale TEXT NOT NULL,
      timezone TEXT NOT NULL,
      first_run INTEGER NOT NULL,
      marker INTEGER NOT NULL DEFAULT 0,
      movement INTEGER NOT NULL DEFAULT 0,
      nutrition INTEGER NOT NULL DEFAULT 0,
      recovery INTEGER NOT NULL DEFAULT 0
    ) STRICT;

    CREATE TABLE device (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      label TEXT NOT NULL,
      token TEXT NOT NULL UNIQUE,
      created_at TEXT NOT NULL,
      revoked_at TEXT
    ) STRICT;

    CREATE TABLE sign_in_code (
      code TEXT PRIMARY KEY,
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      expires_at TEXT NOT NULL
    ) STRICT;

    CREATE TABLE record (
      id INTEGER PRIMARY KEY AUTOINCREMENT,
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      kind TEXT NOT NULL,
      at TEXT NOT NULL,
      body TEXT NOT NULL
    ) STRICT;
    CREATE INDEX record_in_time ON record (account, kind, at, id);

    CREATE TABLE setting (
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      name TEXT NOT NULL,
      body TEXT NOT NULL,
      PRIMARY KEY (account, name)
    ) STRICT;

    CREATE TABLE answered (
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      client_id TEXT NOT NULL,
      answer TEXT NOT NULL,
      PRIMARY KEY (account, client_id)
    ) STRICT;`)
}

function roomForYears(database: Database, now: Date): void {
  database.execute(`
    DROP INDEX IF EXISTS record_by_metric;
    DROP INDEX record_in_time;
    CREATE INDEX record_in_time ON record (account, kind, at, id) WHERE body ->> '$.retracted' IS NULL;

    ALTER TABLE record ADD COLUMN external_id TEXT;
    CREATE UNIQUE INDEX record_by_external_id ON record (account, kind, external_id) WHERE external_id IS NOT NULL;

    CREATE TABLE record_key (
      account INTEGER NOT NULL,
      name TEXT NOT NULL,
      key TEXT NOT NULL,
      at TEXT NOT NULL,
      id INTEGER NOT NULL REFERENCES record (id) ON DELETE CASCADE,
      PRIMARY KEY (account, name, key, at, id)
    ) STRICT, WITHOUT ROWID;
    CREATE INDEX key_of_record ON record_key (id, name, key);
    CREATE VIRTUAL TABLE record_text USING fts5 (text, tokenize = 'trigram case_sensitive 1', columnsize = 0);
    CREATE TABLE built_index (name TEXT PRIMARY KEY) STRICT;

    CREATE TABLE series (
      record INTEGER NOT NULL REFERENCES record (id) ON DELETE CASCADE,
      name TEXT NOT NULL,
      part INTEGER NOT NULL,
      body TEXT NOT NULL,
      PRIMARY KEY (record, name, part)
    ) STRICT;

    ALTER TABLE answered RENAME TO answered_before;
    CREATE TABLE answered (
      account INTEGER NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      client_id TEXT NOT NULL,
      endpoint TEXT NOT NULL,
      at TEXT NOT NULL,
      answer TEXT NOT NULL,
      PRIMARY KEY (account, client_id, endpoint)
    ) STRICT;
    CREATE INDEX answered_in_time ON answered (at);

    UPDATE setting SET body = json_set(body, '$.chapters', json(
      '["profile", "goals", "health", "blood tests", "documents", "meals", "trainings", "measurements", "first weeks"]'
    )) WHERE name = 'demo_diary'`)
  // Nobody knows any more which endpoint gave these answers.
  database.run(
    "INSERT INTO answered SELECT account, client_id, '', ?, answer FROM answered_before ORDER BY rowid",
    now.toISOString(),
  )
  database.execute('DROP TABLE answered_before')
  database.run(
    `UPDATE record SET body = json_set(body, '$.completedAt', ?)
     WHERE kind = 'plan_item' AND body ->> '$.completedAt' NOT BETWEEN '1900' AND '3000'`,
    now.toISOString(),
  )
}

/** Used to measure the recorded activities, which now tell by themselves whether they are outdated (`renewMeasures`). */
function nothing(): void {}

/** Notifications held copies of comments, also of deleted ones. They were sent at the instant of the comment. */
function commentsKeptOnce(database: Database): void {
  const notifications = "kind = 'notification' AND record.body ->> '$.kind' IN ('social_comment', 'social_reply')"
  database.execute(`
    UPDATE record SET body = json_set(record.body, '$.comment', ref, '$.body', '')
    FROM social_comment WHERE ${notifications} AND created_at = at;
    DELETE FROM record WHERE ${notifications} AND body ->> '$.comment' IS NULL`)
}

/** An imported weight used to have no entry in the timeline, and so could not be taken back. */
function importedWeightsInTimeline(database: Database): void {
  database.execute(`
    INSERT INTO record (account, kind, at, body)
    SELECT account, 'timeline_change', at, json_object(
      'entityType', 'observation', 'action', 'create', 'beforeData', NULL,
      'afterData', json_remove(body -> '$.data', '$.details'), 'recordId', id, 'source', body -> '$.source'
    ) FROM record
    WHERE kind = 'record_observation' AND ${isCounted} AND body ->> '$.data.metricCode' = 'body_weight'
      AND body ->> '$.source.type' = 'integration' AND id NOT IN (
        SELECT body ->> '$.recordId' FROM record
        WHERE kind = 'timeline_change' AND body ->> '$.recordId' IS NOT NULL
      );
    DELETE FROM built_index WHERE name LIKE 'timeline_change %'`)
}

/** Years of imported weights used to bury the day on which they came. */
function importsOnTheirDays(database: Database): void {
  const isLate = `kind = 'timeline_change' AND body ->> '$.action' = 'create'
    AND body ->> '$.source.type' = 'integration' AND body ->> '$.recordOccurredAt' < at`
  database.execute(`
    UPDATE record_key SET at = (SELECT body ->> '$.recordOccurredAt' FROM record WHERE record.id = record_key.id)
    WHERE id IN (SELECT id FROM record WHERE ${isLate});
    UPDATE record SET at = body ->> '$.recordOccurredAt', body = json_remove(body, '$.recordOccurredAt')
    WHERE ${isLate}`)
}

/** Until the recordings are joined, which needs the indexes, each stands for its session. */
function reactionsToSessions(database: Database): void {
  for (const table of ['social_visibility', 'social_comment', 'social_kudos'])
    database.execute(`ALTER TABLE ${table} RENAME COLUMN record TO session`)
}
