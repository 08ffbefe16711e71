import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

/** Stands in place of an area that this app doesn't have. */
export function Unavailable() {
  const {t} = useTranslation('translation', {keyPrefix: 'home'});
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.screen}>
      <Typography textStyle={style.message}>{t('unavailable')}</Typography>
    </View>
  );
}

function createStyles({colors, spacing}: TallimoTheme) {
  return StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.l,
      backgroundColor: colors.neutrals.white,
    },
    message: {textAlign: 'center'},
  });
}
