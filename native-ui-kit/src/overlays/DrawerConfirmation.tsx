import {memo, type ComponentType, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {PrimaryButton, type PrimaryButtonProps} from '../buttons/PrimaryButton';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';
import {BottomOffCanvasModal} from './BottomOffCanvasModal';
import {GrayCloseIcon} from './GrayCloseIcon';

interface DrawerConfirmationProps {
  isVisible: boolean;
  title?: string;
  titleFontSize?: TypographyProps['variant'];
  titleFontWeight?: TypographyProps['fontWeight'];
  titleFontType?: TypographyProps['fontFamily'];
  titleStyle?: StyleProp<TextStyle>;
  /** Drawn above the title. */
  Icon?: ReactNode;
  children?: ReactNode;
  confirmButton?: PrimaryButtonProps;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  CloseIcon?: ComponentType;
  onClose?: () => void;
}

export const DrawerConfirmation = memo(function DrawerConfirmation({
  isVisible,
  title,
  titleFontSize = 'l',
  titleFontWeight,
  titleFontType = FontTypes.Bold,
  titleStyle,
  Icon,
  children,
  confirmButton,
  buttonContainerStyle,
  contentStyle,
  containerStyle,
  CloseIcon = GrayCloseIcon,
  onClose,
}: DrawerConfirmationProps) {
  const {style} = useThemedStyleAdapter(DrawerConfirmationStyles);

  return (
    <BottomOffCanvasModal
      key={String(isVisible)}
      isVisible={isVisible}
      accessibilityLabel={title}
      CloseIcon={CloseIcon}
      onClose={onClose}
      onPressBack={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      customContainerStyles={[style.sheet, containerStyle]}
      customHeaderStyles={style.header}
    >
      <View style={[style.content, contentStyle]}>
        {Icon}
        <Typography
          role={title ? 'heading' : undefined}
          variant={titleFontSize}
          fontWeight={titleFontWeight}
          fontFamily={titleFontType}
          textStyle={[style.title, titleStyle]}
        >
          {title}
        </Typography>
        {children}
        {confirmButton && (
          <View style={[style.button, buttonContainerStyle]}>
            <PrimaryButton {...confirmButton} />
          </View>
        )}
      </View>
    </BottomOffCanvasModal>
  );
});

function DrawerConfirmationStyles({colors}: TallimoTheme) {
  const {white} = colors.neutrals;

  return StyleSheet.create({
    sheet: {backgroundColor: white},
    header: {alignItems: 'center', paddingHorizontal: resPx(6), backgroundColor: white},
    content: {alignItems: 'center', justifyContent: 'space-between'},
    title: {textAlign: 'center', paddingBottom: resPx(16)},
    button: {width: '100%', paddingVertical: resPx(8)},
  });
}
