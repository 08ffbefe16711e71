import {StyleSheet, View} from 'react-native';
import {LAUNCH_SCREEN} from './launchScreenLook';

const styles = StyleSheet.create({surface: {flex: 1, backgroundColor: LAUNCH_SCREEN.backgroundColor}});

/** Keeps the colour of the launch screen while what follows it is loading. */
export const launchSurface = <View style={styles.surface} />;
