import {byName} from '../books/search';

/** Instants are milliseconds since 1970, amounts of money decimal numbers in the store's currency. */
const tables = `
CREATE TABLE IF NOT EXISTS accounts (
  uid TEXT PRIMARY KEY,
  provider TEXT NOT NULL,
  phoneNumber TEXT UNIQUE,
  email TEXT,
  displayName TEXT,
  photoUrl TEXT,
  disabled INTEGER NOT NULL DEFAULT 0,
  createdAt INTEGER NOT NULL,
  lastLoginAt INTEGER NOT NULL
);
CREATE UNIQUE INDEX IF NOT EXISTS accountsByEmail ON accounts (provider, email);

-- Renewal tokens of these sign-ins are void.
CREATE TABLE IF NOT EXISTS endedSessions (id TEXT PRIMARY KEY);

CREATE TABLE IF NOT EXISTS codes (
  id TEXT PRIMARY KEY,
  phoneNumber TEXT NOT NULL,
  askedFrom TEXT,
  code TEXT NOT NULL,
  wrongTries INTEGER NOT NULL DEFAULT 0,
  state TEXT NOT NULL DEFAULT 'open',
  sentAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS codesByPhone ON codes (phoneNumber, sentAt);

CREATE TABLE IF NOT EXISTS users (
  id TEXT PRIMARY KEY,
  uid TEXT NOT NULL UNIQUE,
  firstName TEXT,
  lastName TEXT,
  email TEXT,
  phone TEXT,
  countryId INTEGER,
  imageUrl TEXT,
  document TEXT,
  documentTypeId INTEGER,
  lastVersion TEXT,
  messageToken TEXT,
  statusId INTEGER NOT NULL DEFAULT 1,
  firstTimes TEXT NOT NULL DEFAULT '{}',
  attribution TEXT,
  createdAt INTEGER NOT NULL
);

CREATE TABLE IF NOT EXISTS stores (
  id TEXT PRIMARY KEY,
  name TEXT NOT NULL,
  urlName TEXT,
  city TEXT,
  phone TEXT,
  address TEXT,
  email TEXT,
  document TEXT,
  storeDocumentTypeId INTEGER,
  imageUrl TEXT,
  logo TEXT,
  storeTypeId INTEGER,
  countryId INTEGER NOT NULL,
  -- Where the owner's phone was last; the country's own without it.
  timeZone TEXT,
  -- Of the days before this one, as "2026-03-31", the alerts have told all there was.
  toldUntil TEXT NOT NULL DEFAULT '',
  originId INTEGER NOT NULL DEFAULT 1,
  latitude TEXT,
  longitude TEXT,
  addressAdditionalInfo TEXT,
  cardColors TEXT,
  storeData TEXT,
  paymentsData TEXT,
  banner TEXT,
  macrocategoryIds TEXT,
  storeMilestoneIds TEXT,
  lastTransactionCount INTEGER NOT NULL DEFAULT 0,
  createdAt INTEGER NOT NULL,
  deletedAt INTEGER
);
CREATE UNIQUE INDEX IF NOT EXISTS storesByAddress ON stores (urlName) WHERE deletedAt IS NULL;

CREATE TABLE IF NOT EXISTS storeHours (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  dayOfWeek TEXT NOT NULL,
  slots TEXT NOT NULL DEFAULT '[]',
  UNIQUE (storeId, dayOfWeek)
);

-- Everybody who works in a store, the owner included. A row without a user waits for that phone to sign up.
CREATE TABLE IF NOT EXISTS employees (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  userId TEXT REFERENCES users (id),
  name TEXT,
  phone TEXT,
  phoneCode TEXT,
  numberPhone TEXT,
  role INTEGER NOT NULL,
  permissions TEXT NOT NULL DEFAULT '[]',
  tipPercentage REAL NOT NULL DEFAULT 0,
  enabled INTEGER NOT NULL DEFAULT 1,
  createdAt INTEGER NOT NULL,
  deletedAt INTEGER
);
CREATE INDEX IF NOT EXISTS employeesByStore ON employees (storeId);
CREATE INDEX IF NOT EXISTS employeesByUser ON employees (userId);

CREATE TABLE IF NOT EXISTS alerts (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users (id),
  storeId TEXT NOT NULL REFERENCES stores (id),
  alertTypeId INTEGER NOT NULL,
  alertTitle TEXT NOT NULL,
  body TEXT NOT NULL,
  data TEXT NOT NULL,
  event TEXT NOT NULL,
  opened INTEGER NOT NULL DEFAULT 0,
  -- The end of the day, week or month that is summed up, as "2026-03-31".
  lastDay TEXT,
  createdAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS alertsByUser ON alerts (userId, storeId, createdAt);

-- How likely people are to recommend the app, and why.
CREATE TABLE IF NOT EXISTS surveys (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users (id),
  storeId TEXT NOT NULL REFERENCES stores (id),
  qualification INTEGER,
  comment TEXT,
  createdAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS surveysByUser ON surveys (userId, createdAt);

CREATE TABLE IF NOT EXISTS contacts (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  name TEXT NOT NULL,
  phone TEXT,
  countryId INTEGER,
  documentTypeId INTEGER,
  document TEXT,
  comments TEXT,
  contactTypeId INTEGER NOT NULL,
  originId INTEGER NOT NULL DEFAULT 1,
  createdAt INTEGER NOT NULL,
  deletedAt INTEGER
);
CREATE INDEX IF NOT EXISTS contactsByStore ON contacts (storeId, name);

CREATE TABLE IF NOT EXISTS categories (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  name TEXT NOT NULL,
  isVisible INTEGER NOT NULL DEFAULT 1,
  createdAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS categoriesByStore ON categories (storeId);

CREATE TABLE IF NOT EXISTS products (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  storeCategoriesId TEXT REFERENCES categories (id) ON DELETE SET NULL,
  name TEXT NOT NULL,
  sku TEXT,
  price REAL NOT NULL DEFAULT 0,
  cost REAL NOT NULL DEFAULT 0,
  stock REAL NOT NULL DEFAULT 0,
  notes TEXT,
  imageUrl TEXT,
  isVisible INTEGER NOT NULL DEFAULT 1,
  isOffline INTEGER NOT NULL DEFAULT 0,
  originId INTEGER NOT NULL DEFAULT 1,
  isComposition INTEGER NOT NULL DEFAULT 0,
  isProductAndCommodity INTEGER NOT NULL DEFAULT 0,
  unitsSold REAL NOT NULL DEFAULT 0,
  createdAt INTEGER NOT NULL,
  updatedAt INTEGER NOT NULL,
  deletedAt INTEGER
);
CREATE INDEX IF NOT EXISTS productsByName ON products (storeId, ${byName('name')}, id) WHERE deletedAt IS NULL;

CREATE TABLE IF NOT EXISTS attributes (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  name TEXT NOT NULL
);
CREATE INDEX IF NOT EXISTS attributesByStore ON attributes (storeId);

CREATE TABLE IF NOT EXISTS attributeOptions (
  id TEXT PRIMARY KEY,
  attributeId TEXT NOT NULL REFERENCES attributes (id) ON DELETE CASCADE,
  value TEXT NOT NULL,
  position INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS optionsByAttribute ON attributeOptions (attributeId);

-- One combination of options of a product.
CREATE TABLE IF NOT EXISTS variants (
  id TEXT PRIMARY KEY,
  productId TEXT NOT NULL REFERENCES products (id),
  name TEXT NOT NULL,
  price REAL NOT NULL DEFAULT 0,
  cost REAL NOT NULL DEFAULT 0,
  stock REAL NOT NULL DEFAULT 0,
  stockMin REAL NOT NULL DEFAULT 0,
  sku TEXT,
  status TEXT NOT NULL DEFAULT 'enabled',
  attributes TEXT NOT NULL DEFAULT '[]',
  position INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX IF NOT EXISTS variantsByProduct ON variants (productId);

CREATE TABLE IF NOT EXISTS transactions (
  id TEXT PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  userId TEXT NOT NULL REFERENCES users (id),
  contactId TEXT REFERENCES contacts (id),
  transactionTypeId INTEGER NOT NULL,
  transactionStatusId INTEGER NOT NULL,
  paymentTypeId INTEGER NOT NULL,
  originId INTEGER NOT NULL DEFAULT 1,
  value REAL NOT NULL,
  date INTEGER NOT NULL,
  description TEXT NOT NULL DEFAULT '',
  transactionCount INTEGER NOT NULL,
  spendCategoryId TEXT,
  paymentsData TEXT,
  lastReminder INTEGER,
  isOffline INTEGER NOT NULL DEFAULT 0,
  orderAddress TEXT,
  deliveryPrice REAL,
  deliveryTypeId INTEGER,
  source TEXT,
  tip TEXT,
  deliveryCost TEXT,
  taxes TEXT NOT NULL DEFAULT '[]',
  discounts TEXT NOT NULL DEFAULT '[]',
  createdAt INTEGER NOT NULL,
  updatedAt INTEGER NOT NULL,
  deletedAt INTEGER
);
CREATE INDEX IF NOT EXISTS transactionsByDate ON transactions (storeId, date);
CREATE INDEX IF NOT EXISTS transactionsByContact ON transactions (storeId, contactId);
CREATE INDEX IF NOT EXISTS openDebts ON transactions (storeId, contactId)
WHERE paymentTypeId = 6 AND transactionStatusId = 2 AND deletedAt IS NULL;

-- The fields that sums are made of are columns; the line as the app sent it stands in data.
CREATE TABLE IF NOT EXISTS transactionLines (
  id TEXT PRIMARY KEY,
  transactionId TEXT NOT NULL REFERENCES transactions (id),
  position INTEGER NOT NULL,
  productId TEXT,
  variantId TEXT,
  name TEXT NOT NULL,
  price REAL NOT NULL,
  cost REAL NOT NULL,
  amount REAL NOT NULL,
  data TEXT NOT NULL DEFAULT '{}'
);
CREATE INDEX IF NOT EXISTS linesByTransaction ON transactionLines (transactionId, cost, amount);
CREATE INDEX IF NOT EXISTS linesByProduct ON transactionLines (productId);

CREATE TABLE IF NOT EXISTS payments (
  id TEXT PRIMARY KEY,
  transactionId TEXT NOT NULL REFERENCES transactions (id),
  storeId TEXT NOT NULL REFERENCES stores (id),
  userId TEXT NOT NULL REFERENCES users (id),
  value REAL NOT NULL,
  date INTEGER NOT NULL,
  description TEXT NOT NULL DEFAULT '',
  paymentTypeId INTEGER NOT NULL,
  isOffline INTEGER NOT NULL DEFAULT 0,
  createdAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS paymentsByTransaction ON payments (transactionId);
CREATE INDEX IF NOT EXISTS paymentsByDate ON payments (storeId, date);

-- Money that came in or went out: what was paid at once, and the payments of what was sold or bought on credit, each
-- with the user who recorded it. Without the cast the halves differ in type, and SQLite would read both whole for a
-- page of them.
CREATE VIEW IF NOT EXISTS movements AS
SELECT id, id AS transactionId, 0 AS isPartialPayment, storeId, userId, contactId, date, value, description,
  paymentTypeId, transactionStatusId, transactionTypeId, spendCategoryId
FROM transactions
WHERE deletedAt IS NULL AND paymentTypeId <> 6
UNION ALL
SELECT payments.id, payments.transactionId, 1, payments.storeId, payments.userId, transactions.contactId,
  payments.date, payments.value, payments.description, payments.paymentTypeId, CAST(1 AS INTEGER),
  transactions.transactionTypeId, transactions.spendCategoryId
FROM payments JOIN transactions ON transactions.id = payments.transactionId
WHERE transactions.deletedAt IS NULL AND transactions.paymentTypeId = 6;

-- Card sales made since a store has its terminal are paid out to it.
CREATE TABLE IF NOT EXISTS terminals (
  storeId TEXT PRIMARY KEY REFERENCES stores (id),
  id TEXT NOT NULL,
  userName TEXT NOT NULL,
  passWord TEXT NOT NULL,
  terminalId TEXT NOT NULL,
  serialNumber TEXT NOT NULL,
  version TEXT NOT NULL DEFAULT '1.9',
  isActive INTEGER NOT NULL DEFAULT 1,
  isBlocked INTEGER NOT NULL DEFAULT 0,
  createdAt INTEGER NOT NULL
);

CREATE TABLE IF NOT EXISTS bankAccounts (
  storeId TEXT PRIMARY KEY REFERENCES stores (id),
  bankId INTEGER NOT NULL,
  accountTypeId INTEGER NOT NULL,
  accountNumber TEXT NOT NULL,
  updatedAt INTEGER NOT NULL
);

-- What changes the money to be paid out beside the sales, such as charges. Without a status the calendar decides.
CREATE TABLE IF NOT EXISTS walletEntries (
  id INTEGER PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  description TEXT NOT NULL,
  product TEXT NOT NULL,
  origin TEXT NOT NULL,
  value REAL NOT NULL,
  isNegative INTEGER NOT NULL DEFAULT 0,
  status INTEGER,
  date INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS walletEntriesByStore ON walletEntries (storeId);

-- The entries are kept as they were sent, whatever happens to their sales later.
CREATE TABLE IF NOT EXISTS quickPayouts (
  id INTEGER PRIMARY KEY,
  storeId TEXT NOT NULL REFERENCES stores (id),
  fee REAL NOT NULL,
  entries TEXT NOT NULL,
  createdAt INTEGER NOT NULL
);
CREATE INDEX IF NOT EXISTS quickPayoutsByStore ON quickPayouts (storeId);

-- A key without a request was closed: its write may still arrive, but is no longer wanted.
CREATE TABLE IF NOT EXISTS answeredWrites (
  uid TEXT NOT NULL,
  key TEXT NOT NULL,
  request TEXT,
  status INTEGER NOT NULL,
  contentType TEXT,
  body BLOB NOT NULL,
  answeredAt INTEGER NOT NULL,
  PRIMARY KEY (uid, key)
);
CREATE INDEX IF NOT EXISTS writesByAge ON answeredWrites (answeredAt);
`;

