/*
 * Draws one of two bars, chosen by isSimpleHeader: a back arrow with a title, or a tab bar whose
 * parts are switched on by flags. The profile, help and inbox buttons first send an analytics
 * event and then navigate. The connection state and the safe-area insets go into
 * globalHeaderStyles, which works out the height and padding for both bars. StoreName reads the
 * session and the role by itself, so the header passes it nothing.
 */
import {useNavigation, type NavigationProp} from '@react-navigation/native';
import {Icon, type IconName} from 'native-ui-kit/icons/Icon';
import {resPx, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {Typography} from 'native-ui-kit/typography';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import type {EventOperators} from '@/modules/core/analytics/NewGlobalEvent';
import {ROUTES} from '@/modules/core/config/constants';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import type {RootParamList} from '@/modules/core/navigation/RootParamList';
import type {GlobalHeaderProps as ScreenHeaderProps} from '@/modules/core/navigation/RouteRecord';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useGetUserRole} from './useGetUserRole';
import {useHeaderLabels} from './useHeaderLabels';

interface GlobalHeaderProps extends ScreenHeaderProps {
  /** Stands in place of the title. */
  children?: ReactNode;
  /**
   * Applied after the bar's own style in both layouts, so it can override the height or the
   * colour.
   */
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces navigation.goBack rather than running before it, so a handler that should also leave
   * the page must navigate itself. Only the simple bar has the arrow that calls it.
   */
  onGoBack?: () => void;
}

/** The top bar: of a tab with store, role and icons, or the simple one of a page with an arrow back. */
export function GlobalHeader({
  title = '',
  isSimpleHeader,
  hasUserIcon,
  hasStoreName,
  hasHelpIcon,
  hasNotificationIcon,
  childrenRightIcons,
  children,
  customStyle,
  onGoBack,
}: GlobalHeaderProps) {
  const {t} = useTranslation();
  const labels = useHeaderLabels();
  const navigation = useNavigation<NavigationProp<RootParamList>>();
  const {isConnected} = useInternetConnection();
  const insets = useSafeAreaInsets();
  // Styles depend on more than the theme here: going offline or a change of insets alters the
  // height of the bar.
  const {style} = useThemedStyleAdapter(globalHeaderStyles, {insets, isConnected});

  const openProfile = () => {
    sendEvent('app_profile_selected', ['AmplitudeEvents']);
    navigation.navigate('Profile');
  };
  const openHelp = () => {
    sendEvent('cs_topbar_help_opened', ['AmplitudeEvents']);
    navigation.navigate(ROUTES.HELP.ROOT);
  };
  // Unlike the other two events, this one goes to two operators.
  const openInbox = () => {
    sendEvent('notification_inbox_opened', ['AmplitudeEvents', 'BrazeEvents']);
    navigation.navigate('Inbox');
  };

  // The title may be a translation key or plain text: where no translation exists, defaultValue
  // shows the title as it is. An empty title skips the look-up.
  const renderTitle = () => (
    <Typography role="heading" fontWeight="800" numberOfLines={1}>
      {title && t(title, {defaultValue: title})}
    </Typography>
  );

  // This layout ignores children and the flags for user, store, help and notifications; of the
  // optional parts only childrenRightIcons is drawn.
  if (isSimpleHeader) {
    return (
      <View style={[style.bar, customStyle]}>
        <HeaderButton
          icon="BackArrowIcon"
          size={20}
          label={labels.back}
          testID="go-back-icon"
          onPress={onGoBack ?? navigation.goBack}
        />
        <View style={style.centre}>{renderTitle()}</View>
        <View style={style.icons}>{childrenRightIcons}</View>
      </View>
    );
  }

  // In the centre, children win over the store name, and the store name wins over the title. The
  // centre is drawn even if it is empty, and its flex of 1 keeps the icons at the right edge.
  return (
    <View style={[style.bar, customStyle]}>
      {hasUserIcon && (
        <Pressable
          role="button"
          accessibilityLabel={labels.profile}
          testID="user-icon"
          style={style.user}
          onPress={openProfile}
        >
          <Icon name="User" width={resPx(20)} height={resPx(20)} />
        </Pressable>
      )}
      <View style={style.centre}>{children ?? (hasStoreName ? <StoreName /> : renderTitle())}</View>
      <View style={style.icons}>
        {hasHelpIcon && (
          <HeaderButton
            icon="HelpIcon"
            label={labels.help}
            testID="help-icon"
            onPress={openHelp}
          />
        )}
        {hasNotificationIcon && (
          <HeaderButton
            icon="Bell"
            label={labels.inbox}
            testID="notification-icon"
            onPress={openInbox}
          />
        )}
        {childrenRightIcons}
      </View>
    </View>
  );
}

