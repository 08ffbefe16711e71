import {orchestrator} from '@/modules/core/http/apiClients';
import {AlertIds, type InboxAlert} from '@/modules/Alerts/types';

export interface UnopenedAlertsByStore {
  storeId: string;
  hasUnopenedAlerts: boolean;
}

export const alertsService = {
  async get(userId: string, storeId: string) {
    const {data} = await orchestrator.get<InboxAlert[] | ''>(`/notifications/alerts/user/${userId}`, {
      params: {storeId},
    });
    // An answer without a body arrives as an empty text.
    const alerts = data === '' || data === undefined ? [] : data;
    if (!Array.isArray(alerts)) throw new Error('invalid response');
    // The back end may know kinds that came after this version of the app.
    return alerts.map((alert) => (alert.alertTypeId in AlertIds ? alert : {...alert, alertTypeId: AlertIds.DEFAULT}));
  },

  async getUnopenedAlerts(userId: string) {
    const {data} = await orchestrator.get<UnopenedAlertsByStore[]>(`/notifications/alerts/unopened/${userId}`);
    return data;
  },

  /** Marks an alert as opened. */
  async update(alertId: string) {
    await orchestrator.put(`/notifications/alerts/open/${alertId}`);
  },

  /** Registers the device for alert messages. Never rejects. */
  async updateMessageToken(device: {userId: string; userUid: string; token: string}) {
    await orchestrator.post('/notifications/message-token', device).catch(() => {});
  },
};

export const ALERT_QUERY_KEYS = {
  allByUserAndStoreId: (userId: string, storeId: string) => ['alerts', userId, storeId] as const,
  unopenedAlerts: (userId: string) => ['unopenedAlerts', userId] as const,
};
