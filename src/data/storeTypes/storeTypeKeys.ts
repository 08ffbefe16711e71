/** A table in which every name stands for itself. */
const nameTable = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as {[Each in Name]: Each};

/** What kind of store a store type is, under the back end's own keys. */
export const StoreTypeKey = nameTable(
  'farming',
  'beauty',
  'homeFurniture',
  'computing',
  'pharmacy',
  'hardwareStore',
  'hotels',
  'industry',
  'liquorStore',
  'restaurant',
  'clothing',
  'professionalServices',
  'logistics',
  'supermarket',
  'miniMarket',
  'neighborgMarket',
  'bigMarket',
  'autoShop',
  'petShop',
  'healthFood',
  'toys',
  'farmProducts',
  'textiles',
  'catalogue',
  'other',
  'personal',
  'stationery',
  'papeleriaMicelanea',
  'homeItems',
  'tourism',
  'cars',
  'localMarket',
  'bar',
  'bakery',
  'butcherShop',
  'cigaretteShop',
  'coffeeShop',
  'giftStore',
  'accessoriesStore',
  'wholesaleStore',
  'delicatessenStore',
  'butcheryStore',
  'farmSupplies',
  'autoPartsStore',
  'vehicleDealership',
  'entertainmentVenue',
  'naturalStore',
  'financialServices',
  'hairSalon',
  'healthAndWellness',
  'eventPlanning',
  'educationalServices',
  'maintenanceServices',
  'tattooStudio',
  'fitnessCenter',
  'sportsStore',
  'marketing',
);
export type StoreTypeKey = keyof typeof StoreTypeKey;

/** Names of the drawings that stand for store types. */
export type StoreTypeIcons =
  | 'cow'
  | 'cut'
  | 'home'
  | 'laptopSettings'
  | 'singleBandAir'
  | 'settingsUI'
  | 'landmark'
  | 'factory'
  | 'bottle'
  | 'burger'
  | 'tShirt'
  | 'userSetting'
  | 'shippingCar'
  | 'store'
  | 'basket'
  | 'shoppingBag'
  | 'carFront'
  | 'paw'
  | 'teaLeaf'
  | 'bookmarkBook'
  | 'pig'
  | 'thread'
  | 'bookOpen'
  | 'other'
  | 'papeleriaMicelanea'
  | 'personal'
  | 'clothing'
  | 'restaurant'
  | 'beauty'
  | 'localMarket'
  | 'computing'
  | 'industry'
  | 'professionalServices'
  | 'pharmacy'
  | 'petShop'
  | 'hardwareStore'
  | 'stationery'
  | 'liquorStore'
  | 'tourism'
  | 'coffeeShop'
  | 'bar'
  | 'logistics'
  | 'homeItems'
  | 'bakery'
  | 'cars'
  | 'miniMarket';

/** Id of the store type "other", which the user names in their own words. */
export const OtherStoreTypeId = 13;

/** The drawing of each kind of store that has one of its own. */
export const storeTypeIconsMap: Partial<Record<StoreTypeKey, StoreTypeIcons>> = {
  farming: 'cow',
  beauty: 'cut',
  homeFurniture: 'home',
  computing: 'laptopSettings',
  pharmacy: 'singleBandAir',
  hardwareStore: 'settingsUI',
  hotels: 'landmark',
  industry: 'factory',
  liquorStore: 'bottle',
  restaurant: 'burger',
  clothing: 'tShirt',
  professionalServices: 'userSetting',
  logistics: 'shippingCar',
  supermarket: 'store',
  miniMarket: 'basket',
  neighborgMarket: 'store',
  bigMarket: 'shoppingBag',
  autoShop: 'carFront',
  petShop: 'paw',
  healthFood: 'teaLeaf',
  toys: 'bookmarkBook',
  farmProducts: 'pig',
  textiles: 'thread',
  catalogue: 'bookOpen',
  papeleriaMicelanea: 'papeleriaMicelanea',
};
