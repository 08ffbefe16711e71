import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

/** The box with what else the app can do for the store. */
export function SuggestedSection({children}: {children?: ReactNode}) {
  const {t} = useTranslation('translation', {keyPrefix: 'home'});
  const {style} = useThemedStyleAdapter(SuggestedSectionStyles);

  return (
    <View style={style.section}>
      <Typography role="heading" variant="l" fontWeight="800">
        {t('suggestions.title')}
      </Typography>
      <View style={style.box}>{children}</View>
    </View>
  );
}

const SuggestedSectionStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    section: {gap: spacing.m, paddingHorizontal: spacing.m},
    box: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: spacing.m,
      paddingVertical: spacing.m,
      borderWidth: resPx(2),
      borderColor: colors.neutrals.gray_300,
      borderRadius: corners.xl,
    },
  });
