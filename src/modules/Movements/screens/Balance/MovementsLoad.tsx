import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {Movements} from './Movements';

/** The Balance tab. */
export function MovementsLoad() {
  const {user} = useSession();
  const navigation = useNavigation();
  const hasAskedForName = useRef(false);

  useEffect(() => {
    if (user.first_name || hasAskedForName.current) return;
    hasAskedForName.current = true;
    navigation.navigate('CompleteProfileModal');
  }, [user, navigation]);

  return <Movements />;
}
