import {FontTypes, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import type {ComponentType} from 'react';
import {Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useIconLabels} from '@/modules/core/design/useIconLabels';

export type InfoBannerType = 'info' | 'error' | 'success';

interface InfoBannerProps {
  /** The banner's texts follow one another in one paragraph; this one is bold. */
  title: string;
  message?: string;
  /** Bold and underlined. */
  additionalMessage?: string;
  leftIcon?: ComponentType<DrawingProps>;
  type?: InfoBannerType;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  onClose?: () => void;
}

export function InfoBanner({
  title,
  message,
  additionalMessage,
  leftIcon: LeftIcon,
  type = 'info',
  style: customStyle,
  testID = 'info-banner',
  onPress,
  onClose,
}: InfoBannerProps) {
  const {close} = useIconLabels();
  const {style} = useThemedStyleAdapter(createStyles, {type});
  const iconProps = {width: ICON_SIZE, height: ICON_SIZE, fill: style.text.color};

  const content = (
    <>
      {LeftIcon && (
        <View testID={`${testID}-left-icon`}>
          <LeftIcon {...iconProps} />
        </View>
      )}
      <Typography variant="s" textStyle={style.text}>
        <Text style={style.bold}>{title}</Text>
        {message}
        {additionalMessage && <Text style={[style.bold, style.underlined]}>{additionalMessage}</Text>}
      </Typography>
    </>
  );

  return (
    <View style={[style.container, customStyle]} testID={testID}>
      {onPress ? (
        <Pressable role="button" style={style.content} onPress={onPress}>
          {content}
        </Pressable>
      ) : (
        <View style={style.content}>{content}</View>
      )}
      {onClose && (
        <Pressable
          role="button"
          accessibilityLabel={close}
          style={touchTarget(ICON_SIZE)}
          testID={`${testID}-close-button`}
          onPress={onClose}
        >
          <AppIcon name="closeCircle" {...iconProps} />
        </Pressable>
      )}
    </View>
  );
}

const ICON_SIZE = resPx(23);

function createStyles({colors, corners, spacing, type}: TallimoTheme & {type: InfoBannerType}) {
  const {info, danger, success} = colors.semantic;
  const {base, dark} = {
    info: {base: info.info_100, dark: info.info_700},
    error: {base: danger.danger_100, dark: danger.danger_500},
    success: {base: success.success_100, dark: success.success_500},
  }[type];

  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.l,
      borderColor: dark,
      backgroundColor: base,
    },
    content: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s},
    text: {flex: 1, color: dark},
    bold: {fontFamily: FontTypes.Bold},
    underlined: {textDecorationLine: 'underline'},
  });
}
