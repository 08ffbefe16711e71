import {useNavigation} from '@react-navigation/native';
import {resPx, SpokenText, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

interface PaymentButtonProps {
  /** What the client has to pay in all. */
  totalAmount: number;
  /** What the client pays of it at once. */
  payment?: number;
}

/** Opens the first payment of a sale on credit, and shows the one that was entered. */
export function PaymentButton({totalAmount, payment = 0}: PaymentButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {navigate} = useNavigation();
  const {formatCurrency} = useFormatCurrency();
  const isDisabled = totalAmount <= 0;
  const {style} = useThemedStyleAdapter(createStyles, {isDisabled});
  const {color} = style.text;

  return (
    <View style={style.container}>
      <Typography variant="s" fontWeight="800">
        {t('payment')}
      </Typography>
      <Pressable
        role="button"
        disabled={isDisabled}
        onPress={() => navigate('RegisterPaymentModal', {totalAmount})}
        style={({pressed}) => [style.row, pressed && style.pressed]}
        testID="add-payment-button"
      >
        <AppIcon name="addition" size={resPx(20)} color={color} />
        <Typography textStyle={style.text}>{payment > 0 ? formatCurrency(payment) : t('addPayment')}</Typography>
        <AppIcon name="arrowRight" size={resPx(20)} color={color} />
      </Pressable>
      {payment > 0 && payment >= totalAmount && (
        <SpokenText variant="s" color={style.error.color}>
          {t('registerPayment.paymentAmountShouldBeLessThanTotal')}
        </SpokenText>
      )}
    </View>
  );
}

function createStyles({colors, corners, spacing, isDisabled}: TallimoTheme & {isDisabled: boolean}) {
  const {white, gray_200, gray_500, gray_600, gray_900} = colors.neutrals;

  return StyleSheet.create({
    container: {gap: spacing.xxs},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      height: resPx(48),
      paddingHorizontal: spacing.m,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: gray_500,
      backgroundColor: isDisabled ? gray_200 : white,
    },
    pressed: {opacity: 0.6},
    text: {flex: 1, color: isDisabled ? gray_600 : gray_900},
    error: {color: colors.semantic.danger.danger_500},
  });
}
