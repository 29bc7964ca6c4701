-- A small file as the first version of the service left it. Never change it: such files exist.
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
) STRICT;

CREATE INDEX record_by_metric ON record (account, kind, iif(body ->> '$.retracted', NULL, body ->> '$.data.metricCode'), at, id)
WHERE iif(body ->> '$.retracted', NULL, body ->> '$.data.metricCode') IS NOT NULL;
PRAGMA user_version = 1;

INSERT INTO account (id, username, password, first_name, last_name, locale, timezone, first_run) VALUES
  (1, 'kim', '', 'Kim', 'Sol', 'en', 'Europe/Zurich', 0),
  (2, 'jonas', '', 'Jonas', 'Brandt', 'de', 'Europe/Zurich', 0);
-- The token is `kims-phone`.
INSERT INTO device (account, label, token, created_at) VALUES
  (1, 'Phone', '90990e15412add649e7bafdca03c4c2ad1eebbe31290678ba3d93b8effba1fae', '2026-03-01T08:00:00.000Z');
INSERT INTO record (id, account, kind, at, body) VALUES
  (1, 1, 'record_meal', '2026-03-03T11:00:00.000Z', '{"data":{"title":"Grandmother’s soup","description":"Banana","energyKcal":112,"energyKcalLower":101,"energyKcalUpper":123,"details":{"components":[{"name":"Banana","quantity":115,"unit":"g","provider":"swiss_food_composition","providerFoodId":"304"}],"nutrients":{"protein":0.85,"carbohydrate":26.45,"fiber":1.96,"sugars":18.17,"fat":0.33,"ala":0.03,"cholesterol":0,"vitamin_a_rae":1.15,"thiamin":0.07,"riboflavin":0,"niacin":0.92,"vitamin_b6":0.24,"folate":16.1,"vitamin_b12":0,"vitamin_c":14.15,"vitamin_d":0,"vitamin_e":0.12,"vitamin_k":0.12,"calcium":5.75,"copper":0.12,"iron":0,"magnesium":32.2,"manganese":0.3,"phosphorus":25.3,"potassium":374.9,"selenium":0,"sodium":0,"zinc":0.18,"choline":11.27,"hydration":86.6},"partial":[],"spread":0.1,"assumptions":[],"confidence":"high"}},"source":null}'),
  (2, 1, 'record_observation', '2026-03-02T06:00:00.000Z', '{"data":{"metricCode":"body_weight","value":71.5,"unit":"kg"},"source":null}'),
  (3, 1, 'record_observation', '2026-03-03T06:00:00.000Z', '{"data":{"metricCode":"body_weight","value":715,"unit":"kg"},"source":null,"retracted":true}'),
  (4, 1, 'record_training', '2026-03-03T17:00:00.000Z', '{"data":{"title":"Box breathing","notes":null,"domain":"mindfulness","durationMinutes":5,"rpe":null,"energyKcal":null,"details":{"exercises":[{"number":1,"exerciseCode":"box_breathing","values":[{"fieldCode":"practice_duration","value":5}],"entries":[]}]}},"source":null}'),
  (5, 1, 'plan', '2026-02-28T23:00:00.000Z', '{"revision":1,"type":"mindfulness","title":"Calm evenings","summary":"Five minutes of breathing before bed, every day.","validFrom":"2026-03-01","validThrough":"2026-03-31","freshness":"current","sourceLabel":"Zorvel Health"}'),
  (6, 1, 'plan_item', '2026-03-03T17:00:00.000Z', '{"planId":5,"kind":"recovery","title":"Stretch hips and calves","summary":"10 min","activeEnergy":null,"durationMinutes":10,"status":"completed","completedAt":"9999-12-31T23:59:59-13:00","stateVersion":1,"confirmationEligible":true,"outcomeRecordIds":["4"]}'),
  (7, 1, 'timeline_change', '2026-03-03T11:05:00.000Z', '{"entityType":"meal","action":"create","beforeData":null,"afterData":{"title":"Grandmother’s soup"},"recordId":1,"source":null}');
INSERT INTO setting (account, name, body) VALUES
  (1, 'favorites', '[{"scope":"exercise","code":"back_squat"}]'),
  (2, 'demo_diary', '{"first":"2026-01-23","through":"2026-03-04T18:00:00.000Z"}');
INSERT INTO answered (account, client_id, answer) VALUES (1, '6f1c1f0e-5b0a-4c55-9d43-0d6a1c1b7a11', '{"recordId":1}');
