import {orchestrator} from '@/modules/core/http/apiClients';

export interface HelpFaqCategory {
  id: string;
  name: string;
  icon?: string;
}

export interface HelpFaq {
  id: string;
  title: string;
  answer: string[];
  /** Further lines, such as the steps to take. */
  list: string[];
  /** The id of a hosted video; empty when there is none. */
  video: string;
  /** How product analytics calls the question. */
  amplitudeEvent: string;
}

export const helpService = {
  /** In the language of the country, given as "CO" or "BR". */
  async getListCategories(country: string) {
    const {data} = await orchestrator.get<HelpFaqCategory[]>('/help/fqa-categories', {params: {country}});
    return data;
  },

  async getListFaqsCategory(id: string) {
    const {data} = await orchestrator.get<HelpFaq[]>('/help/fqa/category', {params: {id}});
    return data;
  },
};
