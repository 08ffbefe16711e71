import {coreApi} from '@/modules/core/http/apiClients';

/** "HH:mm:ss", from "00:00:00" to "23:59:59". */
type TimeOfDay = string;

export interface ScheduleSlot {
  openTime: TimeOfDay;
  closeTime: TimeOfDay;
}

/** The opening hours of a weekday. Other members of the back end's record are kept as they come. */
export interface StoreSchedule {
  /** Absent until the day is stored. */
  id?: string;
  dayOfWeek: 'MONDAY' | 'TUESDAY' | 'WEDNESDAY' | 'THURSDAY' | 'FRIDAY' | 'SATURDAY' | 'SUNDAY';
  /** None when the store is closed all day. */
  slots: ScheduleSlot[];
}

const pathOf = (storeId: string) => `/stores/${storeId}/hours`;

export const storeSchedulesRepository = {
  async getStoreSchedules(storeId: string) {
    const {data} = await coreApi.get<StoreSchedule[] | null>(pathOf(storeId));
    return data ?? [];
  },

  createStoreSchedules: (storeId: string, day: StoreSchedule, key: string) => coreApi.post(pathOf(storeId), day, {key}),

  updateStoreSchedules: (storeId: string, day: StoreSchedule, key: string) =>
    coreApi.put(`${pathOf(storeId)}/${day.id}`, day, {key}),
};
