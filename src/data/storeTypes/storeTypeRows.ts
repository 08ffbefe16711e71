/** Icon name of each kind of store in the per-country tables. */
export const StoreTypeKeys = {
  farming: 'tractor',
  beauty: 'beauty',
  homeFurniture: 'couch',
  computing: 'laptop',
  pharmacy: 'pills',
  hardwareStore: 'key',
  hotels: 'hotels',
  industry: 'industry',
  liquorStore: 'smoking',
  restaurant: 'coffee',
  clothing: 'tshirt',
  professionalServices: 'id-card',
  logistics: 'truck-loading',
  supermarket: 'shopping-basket',
  miniMarket: 'miniMarket',
  neighborgMarket: 'neighborgMarket',
  bigMarket: 'bigMarket',
  autoShop: 'autoShop',
  petShop: 'petShop',
  healthFood: 'healthFood',
  toys: 'toys',
  farmProducts: 'farmProducts',
  textiles: 'textiles',
  catalogue: 'catalogue',
  other: 'other',
  personal: 'hand-holding-usd',
  stationery: 'stationery-miscellaneous',
  papeleriaMicelanea: 'papeleria-micelanea',
} as const;

/**
 * The fields that a call to row can override through its last argument; key and id stay outside
 * because they are set elsewhere.
 */
interface StoreTypeDetails {
  name: string;
  /**
   * Left out, not set to undefined, when a row gives none: the beauty row has it in country 1
   * alone. It does not identify a row, since supermarket, miniMarket and bigMarket share one
   * value.
   */
  nameSnakeCase?: string;
  /**
   * True unless a row overrides it, as the "Otros" row and its nine closed copies do.
   */
  hasPaymentLink: boolean;
  /**
   * Set to 1, 2 and 3 on the Colombian markets; the other rows go without it.
   */
  order?: number;
  /**
   * A disabled row stays in the list, so getStoreType still finds the type of a store that already
   * has it.
   */
  disabled?: boolean;
}

/** One row of the tables, with the key of its kind in place of the icon. */
export interface StoreTypeRow extends StoreTypeDetails {
  /**
   * Must not repeat in any country, because getStoreType searches all countries by id when a store
   * has none.
   */
  id: number;
  /**
   * Looked up in StoreTypeKeys to get the icon, so 'personal' ends up as 'hand-holding-usd'.
   */
  key: keyof typeof StoreTypeKeys;
}

/**
 * A row before it belongs to a country; withIds adds the id, so one template serves all 18
 * countries.
 */
type RowTemplate = Omit<StoreTypeRow, 'id'>;

/**
 * Spreads more last so that it wins over the default hasPaymentLink: true. An absent nameSnakeCase
 * spreads nothing, which keeps the property off the object.
 */
const row = (
  key: StoreTypeRow['key'],
  name: string,
  nameSnakeCase?: string,
  more?: Partial<StoreTypeDetails>,
): RowTemplate => ({key, name, ...(nameSnakeCase && {nameSnakeCase}), hasPaymentLink: true, ...more});

/**
 * Position decides the id: in country 1 these twelve rows get 1 to 12, in country 2 they get 14 to
 * 25. Reordering them would give stored ids another meaning, and a thirteenth row would take id
 * 13, which is "Otros" in country 1.
 */
const goodsAndServices = [
  row('supermarket', 'Supermercado o tienda de conveniencia', 'supermarket_or_convinience_store'),
  row('industry', 'Industria o manufactura', 'industry_or_manufacturing'),
  row('logistics', 'Servicios de transporte y logística', 'transport_and_logistics_services'),
  row('clothing', 'Ropa, zapatos y accesorios', 'clothes_shoes_and_accessories'),
  row('farming', 'Agricultura y ganadería', 'agriculture_and_livestock'),
  row('hardwareStore', 'Ferretería y construcción', 'hardware_and_construction'),
  row('computing', 'Electrónica e informática', 'electronics_and_computing'),
  row('homeFurniture', 'Artículos para el hogar', 'home_furniture_accesories'),
  row('pharmacy', 'Farmacia y droguería', 'pharmacy_and_drugstore'),
  row('liquorStore', 'Licorería', 'liquor_store'),
  row('restaurant', 'Restaurante, bar o comida rápida', 'restaurant_bar_or_fast_food'),
  row('professionalServices', 'Servicios profesionales', 'professional_services'),
];
/**
 * A group of its own because its id need not follow the goods: it is 27 in country 1, but 41,
 * right after 29 to 40, in country 3. STORE_PERSONAL repeats this name, so the two must change
 * together.
 */
const personal = row('personal', 'Personal', 'personal');
/**
 * Also the base of closedOthers, so a change here reaches those nine rows too.
 */
const others = row('other', 'Otros', 'others', {hasPaymentLink: false});
/**
 * Nine slots hold the same object, which works because withIds copies it for each id. They take up
 * ids 239 to 247 in country 1, and country 2 goes on at 248, so the count must stay nine.
 */
