import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/ModalBottomSheet';
import {TimeColumn} from './TimeColumn';
import {useFormatTime} from './useFormatTime';

interface TimePickerProps {
  title: string;
  /** Both as "HH:mm:ss". */
  value: string;
  minimum: string;
  onConfirm: (time: string) => void;
  onCancel: () => void;
}

const writeNumber = (number: number) => String(number).padStart(2, '0');
const listNumbers = (count: number) => Array.from({length: count}, (_, number) => writeNumber(number));
const HOURS = listNumbers(24);
const MINUTES = listNumbers(60);

/** Picks a time of day, to the minute. */
export function TimePicker({title, value, minimum, onConfirm, onCancel}: TimePickerProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu.schedules'});
  const {style} = useThemedStyleAdapter(createStyles);
  const formatTime = useFormatTime();
  const [time, setTime] = useState(value < minimum ? minimum : value);

  const [hour = '', minute = ''] = time.split(':');
  const choose = (chosenHour: string, chosenMinute: string) => {
    const chosen = `${chosenHour}:${chosenMinute}:00`;
    setTime(chosen < minimum ? minimum : chosen);
  };
  const isOffered = (offered: string) => offered >= minimum.slice(0, offered.length);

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
      <Typography variant="xxl" fontWeight="800" aria-live="polite" textStyle={style.time}>
        {formatTime(time)}
      </Typography>
      <View style={style.columns}>
        <TimeColumn
          label={t('hour')}
          options={HOURS.filter(isOffered)}
          chosen={hour}
          describe={(option) => formatTime(`${option}:00`, 'hh a')}
          onChoose={(option) => choose(option, minute)}
        />
        <TimeColumn
          label={t('minute')}
          options={MINUTES.filter((option) => isOffered(`${hour}:${option}`))}
          chosen={minute}
          onChoose={(option) => choose(hour, option)}
        />
      </View>
    </ModalBottomSheet>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    time: {textAlign: 'center'},
    columns: {flexDirection: 'row', gap: spacing.m, padding: spacing.m},
  });
