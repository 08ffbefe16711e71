import {useQuery} from '@tanstack/react-query';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';
import {useOnReturn} from '@/modules/core/navigation/useOnReturn';
import {useSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {homeService} from '@/modules/HomeV2/repositories/homeService';
import {crashReporter} from '@/platform/crashReporter';
import {device} from '@/platform/device';

const StatisticsCardType = {PRODUCT: 'product', EARNINGS: 'earnings'} as const;

export interface ProductCardData {
  type: 'product';
  label?: string;
  name?: string;
  value?: number;
  imageUrl?: string;
}

export interface EarningsCardData {
  type: 'earnings';
  label?: string;
  value?: number;
  /** In percent, without a sign; missing when there was nothing to compare with. */
  variation?: number;
  isPositive?: boolean;
  comparisonLabel?: string;
}

export type StatisticsCardData = ProductCardData | EarningsCardData;

export const isProductCard = (card: StatisticsCardData): card is ProductCardData =>
  card.type === StatisticsCardType.PRODUCT;
export const isEarningsCard = (card: StatisticsCardData): card is EarningsCardData =>
  card.type === StatisticsCardType.EARNINGS;

/** Ready to be shown as it comes. */
export interface StatisticsSectionData {
  hasRealStats?: boolean;
  subtitle?: string;
  cards?: StatisticsCardData[];
  /** `route` is the screen that a press opens. */
  cta?: {label?: string; route?: string};
}

export function useStatisticsData() {
  const {store, user} = useSession();
  const {country} = useGlobalContext();
  const timezone = useStoreTimeZone();
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const queryParams = {
    storeId: store.id,
    timezone,
    userId: user.id,
    countryId: String(country.id),
    isRestaurant,
    appOs: device.platformName,
  };

  const query = useQuery({
    queryKey: ['STATISTICS_SECTION', queryParams],
    queryFn: async () => {
      try {
        const {data} = await homeService.getSDUIHomeStatistics<StatisticsSectionData>({queryParams});
        return data;
      } catch (error) {
        crashReporter.captureException(new Error('[useStatisticsData] Error fetching statistics'), {
          level: 'error',
          extra: {error},
        });
        throw error;
      }
    },
    retry: 1,
    refetchOnWindowFocus: true,
  });
  // Other screens change what this tells of the store.
  useOnReturn(() => void query.refetch({cancelRefetch: false}));
  return query;
}
