/*
 * Lists the user's alerts, with a placeholder over the list while they are fetched and a
 * walkthrough for newcomers. The query result from useAlerts drives the list, the placeholder and
 * the empty state, and its refetch serves both pulling down and the retry button. An alert may
 * also arrive through a link, and while it is awaited the walkthrough is held back. Pressing a row
 * goes through useOpenAlert, and the back button through useLeaveInbox.
 */
import {useIsFocused} from '@react-navigation/native';
import {Icon, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FlatList, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {InfoBanner} from '@/modules/Alerts/components/InfoBanner';
import {useAlerts} from '@/modules/Alerts/hooks/useAlerts';
import {useOpenAlert} from '@/modules/Alerts/hooks/useOpenAlert';
import {useRefreshAlertsByUser} from '@/modules/Alerts/hooks/useRefreshAlertsByUser';
import {useSkipInboxAlertsWalkthrough} from '@/modules/Alerts/hooks/useWalkthrough';
import {ContentHolder} from '@/modules/core/design/legacy/commons/ContentHolder';
import {accessibleRows} from '@/modules/core/design/accessibleRows';
import {useStatusBarColor} from '@/modules/core/design/useStatusBarColor';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {useSession} from '@/modules/core/session/SessionContext';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {AlertInboxLoading} from './AlertInboxLoading';
import {AlertItem} from './AlertItem';
import {InboxWalkthrough} from './InboxWalkthrough';
import {NoAlerts} from './NoAlerts';
import {useLeaveInbox} from './useLeaveInbox';
import {useLinkedAlert, type AlertLink} from './useLinkedAlert';

export function AlertInbox({link}: {link?: AlertLink}) {
  const {inBox} = useLanguageContext();
  const {store} = useSession();
  // The safe area is known only at run time, so it goes into the styles as an extra value beside
  // the theme.
  const {style} = useThemedStyleAdapter(createStyles, {bottomInset: useSafeAreaInsets().bottom});
  const {data: alerts, isFetching, failureCount, refetch} = useAlerts();
  const {isRefetchingByUser, refetchByUser} = useRefreshAlertsByUser(refetch);
  const {isAwaited} = useLinkedAlert(link);
  const openAlert = useOpenAlert();
  const leave = useLeaveInbox();
  // Not while an open alert covers the list.
  const isInFront = useIsFocused();
  const {showInboxAlertsWalkthrough, setInboxAlertsWalkthroughShowed} = useSkipInboxAlertsWalkthrough();

  useStatusBarColor(style.band.color);
  // Returning true marks the press as handled, so the default way back does not run on top of
  // leave.
  useBackPress(() => {
    leave();
    return true;
  });

  // The placeholder covers first loads and later fetches alike, but goes away after the first
  // failed attempt. While a retry runs, isFetching is true and failureCount is 1, so the list or
  // its empty state shows instead of an endless placeholder.
  const isLoading = isFetching && failureCount === 0 && isInFront;

  // The banner needs a store in Colombia, at least one alert and a walkthrough not yet dismissed.
  // In an empty list, undefined alerts mean that nothing has loaded, while an empty array means
  // there are none, and isLoaded tells NoAlerts which of the two it is. The list is hidden from
  // screen readers while the placeholder covers it.
  return (
    <>
      <InboxWalkthrough isHeldBack={isAwaited || !isInFront} />
      <ContentHolder color={style.band.color} containerStyle={style.page} testID="alert-inbox">
        {/* Stays beneath the placeholder, so that it is found again as it was left. */}
        <View style={style.content} aria-hidden={isLoading}>
          {store.countryId === COUNTRIES.COLOMBIA && Boolean(alerts?.length) && showInboxAlertsWalkthrough && (
            <InfoBanner
              title={inBox.walkThroughMessage}
              leftIcon={(props) => <Icon name="Bell" {...props} />}
              style={style.banner}
              testID="alert-inbox-walkthrough-banner"
              onClose={setInboxAlertsWalkthroughShowed}
            />
          )}
          <FlatList
            {...accessibleRows({count: alerts?.length ?? 0})}
            data={alerts}
            keyExtractor={({id}) => id}
            renderItem={({item}) => <AlertItem alert={item} onPress={openAlert} />}
            refreshing={isRefetchingByUser && failureCount === 0}
            onRefresh={refetchByUser}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={style.list}
            ListEmptyComponent={<NoAlerts isLoaded={alerts !== undefined} onRetry={refetch} />}
            testID="alert-inbox-list"
          />
        </View>
        {isLoading && <AlertInboxLoading />}
      </ContentHolder>
    </>
  );
}

/**
 * The flexGrow lets the empty state fill the height of the list, while longer content still
 * scrolls. The bottom padding takes the larger of the two values and not their sum: a spacing of
 * 24 and an inset of 34 give 34, and without an inset it stays 24. The band's colour is read as a
 * plain value by the status bar and the holder, which keeps the two alike.
 */
const createStyles = ({colors, spacing, bottomInset}: TallimoTheme & {bottomInset: number}) =>
  StyleSheet.create({
    band: {color: colors.primary.primary_500},
    page: {backgroundColor: colors.neutrals.gray_100, overflow: 'hidden'},
    content: {flex: 1},
    banner: {borderWidth: 1, marginHorizontal: spacing.m, marginBottom: spacing.s},
    list: {
      flexGrow: 1,
      gap: spacing.xs,
      paddingHorizontal: spacing.m,
      paddingBottom: Math.max(spacing.l, bottomInset),
    },
  });
