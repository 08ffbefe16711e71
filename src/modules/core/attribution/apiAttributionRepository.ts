/*
 * Posts one attribution to the back end, where `attributionId` travels as `id` and the type stays
 * behind.
 */
import {webApi} from '@/modules/core/http/apiClients';
import type {AttributionData} from './types';

export const apiAttributionRepository = {
  async createAttribution({userId, attributionId, campaignId}: AttributionData & {userId: string}) {
    await webApi.post('/subscriptions/attribution', {userId, id: attributionId, campaignId});
  },
};
