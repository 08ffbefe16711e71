import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {AlertPictogram} from '@/modules/Alerts/components/AlertIcon';
import {useFormatAlertDate} from '@/modules/Alerts/hooks/useFormatAlertDate';
import type {InboxAlert} from '@/modules/Alerts/types';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

interface AlertItemProps {
  alert: InboxAlert;
  onPress: (alert: InboxAlert) => void;
}

const TEST_ID = 'alert-inbox-item';

export const AlertItem = memo(function AlertItem({alert, onPress}: AlertItemProps) {
  const {alertTitle, body, createdAt, opened, alertTypeId} = alert;
  const {badgedText} = useLanguageContext().inBox;
  const date = useFormatAlertDate()(createdAt);
  const {style} = useThemedStyleAdapter(createStyles, {isNew: !opened});

  return (
    <Pressable role="button" style={style.row} testID={TEST_ID} onPress={() => onPress(alert)}>
      <AlertPictogram alertTypeId={alertTypeId} testID={`${TEST_ID}-icon`} />
      <View style={style.texts}>
        <View style={style.heading}>
          {alertTitle ? (
            <Typography fontWeight="800" numberOfLines={2} textStyle={style.title}>
              {alertTitle}
            </Typography>
          ) : null}
          {!opened && (
            <View style={style.badge} testID={`${TEST_ID}-badged`}>
              <Typography variant="xxs" fontWeight="800" color={style.badgeText.color}>
                {badgedText}
              </Typography>
            </View>
          )}
        </View>
        {body ? (
          <Typography variant="s" numberOfLines={2}>
            {body}
          </Typography>
        ) : null}
        {date ? (
          <Typography variant="xs" color={style.date.color}>
            {date}
          </Typography>
        ) : null}
      </View>
      <Icon name="ChevronRightIcon" fill={style.date.color} width={resPx(10)} height={resPx(16)} />
    </Pressable>
  );
});

const createStyles = ({colors, corners, spacing, isNew}: TallimoTheme & {isNew: boolean}) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.l,
      backgroundColor: isNew ? colors.semantic.info.info_100 : colors.neutrals.white,
    },
    texts: {flex: 1, gap: spacing.xxxs},
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    title: {flexShrink: 1},
    badge: {
      paddingHorizontal: spacing.xs,
      paddingVertical: resPx(1),
      borderRadius: corners.s,
      backgroundColor: colors.semantic.info.info_700,
    },
    badgeText: {color: colors.neutrals.white},
    date: {color: isNew ? colors.neutrals.gray_800 : colors.neutrals.gray_700},
  });
