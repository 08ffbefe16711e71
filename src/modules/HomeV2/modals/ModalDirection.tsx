/*
 * Shows a drawer that offers to save the phone's position as the place of the store. Whether it is
 * due comes from the user's country and useShowLocationModal, and useModalTurn tells when it may
 * open among the other modals of the Home tab. Accepting starts the permission request and closes
 * the drawer at once, so the saving goes on behind it.
 */
import {Drawer, Link, PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Image, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useSession} from '@/modules/core/session/SessionContext';
import {useUpdateStore} from '@/modules/core/stores/useUpdateStore';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {ModalType} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {permissions} from '@/platform/permissions';
import {position} from '@/platform/position';
import {useModalTurn} from './useModalTurn';
import {useShowLocationModal} from './useShowLocationModal';

/** Asks once whether the place of the phone is that of the store. */
export function ModalDirection() {
  const {user} = useSession();
  const {home} = useLanguageContext();
  const {showLocation, loading, setLocationShowed} = useShowLocationModal();
  const saveLocation = useSaveLocation();
  const {height} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  // The sheet takes at least 35% of the window: on a height of 800 that is 280.
  const {style} = useThemedStyleAdapter(createStyles, {leastHeight: height * 0.35, bottom});

  // Until loading is over the modal isn't due, so it doesn't compete for a turn on an answer that
  // may still change.
  const isDue = user.country_id === COUNTRIES.COLOMBIA && showLocation && !loading;
  const {isMyTurn, endTurn} = useModalTurn(ModalType.LOCATION, isDue);

  // Each way out comes through here, also skipping and accepting, so a user who declines counts as
  // asked too. The drawer doesn't wait for the hint to be stored.
  const close = () => {
    void setLocationShowed(user.id);
    endTurn();
  };
  // The outcome isn't awaited: a refused permission or a missing position doesn't bring the
  // question back.
  const takeLocation = () => {
    void saveLocation();
    close();
  };

  const {Title, Description, ButtonContinue, ButtonSkip} = home.modalDirection;
  return (
    <Drawer isOpen={isMyTurn} accessibilityLabel={Title} customStyles={{container: style.sheet}} onClose={close}>
      <Image source={require('../../../../assets/home/pinlocation.png')} alt="" style={style.picture} />
      <View style={style.texts}>
        <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
          {Title}
        </Typography>
        <Typography textStyle={style.text}>{Description}</Typography>
      </View>
      <View style={style.button}>
        <PrimaryButton text={ButtonContinue} onPress={takeLocation} />
      </View>
      <Link label={ButtonSkip} type="underline" fontWeight="800" onPress={close} />
    </Drawer>
  );
}

/**
 * Returns a function that goes from permission to position to store, and stops without a change at
 * the first step that yields nothing.
 */
function useSaveLocation() {
  const {onboarding} = useLanguageContext();
  const {updateStore} = useUpdateStore();

  return async () => {
    const answer = await permissions.request('position', {
      title: onboarding.permissionsModalTitle,
      message: onboarding.permissionsModalMsg,
      buttonNeutral: onboarding.permissionsModalNeutral,
      buttonNegative: onboarding.permissionsModalCancel,
      buttonPositive: onboarding.permissionsModalOk,
    });
    if (answer !== 'granted') return;
    // A position that can't be read becomes undefined and leaves the store as it was.
    const place = await position.getCurrent().catch(() => undefined);
    // Coordinates go out as text, 4.711 as '4.711'. The check is on the object, so a latitude of 0
    // is saved as well.
    if (place) await updateStore({latitude: String(place.latitude), longitude: String(place.longitude)});
  };
}

interface Room {
  leastHeight: number;
  bottom: number;
}

/**
 * The bottom padding grows with the safe area's inset, but never falls below spacing.l.
 */
const createStyles = ({corners, spacing, leastHeight, bottom}: TallimoTheme & Room) =>
  StyleSheet.create({
    sheet: {
      minHeight: leastHeight,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.m,
      padding: spacing.l,
      paddingBottom: Math.max(spacing.l, spacing.m + bottom),
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
    },
    picture: {width: resPx(69), height: resPx(69)},
    texts: {gap: spacing.xxs},
    text: {textAlign: 'center'},
    button: {width: '90%'},
  });
