import {guardLastPress, pressGuard} from 'native-ui-kit/overlays/guardLastPress';
import {useEffect, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {navigationRef} from '../navigation/navigationRef';

/**
 * The main buttons of many pages lie in the same place, so the second half of a double press would land on the next
 * page and record a sale that nobody has looked at. A sheet it would close again, and below one that has closed it would
 * change what was chosen there. For a moment that spot takes no press; all others work at once.
 */
export function SecondPressGuard({children}: {children: ReactNode}) {
  useEffect(() => {
    let page = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      const newPage = navigationRef.getCurrentRoute()?.key;
      if (newPage !== page) guardLastPress();
      page = newPage;
    });
  }, []);

  return (
    <View style={styles.app} {...pressGuard}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({app: {flex: 1}});
