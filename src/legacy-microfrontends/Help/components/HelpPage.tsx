import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ContentHolder} from '@/modules/core/design/legacy/commons/ContentHolder';
import {useSelectTranslations} from '../hooks/useSelectTranslations';
import {WhatsappButton} from './WhatsappButton';

interface HelpPageProps {
  children: ReactNode;
  /** Lets a chat with support float over the page. */
  hasChatButton?: boolean;
}

export function HelpPage({children, hasChatButton = true}: HelpPageProps) {
  const {T} = useSelectTranslations();
  const {style} = useThemedStyleAdapter(createStyles, {hasChatButton, bottomInset: useSafeAreaInsets().bottom});

  return (
    <ContentHolder>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={style.content}>
        {children}
      </ScrollView>
      {hasChatButton && <WhatsappButton title={T.needHelp} />}
    </ContentHolder>
  );
}

interface PagePlace {
  hasChatButton: boolean;
  bottomInset: number;
}

const createStyles = ({spacing, hasChatButton, bottomInset}: TallimoTheme & PagePlace) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      gap: spacing.s,
      paddingTop: spacing.xs,
      paddingHorizontal: spacing.m,
      // The last lines can be scrolled clear of the button.
      paddingBottom: hasChatButton ? resPx(92) + bottomInset : spacing.l + bottomInset,
    },
  });
