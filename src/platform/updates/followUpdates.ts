import {checkForUpdateAsync, fetchUpdateAsync, reloadAsync} from 'expo-updates';
import {followAbsences} from '../appState/followAbsences';

/** Fetches a newer script and tells whether it must be installed at once; nothing when there is none. */
async function fetchUpdate() {
  const {isAvailable, manifest} = await checkForUpdateAsync();
  if (!isAvailable) return undefined;
  await fetchUpdateAsync();
  const metadata = manifest && 'metadata' in manifest ? (manifest.metadata as Record<string, unknown>) : {};
  return {isMandatory: metadata.mandatory === 'true'};
}

export function followUpdates(minimumBackgroundSeconds: number) {
  let isWaiting = false;

  const handleResume = async (secondsAway: number) => {
    if (isWaiting && secondsAway >= minimumBackgroundSeconds) return reloadAsync();
    const update = await fetchUpdate();
    if (update?.isMandatory) return reloadAsync();
    isWaiting ||= Boolean(update);
  };

  // Without a connection the next return to the app tries again.
  return followAbsences((secondsAway) => void handleResume(secondsAway).catch(() => {}));
}
