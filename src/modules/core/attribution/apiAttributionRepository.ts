import {getENV} from '@/modules/core/config/env';
import {ApiProvider} from '@/modules/core/http/ApiProvider';
import type {AttributionData} from './types';

const webApi = new ApiProvider({baseURL: getENV().WEB_API_URL});

export const apiAttributionRepository = {
  async createAttribution({userId, attributionId, campaignId}: AttributionData & {userId: string}) {
    await webApi.post('/subscriptions/attribution', {userId, id: attributionId, campaignId});
  },
};
