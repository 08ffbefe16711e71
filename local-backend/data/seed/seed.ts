/*
 * Fills the database with a demo: a shop and a café with months of books, and a stationery shop
 * that has sold nothing. Order matters: stores and people come first, then contacts and products,
 * then the books, which read the products back, and only then terminals, payouts and alerts. The
 * kind chooses between no data, the usual amount and a large shop. Dates count back from today, so
 * the demo looks current whenever it is made. Ids are the same on each run, so it expects a
 * database without them.
 */
import {ROLE} from '@/modules/core/tables/roles';
import {writeEndedPeriods} from '../../alerts/writeAlerts';
import type {Settings} from '../../settings';
import type {Database} from '../database';
import {findPicture} from '../pictures/pictures';
import {
  cafeClients,
  cafeSuppliers,
  clients,
  largeShopProducts,
  menu,
  menuCombinations,
  shopCombinations,
  shopProducts,
  suppliers,
  type Contact,
} from './catalogue';
import {idOf} from './chance';
import {seedOpeningHours} from './openingHours';
import {
  COLOMBIA,
  cook,
  owner,
  secondSeller,
  seedEmployee,
  seedPerson,
  seller,
  stationer,
  waiters,
  type Store,
} from './people';
import {CAFE_TERMINAL} from './restaurant';
import {seedBooks} from './seedBooks';
import {seedCombinations, seedProducts} from './seedProducts';
import {SHOP_TERMINAL} from './specialEntries';
import {seedTerminal, sendQuickPayouts} from './terminal';
import {DAY, startOfToday} from './time';

const MINI_MARKET = 578;
const RESTAURANT = 11;
const STATIONERY = 580;
const BANCOLOMBIA = 22;

export function seed(db: Database, kind: Settings['SEED']) {
  // Leaves the database as it is, without stores or people.
  if (kind === 'empty') return;
  const today = startOfToday();
  const {shop, cafe} = seedStores(db, today);

  seedContacts(db, shop, [clients, suppliers]);
  seedContacts(db, cafe, [cafeClients, cafeSuppliers]);
  seedProducts(db, shop, kind === 'large' ? largeShopProducts : shopProducts);
  seedProducts(db, cafe, menu);
  // These products have variants, so the ordinary daily sales pass over them.
  for (const product of shopCombinations) seedCombinations(db, shop, product);
  for (const product of menuCombinations) seedCombinations(db, cafe, product);
  // Needs the products above, as daily sales are drawn from the stored rows. Only the shop grows
  // when the kind is large.
  seedBooks(db, {
    shop,
    cafe,
    ownerId: owner.id,
    sellerIds: [seller.id, secondSeller.id],
    waiterIds: waiters.map(({id}) => id),
    isLarge: kind === 'large',
  });
  seedTerminal(
    db,
    shop,
    {terminalId: SHOP_TERMINAL, userName: owner.phone.slice(3), passWord: '4821'},
    {bankId: BANCOLOMBIA, accountTypeId: 1, accountNumber: '23487651290'},
  );
  seedTerminal(
    db,
    cafe,
    {terminalId: CAFE_TERMINAL, userName: owner.phone.slice(3), passWord: '7305'},
    {bankId: BANCOLOMBIA, accountTypeId: 2, accountNumber: '23400917754'},
  );
  for (const store of [shop, cafe]) sendQuickPayouts(db, store.id);
  seedAlerts(db, today);
}

/** Everybody in the demo, their stores, and who works where. */
function seedStores(db: Database, today: number) {
  const shop = {
    id: idOf('Tienda Sol'),
    name: 'Tienda Sol',
    urlName: 'tienda-sol',
    storeTypeId: MINI_MARKET,
    address: 'Carrera 15 # 82-34',
    city: 'Bogotá',
    createdAt: monthsBefore(today, 6),
  };
  // Three months are at least 89 days, which leaves room for the 80 days of café sales; the shop's
  // six months likewise cover its 120.
  const cafe = {
    id: idOf('Café Luna'),
    name: 'Café Luna',
    urlName: 'cafe-luna',
    storeTypeId: RESTAURANT,
    address: 'Calle 70 # 9-12',
    city: 'Bogotá',
    createdAt: monthsBefore(today, 3),
  };
  const stationeryShop = {
    id: idOf('Papelería Gil'),
    name: 'Papelería Gil',
    urlName: 'papeleria-gil',
    storeTypeId: STATIONERY,
    createdAt: today,
  };

  const people = [owner, seller, secondSeller, stationer, ...waiters, cook];
  // Everyone dates from the shop's opening, the earliest of the three stores, so nobody is newer
  // than the store they work in.
  for (const person of people) seedPerson(db, person, shop.createdAt);
  const owners = [
    {person: owner, store: shop},
    {person: owner, store: cafe},
    {person: stationer, store: stationeryShop},
  ];
  for (const {person, store} of owners) {
    // Without the country's prefix, as the store's form takes it.
    const phone = person.phone.slice(3);
    db.insert('stores', {countryId: COLOMBIA, phone, imageUrl: findPicture(store.name), ...store});
    seedEmployee(db, store, {...person, role: ROLE.OWNER});
  }
  for (const person of [seller, secondSeller]) seedEmployee(db, shop, {...person, role: ROLE.EMPLOYEE_LIMITED});
  // She was asked to come and has not signed in yet.
  seedEmployee(db, shop, {firstName: 'Sara', lastName: 'Gil', phone: '+573204445566', role: ROLE.ADMIN});
  for (const waiter of waiters) seedEmployee(db, cafe, {...waiter, role: ROLE.EMPLOYEE_LIMITED});
  seedEmployee(db, cafe, {...cook, role: ROLE.COOK, tipPercentage: 0.2});
  seedOpeningHours(db, shop.id, cafe.id);

  // Nobody is asked for an opinion as soon as a demo begins.
  for (const {person, store} of [...owners, {person: seller, store: shop}, {person: secondSeller, store: shop}]) {
    db.insert('surveys', {
      id: idOf(`${person.firstName} about ${store.name}`),
      userId: person.id,
      storeId: store.id,
      qualification: 5,
      createdAt: today - 20 * DAY,
    });
  }
  // The stationery shop is not handed back, so it gets no contacts, products or books.
  return {shop, cafe};
}

/**
 * Counts in UTC. A day that the target month lacks runs on into the next one: 31 August less six
 * months is early in March.
 */
function monthsBefore(instant: number, months: number) {
  const date = new Date(instant);
  date.setUTCMonth(date.getUTCMonth() - months);
  return date.getTime();
}

/** The inbox of somebody who last looked into it yesterday. */
function seedAlerts(db: Database, today: number) {
  // Periods are written as of two days ago, yesterday and now, oldest first.
  for (const daysAgo of [2, 1, 0]) writeEndedPeriods(db, undefined, Date.now() - daysAgo * DAY);
  // The limit is the start of yesterday, so alerts from then on stay unopened.
  db.run('UPDATE alerts SET opened = 1 WHERE createdAt < :yesterday', {yesterday: today - DAY});
}

/** Clients, then suppliers. */
function seedContacts(db: Database, store: Store, kinds: [Contact[], Contact[]]) {
  // The position in the pair gives the type: clients are 1, suppliers 2. Swapping the lists would
  // swap the types.
  kinds.forEach((contacts, index) => {
    for (const [name, phone] of contacts) {
      db.insert('contacts', {
        id: idOf(name),
        storeId: store.id,
        name,
        phone,
        countryId: COLOMBIA,
        contactTypeId: index + 1,
        createdAt: store.createdAt,
      });
    }
  });
}
