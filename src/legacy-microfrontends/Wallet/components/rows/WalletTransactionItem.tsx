/*
 * Draws a wallet entry as a row: an icon in a circle, concept and details on the left, amount and
 * status on the right, and a chevron if asked for. ItemType runs through all of it, choosing the
 * icon, the circle's colour, the status colour and the amount's sign. It is checked before the
 * lookups, so an unknown type gives a plainer row instead of an error.
 */
import {FontTypes, Icon, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {WalletItemType} from '../../enumerations';
import {formatCurrency} from '../../utils/formatCurrency';
import {readAmount} from '../../utils/readAmount';
import {isNameIn} from '../foundations/serverValues';
import {Text} from '../foundations/Text';
import {Touchable} from '../foundations/Touchable';
import {LoadSelectionItem, setBgTransactionItem, setDisburmentTransactionLabelColor} from './walletItemLook';

interface WalletTransactionItemProps {
  concept?: string;
  product?: string;
  /** Shown as it comes. */
  date?: string;
  value?: number | string;
  status?: string;
  ItemType?: WalletItemType;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Trades the row's height limit for a line below it.
   */
  withBorder?: boolean;
  /** Ends the row with a chevron. */
  withNavigationStyle?: boolean;
  testID?: string;
}

export function WalletTransactionItem({
  concept,
  product,
  date,
  value,
  status,
  ItemType,
  onPress,
  disabled = false,
  withBorder = false,
  withNavigationStyle = false,
  testID = 'wallet-selection-item',
}: WalletTransactionItemProps) {
  const {style} = useThemedStyleAdapter(WalletSelectionItemStyles, {ItemType, withBorder});
  // The lookup is made for known types alone. Otherwise there is no icon, and the circle stays as
  // an empty space that keeps the texts of all rows aligned.
  const icon = isKnown(ItemType) ? LoadSelectionItem(ItemType).icon : undefined;

  // An icon without a rotation of its own gets 0deg, since the transform needs a complete angle.
  return (
    <Touchable style={style.row} onPress={onPress} disabled={disabled} testID={testID}>
      <View style={style.circle}>
        {icon && (
          <Icon
            name={icon.name}
            fill={icon.fillColor}
            width={icon.sizeIcon}
            height={icon.sizeIcon}
            style={{transform: [{rotateZ: `${icon.rotation ?? 0}deg`}]}}
          />
        )}
      </View>
      <View style={style.data}>
        <LeftSideContent concept={concept} product={product} date={date} />
        <RightSideContent value={value} status={status} ItemType={ItemType} />
      </View>
      {withNavigationStyle && (
        <View style={style.chevron}>
          <Icon name="ChevronRightIcon" fill={style.chevronIcon.color} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * Accepts unknown so that a missing type, or one the enumeration lacks, can be tested as well.
 */
const isKnown = (ItemType: unknown) => isNameIn(WalletItemType, ItemType);

function LeftSideContent({concept, product, date}: Pick<WalletTransactionItemProps, 'concept' | 'product' | 'date'>) {
  const {style} = useThemedStyleAdapter(WalletTransactionItemLeftSideContent);

  return (
    <View style={style.side}>
      <Text lines={1} style={style.concept}>
        {concept}
      </Text>
      <WalletTransactionItemDetail product={product} date={date} />
    </View>
  );
}

function WalletTransactionItemDetail({product, date}: Pick<WalletTransactionItemProps, 'product' | 'date'>) {
  const {style} = useThemedStyleAdapter(WalletTransactionItemDetailStyles);

  // Product and date sit in one outer text, so the limit of one line covers both: "Ventas" and "3
  // mar" read "Ventas · 3 mar", and without a product the dot goes too.
  return (
    <Text lines={1} style={style.detail}>
      {product && (
        <Text bold style={style.detail}>
          {product} ·{' '}
        </Text>
      )}
      {date}
    </Text>
  );
}

/** Cents are shown where there are any. */
const formatAmount = (amount: number) => formatCurrency(amount, {decimals: Number.isInteger(amount) ? 0 : 2});

function RightSideContent({
  value,
  status,
  ItemType,
}: Pick<WalletTransactionItemProps, 'value' | 'status' | 'ItemType'>) {
  const {style} = useThemedStyleAdapter(WalletTransactionItemRightSideContent, {ItemType});
  const amount = readAmount(value);
  // The minus is added here, so a negative entry has to come as a positive number: 1500 becomes
  // -1500 and shows no decimals, 1500.5 becomes -1500.5 and shows two. An unreadable amount stays
  // undefined, as negating it would give NaN.
  const signedAmount = amount !== undefined && ItemType === WalletItemType.NEGATIVE_ENTRY ? -amount : amount;

  // Compared with undefined because an amount of 0 must still be shown.
  return (
    <View style={style.side}>
      <Text style={style.amount}>{signedAmount !== undefined && formatAmount(signedAmount)}</Text>
      <Text style={style.status}>{status}</Text>
    </View>
  );
}

interface ItemLook {
  ItemType?: WalletItemType;
}

function WalletSelectionItemStyles({
  colors,
  spacing,
  ItemType,
  withBorder,
}: TallimoTheme & ItemLook & {withBorder: boolean}) {
  const {gray_500, gray_700} = colors.neutrals;

  // A bordered row grows with its content, while one without a border stops at 56 scaled units.
  // The circle's radius is half its side, and a type without a background leaves it transparent.
  return StyleSheet.create({
    row: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.m,
      ...(withBorder ? {borderBottomWidth: 0.5, borderBottomColor: gray_500} : {maxHeight: resPx(56)}),
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: resPx(30),
      height: resPx(30),
      borderRadius: resPx(30) / 2,
      backgroundColor: isNameIn(setBgTransactionItem, ItemType) ? setBgTransactionItem[ItemType] : undefined,
    },
    data: {flex: 1, flexDirection: 'row', justifyContent: 'space-between'},
    chevron: {justifyContent: 'center', paddingRight: spacing.xxs, paddingLeft: spacing.l},
    chevronIcon: {color: gray_700},
  });
}

/**
 * This side stretches and the amount's side doesn't, so a long concept is cut short before the
 * amount loses any width.
 */
function WalletTransactionItemLeftSideContent({colors, spacing, typographies}: TallimoTheme) {
  return StyleSheet.create({
    side: {flex: 1, justifyContent: 'center', marginLeft: spacing.s},
    concept: {...typographies.m, color: colors.neutrals.gray_900, fontFamily: FontTypes.Roboto},
  });
}

function WalletTransactionItemDetailStyles({colors, typographies}: TallimoTheme) {
  return StyleSheet.create({detail: {...typographies.s, color: colors.neutrals.gray_800}});
}

/**
 * The default also applies when ItemType is passed as undefined, so a row without a type gets the
 * status colour of TRANSACTIONS, if there is one.
 */
function WalletTransactionItemRightSideContent({
  colors,
  spacing,
  typographies,
  ItemType = WalletItemType.TRANSACTIONS,
}: TallimoTheme & ItemLook) {
  const statusColors = setDisburmentTransactionLabelColor;

  // For a type without a colour the spread gets false and adds nothing, which leaves the text its
  // usual colour.
  return StyleSheet.create({
    side: {justifyContent: 'center', marginLeft: spacing.xs},
    amount: {
      ...typographies.m,
      textAlign: 'right',
      color: colors.neutrals.gray_900,
      fontFamily: FontTypes.Roboto700,
    },
    status: {
      ...typographies.s,
      textAlign: 'right',
      ...(isNameIn(statusColors, ItemType) && {color: statusColors[ItemType]}),
    },
  });
}
