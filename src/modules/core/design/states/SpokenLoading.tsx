import {SpokenText} from 'native-ui-kit';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';

const SLOW_MS = 1000;

/** Tells those who can't see it that something still loads, once it takes a while. */
export function SpokenLoading() {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const waiting = setTimeout(setIsSlow, SLOW_MS, true);
    return () => clearTimeout(waiting);
  }, []);

  return isSlow && <SpokenText textStyle={styles.unseen}>{getSpokenLabel('loading')}</SpokenText>;
}

const styles = StyleSheet.create({
  unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent'},
});
