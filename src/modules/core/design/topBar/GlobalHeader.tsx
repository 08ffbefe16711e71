import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useRef, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {Platform, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import type {EventOperators} from '@/modules/core/analytics/NewGlobalEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import type {GlobalHeaderProps as ScreenHeaderProps} from '@/modules/core/navigation/routes';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useToastStore} from '@/modules/core/toast/useToast';
import {AppIcon} from '../icons/AppIcon';
import {AppImage} from '../images/AppImage';
import {preloadStatePictures} from '../states/preloadStatePictures';
import {useIconLabels} from '../useIconLabels';
import {HeaderButton} from './HeaderButton';
import {HeaderStore} from './HeaderStore';
import {TopSearchInput} from './TopSearchInput';
import {useTitleFocus} from './useTitleFocus';

interface GlobalHeaderProps extends ScreenHeaderProps {
  /** Stands in place of the title or store of a tab. */
  children?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  onGoBack?: () => void;
}

/** The top bar: of a tab with store, role and icons, or the simple one of a page with an arrow back. */
export function GlobalHeader({isSimpleHeader, title, children, ...props}: GlobalHeaderProps) {
  const {t} = useTranslation();
  const labels = useIconLabels();
  const navigation = useNavigation<AppNavigation>();
  const {isConnected} = useInternetConnection();
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(globalHeaderStyles, {insets, isConnected});
  // A screen closes the field as well, by setting the param to false.
  const {searchEnabled = false} =
    useRoute<RouteProp<Record<string, {searchEnabled?: boolean} | undefined>>>().params ?? {};

  const searchButton = useRef<View>(null);
  const titleRef = useTitleFocus();

  useEffect(preloadStatePictures, []);

  const openProfile = () => {
    sendEvent('app_profile_selected', ['AmplitudeEvents']);
    navigation.navigate('Profile');
  };
  const openHelp = () => {
    sendEvent('cs_topbar_help_opened', ['AmplitudeEvents']);
    navigation.navigate('NEW_HELP');
  };
  const openInbox = () => {
    sendEvent('notification_inbox_opened', ['AmplitudeEvents', 'BrazeEvents']);
    navigation.navigate('Inbox');
  };
  // A second press must not close the page below as well.
  const goBack = () => navigation.isFocused() && navigation.goBack();
  const openSearch = () => {
    // A toast would cover the field.
    useToastStore.getState().hideToast();
    navigation.setParams({searchEnabled: true});
  };
  const closeSearch = () => {
    navigation.setParams({searchEnabled: false, topbarSearch: undefined});
    // In a browser the focus goes back to what opened the field, once that is there again.
    if (Platform.OS === 'web') requestAnimationFrame(() => searchButton.current?.focus());
  };

  const heading = title ? (
    <Typography ref={titleRef} role="heading" fontWeight="800" numberOfLines={1}>
      {t(title, {defaultValue: title})}
    </Typography>
  ) : null;

  const renderStart = () => {
    if (isSimpleHeader) {
      return (
        <HeaderButton label={labels.back} size={20} testID="go-back-icon" onPress={props.onGoBack ?? goBack}>
          <Icon name="BackArrowIcon" width={resPx(20)} height={resPx(20)} />
        </HeaderButton>
      );
    }
    return (
      props.hasUserIcon && (
        <HeaderButton label={labels.profile} size={40} testID="user-icon" onPress={openProfile}>
          <View style={style.user}>
            <AppImage source="core.user" width={resPx(24)} height={resPx(24)} />
          </View>
        </HeaderButton>
      )
    );
  };

  const renderTabIcons = () => (
    <>
      {props.hasHelpIcon && (
        <HeaderButton label={labels.help} testID="help-icon" onPress={openHelp}>
          <Icon name="HelpIcon" width={resPx(24)} height={resPx(24)} />
        </HeaderButton>
      )}
      {props.hasNotificationIcon && (
        <HeaderButton label={labels.notifications} testID="notification-icon" onPress={openInbox}>
          <Icon name="Bell" width={resPx(24)} height={resPx(24)} />
        </HeaderButton>
      )}
    </>
  );

  const renderRow = () => (
    <>
      {renderStart()}
      <View style={style.centre}>
        {isSimpleHeader ? heading : (children ?? (props.hasStoreName ? <HeaderStore /> : heading))}
      </View>
      <View style={style.icons}>
        {props.hasSearchIcon && (
          <HeaderButton ref={searchButton} label={labels.search} testID="search-icon" onPress={openSearch}>
            <AppIcon name="search" />
          </HeaderButton>
        )}
        {!isSimpleHeader && renderTabIcons()}
        {props.childrenRightIcons}
      </View>
    </>
  );

  return (
    <View style={[style.bar, props.customStyle]}>
      {/* What the field covers must not be reached by keyboard either. */}
      {!searchEnabled && renderRow()}
      <TopSearchInput isVisible={searchEnabled} onClose={closeSearch} />
    </View>
  );
}

function sendEvent(name: string, trackers: EventOperators[]) {
  const event = new EventBuilder().name(name);
  trackers.forEach((tracker) => event.operator(tracker));
  event.addOperator().build();
}

interface HeaderPlace {
  insets: EdgeInsets;
  isConnected: boolean;
}

export function globalHeaderStyles({colors, corners, spacing, insets, isConnected}: TallimoTheme & HeaderPlace) {
  // While offline the banner above takes the inset.
  const top = isConnected ? insets.top : 0;

  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.m,
      minHeight: resPx(56) + top,
      paddingHorizontal: spacing.m,
      paddingVertical: isConnected ? spacing.xs : 0,
      ...(top > 0 && {paddingTop: top}),
      backgroundColor: colors.primary.primary_500,
    },
    user: {
      width: resPx(40),
      height: resPx(40),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.xxl,
      backgroundColor: colors.neutrals.gray_100,
    },
    centre: {flex: 1},
    icons: {flexDirection: 'row', alignItems: 'center', gap: spacing.l, paddingHorizontal: spacing.xs},
  });
}
