import type {ImageSourcePropType} from 'react-native';
import {storeTypeImageMap} from '@/data/storeTypes/storeTypeImages';
import {coreApi} from '@/modules/core/http/apiClients';

const SEARCH_STORE_TYPES_PATH = '/store-types/search';

interface StoreTypeSearchDto {
  name: string;
  description: string;
  type_key: string;
}

export interface FoundStoreType {
  typeKey: string;
  description: string;
  subtitle: string;
  image?: ImageSourcePropType;
}

interface Search {
  countryId: number;
  macrocategories: number[];
  query: string;
}

const images: Partial<Record<string, ImageSourcePropType>> = storeTypeImageMap;

const mapApiResponseToStoreType = ({name, description, type_key}: StoreTypeSearchDto): FoundStoreType => ({
  typeKey: type_key,
  description: name,
  subtitle: description,
  image: images[type_key],
});

export const apiStoreTypeSearchRepository = {
  async searchStoreTypes({countryId, macrocategories, query}: Search) {
    const params = {country_id: countryId, macrocategories: macrocategories.join(',') || undefined, query};
    const {data} = await coreApi.get<StoreTypeSearchDto[]>(SEARCH_STORE_TYPES_PATH, {params});
    return data.map(mapApiResponseToStoreType);
  },
};

export type StoreTypeSearchRepository = typeof apiStoreTypeSearchRepository;

export const searchStoreTypes = (repository: StoreTypeSearchRepository) => repository.searchStoreTypes;
