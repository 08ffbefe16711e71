/*
 * Wraps CountryList in a BottomOffCanvasModal for screens that own both the visibility and the
 * choice. The component holds no state of its own: isVisible comes in, and a request to close goes
 * out through onClose. Props it doesn't name pass on to CountryList, and the caller's styles
 * follow the themed ones, so they win.
 */
import {memo, type ComponentType} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {BottomOffCanvasModal} from '../overlays/BottomOffCanvasModal';
import {GrayCloseIcon} from '../overlays/GrayCloseIcon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import type {CountryData} from './countries';
import {CountryList, type CountryListProps} from './CountryList';

interface DrawerCountryListProps<Country extends CountryData> extends CountryListProps<Country> {
  isVisible: boolean;
  title?: string;
  onClose?: () => void;
  CloseIcon?: ComponentType;
  /**
   * Left out or empty, it falls back to bold, because the fallback uses || and not a default
   * value.
   */
  labelFontType?: `${FontTypes}` | '';
  customContainerStyles?: StyleProp<ViewStyle>;
  customHeaderStyles?: StyleProp<ViewStyle>;
}

function DrawerCountryListView<Country extends CountryData>({
  isVisible,
  title = 'Selecciona tu país',
  onClose,
  CloseIcon = GrayCloseIcon,
  labelFontType,
  customContainerStyles,
  customHeaderStyles,
  ...listProps
}: DrawerCountryListProps<Country>) {
  const {style} = useThemedStyleAdapter(drawerCountryListStyles);

  // The key changes with isVisible, so React mounts the modal and its list anew whenever that
  // flips, and no state inside them carries over.
  return (
    <BottomOffCanvasModal
      key={String(isVisible)}
      isVisible={isVisible}
      label={title}
      labelFontSize="l"
      labelFontType={labelFontType || FontTypes.Bold}
      CloseIcon={CloseIcon}
      onClose={onClose}
      onPressBack={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      customContainerStyles={[style.sheet, customContainerStyles]}
      customHeaderStyles={[style.header, customHeaderStyles]}
    >
      <CountryList {...listProps} />
    </BottomOffCanvasModal>
  );
}

/**
 * The type memo returns has lost the Country parameter; the cast restores it, so callers keep the
 * type of their own records.
 */
export const DrawerCountryList = memo(DrawerCountryListView) as unknown as typeof DrawerCountryListView;

function drawerCountryListStyles({colors}: TallimoTheme) {
  const {white} = colors.neutrals;

  return StyleSheet.create({
    sheet: {maxHeight: '80%', paddingHorizontal: 0, paddingBottom: 0, backgroundColor: white},
    header: {alignItems: 'center', paddingHorizontal: resPx(16), paddingBottom: resPx(8), backgroundColor: white},
  });
}
