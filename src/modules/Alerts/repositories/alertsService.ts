import {orchestrator} from '@/modules/core/http/apiClients';

export interface UnopenedAlertsByStore {
  storeId: string;
  hasUnopenedAlerts: boolean;
}

export const alertsService = {
  async getUnopenedAlerts(userId: string) {
    const {data} = await orchestrator.get<UnopenedAlertsByStore[]>(`/notifications/alerts/unopened/${userId}`);
    return data;
  },

  /** Registers the device for alert messages. Never rejects. */
  async updateMessageToken(device: {userId: string; userUid: string; token: string}) {
    await orchestrator.post('/notifications/message-token', device).catch(() => {});
  },
};

export const ALERT_QUERY_KEYS = {
  allByUserAndStoreId: (userId: string, storeId: string) => ['alerts', userId, storeId],
  unopenedAlerts: (userId: string) => ['unopenedAlerts', userId],
};
