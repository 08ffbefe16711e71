/*
 * Draws a money summary card whose upper part is one of four bodies: an offline notice, a spinner,
 * an error with a retry press, or the figures themselves. `CardDetails` picks the body and hands
 * its props on whole, so the parts take what they need and fill in their own defaults. A separator
 * and the footer links follow below, whichever body was picked. The card keeps no state: the
 * caller moves it from one body to another by changing props. The parts share `createStyles`,
 * which turns the theme into their styles.
 */
import type {ReactNode} from 'react';
import {Image, Platform, StyleSheet, TouchableOpacity, View} from 'react-native';
import {Link} from '../buttons/Link';
import {FittingText} from '../calculator/FittingText';
import {Icon} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {Loader} from '../loader/Loader';
import {formatCurrency} from '../money/formatCurrency';
import {cardShadow} from '../theme/cardShadow';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';
import {FancyLine} from './FancyLine';

/**
 * Held at module level so that the early fetch below and `OfflineState` use the same picture. A
 * failed fetch is swallowed there, as it would otherwise surface as an unhandled rejection while
 * the card itself still works.
 */
const offlinePicture = require('../icons/images/Wifi-off.png');

// A browser fetches a picture when it is first shown, too late for the one that says the connection is gone.
if (Platform.OS === 'web') Image.prefetch(offlinePicture.uri).catch(() => {});

interface CardDetailsProps {
  Balance?: string;
  /** A number is written as money, anything else is drawn as it is. */
  valueBalance?: ReactNode;
  /**
   * Label of an extra row above the balance. Without it the row is left out and `boxValue` isn't
   * shown.
   */
  box?: string;
  /**
   * Amounts below zero are raised to zero before writing, so -500 is drawn as 0.
   */
  boxValue?: number;
  /**
   * Overrides the colour of both header labels and of the box figure. The balance figure ignores
   * it, because its colour tells profit from loss.
   */
  titleColor?: string;
  /**
   * Applies to the header rows; the two totals below them keep sizes of their own.
   */
  titleSize?: TypographyProps['variant'];
  /**
   * A number is written as money, and any other node takes the place of the written amount.
   */
  salesTotal?: ReactNode;
  /**
   * Pass what was spent as a positive number: the sign is flipped before writing, so 300 is drawn
   * as -300. A node that isn't a number is drawn unchanged.
   */
  expensesTotal?: ReactNode;
  incomeText?: string;
  outcomeText?: string;
  /** Currency code, such as "COP". */
  countryCode?: string;
  shadow?: boolean;
  loading?: boolean;
  loadingText?: string;
  /**
   * Seen only while the card is connected and not loading, since those two checks come first.
   */
  error?: boolean;
  errorText?: string;
  errorTextButton?: string;
  handleReload?: () => void;
  /**
   * Leaving it out counts as connected; a caller that doesn't track the network never gets the
   * offline body.
   */
  isConnected?: boolean;
  offlineText?: string;
  /**
   * Both links are there by default, so a card without one of them has to pass false.
   */
  showDownloadReports?: boolean;
  downloadReports?: string;
  handleDownload?: () => void;
  disabledDownloadReports?: boolean;
  showViewReport?: boolean;
  ViewBalance?: string;
  handleViewReport?: () => void;
  /**
   * Concerns the view link alone. The download link has `disabledDownloadReports`, and the body
   * isn't affected by either.
   */
  disabled?: boolean;
  testId?: string;
}

/** Here for embedded modules: the Balance tab has a card of its own. */
export function CardDetails(props: CardDetailsProps) {
  // These defaults serve this function only. The parts receive the raw props, which is why they
  // repeat the defaults they need and why `testId` is passed again after the spread.
  const {isConnected = true, loading = false, error = false, shadow = false, testId = 'card-test-id'} = props;
  const {style} = useThemedStyleAdapter(createStyles, {shadow});

  // The order is the priority. With no connection the offline notice wins even if a request is
  // still loading or has failed, and a reload hides the previous error as soon as `loading` is
  // true.
  const renderBody = () => {
    if (!isConnected) return <OfflineState {...props} testId={testId} />;
    if (loading) return <LoadingState {...props} testId={testId} />;
    if (error) return <ErrorState {...props} testId={testId} />;
    return <Figures {...props} />;
  };

  return (
    <View style={style.card} testID={testId}>
      {renderBody()}
      <FancyLine isVisibleSeparator height={0.5} colorLine={style.line.color} customContainerStyles={style.separator} />
      <Footer {...props} />
    </View>
  );
}

/**
 * Defaults replace undefined but not null. A missing `valueBalance` is therefore written as zero
 * money, while null isn't a number and leaves the place beside the label empty.
 */
