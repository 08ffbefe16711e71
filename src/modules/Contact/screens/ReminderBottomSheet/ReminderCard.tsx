import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {SummaryList} from '@/modules/Contact/components/SummaryList';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {Divider} from '@/modules/core/design/Divider';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

export interface ReminderCardProps {
  ref: Ref<View>;
  contactName: string;
  contactPhone: string;
  /** Of the pending debts and of what was paid on them, once all are known. */
  sums?: {debts: number; payments: number};
  /** As the message says it. */
  pending: string;
}

/** What a client owes, as the picture that is sent. */
export function ReminderCard({ref, contactName, contactPhone, sums, pending}: ReminderCardProps) {
  const {t} = useContactTexts(CONTACT_TYPES.Client);
  const {formatCurrency} = useFormatCurrency();
  const {store} = useSession();
  const {style, warning, danger, success} = useThemedStyleAdapter(createStyles).style;
  const iconLook = {width: resPx(20), height: resPx(20)};

  return (
    <View ref={ref} collapsable={false} style={style.card}>
      <AppImage source={store.imageUrl ? {uri: store.imageUrl} : 'core.tallimoIcon'} style={style.logo} alt="" />
      <View>
        <Typography fontWeight="800" textStyle={style.centred}>
          {contactName}
        </Typography>
        {contactPhone !== '' && (
          <Typography variant="s" textStyle={style.centred}>
            {contactPhone}
          </Typography>
        )}
      </View>
      <Divider height={1} containerStyle={style.line} />
      <SummaryList
        items={[
          {
            icon: <AppIcon name="receipt" {...iconLook} />,
            label: t('contactDetail.summaryReminder.pending'),
            value: pending,
            color: warning,
          },
          ...(sums
            ? [
                {
                  icon: <Icon name="CashIcon" {...iconLook} />,
                  label: t('contactDetail.summaryReminder.netoDebt'),
                  value: formatCurrency(sums.debts),
                  color: danger,
                },
                {
                  icon: <AppIcon name="checkCircle" {...iconLook} />,
                  label: t('contactDetail.summaryReminder.paid'),
                  value: formatCurrency(sums.payments),
                  color: success,
                },
              ]
            : []),
        ]}
      />
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) => ({
  warning: colors.semantic.warning.warning_700,
  danger: colors.semantic.danger.danger_500,
  success: colors.semantic.success.success_500,
  style: StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: spacing.s,
      width: '100%',
      padding: spacing.s,
      backgroundColor: colors.neutrals.white,
    },
    logo: {width: resPx(50), height: resPx(50), borderRadius: resPx(25)},
    centred: {textAlign: 'center'},
    line: {width: '100%'},
  }),
});
