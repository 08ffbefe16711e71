import {useEffect, useState} from 'react';
import {navigationRef} from '../navigation/navigationRef';
import {queryClient} from '../query/queryClient';

// "Back" can wake an earlier page as it was left, without what was recorded since. What loads already isn't asked twice.
window.addEventListener('pageshow', ({persisted}) => {
  if (persisted) void queryClient.invalidateQueries({}, {cancelRefetch: false});
});

/** The step at which the app was opened, when there are any since. Older browsers can't tell. */
function findFirstStep() {
  const {navigation} = window;
  const earlier = navigation?.entries().slice(0, navigation.currentEntry?.index) ?? [];
  return earlier.find(({sameDocument}) => sameDocument);
}

/**
 * Whether the navigation container follows the browser's history. After signing in or a reload the earlier steps lead to
 * pages that are gone, so the browser first returns to where the app was opened, and the next page takes that place.
 */
export function useBrowserHistory() {
  const [isFollowed, setIsFollowed] = useState(() => !findFirstStep());

  useEffect(() => {
    let stack = navigationRef.getRootState()?.key;
    return navigationRef.addListener('state', () => {
      const newStack = navigationRef.getRootState()?.key;
      if (newStack !== stack && findFirstStep()) setIsFollowed(false);
      stack = newStack;
    });
  }, []);

  useEffect(() => {
    const firstStep = findFirstStep();
    if (isFollowed || !firstStep) return;
    // It ends in failure when the user goes elsewhere meanwhile.
    const follow = () => setIsFollowed(true);
    window.navigation?.traverseTo(firstStep.key).finished?.then(follow, follow);
  }, [isFollowed]);

  return isFollowed;
}
