/*
 * Draws a receipt card from a list of typed rows: the card walks the list, a switch on the row's
 * type picks a row component or a ready-made node, and the result is framed with a rule under it
 * unless it stands last. The status and the message settings belong to the whole card and are
 * handed down to the row kinds that use them. Whether the tooltip is open is also held by the
 * card, and the tooltip row reports changes back through a callback. The card and its row
 * components take their styles from one shared factory at the end.
 */
import {useState, type ReactNode} from 'react';
import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';
import {Icon} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {Tooltip} from '../overlays/Tooltip';
import {colors as palette} from '../theme/colors';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS, touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {
  RowTypes,
  TransactionStatusOptions,
  type ReceiptInfo,
  type ReceiptStatus,
  type TitleAndLabelRow,
  type TitleAndValueRow,
  type TooltipRow,
  type TransactionReceiptRow,
} from './receiptRows';

/**
 * Read once from the static palette when the module loads, so these colours don't follow the theme
 * that the style factory receives. Standing out here, they can also serve as parameter defaults,
 * as info_100 does.
 */
const {secondary_700} = palette.secondary;
const {white, gray_700} = palette.neutrals;
const {info_100, info_500} = palette.semantic.info;

/**
 * Settings for the box under a title-and-label row; the other row kinds are not given them. If the
 * list holds several such rows, the same settings reach each one.
 */
interface MessageBox {
  errorMessageComponent?: ReactNode;
  /**
   * True draws the box whatever the status is, even when there is no component to put in it.
   */
  showMessageComponent?: boolean;
  /**
   * Background of the box, not the colour of its text. Left out, it becomes info_100.
   */
  errorMessageColor?: string;
}

interface TransactionReceiptProps extends MessageBox {
  rows?: TransactionReceiptRow[];
  /**
   * Without a status no pill is drawn and the rules for a denied receipt don't apply.
   */
  transactionStatus?: ReceiptStatus;
  dataTestId?: string;
}

