import {Loader} from 'native-ui-kit';
import {Image, StyleSheet, View} from 'react-native';
import {Text} from '../components/foundations/Text';
import {colors, spacing} from '../components/foundations/tokens';
import {useGetFirstTimes} from '../hooks';
import {ROUTES} from '../routes';
import {CommonView} from '../services/CommonView';
import {Redirect} from './Redirect';

/** Sends those who don't know the wallet yet to its introduction, all others to its home. */
export function LoadingLoad() {
  const {viewState} = useGetFirstTimes();

  return (
    <CommonView
      state={viewState}
      onLoading={() => <LoadingView />}
      onError={() => <LoadingView />}
      onData={(flags) => (
        <Redirect
          screen={flags && flags.valuePropWallet ? ROUTES.WALLET_HOME : ROUTES.VALUE_PROP_WALLET_FIRST_SECTION}
        />
      )}
    />
  );
}

function LoadingView() {
  return (
    <View style={styles.page} testID="wallet-loading-module">
      <Image
        source={require('../../../../assets/es-CO/tallimoFull.png')}
        resizeMode="contain"
        alt="Tallimo"
        style={styles.logo}
      />
      <Text bold style={styles.text}>
        Cargando...
      </Text>
      <Loader size="xl" color={colors.primary[500]} />
      <Image
        source={require('../assets/illustrations/valueProp/characters.png')}
        resizeMode="contain"
        alt=""
        style={styles.characters}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.m},
  logo: {width: '60%', height: '20%'},
  text: {textTransform: 'uppercase'},
  characters: {width: '80%', height: '20%'},
});
