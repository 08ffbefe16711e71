/*
 * Asks the back end which store types suit a country, the chosen macrocategories and a search
 * text, and turns each row into what a card shows. The request is reached through a function that
 * takes the repository, so another one of the same shape can be put in its place.
 */
import type {ImageSourcePropType} from 'react-native';
import {storeTypeImageMap} from '@/data/storeTypes/storeTypeImages';
import {coreApi} from '@/modules/core/http/apiClients';
import {storeTypeDtoToStoreType, type StoreType} from '@/modules/core/stores/storeTypeDtoToStoreType';

const SEARCH_STORE_TYPES_PATH = '/store-types/search';

interface StoreTypeSearchDto {
  id: number;
  name: string;
  description: string;
  type_key: string;
  order: number;
}

export interface FoundStoreType extends StoreType {
  subtitle: string;
  image?: ImageSourcePropType;
  /** The back end has sorted them already. */
  order: number;
}

interface Search {
  countryId: number;
  macrocategories: number[];
  query: string;
}

/**
 * Widened to any string, because the back end picks the keys; one without a picture gives
 * undefined.
 */
const images: Partial<Record<string, ImageSourcePropType>> = storeTypeImageMap;

/**
 * The names shift here: `name` goes in as `description`, which the list shows as the title, and
 * the back end's `description` becomes the subtitle.
 */
const mapApiResponseToStoreType = ({id, name, description, type_key, order}: StoreTypeSearchDto): FoundStoreType => ({
  ...storeTypeDtoToStoreType({id, description: name, typeKey: type_key}),
  subtitle: description,
  image: images[type_key],
  order,
});

export const apiStoreTypeSearchRepository = {
  async searchStoreTypes({countryId, macrocategories, query}: Search) {
    // [1, 3] is sent as "1,3". An empty array joins to "", which becomes undefined so that the
    // parameter is left out of the request.
    const params = {country_id: countryId, macrocategories: macrocategories.join(',') || undefined, query};
    const {data} = await coreApi.get<StoreTypeSearchDto[]>(SEARCH_STORE_TYPES_PATH, {params});
    return data.map(mapApiResponseToStoreType);
  },
};

export type StoreTypeSearchRepository = typeof apiStoreTypeSearchRepository;

/**
 * Hands over the method without its object, so searchStoreTypes must not use `this`.
 */
export const searchStoreTypes = (repository: StoreTypeSearchRepository) => repository.searchStoreTypes;
