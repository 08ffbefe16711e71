import {money} from '../books/money';
import {listStock, sumInventory} from '../books/products';
import type {Database} from '../data/database';
import type {Formats} from './formats';
import type {Report} from './Report';

export function describeInventory(db: Database, storeId: string, formats: Formats): Report {
  const {texts} = formats;
  const {inventoryValue, totalReferences} = sumInventory(db, storeId);
  return {
    title: texts.inventory,
    period: formats.date(Date.now(), 'dd MMM yyyy'),
    formats,
    figures: [
      {label: texts.references, value: totalReferences, kind: 'quantity'},
      {label: texts.inventoryValue, value: inventoryValue, kind: 'money'},
    ],
    tables: [
      {
        title: texts.products,
        columns: [
          {title: texts.product, kind: 'text', share: 3},
          {title: texts.sku, kind: 'text', share: 2},
          {title: texts.category, kind: 'text', share: 2},
          {title: texts.price, kind: 'money'},
          {title: texts.cost, kind: 'money'},
          {title: texts.units, kind: 'quantity'},
          {title: texts.value, kind: 'money'},
        ],
        rows: listStock(db, storeId).map(({name, variant, sku, category, price, cost, stock}) => [
          variant ? `${name} (${variant})` : name,
          sku,
          category,
          price,
          cost,
          stock,
          money(cost * Math.max(stock, 0)),
        ]),
      },
    ],
  };
}