const closedOthers = Array<RowTemplate>(9).fill({...others, disabled: true});
/**
 * Nine rows again, since the first ids of this group lie nine apart: 415 to 423 in country 1, then
 * 424 in country 2. New rows do not fit at the end without meeting the next country's ids.
 */
const shops = [
  row('beauty', 'Artículos de belleza'),
  row('hotels', 'Hoteles y turismo', 'hotels_and_tourism'),
  row('autoShop', 'Taller automotriz', 'autoparts'),
  row('petShop', 'Tienda de mascotas o veterinaria', 'veterinary_or_pet_store'),
  row('healthFood', 'Tienda naturista', 'naturism_store'),
  row('toys', 'Venta de juguetes o libros', 'toys_or_book_store'),
  row('farmProducts', 'Venta de productos agrícolas', 'agro_products'),
  row('textiles', 'Venta de textiles', 'textiles'),
  row('catalogue', 'Venta por catálogo', 'catalogue'),
];
/**
 * Kept apart from shops because its ids run one per country, from 580 in country 1 to 597 in
 * country 18.
 */
const stationery = row('papeleriaMicelanea', 'Papelería y miscelánea', 'stationery_and_miscellaneous');

/**
 * Offered in country 1 alone, ahead of its other rows, with ids 577 to 579. Those fill the gap
 * between the last shop id, 576, and the first stationery id, 580.
 */
const colombianMarkets = [
  row('neighborgMarket', 'Tienda de barrio', 'convinience_store', {order: 1}),
  row('miniMarket', 'Minimercado (1 caja registradora)', 'supermarket_or_convinience_store', {order: 2}),
  row('bigMarket', 'Supermercado (2 cajas registradoras o más)', 'supermarket_or_convinience_store', {order: 3}),
];

/** Where the ids of each group begin in a country; within a group they follow one another. */
const firstIds: Record<
  number,
  [goods: number, personal: number, others: number, closed: number, shops: number, stationery: number]
> = {
  1: [1, 27, 13, 239, 415, 580],
  2: [14, 28, 26, 248, 424, 581],
  3: [29, 41, 42, 257, 433, 582],
  4: [43, 55, 56, 266, 442, 583],
  5: [57, 69, 70, 275, 451, 584],
  6: [71, 83, 84, 284, 460, 585],
  7: [85, 97, 98, 293, 469, 586],
  8: [99, 111, 112, 302, 478, 587],
  9: [113, 125, 126, 311, 487, 588],
  10: [127, 139, 140, 320, 496, 589],
  11: [141, 153, 154, 329, 505, 590],
  12: [155, 167, 168, 338, 514, 591],
  13: [169, 181, 182, 347, 523, 592],
  14: [183, 195, 196, 356, 532, 593],
  15: [197, 209, 210, 365, 541, 594],
  16: [211, 223, 224, 374, 550, 595],
  17: [225, 237, 238, 383, 559, 596],
  18: [392, 404, 405, 406, 568, 597],
};

/**
 * Numbers a group by position: firstId 14 gives its third template id 16. Each row is a fresh
 * copy, so the shared templates stay unchanged between countries.
 */
const withIds = (firstId: number, templates: RowTemplate[]): StoreTypeRow[] =>
  templates.map((template, index) => ({id: firstId + index, ...template}));

// Colombia tells three sizes of market apart, so its plain "supermarket" is closed to new stores.
const asInColombia = (storeType: StoreTypeRow): StoreTypeRow => {
  // Only the copy for country 1 is closed; the same template stays open in the other countries.
  if (storeType.key === 'supermarket') return {...storeType, disabled: true};
  // The shared beauty template has no snake case name, so this adds one for country 1 instead of
  // replacing it.
  if (storeType.key === 'beauty') return {...storeType, nameSnakeCase: 'cosmetics'};
  return storeType;
};

/** The store types of each country id, in the order in which they are offered. */
export const storeTypeRows = new Map(
  Object.entries(firstIds).map(([countryId, ids]): [number, StoreTypeRow[]] => {
    // The order must match the tuple in firstIds, as ids are picked by index. It is also the order
    // of the list, so "Personal" comes before "Otros" even in country 1, where their ids are 27
    // and 13.
    const groups = [goodsAndServices, [personal], [others], closedOthers, shops, [stationery]];
    // Gives 33 rows per country: 12 goods, 1 personal, 1 other, 9 closed, 9 shops and 1
    // stationery.
    const rows = groups.flatMap((group, index) => withIds(ids[index]!, group));
    // Object.entries turns the ids into strings, hence the comparison with '1' and the Number call
    // below. The map needs numeric keys, or a lookup by a numeric countryId would find nothing.
    return countryId === '1'
      ? [1, [...withIds(577, colombianMarkets), ...rows.map(asInColombia)]]
      : [Number(countryId), rows];
  }),
);
