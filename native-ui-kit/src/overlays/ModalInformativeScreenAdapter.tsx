import type {ReactNode} from 'react';
import {Image, StyleSheet, TouchableOpacity, View, type ImageSourcePropType} from 'react-native';
import {Button} from '../buttons/Button';
import {IconButton} from '../buttons/IconButton';
import {TouchArea} from '../layout/TouchArea';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {PlainText} from '../typography/PlainText';
import {getSpokenLabel} from '../typography/spokenLabels';

interface ModalInformativeScreenAdapterProps {
  title?: string;
  subtitle?: string;
  imageSrc?: ImageSourcePropType;
  logo?: ImageSourcePropType;
  buttonText: string;
  handleButton?: () => void;
  secondButtonText?: string;
  handleSecondButton?: () => void;
  /** The close control also needs a `handleCloseIcon`. */
  showCloseIcon?: boolean;
  handleCloseIcon?: () => void;
  renderCloseIcon?: (onClose: () => void) => ReactNode;
}

/** An information page that fills the screen or box that holds it. */
export function ModalInformativeScreenAdapter({
  title,
  subtitle,
  imageSrc,
  logo,
  buttonText,
  handleButton,
  secondButtonText,
  handleSecondButton,
  showCloseIcon = false,
  handleCloseIcon,
  renderCloseIcon,
}: ModalInformativeScreenAdapterProps) {
  const {style} = useThemedStyleAdapter(stylesModalInformative);

  const renderClose = (onClose: () => void) =>
    renderCloseIcon?.(onClose) ?? (
      <View style={style.close}>
        <IconButton
          icon="CloseIcon"
          iconWidth={16}
          iconHeight={16}
          iconColor={style.closeIcon.color}
          onPress={onClose}
          accessibilityLabel={getSpokenLabel('close')}
          testID="CloseIcon"
        />
      </View>
    );

  return (
    <View style={style.page}>
      {showCloseIcon && handleCloseIcon && renderClose(handleCloseIcon)}
      {logo && (
        <View style={style.logoBox}>
          <Image source={logo} resizeMode="contain" alt="" style={style.logo} />
        </View>
      )}
      <View style={style.pictureBox}>
        {imageSrc && <Image source={imageSrc} resizeMode="contain" alt="" style={style.picture} />}
      </View>
      <PlainText role={title ? 'heading' : undefined} style={style.title}>
        {title}
      </PlainText>
      {subtitle ? <PlainText style={style.subtitle}>{subtitle}</PlainText> : null}
      <View style={style.button}>
        <Button
          Label={buttonText}
          size="m"
          onPress={handleButton}
          labelStyle={style.buttonLabel}
          containerStyle={style.buttonBody}
          testID="mainButtonModalAdapter"
        />
      </View>
      <TouchableOpacity
        accessibilityRole={secondButtonText ? 'button' : undefined}
        accessible={Boolean(secondButtonText)}
        focusable={Boolean(secondButtonText)}
        hitSlop={NEARBY_PRESS}
        onPress={handleSecondButton}
      >
        <TouchArea />
        <PlainText style={style.secondAction}>{secondButtonText}</PlainText>
      </TouchableOpacity>
    </View>
  );
}

function stylesModalInformative({colors, spacing, customCorners, typographies}: TallimoTheme) {
  const {secondary_500} = colors.secondary;
  const {wp, hp} = spacing;

  return StyleSheet.create({
    page: {flex: 1, width: '100%', paddingHorizontal: wp.md},
    close: {alignItems: 'flex-end', marginTop: wp.xxs},
    closeIcon: {color: colors.secondary_old.secondary_200},
    logoBox: {alignItems: 'center', marginVertical: resPx(40)},
    logo: {width: resPx(120), height: resPx(40), marginTop: hp.lg},
    pictureBox: {alignItems: 'center'},
    picture: {width: resPx(150), height: resPx(150)},
    title: {
      ...typographies.xl,
      marginTop: resPx(35),
      padding: wp.md,
      fontWeight: 'bold',
      textAlign: 'center',
      color: secondary_500,
    },
    subtitle: {...typographies.m, marginBottom: wp.md, textAlign: 'center', color: secondary_500},
    button: {marginTop: hp.sm},
    buttonLabel: {color: colors.neutrals.white},
    buttonBody: {
      height: resPx(45),
      marginTop: resPx(30),
      borderRadius: customCorners.xl,
      backgroundColor: colors.tertiary.tertiary_600,
    },
    secondAction: {
      ...typographies.m,
      marginTop: hp.sm,
      fontWeight: 'bold',
      textAlign: 'center',
      color: secondary_500,
    },
  });
}
