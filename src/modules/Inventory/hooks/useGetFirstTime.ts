import {useQuery} from '@tanstack/react-query';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiFirstTimeRepository} from '@/modules/Inventory/repositories/apiFirstTimeRepository';
import {getFirstTime} from '@/modules/Inventory/repositories/useCases';

/** Hints of the inventory, as the back end names them. */
export const FirstTime = {
  PRODUCT_VARIANT_MODAL_SHOWED: 'product_variant_modal_showed',
  SORTING_TOOLTIP_SHOWED: 'sorting_tooltip_showed',
} as const;

/** The hints that the user has closed for good. */
export function useGetFirstTime() {
  const {user} = useSession();
  return useQuery({queryKey: ['firstTime'], queryFn: () => getFirstTime(apiFirstTimeRepository)(user.id)});
}
