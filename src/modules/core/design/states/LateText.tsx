import {SpokenText} from 'native-ui-kit';
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';

/** A text only for those who can't see the page. They hear it once, when it has held for a while. */
export function LateText({delay, children}: {delay: number; children: string}) {
  const [heard, setHeard] = useState('');

  useEffect(() => {
    if (heard) return;
    const waiting = setTimeout(setHeard, delay, children);
    return () => clearTimeout(waiting);
  }, [heard, delay, children]);

  return heard && <SpokenText textStyle={styles.unseen}>{heard}</SpokenText>;
}

const styles = StyleSheet.create({
  unseen: {position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent'},
});
