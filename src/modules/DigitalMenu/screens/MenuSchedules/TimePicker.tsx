import {PrimaryButton, SpokenText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {TimeColumn} from './TimeColumn';
import {useFormatTime} from './useFormatTime';

interface TimePickerProps {
  title: string;
  /** As "HH:mm:ss". */
  value: string;
  onConfirm: (time: string) => void;
  onCancel: () => void;
}

const listNumbers = (count: number, step: number) =>
  Array.from({length: count}, (_, index) => String(index * step).padStart(2, '0'));
const HOURS = listNumbers(24, 1);
// Nobody opens at seven past, but many close a minute before midnight.
const MINUTES = [...listNumbers(12, 5), '59'];

/** Picks when a store opens or closes. */
export function TimePicker({title, value, onConfirm, onCancel}: TimePickerProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu.schedules'});
  const {style} = useThemedStyleAdapter(createStyles);
  const formatTime = useFormatTime();
  const [time, setTime] = useState(value);

  const [hour = '', minute = ''] = time.split(':');
  const choose = (chosenHour: string, chosenMinute: string) => setTime(`${chosenHour}:${chosenMinute}:00`);
  const minutes = MINUTES.includes(minute) ? MINUTES : [...MINUTES, minute].sort();

  return (
    <ModalBottomSheet
      allowBackdrop
      isVisible
      title={title}
      allowScroll={false}
      footer={
        <BottomActions>
          <PrimaryButton text={t('confirm')} onPress={() => onConfirm(time)} />
        </BottomActions>
      }
      onClose={onCancel}
    >
      <SpokenText onlyChanges variant="xxl" fontWeight="800" textStyle={style.time}>
        {formatTime(time)}
      </SpokenText>
      <View style={style.columns}>
        <TimeColumn
          label={t('hour')}
          options={HOURS}
          chosen={hour}
          describe={(option) => formatTime(`${option}:00`, 'hh a')}
          onChoose={(option) => choose(option, minute)}
        />
        <TimeColumn label={t('minute')} options={minutes} chosen={minute} onChoose={(option) => choose(hour, option)} />
      </View>
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    time: {textAlign: 'center'},
    columns: {flexShrink: 1, flexDirection: 'row', gap: spacing.m, padding: spacing.m},
  });
