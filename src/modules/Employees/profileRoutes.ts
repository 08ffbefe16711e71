import {lazyScreen} from '@/modules/core/navigation/lazyScreen';

export type ProfileParamList = {
  Profile: undefined;
  EditUser: {user_id: string};
  WebViewDocs: {source: string};
};

export const ProfileNavigator = lazyScreen(() => import('./ProfileNavigator'), 'ProfileNavigator');
