import {useSession} from '@/modules/core/session/SessionContext';
import {useUserStore} from '@/modules/Profile/hooks/useUserStore';
import {MenuList} from './MenuList';
import {useFilterListByCountryId} from './useFilterListByCountryId';
import {useMenuContent} from './useMenuContent';

/** The first screen of the profile: who is signed in, and what they can do from here. */
export function MenuNavigator() {
  const {storeType, user} = useSession();
  const {firstName, lastName, phone} = useUserStore((state) => state.user);
  const {menuOptions} = useMenuContent({storeName: storeType?.name});
  const menuData = useFilterListByCountryId(menuOptions, 'countriesAvailable');

  return (
    <MenuList menuData={menuData} firstName={firstName} lastName={lastName} phone={phone} imageUrl={user.image_url} />
  );
}