function Figures({
  Balance,
  valueBalance = 0,
  box,
  boxValue = 0,
  titleColor,
  titleSize = 's',
  salesTotal,
  expensesTotal,
  incomeText,
  outcomeText,
  countryCode = 'COP',
}: CardDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // Box, balance and totals go through this one function, so they can't differ in currency or
  // precision.
  const write = (amount: number) => formatCurrency(amount, countryCode, 2);

  // `headerLabel` may shrink and `headerFigure` may not, so in a narrow card a long label gives
  // way and the amount stays whole.
  const renderLabel = (label?: string) => (
    <Typography
      variant={titleSize}
      fontFamily={FontTypes.Roboto}
      color={titleColor ?? style.label.color}
      textStyle={style.headerLabel}
    >
      {label}
    </Typography>
  );

  // Takes text that is already written as money. The colour comes from the caller because the box
  // and the balance choose theirs by different rules.
  const renderFigure = (figure: string, color: string) => (
    <Typography variant={titleSize} fontFamily={FontTypes.Roboto700} color={color} textStyle={style.headerFigure}>
      {figure}
    </Typography>
  );

  // One column of the summary. The type check, rather than a truth check, lets a total of 0 be
  // written as money; an undefined total leaves just the icon and label.
  const renderTotal = (icon: 'IncomeArrow' | 'OutcomeArrow', label: string, total: ReactNode) => (
    <View style={style.column}>
      <View style={style.totalLabel}>
        <Icon name={icon} style={style.totalIcon} />
        <Typography variant="xs" textStyle={style.total}>
          {label}
        </Typography>
      </View>
      {typeof total === 'number' ? (
        <FittingText variant="s" fontFamily={FontTypes.Roboto700} textStyle={style.total}>
          {write(total)}
        </FittingText>
      ) : (
        total
      )}
    </View>
  );

  // The balance is coloured as profit only above zero, so 1 gets the profit colour while 0 and -1
  // get the loss colour. A balance passed as a node brings its own look. The two columns have
  // equal flex, which keeps the upright line between them in the middle.
  return (
    <>
      <View style={style.header}>
        {box ? (
          <View style={style.headerRow}>
            {renderLabel(box)}
            {renderFigure(write(Math.max(boxValue, 0)), titleColor ?? style.figure.color)}
          </View>
        ) : null}
        <View style={style.headerRow}>
          {renderLabel(Balance)}
          {typeof valueBalance === 'number'
            ? renderFigure(write(valueBalance), valueBalance > 0 ? style.profit.color : style.loss.color)
            : valueBalance}
        </View>
      </View>
      <FancyLine isVisibleSeparator height={0.5} colorLine={style.line.color} customContainerStyles={style.separator} />
      <View style={style.summary}>
        {renderTotal('IncomeArrow', incomeText || 'incomeText', salesTotal)}
        <View style={style.upright} />
        {renderTotal(
          'OutcomeArrow',
          outcomeText || 'outcomeText',
          typeof expensesTotal === 'number' ? -expensesTotal : expensesTotal,
        )}
      </View>
    </>
  );
}

/**
 * Its test ids are built from the card's, so the default gives "error-card-test-id" for the box
 * and "error-image-card-test-id" for the picture. `handleReload` is expected to change the props,
 * as nothing here leaves the error by itself.
 */
function ErrorState({errorText, errorTextButton, handleReload, testId}: CardDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.state} testID={`error-${testId}`}>
      <Image
        source={require('../icons/images/warning-message.png')}
        resizeMode="contain"
        alt=""
        style={style.errorPicture}
        testID={`error-image-${testId}`}
      />
      <Typography textStyle={[style.stateText, style.errorText]}>{errorText}</Typography>
      <TouchableOpacity accessibilityRole="button" onPress={handleReload} hitSlop={NEARBY_PRESS} style={style.reload}>
        <TouchArea />
        <Typography fontWeight="700" textStyle={[style.stateText, style.underlined]}>
          {errorTextButton}
        </Typography>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Replaces the figures rather than covering them, so amounts from before a reload aren't visible
 * while it runs.
 */
function LoadingState({loadingText, testId}: CardDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.state} testID={`loading-${testId}`}>
      <Loader size="m" color={style.loader.color} loaderStyles={style.loaderBox} />
      <Typography textStyle={[style.stateText, style.loadingText]}>{loadingText}</Typography>
    </View>
  );
}

/**
 * Needs `shadow` again because its box has a background, corners and shadow of its own inside the
 * card. The default is repeated since the props arrive as the caller gave them.
 */
function OfflineState({offlineText, shadow = false, testId}: CardDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles, {shadow});

  return (
    <View style={style.offline} testID={`offline-${testId}`}>
      <Image
        source={offlinePicture}
        resizeMode="contain"
        alt=""
        style={style.offlinePicture}
        testID={`image-${testId}`}
      />
      {offlineText ? <Typography textStyle={style.stateText}>{offlineText}</Typography> : null}
    </View>
  );
}

