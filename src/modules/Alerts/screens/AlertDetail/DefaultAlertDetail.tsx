/*
 * Shows an alert as a text with one button that follows its link. It serves the alerts that have
 * no layout of their own, so text, label and path all come from the details. Analytics hears of
 * the alert when it is shown unopened, and again when the link is followed.
 */
import {useNavigation} from '@react-navigation/native';
import {Typography, useTheme} from 'native-ui-kit';
import {useEffect} from 'react';
import {View} from 'react-native';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {links} from '@/platform/links';
import {AlertButton} from './AlertButton';
import {AlertSheet} from './AlertSheet';

/** A text and where it leads. */
export function DefaultAlertDetail({alert, details}: Screens['AlertDetail']) {
  const {spacing} = useTheme().theme;
  const navigation = useNavigation();
  const {opened: wasOpened} = alert;
  const {bodyExtended, ctaText, ctaPath} = details;

  // Runs again if another alert takes this one's place, but not on other renders. An alert that
  // was opened before sends nothing.
  useEffect(() => {
    if (!wasOpened) NewGlobalEvent({AmplitudeEvents: [{eventName: 'va_notification_default_sent'}]});
  }, [alert.id, wasOpened]);

  const followLink = () => {
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'va_alert_cross_sell_cta_opened'}]});
    // The sheet goes first, since going back after the link could close a screen the link had
    // opened. A link that fails to open is passed over in silence.
    navigation.goBack();
    links.open(ctaPath).catch(() => {});
  };

  // An empty button text falls back to the alert's title for screen readers, so the button still
  // has a name.
  return (
    <AlertSheet
      alert={alert}
      button={
        <AlertButton
          title={ctaText}
          accessibilityLabel={ctaText || alert.alertTitle}
          testID="default-alert-detail-button"
          onPress={followLink}
        />
      }
    >
      <View testID="default-alert-detail">
        <Typography textStyle={{marginVertical: spacing.m}} testID="default-alert-detail-content">
          {bodyExtended}
        </Typography>
      </View>
    </AlertSheet>
  );
}
