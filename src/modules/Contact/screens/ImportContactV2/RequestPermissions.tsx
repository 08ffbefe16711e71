import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {ScrollView, StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface RequestPermissionsProps {
  title: string;
  subtitle: string;
  ctaButtonText: string;
  /** Says what to do when the phone doesn't ask any more. */
  permissionBlockedText?: string;
  onPress: () => void;
}

/** Stands in place of the phone's contacts until they may be read. */
export function RequestPermissions({
  title,
  subtitle,
  ctaButtonText,
  permissionBlockedText,
  onPress,
}: RequestPermissionsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <ScrollView contentContainerStyle={style.content}>
      <AppImage source="modules.printer.settings" resizeMode="contain" width={resPx(80)} height={resPx(80)} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
        {title}
      </Typography>
      <Typography textStyle={style.text}>{permissionBlockedText ?? subtitle}</Typography>
      {!permissionBlockedText && (
        <PrimaryButton text={ctaButtonText} containerStyle={style.button} onPress={onPress} />
      )}
    </ScrollView>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m, padding: spacing.m},
    text: {textAlign: 'center'},
    button: {width: '100%'},
  });
