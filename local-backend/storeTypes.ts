import {storeTypeRows, type StoreTypeRow} from '@/data/storeTypes/storeTypeRows';
import {COUNTRIES} from '@/modules/core/tables/countries';
import type {Database} from './database';

/** The app's own table is Spanish in every country; what people choose from is in their language. */
const portugueseNames: Partial<Record<StoreTypeRow['key'], string>> = {
  supermarket: 'Supermercado ou loja de conveniência',
  industry: 'Indústria ou manufatura',
  logistics: 'Serviços de transporte e logística',
  clothing: 'Roupas, calçados e acessórios',
  farming: 'Agricultura e pecuária',
  hardwareStore: 'Ferragens e construção',
  computing: 'Eletrônica e informática',
  homeFurniture: 'Artigos para o lar',
  pharmacy: 'Farmácia e drogaria',
  liquorStore: 'Loja de bebidas',
  restaurant: 'Restaurante, bar ou lanchonete',
  professionalServices: 'Serviços profissionais',
  personal: 'Pessoal',
  other: 'Outros',
  beauty: 'Produtos de beleza',
  hotels: 'Hotéis e turismo',
  autoShop: 'Oficina mecânica',
  petShop: 'Pet shop ou veterinária',
  healthFood: 'Loja de produtos naturais',
  toys: 'Venda de brinquedos ou livros',
  farmProducts: 'Venda de produtos agrícolas',
  textiles: 'Venda de tecidos',
  catalogue: 'Venda por catálogo',
  papeleriaMicelanea: 'Papelaria e artigos variados',
};

const rowsById = new Map([...storeTypeRows.values()].flat().map((row) => [row.id, row]));

export const listStoreTypes = (countryId: number, onlyVisible: boolean) =>
  (storeTypeRows.get(countryId) ?? [])
    .filter(({disabled}) => !(onlyVisible && disabled))
    .map(({id, name, key}) => ({
      id,
      description: (countryId === COUNTRIES.BRASIL && portugueseNames[key]) || name,
      typeKey: key,
    }));

export const findStoreType = (countryId: number, storeTypeKey: string) =>
  storeTypeRows.get(countryId)?.find(({key, disabled}) => key === storeTypeKey && !disabled);

export function isRestaurant(db: Database, storeId: string) {
  const store = db.get<{storeTypeId: number}>('SELECT storeTypeId FROM stores WHERE id = :storeId', {storeId});
  return rowsById.get(store?.storeTypeId ?? 0)?.key === 'restaurant';
}
