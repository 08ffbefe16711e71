import {addDays, toDay, wholeDays} from '../books/calendar';
import {getLanguage} from '../books/languages';
import {getSales, listSoldProducts} from '../books/statistics';
import {isRestaurant} from '../books/storeTypes';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import {homeTexts} from './texts';

const DAYS = 7;

/** The last seven days beside the seven before them. */
export function createStatisticsWidget(db: Database, member: Member, countryId: number, timeZone: string) {
  const {statistics: texts} = homeTexts[getLanguage(countryId)];
  const today = toDay(Date.now(), timeZone);
  const range = wholeDays(addDays(today, 1 - DAYS), today, timeZone);
  const {totalSales, totalProfit, totalProfitMargin} = getSales(db, member, {...range, timeUnit: 'custom', timeZone});
  const [best] = listSoldProducts(db, member, range);

  return {
    hasRealStats: totalSales > 0,
    subtitle: totalSales > 0 ? texts.subtitle : texts.noSales,
    cards: [
      best && {
        type: 'product',
        label: isRestaurant(db, member.storeId) ? texts.bestDish : texts.bestProduct,
        name: best.productName,
        value: best.totalSales,
        imageUrl: best.imageUrl ?? undefined,
      },
      {
        type: 'earnings',
        label: texts.earnings,
        value: totalProfit,
        // Nothing can be said in percent of earnings after none.
        ...(totalProfitMargin !== null && {
          // The app writes the sign.
          variation: Math.abs(Math.round(totalProfitMargin)),
          isPositive: Math.round(totalProfitMargin) >= 0,
          comparisonLabel: texts.comparison,
        }),
      },
    ].filter(Boolean),
    cta: {label: texts.seeAll, route: 'Stats'},
  };
}
