/*
 * Wraps the rows of a breakdown in an accordion and closes them with a bold total. The same total
 * also appears in the header, where it stands in for the rows while the card is closed.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Accordion} from '@/modules/core/design/Accordion';
import {Divider} from '@/modules/core/design/Divider';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {AmountRow} from '../AmountRow';

interface MovementsDetailsCardProps {
  titleLabel: string;
  /**
   * A plain number, formatted here; the rows passed as children bring their own formatted amounts.
   */
  totalBalance: number;
  totalBalanceLabel: string;
  openByDefault?: boolean;
  children: ReactNode;
}

/** A card that opens to show how its total comes about. */
export function MovementsDetailsCard({
  titleLabel,
  totalBalance,
  totalBalanceLabel,
  openByDefault = false,
  children,
}: MovementsDetailsCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  // A card that starts open shows its total at both ends until it is first closed.
  const [hasTotalInHeader, setHasTotalInHeader] = useState(true);
  // Formatted once and used in both places, so header and last row can't disagree.
  const total = formatCurrency(totalBalance);

  // The toggle stores the inverse of isOpen: closing gives true and brings the total back to the
  // header, opening gives false and leaves it to the last row. A card that starts closed already
  // matches the initial true, so its first press hides the header total.
  return (
    <Accordion
      initiallyOpen={openByDefault}
      onToggle={(isOpen) => setHasTotalInHeader(!isOpen)}
      title={
        <View style={style.header}>
          <Typography fontWeight="800" textStyle={style.title}>
            {titleLabel}
          </Typography>
          {hasTotalInHeader && <Typography fontWeight="800">{total}</Typography>}
        </View>
      }
    >
      <View style={style.content}>
        {children}
        <Divider />
        <AmountRow isBold label={totalBalanceLabel} amount={total} />
      </View>
    </Accordion>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    header: {flex: 1, flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s},
    title: {flexShrink: 1},
    content: {gap: spacing.s},
  });
