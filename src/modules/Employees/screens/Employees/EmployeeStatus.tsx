import {resPx, Tooltip, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import type {StatusLabel} from '@/modules/Employees/types';

const PENDING = 1;

interface EmployeeStatusProps {
  status?: number;
  statusLabel?: StatusLabel;
}

/** Whether the employee has signed in yet. */
export function EmployeeStatus({status, statusLabel = 'none'}: EmployeeStatusProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.status'});
  const {style, iconColor} = useThemedStyleAdapter(createStyles, {statusLabel}).style;

  return (
    <View style={style.line}>
      <View style={style.disc}>
        <AppIcon name={status === PENDING ? 'clock' : 'checkCircle'} size={resPx(12)} color={iconColor} />
      </View>
      {statusLabel !== 'none' && <Typography>{t(statusLabel)}</Typography>}
      {statusLabel === 'pending' && <PendingHint />}
    </View>
  );
}

function PendingHint() {
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {style, hintColor} = useThemedStyleAdapter(createStyles, {statusLabel: 'pending'}).style;
  const {help} = useIconLabels();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);

  return (
    <Tooltip
      isVisible={isOpen}
      showChildInTooltip={false}
      label={t('tooltip')}
      labelWidth={240}
      tooltipBackground={hintColor}
      onClose={toggle}
    >
      <Pressable
        role="button"
        accessibilityLabel={help}
        aria-expanded={isOpen}
        testID="tooltip-icon"
        style={touchTarget(HINT)}
        onPress={toggle}
      >
        <View style={style.hint}>
          <AppIcon name="info" size={resPx(12)} color={hintColor} />
        </View>
      </Pressable>
    </Tooltip>
  );
}

const HINT = resPx(22);

function createStyles({colors, spacing, statusLabel}: TallimoTheme & {statusLabel: StatusLabel}) {
  const {danger, success} = colors.semantic;
  const looks = {
    pending: {disc: danger.danger_300, icon: danger.danger_500},
    active: {disc: success.success_300, icon: success.success_500},
    none: {disc: undefined, icon: undefined},
  };
  const look = looks[statusLabel];
  const round = (size: number) =>
    ({width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center'}) as const;

  return {
    iconColor: look.icon,
    hintColor: colors.secondary.secondary_500,
    style: StyleSheet.create({
      line: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
      disc: {...round(spacing.l), backgroundColor: look.disc},
      hint: {...round(HINT), backgroundColor: colors.neutrals.gray_300},
    }),
  };
}
