import {resPx} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {Animated, Easing, Platform, StyleSheet} from 'react-native';

const HALF_TURN = {duration: 1500, easing: Easing.inOut(Easing.quad), useNativeDriver: Platform.OS !== 'web'};

/** A phone that floats gently up and down. */
export function SignInAnimation({height}: {height: number}) {
  const [lift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const floating = Animated.loop(
      Animated.sequence([
        Animated.timing(lift, {toValue: -resPx(8), ...HALF_TURN}),
        Animated.timing(lift, {toValue: 0, ...HALF_TURN}),
      ]),
    );
    floating.start();
    return () => floating.stop();
  }, [lift]);

  return (
    <Animated.Image
      source={require('./signIn.png')}
      resizeMode="contain"
      style={[styles.picture, {height, transform: [{translateY: lift}]}]}
      accessible={false}
    />
  );
}

const styles = StyleSheet.create({picture: {width: '100%'}});
