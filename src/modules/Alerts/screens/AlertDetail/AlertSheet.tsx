/*
 * Frames an alert as a bottom sheet: pictogram, title and date come from the alert itself, the
 * body and the button from the layout that uses it. It keeps no open or closed state, because the
 * sheet is a screen of its own and closing it means going back.
 */
import {useNavigation} from '@react-navigation/native';
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {AlertPictogram} from '@/modules/Alerts/components/AlertIcon';
import {useFormatAlertDate} from '@/modules/Alerts/hooks/useFormatAlertDate';
import type {InboxAlert} from '@/modules/Alerts/types';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';

interface AlertSheetProps {
  alert: InboxAlert;
  children: ReactNode;
  /** Stays in view below what the alert tells. */
  button: ReactNode;
}

/** What an alert tells, and the one thing to do about it. */
export function AlertSheet({alert, children, button}: AlertSheetProps) {
  const navigation = useNavigation();
  const {style} = useThemedStyleAdapter(createStyles);
  // The hook returns a formatter, which is called at once with its default pattern. An empty
  // result leaves the date line out below.
  const date = useFormatAlertDate()(alert.createdAt);

  // The button goes into the footer, apart from the scrolled content, so a long alert does not
  // push it out of reach.
  return (
    <ModalBottomSheet
      customHeader={<AlertPictogram alertTypeId={alert.alertTypeId} testID="alert-detail-layout-icon" />}
      containerStyle={style.sheet}
      modalScrollContentStyle={style.content}
      footer={<BottomActions>{button}</BottomActions>}
      onClose={navigation.goBack}
    >
      {alert.alertTitle ? (
        <Typography role="heading" variant="xl" fontWeight="800">
          {alert.alertTitle}
        </Typography>
      ) : null}
      {date ? (
        <Typography variant="s" color={style.date.color}>
          {date}
        </Typography>
      ) : null}
      {children}
    </ModalBottomSheet>
  );
}

/**
 * The shadow has no blur and is moved down by 40, so it carries the sheet's own grey on below its
 * lower edge.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    sheet: {backgroundColor: colors.neutrals.gray_100, boxShadow: `0 40px 0 ${colors.neutrals.gray_100}`},
    content: {gap: spacing.xxxs, paddingBottom: spacing.xxxs},
    date: {color: colors.neutrals.gray_700},
  });
