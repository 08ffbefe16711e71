/*
 * Wraps the Nps form in a modal that rises from the bottom edge. useGetNpsStatus tells whether a
 * survey is due, and useModalTurn when it may open among the other modals of the Home tab. The
 * form gets the same close function as the back button, so both ways out end the turn.
 */
import {Modal, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useHomeWalkthroughWasShown} from '@/modules/HomeV2/hooks/useHomeWalkthroughWasShown';
import {ModalType} from '@/modules/HomeV2/hooks/useModalPriorityStore';
import {useModalTurn} from '@/modules/HomeV2/modals/useModalTurn';
import {useIsFeatureOnboardingEnabled} from '@/modules/Onboarding/hooks/useIsFeatureOnboardingEnabled';
import {Nps} from './Nps';
import {useGetNpsStatus} from './useGetNpsStatus';
import {useSetModalHeight} from './useSetModalHeight';

/** Asks for an opinion on the app when a survey is due. */
export function ModalNps() {
  const {user} = useSession();
  const {t} = useTranslation('translation', {keyPrefix: 'commons.rating'});
  const {showNps, setShowNps} = useGetNpsStatus();
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();
  const {isFeatureOnboardingEnabled} = useIsFeatureOnboardingEnabled();
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  // Stands after style.sheet in the sheet's style list, so it wins where both set the same
  // property.
  const heightWithKeyboard = useSetModalHeight('98%');

  // A due survey alone isn't enough: with the walkthrough not yet shown and feature onboarding
  // off, the user isn't asked.
  const isDue = showNps && (homeWalkthroughWasShown || isFeatureOnboardingEnabled);
  const {isMyTurn, endTurn} = useModalTurn(ModalType.NPS, isDue);
  // Tied to the turn and the user, so drawing the open modal again doesn't log a second display.
  useEffect(() => {
    if (isMyTurn) createAnalyticsEvent({eventName: EventNames.npsModalDisplayed, params: {user_id: user.id}});
  }, [isMyTurn, user.id]);

  // Both steps are needed: the first makes the survey no longer due, the second gives up the turn
  // so that another modal can have it.
  const close = () => {
    setShowNps(false);
    endTurn();
  };

  return (
    <Modal
      isVisible={isMyTurn}
      style={style.modal}
      accessibilityLabel={t('title')}
      onBackButtonPress={close}
      testID="nps-modal"
    >
      <View style={[style.sheet, heightWithKeyboard]}>
        <Nps handleClose={close} />
      </View>
    </Modal>
  );
}

/**
 * The insets keep the sheet clear of the screen's top and bottom edges, since the modal itself has
 * no margin.
 */
const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    modal: {margin: 0, paddingTop: insets.top, justifyContent: 'flex-end'},
    sheet: {
      width: '100%',
      maxHeight: '98%',
      paddingTop: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: colors.neutrals.white,
      boxShadow: '0 -2px 12px rgba(26, 39, 50, 0.2)',
    },
  });
