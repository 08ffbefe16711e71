/*
 * Draws a sheet at the bottom of the screen and, above it, an area that closes it when pressed.
 * Drawer looks through its direct children for a header, takes the dialog's spoken name from it
 * and gives it the close handler. Body and Actions only bring spacing, and the three share one set
 * of styles.
 */
import {Children, cloneElement, isValidElement, useContext, type ReactElement, type ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {PressLayer} from '../overlays/PressLayer';
import {SHEET_HEIGHT} from '../overlays/sheetHeight';
import {useSheetFocus} from '../overlays/useSheetFocus';
import {useSheetInView} from '../overlays/useSheetInView';
import {noFocusRing} from '../theme/noFocusRing';
import {MAX_COLUMN_WIDTH} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {DrawerHeader, type DrawerHeaderProps} from './DrawerHeader';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

interface DrawerProps {
  /** Called by a press above the sheet and by the header's close button. */
  onClose?: () => void;
  children?: ReactNode;
}

/** The content of a screen that the navigator shows as a transparent modal: a sheet under an area that closes it. */
export function Drawer({onClose, children}: DrawerProps) {
  const {style} = useThemedStyleAdapterV1(drawerStyles);
  // Read from the context itself, which may be empty without a provider; the spacer below the
  // content then has no height.
  const height = useContext(SafeAreaInsetsContext)?.bottom;
  const sheetRef = useSheetFocus(onClose);
  useSheetInView(sheetRef);
  // Null children are skipped and the first header found gives the name. Without one the dialog
  // has no label.
  const title = Children.toArray(children).find(isHeader)?.props.title;

  return (
    <>
      <PressLayer onPress={onClose} style={style.clearArea} />
      <View ref={sheetRef} role="dialog" aria-modal aria-label={title} tabIndex={-1} style={style.sheet}>
        {Children.map(children, (child) => (isHeader(child) ? cloneElement(child, {onClose}) : child))}
        {/* The phone's navigation bar lies over it. */}
        <View style={{height}} />
      </View>
    </>
  );
}

/**
 * Compares the display name, so DrawerHeader must keep one of its own. A header inside a fragment
 * or another component isn't found: it gets no `onClose` and doesn't name the dialog. One that is
 * found has its own `onClose` replaced by the drawer's.
 */
const isHeader = (child: ReactNode): child is ReactElement<DrawerHeaderProps> =>
  isValidElement(child) &&
  typeof child.type === 'function' &&
  'displayName' in child.type &&
  child.type.displayName === DrawerHeader.displayName;

/**
 * The part that gives way: it shrinks when the sheet reaches its greatest height, while the
 * actions keep theirs.
 */
function DrawerBody({children}: {children?: ReactNode}) {
  const {style} = useThemedStyleAdapterV1(drawerStyles);
  return <View style={style.body}>{children}</View>;
}

function DrawerActions({children}: {children?: ReactNode}) {
  const {style} = useThemedStyleAdapterV1(drawerStyles);
  return <View style={style.actions}>{children}</View>;
}

Drawer.Header = DrawerHeader;
Drawer.Body = DrawerBody;
Drawer.Actions = DrawerActions;

/**
 * The clear area starts from twice `spacing.xxxl`, grows into the room that a short sheet leaves
 * and can shrink when space is tight.
 */
function drawerStyles({colors, spacing, corners}: TallimoTheme) {
  return StyleSheet.create({
    clearArea: {position: 'relative', flexGrow: 1, flexShrink: 1, flexBasis: spacing.xxxl * 2},
    sheet: {
      ...noFocusRing,
      width: '100%',
      maxWidth: MAX_COLUMN_WIDTH,
      maxHeight: SHEET_HEIGHT,
      alignSelf: 'center',
      paddingBottom: spacing.l,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
      backgroundColor: colors.neutrals.white,
    },
    body: {
      flexShrink: 1,
      rowGap: spacing.s,
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.xs,
      // Windows can be lower than any phone.
      ...Platform.select({web: {overflow: 'auto' as 'scroll'}}),
    },
    actions: {rowGap: spacing.s, paddingHorizontal: spacing.m, paddingTop: spacing.m},
  });
}
