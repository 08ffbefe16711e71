import {ROLE} from '@/modules/core/tables/roles';
import {writeEndedPeriods} from '../../alerts/writeAlerts';
import type {Settings} from '../../settings';
import type {Database} from '../database';
import {clients, largeShopProducts, menu, shopProducts, suppliers} from './catalogue';
import {idOf} from './chance';
import {seedOpeningHours} from './openingHours';
import {COLOMBIA, cook, owner, seedEmployee, seedPerson, seller, stationer, waiters, type Store} from './people';
import {CAFE_TERMINAL} from './restaurant';
import {seedBooks} from './seedBooks';
import {SHOP_TERMINAL} from './specialEntries';
import {seedTerminal} from './terminal';
import {DAY, startOfToday} from './time';

const MINI_MARKET = 578;
const RESTAURANT = 11;
const STATIONERY = 580;
const BANCOLOMBIA = 22;

export function seed(db: Database, kind: Settings['SEED']) {
  if (kind === 'empty') return;
  const today = startOfToday();
  const shop = {
    id: idOf('Tienda Sol'),
    name: 'Tienda Sol',
    urlName: 'tienda-sol',
    storeTypeId: MINI_MARKET,
    address: 'Carrera 15 # 82-34',
    city: 'Bogotá',
    createdAt: monthsBefore(today, 6),
  };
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

  for (const person of [owner, seller, stationer, ...waiters, cook]) seedPerson(db, person, shop.createdAt);
  const owners = [
    {person: owner, store: shop},
    {person: owner, store: cafe},
    {person: stationer, store: stationeryShop},
  ];
  for (const {person, store} of owners) {
    // Without the country's prefix, as the store's form takes it.
    db.insert('stores', {countryId: COLOMBIA, phone: person.phone.slice(3), ...store});
    seedEmployee(db, store, {...person, role: ROLE.OWNER});
  }
  seedEmployee(db, shop, {...seller, role: ROLE.EMPLOYEE_LIMITED});
  // One who left, and one who was asked to come and has not signed in yet.
  seedEmployee(db, shop, {
    firstName: 'Diego',
    lastName: 'Mora',
    phone: '+573151112233',
    role: ROLE.EMPLOYEE_LIMITED,
    enabled: false,
  });
  seedEmployee(db, shop, {firstName: 'Sara', lastName: 'Gil', phone: '+573204445566', role: ROLE.ADMIN});
  for (const waiter of waiters) seedEmployee(db, cafe, {...waiter, role: ROLE.EMPLOYEE_LIMITED});
  seedEmployee(db, cafe, {...cook, role: ROLE.COOK, tipPercentage: 0.2});
  seedOpeningHours(db, shop.id, cafe.id);

  // Nobody is asked for an opinion as soon as a demo begins.
  for (const {person, store} of [...owners, {person: seller, store: shop}]) {
    db.insert('surveys', {
      id: idOf(`${person.firstName} about ${store.name}`),
      userId: person.id,
      storeId: store.id,
      qualification: 5,
      createdAt: today - 20 * DAY,
    });
  }

  seedContacts(db, shop);
  seedProducts(db, shop, kind === 'large' ? largeShopProducts : shopProducts);
  seedProducts(db, cafe, menu);
  seedSocks(db, shop);
  seedBooks(db, {
    shop,
    cafe,
    ownerId: owner.id,
    sellerId: seller.id,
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
  seedAlerts(db, today);
}

function monthsBefore(instant: number, months: number) {
  const date = new Date(instant);
  date.setUTCMonth(date.getUTCMonth() - months);
  return date.getTime();
}

/** The inbox of somebody who last looked into it yesterday. */
function seedAlerts(db: Database, today: number) {
  for (const daysAgo of [2, 1, 0]) writeEndedPeriods(db, undefined, Date.now() - daysAgo * DAY);
  db.run('UPDATE alerts SET opened = 1 WHERE createdAt < :yesterday', {yesterday: today - DAY});
}

function seedContacts(db: Database, store: Store) {
  const kinds = [clients, suppliers];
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

function seedProducts(db: Database, store: Store, catalogue: typeof shopProducts) {
  let count = 0;
  for (const [category, products] of Object.entries(catalogue)) {
    const categoryId = idOf(`${category} at ${store.name}`);
    db.insert('categories', {id: categoryId, storeId: store.id, name: category, createdAt: store.createdAt});
    for (const [name, price, cost, stock] of products) {
      count += 1;
      db.insert('products', {
        id: idOf(`${name} at ${store.name}`),
        storeId: store.id,
        storeCategoriesId: categoryId,
        name,
        price,
        cost,
        stock,
        sku: store.name === 'Tienda Sol' ? `77${String(count).padStart(11, '0')}` : null,
        createdAt: store.createdAt + count,
        updatedAt: store.createdAt + count,
      });
    }
  }
}

/** The one product with combinations: two colours in two sizes. */
function seedSocks(db: Database, store: Store) {
  const attributes = {Color: ['Blanco', 'Negro'], Talla: ['M', 'L']};
  const productId = idOf('Medias');
  const createdAt = store.createdAt + DAY;
  const product = {name: 'Medias', price: 8_000, cost: 5_000, stock: 26, createdAt, updatedAt: createdAt};
  db.insert('products', {id: productId, storeId: store.id, ...product});

  for (const [name, values] of Object.entries(attributes)) {
    db.insert('attributes', {id: idOf(name), storeId: store.id, name});
    values.forEach((value, position) => {
      db.insert('attributeOptions', {id: idOf(`${name} ${value}`), attributeId: idOf(name), value, position});
    });
  }
  const toOption = (name: string, value: string) => ({
    attributeId: idOf(name),
    attributeOptionId: idOf(`${name} ${value}`),
    name,
    value,
  });
  const combinations = attributes.Color.flatMap((color) => attributes.Talla.map((size) => [color, size] as const));
  combinations.forEach(([color, size], position) => {
    db.insert('variants', {
      id: idOf(`Medias ${color} ${size}`),
      productId,
      name: `${color} / ${size}`,
      price: product.price,
      cost: product.cost,
      stock: 8 - position,
      attributes: [toOption('Color', color), toOption('Talla', size)],
      position,
    });
  });
}
