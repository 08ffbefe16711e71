/*
 * Draws a transaction as a pressable row: an icon on a coloured disc, then two lines of text. The
 * first line sets the title against the amount, the second sets payment word and time against the
 * status. Colours that depend on the transaction reach the styles through `useThemedStyleAdapter`,
 * while the icon and the status text take `iconColor` directly. In both lines the right-hand text
 * keeps its width and the left-hand side shrinks.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';

interface TransactionInfoProps {
  title?: string;
  /** Only its first word is shown. */
  paymentType?: string;
  time: string;
  amount?: string;
  transactionStatus?: ReactNode;
  iconName?: IconName;
  /**
   * Background of the disc behind the icon; left out, the disc has no fill but still takes up its
   * space.
   */
  colorCircle?: string;
  /**
   * Shared by the icon and the status text, so the two match.
   */
  iconColor?: string;
  /**
   * Turns the amount grey and strikes it through; the other texts keep their look.
   */
  isRejected?: boolean;
  onPress?: () => void;
  testId?: string;
}

export function TransactionInfo({
  title,
  paymentType = '',
  time,
  amount,
  transactionStatus,
  iconName,
  colorCircle,
  iconColor,
  isRejected = false,
  onPress,
  testId,
}: TransactionInfoProps) {
  const {style} = useThemedStyleAdapter(createStyles, {colorCircle, iconColor, isRejected});
  // "Visa debit" gives "Visa", shown as "Visa ·" before the time. The default empty string splits
  // into one empty word, which is falsy, so the time then stands alone without the dot and the
  // non-breaking space. Text that starts with a space has the same outcome.
  const [paymentWord] = paymentType.split(' ');

  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={style.row} testID={testId}>
      <View style={style.disc}>
        <Icon name={iconName} width={18} height={18} fill={iconColor} />
      </View>
      <View style={style.texts}>
        <View style={style.line}>
          <Typography variant="m" fontFamily={FontTypes.Roboto} numberOfLines={1} textStyle={style.title}>
            {title}
          </Typography>
          <Typography variant="m" fontFamily={FontTypes.Roboto700} numberOfLines={1} textStyle={style.amount}>
            {amount}
          </Typography>
        </View>
        <View style={style.line}>
          <View style={style.details}>
            {paymentWord ? (
              <Typography variant="s" fontFamily={FontTypes.Roboto700} numberOfLines={1} textStyle={style.payment}>
                {`${paymentWord} ·`}
              </Typography>
            ) : null}
            <Typography variant="s" fontFamily={FontTypes.Roboto} numberOfLines={1} textStyle={style.time}>
              {paymentWord ? `\u00a0${time}` : time}
            </Typography>
          </View>
          <Typography variant="s" fontFamily={FontTypes.Roboto} color={iconColor} textStyle={style.status}>
            {transactionStatus}
          </Typography>
        </View>
      </View>
    </TouchableOpacity>
  );
}

interface StyleValues {
  colorCircle?: string;
  iconColor?: string;
  isRejected: boolean;
}

/**
 * The amount may not shrink but is capped at 80% of its line, so a long figure still leaves some
 * width to the title. Only one of the two colour sets is spread in, which keeps the line-through
 * off amounts that weren't rejected.
 */
function createStyles({colors, spacing, colorCircle, isRejected}: TallimoTheme & StyleValues) {
  const {gray_700, gray_800} = colors.neutrals;

  return StyleSheet.create({
    row: {width: '100%', height: resPx(72), flexDirection: 'row', alignItems: 'center'},
    disc: {
      width: resPx(34),
      height: resPx(34),
      marginRight: spacing.s,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: colorCircle,
    },
    texts: {flex: 1},
    line: {flexDirection: 'row', justifyContent: 'space-between', columnGap: spacing.xs},
    title: {flexShrink: 1, color: gray_800},
    details: {flexShrink: 1, flexDirection: 'row'},
    // The hour stands at the end of the line, so where room is short the payment gives way.
    payment: {flexShrink: 1, color: gray_700},
    time: {flexShrink: 0, color: gray_700},
    status: {flexShrink: 0},
    amount: {
      flexShrink: 0,
      maxWidth: '80%',
      ...(isRejected
        ? {color: gray_700, textDecorationLine: 'line-through', textDecorationColor: gray_700}
        : {color: colors.secondary.secondary_700}),
    },
  });
}
