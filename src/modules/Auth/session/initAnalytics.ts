import type {CountryStoreType} from '@/data/storeTypes/storeTypes';
import {setUserEvents} from '@/modules/core/attribution/setUserEvents';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {SessionUser} from '@/modules/core/session/Session';
import type {Store} from '@/modules/core/stores/Store';
import {ROLE, ROLE_MAP} from '@/modules/core/tables/roles';
import {appAnalytics} from '@/platform/appAnalytics';
import {attribution} from '@/platform/attribution';
import {crashLog} from '@/platform/crashLog';
import {crashReporter} from '@/platform/crashReporter';
import {engagement} from '@/platform/engagement';
import {inAppMessaging} from '@/platform/inAppMessaging';
import {productAnalytics} from '@/platform/productAnalytics';

interface WhoAndWhere {
  user: SessionUser;
  store: Store;
  storeType?: CountryStoreType;
}

// The reports know no name for cooks.
const getRoleName = (userType: number) => (userType === ROLE.COOK ? '' : (ROLE_MAP.get(userType)?.name ?? ''));

/** Tells the analytics and crash services who is signed in, and in which store. */
export async function initAnalytics({user, store, storeType}: WhoAndWhere) {
  const userType = getRoleName(store.userType);
  const email = user.email ?? '';
  const phone = user.phone ?? '';
  const firstName = user.first_name ?? '';
  const lastName = user.last_name ?? '';
  const common = {
    store_id: store.id,
    store_name: store.name,
    user_type: userType,
    user_first_name: firstName,
    user_last_name: lastName,
    user_email: email,
  };

  appAnalytics.setUserId(user.id);
  appAnalytics.setUserProperties({
    ...common,
    store_type: storeType?.name ?? '',
    user_id: user.id,
    user_phone: phone,
  });

  engagement.changeUser(user.id);
  engagement.setUser({firstName, lastName, phone, email});

  productAnalytics.setUserId(user.id);
  productAnalytics.identify({
    setOnce: {user_id: user.id},
    set: {...common, store_type: String(store.storeTypeId ?? '')},
  });

  await Promise.all([
    inAppMessaging.setSuppressed(false),
    crashLog.setUserId(user.id),
    crashLog.setAttributes({email, phone, countryId: String(user.country_id)}),
  ]);

  setUserEvents(user.uid);
  crashReporter.setUser({id: user.id, uid: user.uid, email});
}

onSessionEnd(() => {
  appAnalytics.setUserId(null);
  productAnalytics.setUserId(null);
  attribution.clearUserId();
  crashReporter.setUser(null);
  return inAppMessaging.setSuppressed(true);
});
