import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

interface DebtCardProps {
  title: string;
  value: number;
  /** Epoch milliseconds. */
  date: number | string;
  contactTypeId: number;
}

/** A sale or an expense on credit. */
export const DebtCard = memo(function DebtCard({title, value, date, contactTypeId}: DebtCardProps) {
  const {t} = useContactTexts(contactTypeId);
  const formatDay = useFormatStoreDay();
  const {formatCurrency} = useFormatCurrency();
  const isClient = contactTypeId === CONTACT_TYPES.Client;
  const {style} = useThemedStyleAdapter(createStyles, {isClient});

  return (
    <View style={style.row}>
      <View style={style.badge}>
        <AppIcon name={isClient ? 'basket' : 'product'} size={resPx(16)} color={style.type.color} />
      </View>
      <View style={style.texts}>
        <Typography variant="s" numberOfLines={1}>
          {title}
        </Typography>
        <Typography variant="xs" textStyle={style.date}>
          {formatDay(date)}
        </Typography>
      </View>
      <View style={style.amount}>
        <Typography variant="s" fontWeight="800">
          {formatCurrency(value)}
        </Typography>
        <Typography variant="xs" textStyle={style.type}>
          {t('contactDetail.receivableSales.credit')}
        </Typography>
      </View>
    </View>
  );
});

function createStyles({colors, spacing, isClient}: TallimoTheme & {isClient: boolean}) {
  const {white, gray_700} = colors.neutrals;
  const {success, danger} = colors.semantic;

  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      paddingVertical: spacing.s,
      paddingHorizontal: spacing.m,
      backgroundColor: white,
    },
    badge: {
      width: resPx(32),
      height: resPx(32),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(16),
      backgroundColor: isClient ? success.success_100 : danger.danger_100,
    },
    texts: {flex: 1},
    date: {color: gray_700},
    amount: {alignItems: 'flex-end'},
    type: {color: isClient ? success.success_500 : danger.danger_500},
  });
}
