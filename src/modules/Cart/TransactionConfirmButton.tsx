import {Button, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

interface TransactionConfirmButtonProps {
  label: string;
  amount: number;
  /** How many lines are chosen. */
  quantity?: number;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  testID?: string;
}

/** Says what a press does, with how many lines and for how much money. */
export function TransactionConfirmButton({
  label,
  amount,
  quantity = 0,
  onPress,
  disabled = false,
  isLoading = false,
  testID = 'transaction-confirm-button',
}: TransactionConfirmButtonProps) {
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  const {style} = useThemedStyleAdapter(createStyles, {disabled});
  const {color} = style.text;

  const renderContent = () => (
    <>
      {quantity > 0 && (
        <View style={style.quantity}>
          <Typography fontWeight="800" color={color}>
            {formatQuantity(quantity)}
          </Typography>
        </View>
      )}
      <Typography fontWeight="800" numberOfLines={1} textStyle={style.text}>
        {label}
      </Typography>
      <View style={style.amount}>
        <FittingText fontWeight="800" color={color}>
          {formatCurrency(amount)}
        </FittingText>
      </View>
      <AppIcon name="arrowRight" size={resPx(20)} color={color} />
    </>
  );

  return (
    <Button
      type="defaultV2"
      size="l"
      Label={renderContent}
      disabled={disabled}
      loading={isLoading}
      onPress={isLoading ? undefined : onPress}
      containerStyle={style.button}
      buttonStyles={style.content}
      testID={testID}
    />
  );
}

function createStyles({colors, corners, spacing, disabled}: TallimoTheme & {disabled: boolean}) {
  const {white, gray_500, gray_600, gray_800} = colors.neutrals;

  return StyleSheet.create({
    button: {height: resPx(48), paddingHorizontal: spacing.m, paddingVertical: 0},
    content: {flex: 1, gap: spacing.xs},
    text: {color: disabled ? gray_600 : white},
    quantity: {
      minWidth: resPx(32),
      height: resPx(32),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: spacing.xxxs,
      borderRadius: corners.m,
      backgroundColor: disabled ? gray_500 : gray_800,
    },
    amount: {flex: 1, alignItems: 'flex-end'},
  });
}
