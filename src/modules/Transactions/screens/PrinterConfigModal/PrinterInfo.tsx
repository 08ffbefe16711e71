/*
 * Lays out an image, a title, a text and two buttons for the printer modal. It returns a fragment,
 * so the pieces take their spacing from the container they are placed in.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

interface PrinterInfoProps {
  imageSource: ImageKey;
  title: string;
  subtitle: string;
  ctaAcceptText: string;
  ctaCancelText: string;
  /**
   * Changes only the look of the accept button. Its handler stays attached, so the caller has to
   * ignore repeated presses, as PrinterConfigModal does.
   */
  isLoading?: boolean;
  /**
   * May be async: the returned promise is not awaited here.
   */
  onAccept: () => void;
  onCancel: () => void;
}

export function PrinterInfo({
  imageSource,
  title,
  subtitle,
  ctaAcceptText,
  ctaCancelText,
  isLoading = false,
  onAccept,
  onCancel,
}: PrinterInfoProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <>
      <AppImage source={imageSource} resizeMode="contain" style={style.image} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.text}>
        {title}
      </Typography>
      <Typography textStyle={[style.text, style.subtitle]}>{subtitle}</Typography>
      <PrimaryButton text={ctaAcceptText} state={isLoading ? 'LOADING' : 'DEFAULT'} onPress={onAccept} />
      <PrimaryButton colorScheme="SECONDARY" text={ctaCancelText} onPress={onCancel} />
    </>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    image: {alignSelf: 'center', width: resPx(100), height: resPx(100)},
    text: {textAlign: 'center'},
    subtitle: {marginBottom: spacing.xs},
  });
