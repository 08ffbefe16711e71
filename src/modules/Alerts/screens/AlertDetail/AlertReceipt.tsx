/*
 * Provides the paper, heading and footer from which a picture of an alert is put together. Layout
 * holds the view that is captured, and the caller owns both the ref to it and the flag that
 * displays it. The flag has to be on, and the paper laid out, before the capture starts. Header
 * and Footer are plain content for the paper and know nothing of the capture.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {phoneHeight} from 'native-ui-kit/theme/sizes';
import type {ReactNode, RefObject} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';

/** The same from every phone. */
const PAPER_WIDTH = 390;

interface LayoutProps {
  showReceiptView: boolean;
  /**
   * Sits on the paper and not on the view that places it, so the picture has the paper's own
   * bounds.
   */
  viewSnapshotRef: RefObject<View | null>;
  testID?: string;
  children: ReactNode;
}

/** Lays the paper out beside the screen, and only while it is captured. */
function Layout({showReceiptView, viewSnapshotRef, testID, children}: LayoutProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Hiding by style keeps the paper mounted and the ref filled between captures. Setting
  // collapsable to false stops Android from flattening the view away, which would leave nothing
  // native to capture. The two accessibility props keep screen readers from reading the figures a
  // second time.
  return (
    <View
      style={[style.place, !showReceiptView && style.hidden]}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <View ref={viewSnapshotRef} collapsable={false} style={style.paper} testID={testID}>
        {children}
      </View>
    </View>
  );
}

interface HeaderProps {
  title?: string;
  subtitle?: ReactNode;
  dateRange?: string;
  testID?: string;
}

function Header({title, subtitle, dateRange, testID = 'alert-receipt-header'}: HeaderProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Missing or empty texts are left out altogether, so they take up no line and no gap.
  return (
    <View style={style.header} testID={testID}>
      {title ? (
        <Typography variant="xxl" fontWeight="800">
          {title}
        </Typography>
      ) : null}
      {subtitle ? <Typography textStyle={style.centred}>{subtitle}</Typography> : null}
      {dateRange ? <Typography>{dateRange}</Typography> : null}
    </View>
  );
}

interface FooterProps {
  title: string;
  imageSource?: ImageSourcePropType;
  testID?: string;
}

function Footer({title, imageSource, testID = 'alert-receipt-footer'}: FooterProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.footer} testID={testID}>
      <Typography variant="l">{title}</Typography>
      <Image source={imageSource} resizeMode="contain" style={style.logo} testID={`${testID}-image`} />
    </View>
  );
}

/** The parts of a picture to share that looks like a receipt. */
export const AlertReceipt = {Layout, Header, Footer};

/**
 * The paper starts at -2 * 390 = -780 and is 390 wide, so it ends at -390, a full paper's width
 * left of the screen's edge.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    place: {position: 'absolute', top: 0, left: -2 * PAPER_WIDTH},
    hidden: {display: 'none'},
    paper: {
      width: PAPER_WIDTH,
      gap: spacing.m,
      padding: spacing.l,
      borderTopWidth: 8,
      borderTopColor: colors.primary.primary_500,
      backgroundColor: colors.neutrals.white,
    },
    header: {alignItems: 'center', gap: spacing.xxxs},
    centred: {textAlign: 'center'},
    footer: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing.xs},
    logo: {width: phoneHeight * 0.13, height: phoneHeight * 0.08},
  });
