/*
 * Asks for the combinations of the chosen options and exposes them split into live and deleted
 * ones. The query's own data is merely the number of combinations in the answer; the combinations
 * go into useNewVariantStore, and the lists returned here are read from there. An edit in the
 * store therefore shows at once, without a request.
 */
import {useQuery} from '@tanstack/react-query';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useSession} from '@/modules/core/session/SessionContext';
import {apiVariantsRepository} from '@/modules/Inventory/repositories/apiVariantsRepository';
import {getVariants} from '@/modules/Inventory/repositories/useCases';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {VariantOptionStatus, type ProductVariant, type StoreAttribute} from '@/modules/Inventory/types';
import {assignVariantsIdAndDefaultValues} from '@/modules/Inventory/utils/assignVariantsIdAndDefaultValues';
import {isTooManyCombinations} from '@/modules/Inventory/utils/isTooManyCombinations';

/**
 * Has the back end combine the options of the product that is being created or edited. Each answer goes into the
 * working store once, when it arrives, and the user changes the combinations there.
 */
export function useGetVariants() {
  const {store} = useSession();
  const {clientStateOn} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {flowId, savedAttributes, productVariants, productPrice, takeOverGenerated} = useNewVariantStore();
  // A price of 0 becomes undefined, so a product without a price and one at 0 share the same query
  // key and request.
  const price = productPrice || undefined;
  const attributes = listOptions(savedAttributes);

  const {data, isPending, isFetched, isError, error, refetch} = useQuery({
    queryKey: ['get-variants', {storeId: store.id, price, attributes}, flowId],
    async queryFn({signal}) {
      // Read from the store when the request starts, not from the render, so the latest edits go
      // along. They are left out of the query key, as each edit would otherwise ask again.
      const variants = useNewVariantStore.getState().productVariants;
      const answer = await getVariants(apiVariantsRepository)({storeId: store.id, price, attributes, variants});
      // The query aborts its signal when it is cancelled, for example because its key was left
      // behind. Such a late answer must not enter a store that may hold another product by then.
      if (!signal.aborted && answer.length > 0) {
        takeOverGenerated(assignVariantsIdAndDefaultValues(answer, price));
      }
      // A count of 0 is what makes isEmpty true.
      return answer.length;
    },
    enabled: clientStateOn === true,
    refetchOnMount: false,
    // Options that are taken away and chosen again have to be combined again.
    gcTime: 0,
    meta: {persist: false},
  });

  const isDeleted = ({status}: ProductVariant) => status === VariantOptionStatus.DISABLED;

  return {
    savedAttributes,
    deletedVariants: productVariants.filter(isDeleted),
    variantsWithOutDeleted: productVariants.filter((variant) => !isDeleted(variant)),
    isLoading: isPending,
    isError,
    isEmpty: isFetched && !data,
    hasTooMany: isTooManyCombinations(error),
    refetch,
  };
}

/**
 * Flattens the attributes to one entry per option, in order: a size with S and M gives two entries
 * that both carry the name of the size. Missing ids become empty strings.
 */
const listOptions = (attributes: StoreAttribute[]) =>
  attributes.flatMap(({name, options}) =>
    options.map(({id = '', attributeId = '', value}) => ({attributeId, attributeOptionId: id, name, value})),
  );
