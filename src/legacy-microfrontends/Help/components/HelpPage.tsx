import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {ContentHolder} from '@/modules/core/design/legacy/commons/ContentHolder';
import {RoundedButton} from '@/modules/core/design/legacy/RoundedButton';
import {useSelectTranslations} from '../hooks/useSelectTranslations';
import {useWhatsAppButton} from '../hooks/useWhatsAppButton';

interface HelpPageProps {
  children: ReactNode;
  /** Lets a chat with support float over the page. */
  hasChatButton?: boolean;
}

export function HelpPage({children, hasChatButton = true}: HelpPageProps) {
  const {T} = useSelectTranslations();
  const {onClickWhatsappButton} = useWhatsAppButton();
  const {style} = useThemedStyleAdapter(createStyles, {hasChatButton, bottomInset: useSafeAreaInsets().bottom});

  return (
    <ContentHolder>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={style.content}>
        {children}
      </ScrollView>
      {hasChatButton && (
        <View style={style.floating}>
          <RoundedButton
            title={T.needHelp}
            color={style.chat.backgroundColor}
            height={resPx(48)}
            size="auto"
            icon={<AppIcon name="whatsapp" color={style.chat.color} style={style.icon} />}
            baseContainer={style.button}
            onPress={onClickWhatsappButton}
          />
        </View>
      )}
    </ContentHolder>
  );
}

interface PagePlace {
  hasChatButton: boolean;
  bottomInset: number;
}

const createStyles = ({colors, spacing, hasChatButton, bottomInset}: TallimoTheme & PagePlace) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      gap: spacing.s,
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.m,
      // The last lines can be scrolled clear of the button.
      paddingBottom: hasChatButton ? resPx(92) + bottomInset : Math.max(spacing.l, bottomInset),
    },
    floating: {position: 'absolute', right: spacing.m, bottom: Math.max(spacing.m, bottomInset)},
    chat: {color: colors.neutrals.white, backgroundColor: colors.semantic.success.success_500},
    icon: {marginRight: spacing.xs},
    button: {margin: 0},
  });
