import type {ScheduleSlot, StoreSchedule} from '@/modules/DigitalMenu/repositories/storeSchedulesRepository';

/** A weekday in the form, which remembers the hours of a day that is being closed. */
export interface FormDay extends StoreSchedule {
  isOpen: boolean;
}

const DEFAULT_SLOT: ScheduleSlot = {openTime: '08:00:00', closeTime: '17:00:00'};

export const toFormDay = (day: StoreSchedule): FormDay => {
  const isOpen = day.slots.length > 0;
  return {...day, isOpen, slots: isOpen ? day.slots : [DEFAULT_SLOT]};
};

export const toSchedule = ({isOpen, ...day}: FormDay): StoreSchedule => ({...day, slots: isOpen ? day.slots : []});

export interface SlotTime {
  slotIndex: number;
  field: keyof ScheduleSlot;
}

/** Choosing a time opens a closed day. */
export const changeTime = (day: FormDay, {slotIndex, field}: SlotTime, time: string): FormDay => ({
  ...day,
  isOpen: true,
  slots: day.slots.map((slot, index) => (index === slotIndex ? {...slot, [field]: time} : slot)),
});