/**
 * Drawn under the loading, error and offline bodies too, so the handlers can be called when there
 * are no figures on the card.
 */
function Footer({
  showDownloadReports = true,
  downloadReports = 'Descargar Reportes',
  handleDownload,
  disabledDownloadReports = false,
  showViewReport = true,
  ViewBalance = 'Ver Balance',
  handleViewReport,
  disabled = false,
}: CardDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // Look shared by both links. Without `as const` values such as 'underline' and 's' would widen
  // to string and lose the literal types.
  const linkLook = {type: 'underline', size: 's', fontFamilyProp: FontTypes.Bold, containerStyle: style.link} as const;

  // With a single child, `space-between` places it at the start. When the download link is hidden,
  // `atEnd` keeps the view link on the far side where it stands beside the other one.
  return (
    <View style={[style.footer, !showDownloadReports && style.atEnd]}>
      {showDownloadReports && (
        <Link
          {...linkLook}
          label={downloadReports}
          colorText={disabledDownloadReports ? style.disabled.color : style.download.color}
          disabled={disabledDownloadReports}
          onPress={handleDownload}
        />
      )}
      {showViewReport && (
        <View style={style.view}>
          <Link
            {...linkLook}
            label={ViewBalance}
            colorText={disabled ? style.disabled.color : style.viewLink.color}
            labelStyle={style.viewLabel}
            disabled={disabled}
            onPress={handleViewReport}
          />
          <Icon name="ChevronRightIcon" fill={style.viewLink.color} />
        </View>
      )}
    </View>
  );
}

/**
 * `shadow` has a default because the parts without a shadow ask for these styles with no values of
 * their own.
 */
function createStyles({colors, spacing, corners, typographies, shadow = false}: TallimoTheme & {shadow?: boolean}) {
  const {white, gray_500, gray_600, gray_700, gray_800, gray_900} = colors.neutrals;
  const {info, danger} = colors.semantic;

  // Entries holding just a colour, such as `line`, `profit` and `loader`, are not put on a view:
  // the parts read `.color` from them to pass on as a property. Spreading `shadow && cardShadow`
  // adds nothing when `shadow` is false.
  return StyleSheet.create({
    card: {
      width: '100%',
      alignItems: 'center',
      paddingLeft: spacing.s,
      paddingRight: spacing.m,
      borderRadius: corners.l,
      backgroundColor: white,
      ...(shadow && cardShadow),
    },
    line: {color: gray_500},
    separator: {marginVertical: 10},
    header: {width: '100%', paddingTop: spacing.s},
    headerRow: {flexDirection: 'row', justifyContent: 'space-between', columnGap: spacing.s},
    headerLabel: {flexShrink: 1},
    headerFigure: {flexShrink: 0},
    label: {color: gray_700},
    figure: {color: colors.secondary.secondary_700},
    profit: {color: colors.tertiary.tertiary_600},
    loss: {color: danger.danger_500},
    summary: {width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
    upright: {width: 1, alignSelf: 'stretch', opacity: 0.7, backgroundColor: gray_500},
    column: {flex: 1, alignItems: 'center', paddingHorizontal: spacing.xxxs},
    totalLabel: {flexDirection: 'row', alignItems: 'center', marginBottom: spacing.xs},
    totalIcon: {marginRight: 10},
    total: {color: gray_800},
    state: {width: '100%', alignItems: 'center'},
    stateText: {...typographies.s, color: gray_800, textAlign: 'center'},
    errorPicture: {width: resPx(24), height: resPx(24), marginTop: spacing.l},
    errorText: {marginHorizontal: spacing.m, marginTop: spacing.xs, marginBottom: spacing.xxxs},
    reload: {marginBottom: spacing.xxxs},
    underlined: {textDecorationLine: 'underline'},
    loader: {color: gray_900},
    loaderBox: {marginTop: spacing.l, marginBottom: spacing.m},
    loadingText: {marginBottom: spacing.xs},
    offline: {
      width: '100%',
      height: resPx(104),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.l,
      backgroundColor: white,
      ...(shadow && cardShadow),
    },
    offlinePicture: {width: resPx(32), height: resPx(32), marginBottom: spacing.xs},
    footer: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: spacing.s,
      paddingBottom: spacing.s,
    },
    atEnd: {justifyContent: 'flex-end'},
    link: {width: 'auto', flexShrink: 1},
    download: {color: gray_900},
    disabled: {color: gray_600},
    view: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
    viewLink: {color: info.info_500},
    viewLabel: {marginRight: resPx(5)},
  });
}