export function TransactionReceipt({
  rows = [],
  transactionStatus,
  dataTestId = 'multimedia-card-id',
  ...messageBox
}: TransactionReceiptProps) {
  const {style} = useThemedStyleAdapter(styleTransactionReceipt);
  // Kept in the card and passed down with its setter, so the tooltip row itself holds no state.
  const [isTooltipOpen, setIsTooltipOpen] = useState(false);

  // Gives undefined for a row that should take no room: an unknown type, or a DisplayChildren row
  // without a value. This is a plain function called once per row, so hooks belong in the
  // components it returns; in here their number would change with the list.
  const renderRow = (row: TransactionReceiptRow) => {
    switch (row.type) {
      case RowTypes.TitleAndLabel:
        return <TitleAndLabelTag row={row} status={transactionStatus} {...messageBox} />;
      case RowTypes.TitleAndValue:
        return <TitleAndValue row={row} status={transactionStatus} />;
      case RowTypes.TitleTooltipLabelValue:
        return <TitleTooltipLabelValue row={row} isTooltipOpen={isTooltipOpen} onTooltipChange={setIsTooltipOpen} />;
      case RowTypes.DisplayChildren:
        // The node goes in as it is. Null is not undefined, so a row whose value is null still
        // gets its frame and padding.
        return row.value;
      default:
        return undefined;
    }
  };

  // The frame is chosen by position in the list: with three rows, indexes 0 and 1 get the ruled
  // style and index 2 gets lastRow, which has neither rule nor bottom padding.
  return (
    <View style={style.card} testID={dataTestId}>
      {rows.map((row, index) => {
        const content = renderRow(row);
        // Skipped before the frame is made, otherwise an empty row would leave its padding and
        // rule on the card.
        if (content === undefined) return null;
        return (
          <View key={index} style={index === rows.length - 1 ? style.lastRow : style.row}>
            {content}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The two note blocks open on different terms: aditionalValue alone draws nothing, as that pair
 * needs aditionalLabel, while either label or value is enough for the other pair. The pill needs
 * both labelTag and status, because the status is also the name of the style that colours it.
 */
function TitleAndLabelTag({
  row,
  status,
  errorMessageComponent,
  showMessageComponent = false,
  errorMessageColor = info_100,
}: MessageBox & {row: TitleAndLabelRow; status?: ReceiptStatus}) {
  const {style} = useThemedStyleAdapter(styleTransactionReceipt);
  const {labelStyles} = row;
  // Either the flag forces the box, or a component is given and the receipt is denied. A component
  // with status 'pending' and no flag stays hidden; with 'denied' it shows.
  const hasMessage = showMessageComponent || (errorMessageComponent && status === TransactionStatusOptions.denied);

  return (
    <>
      <View style={style.line}>
        <Typography variant="m" fontFamily={FontTypes.Roboto700} color={secondary_700} textStyle={style.title}>
          {row.title}
        </Typography>
        {row.labelTag && status && (
          <View style={[style.pill, style[status]]}>
            <Typography variant="xs" fontFamily={FontTypes.Roboto700} color={white}>
              {row.labelTag}
            </Typography>
          </View>
        )}
      </View>
      {row.aditionalLabel && (
        <View style={[style.line, style.note]}>
          {[row.aditionalLabel, row.aditionalValue].map((text, index) => (
            <Typography
              key={index}
              variant="xs"
              fontFamily={FontTypes.Roboto}
              color={row.aditionalLabelStyles?.color ?? info_500}
            >
              {text}
            </Typography>
          ))}
        </View>
      )}
      {(row.label || row.value) && (
        <View style={style.note}>
          {[row.label, row.value].map((text, index) => (
            <Typography
              key={index}
              variant={labelStyles?.variant ?? 'xs'}
              fontFamily={labelStyles?.fontFamily ?? FontTypes.Roboto}
              color={labelStyles?.color ?? info_500}
            >
              {text}
            </Typography>
          ))}
        </View>
      )}
      {hasMessage && <View style={[style.message, {backgroundColor: errorMessageColor}]}>{errorMessageComponent}</View>}
    </>
  );
}

function TitleAndValue({row, status}: {row: TitleAndValueRow; status?: ReceiptStatus}) {
  const {style} = useThemedStyleAdapter(styleTransactionReceipt);
  // The label is not drawn in this row, just compared with the exact text 'Subtotal'. Such a row
  // is struck through when the receipt is denied and plain when it is approved, unless
  // shouldShowLineThrough is set. A translated label or one in other case would not match.
  const isStruck =
    row.shouldShowLineThrough || (status === TransactionStatusOptions.denied && row.label === 'Subtotal');

  return (
    <>
      <View style={style.line}>
        <Typography variant="xs" fontFamily={FontTypes.Roboto700} color={gray_700}>
          {row.title}
        </Typography>
      </View>
      <Typography
        variant={row.valueSize}
        fontFamily={FontTypes.Roboto700}
        color={row.valueColor ?? secondary_700}
        textStyle={isStruck && style.struck}
      >
        {row.value}
      </Typography>
    </>
  );
}

interface TitleTooltipLabelValueProps {
  row: TooltipRow;
  isTooltipOpen: boolean;
  /**
   * Takes the wanted state rather than a request to toggle.
   */
  onTooltipChange: (isOpen: boolean) => void;
}

/**
 * The info mark is drawn inside the title line, so a tooltip without a title doesn't appear.
 */
function TitleTooltipLabelValue({row, isTooltipOpen, onTooltipChange}: TitleTooltipLabelValueProps) {
  const {style} = useThemedStyleAdapter(styleTransactionReceipt);
  // Callers may leave null, undefined or false in the group for lines that don't apply. They are
  // removed before the map so that the last line is found correctly: of a, false and b two entries
  // remain, and b at index 1 gets lastLine.
  const entries = (row.infoGroup ?? []).filter((entry) => Boolean(entry)) as ReceiptInfo[];

  // The mark toggles the tooltip, while onClose can only set it to closed. The 16 given to
  // touchTarget is the size of the icon, so change them together. An icon has no text to read out,
  // hence the row's title as its name.
  const renderTooltip = (tooltip: string) => (
    <View style={style.infoMark}>
      <Tooltip
        isVisible={isTooltipOpen}
        onClose={() => onTooltipChange(false)}
        label={tooltip}
        labelStyle={style.tooltipText}
        contentStyle={style.tooltip}
        showChildInTooltip={false}
      >
        <Pressable
          role="button"
          aria-label={row.title}
          onPress={() => onTooltipChange(!isTooltipOpen)}
          style={touchTarget(16)}
        >
          <Icon name="ItalicInfoIcon" width={16} height={16} fill={style.infoIcon.color} />
        </Pressable>
      </Tooltip>
    </View>
  );

  // A non-empty value wins over the caller's own node: value '5' with a node draws '5', and an
  // empty or absent value with a node draws the node. With neither, an empty text is drawn.
  const renderValue = ({value, renderValue: ownValue, bold, valueColor, isLink}: ReceiptInfo) =>
    ownValue && !value ? (
      ownValue
    ) : (
      <Typography
        variant="s"
        fontFamily={bold ? FontTypes.Roboto700 : FontTypes.Roboto}
        color={valueColor ?? secondary_700}
        textStyle={[style.valueText, isLink && style.link]}
      >
        {value}
      </Typography>
    );

  // A value without onPress stays a disabled touchable with no button role and no TouchArea.
  // Opacity 1 by default means that a press doesn't dim the value unless the entry asks for it.
  return (
    <>
      {row.title && (
        <View style={[style.line, style.titleLine]}>
          <Typography variant="s" fontFamily={FontTypes.Roboto700} color={secondary_700}>
            {row.title}
          </Typography>
          {row.tooltip && renderTooltip(row.tooltip)}
        </View>
      )}
      {entries.map((entry, index) => (
        <View key={index} style={index === entries.length - 1 ? style.lastLine : style.line}>
          <Typography variant="s" fontFamily={FontTypes.Roboto} color={gray_700} textStyle={style.label}>
            {entry.label}
          </Typography>
          <TouchableOpacity
            accessibilityRole={entry.onPress && 'button'}
            activeOpacity={entry.activeOpacity ?? 1}
            disabled={!entry.onPress}
            hitSlop={NEARBY_PRESS}
            onPress={entry.onPress}
            style={style.value}
          >
            {entry.onPress && <TouchArea />}
            {renderValue(entry)}
          </TouchableOpacity>
        </View>
      ))}
    </>
  );
}

/**
 * Passed to useThemedStyleAdapter by the card and by its row components, so a change to a shared
 * entry such as line shows in several row kinds.
 */
function styleTransactionReceipt({colors, spacing, corners}: TallimoTheme) {
  const {neutrals, semantic} = colors;
  // The const assertion keeps 'row' and 'space-between' as literal types; widened to string, they
  // would not be accepted by StyleSheet.create.
  const line = {flexDirection: 'row', justifyContent: 'space-between', columnGap: spacing.s} as const;

  // The names approved, denied and pending must match ReceiptStatus, since the pill looks its
  // colour up by status. infoIcon is not applied as a style; its color is read as the icon's fill.
  // The pill takes its padding from the corner sizes, so changing those resizes it too.
  return StyleSheet.create({
    card: {
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.m,
      borderRadius: corners.xl,
      backgroundColor: neutrals.white,
    },
    row: {
      paddingTop: spacing.s,
      paddingBottom: spacing.m,
      borderBottomWidth: 0.5,
      borderBottomColor: neutrals.gray_500,
    },
    lastRow: {paddingTop: spacing.s},
    line: {...line, paddingBottom: spacing.xxs},
    lastLine: line,
    // Above the next lines, which would cover the thumb's area around the info mark.
    titleLine: {zIndex: 1, justifyContent: 'flex-start', columnGap: 0},
    note: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start', columnGap: spacing.xxxs},
    title: {flexShrink: 1},
    label: {maxWidth: '70%'},
    value: {flexShrink: 1},
    valueText: {textAlign: 'right'},
    pill: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: corners.xl,
      paddingVertical: corners.s,
      borderRadius: corners.xl,
    },
    approved: {backgroundColor: colors.tertiary.tertiary_600},
    denied: {backgroundColor: semantic.danger_old.danger_200},
    pending: {backgroundColor: colors.secondary.secondary_400},
    message: {
      marginTop: spacing.s,
      paddingVertical: spacing.s,
      paddingHorizontal: spacing.m,
      borderRadius: corners.l,
    },
    struck: {
      textDecorationLine: 'line-through',
      textDecorationStyle: 'solid',
      textDecorationColor: colors.secondary.secondary_700,
    },
    infoMark: {
      width: spacing.m,
      height: spacing.m,
      marginLeft: spacing.xs,
      marginTop: spacing.xxxs,
      borderRadius: corners.m,
      backgroundColor: neutrals.gray_200,
      boxShadow: '0px 1px 2px rgba(26, 39, 50, 0.2)',
    },
    infoIcon: {color: neutrals.black},
    tooltip: {width: 230, height: 120, borderRadius: corners.m, alignItems: 'center', justifyContent: 'center'},
    tooltipText: {fontFamily: FontTypes.Roboto, fontWeight: '400', fontSize: 14, lineHeight: 20},
    link: {textDecorationLine: 'underline', color: semantic.info.info_500},
  });
}
