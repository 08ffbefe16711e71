import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View, type StyleProp, type TextStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useStatusBarColor} from '@/modules/core/design/useStatusBarColor';

interface OfflineNotificationAlertProps {
  testID?: string;
  titleStyle?: StyleProp<TextStyle>;
  titleColor?: string;
  iconSize?: number;
  iconColor?: string;
}

export function OfflineNotificationAlert(props: OfflineNotificationAlertProps) {
  const {isConnected} = useInternetConnection();
  return isConnected ? null : <Banner {...props} />;
}

function Banner({
  testID = 'notification-popup',
  titleStyle,
  titleColor,
  iconSize = resPx(24),
  iconColor,
}: OfflineNotificationAlertProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'welcome.feedback.notifications'});
  const {top} = useSafeAreaInsets();
  const {style, colors} = useThemedStyleAdapter(notificationPopupStyles, {top}).style;

  const text = t('offLine.default');
  const spoken = useAnnouncement(text, {isUrgent: true});

  useStatusBarColor(colors.background);

  return (
    <View {...spoken} testID={testID} style={style.banner}>
      <Icon name="OfflineIcon" width={iconSize} height={iconSize} fill={iconColor ?? colors.icon} />
      <Typography variant="s" fontWeight="800" color={titleColor ?? colors.title} textStyle={[style.title, titleStyle]}>
        {text}
      </Typography>
    </View>
  );
}

function notificationPopupStyles({colors, spacing, top}: TallimoTheme & {top: number}) {
  const {info_100, info_500, info_900} = colors.semantic.info;

  return {
    colors: {background: info_100, icon: info_500, title: info_900},
    style: StyleSheet.create({
      banner: {
        flexDirection: 'row',
        alignItems: 'center',
        width: '100%',
        zIndex: 1000,
        gap: spacing.m,
        paddingVertical: spacing.xs,
        paddingHorizontal: spacing.m,
        paddingTop: top || spacing.xs,
        backgroundColor: info_100,
      },
      title: {flex: 1},
    }),
  };
}
