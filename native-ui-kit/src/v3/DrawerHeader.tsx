import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {Icon} from '../icons/Icon';
import type {TallimoTheme} from '../theme/theme';
import {useTheme} from '../theme/ThemeProvider';
import {touchTarget} from '../theme/touchTarget';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

export const DrawerHeaderVariant = {Text: 'text', Illustration: 'illustration', BigImage: 'bigImage'} as const;

type Variant = (typeof DrawerHeaderVariant)[keyof typeof DrawerHeaderVariant];

export interface DrawerHeaderProps {
  variant?: Variant;
  title?: string;
  subtitle?: string;
  /** The illustration or the big image. */
  children?: ReactNode;
  /** Inside a drawer, the drawer's own takes its place. */
  onClose?: () => void;
}

export function DrawerHeader({variant, title, subtitle, children, onClose}: DrawerHeaderProps) {
  const {style} = useThemedStyleAdapterV1(drawerHeaderStyles, {variant});
  const {theme} = useTheme();

  return (
    <View style={style.header}>
      {variant === DrawerHeaderVariant.Illustration && children}
      {variant === DrawerHeaderVariant.BigImage && <View style={style.image}>{children}</View>}
      <View style={style.texts}>
        <Typography role={title ? 'heading' : undefined} variant="l" fontFamily={FontTypes.Bold} textStyle={style.text}>
          {title}
        </Typography>
        <Typography variant="s" fontFamily={FontTypes.Regular} textStyle={style.text}>
          {subtitle}
        </Typography>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={getSpokenLabel('close')}
        onPress={onClose}
        style={style.close}
        testID="drawer-header-close-button"
      >
        <Icon name="RoundedCloseIcon" fill={theme.colors.neutrals.gray_700} />
      </TouchableOpacity>
    </View>
  );
}

// The drawer looks for its header by this name.
DrawerHeader.displayName = 'DrawerHeader';

function drawerHeaderStyles({spacing, corners}: TallimoTheme, {variant}: {variant?: Variant}) {
  const isIllustration = variant === DrawerHeaderVariant.Illustration;
  const isBigImage = variant === DrawerHeaderVariant.BigImage;

  const findTextBox = (): ViewStyle => {
    if (isBigImage) return {width: '100%', paddingHorizontal: spacing.m};
    return {width: variant === DrawerHeaderVariant.Text ? '90%' : '100%'};
  };

  return StyleSheet.create({
    header: {
      width: '100%',
      rowGap: spacing.xxs,
      alignItems: isIllustration ? 'center' : 'stretch',
      ...(isBigImage ? {paddingBottom: spacing.m} : {padding: spacing.m}),
    },
    image: {
      maxHeight: 180,
      marginBottom: spacing.s,
      overflow: 'hidden',
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
    },
    texts: findTextBox(),
    text: {width: '100%', textAlign: isIllustration ? 'center' : 'auto'},
    close: {...touchTarget(22), position: 'absolute', top: spacing.m, right: spacing.m},
  });
}
