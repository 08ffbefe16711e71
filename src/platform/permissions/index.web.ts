import type {PermissionAnswer, Permissions} from './types';

const browserNames = {camera: 'camera', position: 'geolocation'} as const;
const answers: Record<PermissionState, PermissionAnswer> = {granted: 'granted', prompt: 'denied', denied: 'blocked'};

const check: Permissions['check'] = async (name) => {
  if (name === 'contacts') return 'contacts' in navigator ? 'granted' : 'unavailable';
  if (name !== 'camera' && name !== 'position') return 'unavailable';
  const {state} = await navigator.permissions.query({name: browserNames[name] as PermissionName});
  return answers[state];
};

/** A browser asks only when the camera or the position is really used. */
async function askByUse(name: 'camera' | 'position') {
  if (name === 'camera') {
    const stream = await navigator.mediaDevices.getUserMedia({video: true});
    stream.getTracks().forEach((track) => track.stop());
  } else {
    await new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject));
  }
}

export const permissions: Permissions = {
  check,
  async request(name) {
    if (name !== 'camera' && name !== 'position') return check(name);
    // What was allowed for this once counts, though the browser may ask again next time.
    return askByUse(name).then(
      () => 'granted',
      () => check(name),
    );
  },
};
