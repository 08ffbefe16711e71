import {TrackingModule} from './TrackingModule';

/** Tells the attribution service by its account who is signed in. */
export const setUserEvents = (uid: string) => TrackingModule.Tracking?.Singular.setUserID(uid);
