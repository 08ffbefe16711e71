import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {ListLoading} from '@/modules/core/design/states/ListLoading';
import {Offline} from '@/modules/core/design/states/Offline';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {PageWithActions} from '@/modules/DigitalMenu/components/PageWithActions';
import {changeTime, type FormDay, type SlotTime} from './formDay';
import {ScheduleItem} from './ScheduleItem';
import {TimePicker} from './TimePicker';
import {useScheduleForm} from './useScheduleForm';
import {useStoreSchedules} from './useStoreSchedules';

const DAY_HEIGHT = 58;

/** When the store is open, as its digital menu says. */
export function MenuSchedules() {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu'});
  const {colors, spacing} = useTheme().theme;
  const {isConnected} = useInternetConnection();
  const {data: days = [], isError, isRefetching, refetch} = useStoreSchedules();
  const {schedules, hasChanges, isSaving, changeDay, save} = useScheduleForm(days);
  const [edited, setEdited] = useState<{day: FormDay; time: SlotTime}>();
  useLeaveGuard({hasUnsavedChanges: hasChanges, isSaving});

  const renderPlaceholder = () => {
    if (!isConnected) return <Offline onPress={refetch} />;
    if (isError) return <GenericError onPress={refetch} />;
    return <ListLoading rowHeight={DAY_HEIGHT} />;
  };

  const renderTimePicker = ({day, time}: NonNullable<typeof edited>) => {
    const slot = day.slots[time.slotIndex]!;
    const isOpening = time.field === 'openTime';
    return (
      <TimePicker
        title={`${t(`days.${day.dayOfWeek}`)}: ${t(isOpening ? 'schedules.scheduleInLabel' : 'schedules.scheduleOutLabel')}`}
        value={slot[time.field]}
        onCancel={() => setEdited(undefined)}
        onConfirm={(chosen) => {
          changeDay(changeTime(day, time, chosen));
          setEdited(undefined);
        }}
      />
    );
  };

  return (
    <PageWithActions
      renderActions={
        <PrimaryButton
          text={t('saved')}
          state={isSaving ? 'LOADING' : 'DEFAULT'}
          disabled={!hasChanges}
          onPress={save}
        />
      }
    >
      <FlatList
        data={schedules}
        keyExtractor={({dayOfWeek}) => dayOfWeek}
        renderItem={({item: day}) => (
          <ScheduleItem
            schedule={day}
            onToggle={() => changeDay({...day, isOpen: !day.isOpen})}
            onTimePress={(time) => setEdited({day, time})}
          />
        )}
        ListEmptyComponent={renderPlaceholder()}
        refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={refetch} />}
        showsVerticalScrollIndicator={false}
        style={{backgroundColor: colors.neutrals.gray_100}}
        contentContainerStyle={{flexGrow: 1, ...(schedules.length > 0 && {gap: spacing.m, padding: spacing.m})}}
      />
      {edited && renderTimePicker(edited)}
    </PageWithActions>
  );
}
