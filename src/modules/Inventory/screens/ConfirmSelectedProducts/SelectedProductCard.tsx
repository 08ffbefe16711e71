import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {guardSecondHalf} from 'native-ui-kit/overlays/guardLastPress';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {Divider} from '@/modules/core/design/Divider';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {DecimalInput} from '@/modules/core/forms/DecimalInput';
import {QuantityInput} from './QuantityInput';
import type {SelectedLine} from './useSelectedLines';

interface SelectedProductCardProps {
  line: SelectedLine;
  isSale: boolean;
}

/** A chosen product with its quantity and unit price, or cost. */
export function SelectedProductCard({line, isSale}: SelectedProductCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.confirmSelectedProducts'});
  const {style, color} = useThemedStyleAdapter(createStyles).style;
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  const {name, image, unitValue} = line;
  const quantity = roundMoney(line.quantity);

  const remove = () => {
    // The trash can of the next card moves up to this place.
    guardSecondHalf();
    line.onDelete();
  };

  return (
    <View role="group" aria-label={name} style={style.card}>
      <View style={style.heading}>
        <AppImage
          source={image ? {uri: image} : 'core.fallback'}
          width={resPx(30)}
          height={resPx(30)}
          style={style.picture}
        />
        <Typography fontWeight="800" numberOfLines={1} textStyle={style.name}>
          {name}
        </Typography>
        <Pressable
          role="button"
          accessibilityLabel={`${getSpokenLabel('remove')} ${name}`}
          style={touchTarget(resPx(36))}
          onPress={remove}
        >
          <View style={style.delete}>
            <AppIcon name="trash" size={resPx(20)} color={color} />
          </View>
        </Pressable>
      </View>
      <View style={style.fields}>
        <QuantityInput quantity={line.quantity} onChangeQuantity={line.onChangeQuantity} onSubtract={line.onSubtract} />
        <DecimalInput
          required
          label={t(isSale ? 'saleInputLabel' : 'costInputLabel')}
          containerStyle={style.unitValue}
          allowNegative={false}
          value={unitValue}
          onChange={(amount = 0) => line.onChangeAmount(amount)}
        />
      </View>
      <Typography variant="s">
        {t(isSale ? 'summarySale' : 'summaryCost', {
          count: quantity,
          units: formatQuantity(quantity),
          total: formatCurrency(line.total),
        })}
      </Typography>
      <Divider />
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) => ({
  color: colors.semantic.danger.danger_500,
  style: StyleSheet.create({
    card: {gap: spacing.xs},
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    picture: {borderRadius: corners.s},
    name: {flex: 1},
    delete: {
      padding: spacing.xxs,
      borderWidth: 2,
      borderRadius: corners.m,
      borderColor: colors.semantic.danger.danger_500,
    },
    fields: {flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s},
    unitValue: {flex: 1},
  }),
});
