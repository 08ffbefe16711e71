import {Typography} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Animated, Dimensions, Image, Platform, StyleSheet, useWindowDimensions, View} from 'react-native';
import {launchScreen} from '@/platform/launchScreen';
import {LAUNCH_SCREEN} from './launchScreenLook';

/** Takes the logo from the centre to below the bottom edge. */
const LOGO_DROP = Math.floor(Dimensions.get('window').height / 2) + 162.5;

/** Shown while the session starts; `progress` runs from 0 to 1. */
export function SplashScreen({progress}: {progress: Animated.Value}) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.splashScreen'});
  const {width} = useWindowDimensions();
  const [handOver] = useState(() => new Animated.Value(1));

  const {container, logo} = launchScreen.useHandOver(LAUNCH_SCREEN, () => {
    Animated.timing(handOver, {toValue: 0, duration: 500, useNativeDriver: Platform.OS !== 'web'}).start();
  });

  useEffect(
    () => () => {
      progress.setValue(0);
      // The session may have started before the logo was there to take over.
      launchScreen.hide();
    },
    [progress],
  );

  const contentOpacity = handOver.interpolate({inputRange: [0, 1], outputRange: [1, 0]});
  const logoMove = [
    {translateY: handOver.interpolate({inputRange: [0, 1], outputRange: [LOGO_DROP, 0]})},
    {scale: handOver.interpolate({inputRange: [0, 1], outputRange: [0.6, 1]})},
  ];
  const barWidth = progress.interpolate({inputRange: [0, 1], outputRange: ['0%', '100%']});

  return (
    <View {...container}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.content, {opacity: contentOpacity}]}>
        <Image
          source={require('../../../../../assets/bootsplash/movements.png')}
          resizeMode="contain"
          style={[styles.picture, {width: width / 2, height: width / 2}]}
          alt=""
        />
        <View role="progressbar" accessibilityLabel={t('tagline')} style={styles.track}>
          <Animated.View style={[styles.bar, {width: barWidth}]} />
        </View>
        <Typography color="#fff" textStyle={styles.tagline}>
          {t('tagline')}
        </Typography>
      </Animated.View>
      <Animated.Image {...logo} style={[logo.style, {transform: logoMove}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32},
  picture: {marginTop: 100, marginBottom: 32},
  track: {width: '100%', height: 8, borderRadius: 8, backgroundColor: '#DDE2E8', overflow: 'hidden'},
  bar: {height: 8, borderRadius: 8, backgroundColor: '#10935C'},
  tagline: {textAlign: 'center', marginTop: 24},
});