/**
 * Shows the store's name as a button that opens StoreSelectModal, with a line for the role below.
 * Until the session has a store, the name is simply blank.
 */
function StoreName() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.core'});
  const navigation = useNavigation<NavigationProp<RootParamList>>();
  const {store, storeType} = useStartingSession();
  const {role} = useGetUserRole();
  const {colors} = useTheme().theme;
  const {style} = useThemedStyleAdapter(storeNameStyles);

  // A store of type Personal gets a fixed text whatever the role. Otherwise the role's name picks
  // the translation, and a role without one leaves the line empty instead of showing the raw key.
  const roleLine =
    storeType?.name === 'Personal'
      ? t('editStore.headerPersonalEditStore')
      : role && t(`config.roles.${role.name}`, {defaultValue: ''});

  return (
    <>
      <Pressable role="button" style={style.store} hitSlop={8} onPress={() => navigation.navigate('StoreSelectModal')}>
        <Typography fontWeight="800" numberOfLines={1} textStyle={style.name}>
          {store?.name}
        </Typography>
        <Icon name="ChevronDownIcon" width={resPx(12)} height={resPx(12)} fill={colors.neutrals.gray_900} />
      </Pressable>
      <Typography variant="xs" numberOfLines={1}>
        {roleLine}
      </Typography>
    </>
  );
}

interface HeaderButtonProps {
  icon: IconName;
  label: string;
  testID: string;
  onPress: () => void;
  /**
   * Side of the square icon before resPx scales it; the back arrow uses 20 in place of the default
   * 24.
   */
  size?: number;
}

/**
 * testID and onPress reach the Pressable through the spread. The label is what screen readers
 * announce, since the icon has no text.
 */
const HeaderButton = ({icon, label, size = 24, ...pressable}: HeaderButtonProps) => (
  <Pressable role="button" accessibilityLabel={label} hitSlop={10} {...pressable}>
    <Icon name={icon} width={resPx(size)} height={resPx(size)} />
  </Pressable>
);

/**
 * Each tracker is added to the same builder before addOperator and build end the chain, so one
 * call makes one event for all its trackers.
 */
function sendEvent(name: string, trackers: EventOperators[]) {
  const event = new EventBuilder().name(name);
  trackers.forEach((tracker) => event.operator(tracker));
  event.addOperator().build();
}

interface HeaderPlace {
  insets: EdgeInsets;
  isConnected: boolean;
}

/**
 * The inset is added to the height as well as the padding, so the content keeps its room. With an
 * inset of 40 the bar is resPx(56) + 40 high and starts its content 40 down. Offline it is
 * resPx(56) high without vertical padding.
 */
export function globalHeaderStyles({colors, corners, spacing, insets, isConnected}: TallimoTheme & HeaderPlace) {
  // While offline the banner above takes the inset.
  const top = isConnected ? insets.top : 0;

  // paddingTop overrides paddingVertical at the top, and is left out when there is no inset so
  // that spacing.xs still applies there.
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.m,
      height: resPx(56) + top,
      paddingHorizontal: spacing.m,
      paddingVertical: isConnected ? spacing.xs : 0,
      ...(top > 0 && {paddingTop: top}),
      backgroundColor: colors.primary.primary_500,
    },
    user: {padding: spacing.xs, borderRadius: corners.xxl, backgroundColor: colors.neutrals.gray_100},
    centre: {flex: 1},
    icons: {flexDirection: 'row', alignItems: 'center', gap: spacing.l, paddingHorizontal: spacing.xs},
  });
}

/**
 * The button is only as wide as its content, up to the full width. A long name shrinks and is cut
 * to one line, which leaves room for the chevron.
 */
const storeNameStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    store: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%', gap: spacing.xxs},
    name: {flexShrink: 1},
  });
