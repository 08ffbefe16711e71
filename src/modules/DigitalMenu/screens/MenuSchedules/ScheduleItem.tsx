import {resPx, SpokenText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {CollapseCard} from '@/modules/core/design/CollapseCard';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {Switch} from '@/modules/core/design/Switch';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import type {FormDay, SlotTime} from './formDay';
import {useFormatTime} from './useFormatTime';

interface ScheduleItemProps {
  schedule: FormDay;
  onToggle: () => void;
  onTimePress: (time: SlotTime) => void;
}

/** The opening hours of a weekday. */
export function ScheduleItem({schedule, onToggle, onTimePress}: ScheduleItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'digitalMenu'});
  const {style} = useThemedStyleAdapter(createStyles);
  const formatTime = useFormatTime();
  const {dayOfWeek, isOpen, slots} = schedule;
  const title = t(`days.${dayOfWeek}`);

  const renderTime = (label: string, time: SlotTime) => (
    <View style={style.time}>
      <TouchableInput
        label={label}
        value={formatTime(slots[time.slotIndex]![time.field])}
        icon={<AppIcon name="clock" size={resPx(16)} />}
        onPress={() => onTimePress(time)}
      />
    </View>
  );

  return (
    <CollapseCard
      label={title}
      header={
        // The card says its label itself.
        <View aria-hidden>
          <Typography variant="l" fontWeight="800">
            {title}
          </Typography>
        </View>
      }
      style={style.card}
    >
      <View style={style.body}>
        <View>
          <Typography fontWeight="800">{t('schedules.close')}</Typography>
          <View style={style.closed}>
            <Typography variant="s" textStyle={style.explanation}>
              {t('schedules.toggleLabel')}
            </Typography>
            <Switch accessibilityLabel={`${t('schedules.close')}, ${title}`} isChecked={!isOpen} change={onToggle} />
          </View>
        </View>
        {slots.map(({openTime, closeTime}, slotIndex) => (
          <View key={slotIndex} style={style.slot}>
            <View style={style.times}>
              {renderTime(t('schedules.scheduleInLabel'), {slotIndex, field: 'openTime'})}
              {renderTime(t('schedules.scheduleOutLabel'), {slotIndex, field: 'closeTime'})}
            </View>
            {openTime > closeTime && (
              <SpokenText variant="s" textStyle={style.explanation}>
                {t('schedules.closesNextDay')}
              </SpokenText>
            )}
          </View>
        ))}
      </View>
    </CollapseCard>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {marginHorizontal: 0, marginBottom: 0, backgroundColor: colors.neutrals.white},
    body: {gap: spacing.m, paddingTop: spacing.m},
    closed: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.m},
    explanation: {flexShrink: 1, color: colors.neutrals.gray_800},
    slot: {gap: spacing.xs},
    times: {flexDirection: 'row', gap: spacing.s},
    time: {flex: 1},
  });
