import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

const MESSAGES = {
  es: 'Esta sección no está disponible.',
  pt: 'Esta seção não está disponível.',
};

export function Unavailable() {
  const {i18n} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.screen}>
      <Typography textStyle={style.message}>{MESSAGES[i18n.language === 'pt' ? 'pt' : 'es']}</Typography>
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
