/*
 * Lists the kinds of date range in a bottom sheet, without those that the route excludes, and
 * writes the choice to a store. The route's params are optional, and without them every kind is
 * offered. The page beneath gets no result through navigation.
 */
import {resPx, Typography} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet} from 'react-native';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {DateRangeType} from '@/modules/Movements/types';

/**
 * The rows follow the order of these values, and each value also serves as translation key and
 * React key.
 */
const OPTIONS = Object.values(DateRangeType);

/** The kinds of date range to choose from. */
export function DateRangePickerModal({
  navigation,
  route: {params: {excludeOptions = []} = {}},
}: ScreenProps<'DateRangePickerModal'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core.movements.filterCalendar'});

  const choose = (kind: DateRangeType) => {
    navigation.goBack();
    // Reading the store at the press avoids a subscription, so the sheet doesn't render again when
    // the store changes.
    const {setDateRangeType, setShowCalendar} = dateRangePickerStore.getState();
    // No days are picked yet at this point, so the kind in the store stays as it was.
    if (kind === DateRangeType.custom) setShowCalendar(true);
    else setDateRangeType(kind);
  };

  return (
    <ModalBottomSheet title={t('title')} modalHeaderStyle={styles.header} onClose={navigation.goBack}>
      {OPTIONS.filter((kind) => !excludeOptions.includes(kind)).map((kind) => (
        <Pressable key={kind} role="button" onPress={() => choose(kind)} style={styles.option}>
          <Typography>{t(kind)}</Typography>
        </Pressable>
      ))}
    </ModalBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {paddingBottom: 0},
  option: {width: '100%', paddingVertical: resPx(10)},
});
