import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {Movements} from './Movements';

/** The Balance tab. */
export function MovementsLoad() {
  const {user} = useSession();
  const navigation = useNavigation();
  const hasAskedForName = useRef(false);

  // A first sale can open this tab, and its confirmation comes before the question.
  useFocusEffect(
    useCallback(() => {
      if (user.first_name || hasAskedForName.current) return;
      hasAskedForName.current = true;
      navigation.navigate('CompleteProfileModal');
    }, [user, navigation]),
  );

  return <Movements />;
}
