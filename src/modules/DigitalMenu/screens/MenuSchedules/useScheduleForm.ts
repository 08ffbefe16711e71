import {hashKey, useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {
  storeSchedulesRepository,
  type StoreSchedule,
} from '@/modules/DigitalMenu/repositories/storeSchedulesRepository';
import {sendMenuEvent} from '@/modules/DigitalMenu/utils/sendMenuEvent';
import {toFormDay, toSchedule, type FormDay} from './formDay';
import {schedulesKey} from './useStoreSchedules';

const {createStoreSchedules, updateStoreSchedules} = storeSchedulesRepository;

interface Edit extends Pick<FormDay, 'isOpen' | 'slots'> {
  /** The day as it was stored when the user began to change it. */
  seen: StoreSchedule;
}

type Edits = Partial<Record<StoreSchedule['dayOfWeek'], Edit>>;

const describeHours = ({slots = []}: Partial<StoreSchedule>) =>
  slots.map(({openTime, closeTime}) => `${openTime.slice(0, 5)} - ${closeTime.slice(0, 5)}`);

/** The stored days with the user's changes laid over them. Each day is saved by itself, and kept until that succeeds. */
export function useScheduleForm(stored: StoreSchedule[]) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.genericError'});
  const {store} = useSession();
  const queryClient = useQueryClient();
  const [edits, setEdits] = useState<Edits>({});

  const schedules = stored.map((day): FormDay => {
    const {isOpen, slots} = edits[day.dayOfWeek] ?? toFormDay(day);
    return {...day, isOpen, slots};
  });

  const takeOver = (saved: FormDay) => {
    const {dayOfWeek, isOpen, slots} = saved;
    queryClient.setQueryData<StoreSchedule[]>(schedulesKey(store.id), (days) =>
      days?.map((day) => (day.dayOfWeek === dayOfWeek ? toSchedule(saved) : day)),
    );
    // The user may have gone on changing it.
    setEdits((current) => {
      const edit = current[dayOfWeek];
      return edit?.isOpen === isOpen && edit.slots === slots ? {...current, [dayOfWeek]: undefined} : current;
    });
  };

  const {write, isWriting, hasFailed} = useWrite({
    async run(days: FormDay[], steps) {
      const saving = days.map(async (day) => {
        const save = day.id ? updateStoreSchedules : createStoreSchedules;
        const before = edits[day.dayOfWeek]?.seen ?? day;
        await steps.change(day.dayOfWeek, {before, after: toSchedule(day), describe: describeHours}, (schedule, key) =>
          save(store.id, schedule, key),
        );
        takeOver(day);
      });
      const results = await Promise.allSettled(saving);
      sendMenuEvent('digital_menu_schedule_configs_saved');

      const failure = results.find(({status}) => status === 'rejected');
      if (failure?.status === 'rejected') throw failure.reason;
    },
    refreshes: 'changeOpeningHours',
    failureToast: t('title'),
  });

  const changed = schedules.filter((day, index) => {
    const isStored = hashKey([toSchedule(day)]) === hashKey([stored[index]]);
    return !isStored || (hasFailed && edits[day.dayOfWeek]);
  });

  return {
    schedules,
    hasChanges: changed.length > 0,
    isSaving: isWriting,
    changeDay({dayOfWeek, isOpen, slots}: FormDay) {
      const day = stored.find((other) => other.dayOfWeek === dayOfWeek)!;
      setEdits((current) => ({
        ...current,
        [dayOfWeek]: {isOpen, slots, seen: current[dayOfWeek]?.seen ?? day},
      }));
    },
    save: () => write(changed),
  };
}