/**
 * What is worked out from the rows, whenever the tables have changed. Units sold are kept with the product from then on,
 * whoever writes, so that an inventory sorted by them needs no sums. Summaries that an earlier version wrote don't name
 * their last day, but were all written in its last minute.
 */
const derived = `
UPDATE alerts SET lastDay = date(createdAt / 1000 - 43200, 'unixepoch')
WHERE lastDay IS NULL AND createdAt % 60000 = 0;

UPDATE products SET unitsSold = (
  SELECT round(total(amount), 4) FROM transactionLines JOIN transactions ON transactions.id = transactionId
  WHERE productId = products.id AND transactionTypeId = 1 AND deletedAt IS NULL
);

CREATE TRIGGER countAddedLine AFTER INSERT ON transactionLines
WHEN (SELECT transactionTypeId = 1 AND deletedAt IS NULL FROM transactions WHERE id = NEW.transactionId) BEGIN
  UPDATE products SET unitsSold = round(unitsSold + NEW.amount, 4) WHERE id = NEW.productId;
END;

CREATE TRIGGER countRemovedLine AFTER DELETE ON transactionLines
WHEN (SELECT transactionTypeId = 1 AND deletedAt IS NULL FROM transactions WHERE id = OLD.transactionId) BEGIN
  UPDATE products SET unitsSold = round(unitsSold - OLD.amount, 4) WHERE id = OLD.productId;
END;

CREATE TRIGGER countDeletedSale AFTER UPDATE OF deletedAt ON transactions
WHEN NEW.transactionTypeId = 1 AND OLD.deletedAt IS NULL AND NEW.deletedAt IS NOT NULL BEGIN
  UPDATE products SET unitsSold = round(unitsSold - sold.amount, 4)
  FROM (SELECT productId, total(amount) AS amount FROM transactionLines WHERE transactionId = NEW.id GROUP BY 1) AS sold
  WHERE products.id = sold.productId;
END;
`;

export const schema = {tables, derived};
export type Schema = typeof schema;
