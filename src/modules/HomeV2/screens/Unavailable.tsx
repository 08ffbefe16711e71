import {StyleSheet, Text, View} from 'react-native';
import {useTranslation} from 'react-i18next';

const MESSAGES = {
  es: 'Esta sección no está disponible.',
  pt: 'Esta seção não está disponível.',
};

export function Unavailable() {
  const {i18n} = useTranslation();

  return (
    <View style={styles.screen}>
      <Text style={styles.message}>{i18n.language === 'pt' ? MESSAGES.pt : MESSAGES.es}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: '#fff'},
  message: {fontSize: 16, textAlign: 'center'},
});
