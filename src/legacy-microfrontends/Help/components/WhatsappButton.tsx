import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {RoundedButton} from '@/modules/core/design/legacy/RoundedButton';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {useWhatsAppButton} from '../hooks/useWhatsAppButton';

interface WhatsappButtonProps {
  title?: string;
  /** The small one shows the icon alone. */
  size?: 'default' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
}

/** Floats over a page and opens a chat with support. */
export function WhatsappButton({title, size = 'default', containerStyle}: WhatsappButtonProps) {
  const {helpWhatsApp} = useLanguageContext().profile;
  const {onClickWhatsappButton} = useWhatsAppButton();
  const isSmall = size === 'small';
  const {style} = useThemedStyleAdapter(createStyles, {isSmall, bottomInset: useSafeAreaInsets().bottom});
  const label = title ?? helpWhatsApp;

  return (
    <View style={[style.floating, containerStyle]}>
      <RoundedButton
        title={isSmall ? undefined : label}
        accessibilityLabel={isSmall ? label : undefined}
        color={style.chat.backgroundColor}
        height={resPx(48)}
        size="auto"
        icon={<AppIcon name="whatsapp" color={style.chat.color} style={style.icon} />}
        baseContainer={style.button}
        onPress={onClickWhatsappButton}
      />
    </View>
  );
}

interface ButtonPlace {
  isSmall: boolean;
  bottomInset: number;
}

const createStyles = ({colors, spacing, isSmall, bottomInset}: TallimoTheme & ButtonPlace) =>
  StyleSheet.create({
    floating: {position: 'absolute', right: spacing.m, bottom: spacing.m + bottomInset},
    chat: {color: colors.neutrals.white, backgroundColor: colors.semantic.success.success_500},
    icon: {marginRight: isSmall ? 0 : spacing.xs},
    button: {margin: 0},
  });
