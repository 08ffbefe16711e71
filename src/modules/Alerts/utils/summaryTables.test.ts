import {esCO} from '@/data/tree/esCO';
import {AlertIds, type InboxAlert} from '@/modules/Alerts/types';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {parseData} from './alertDetails';
import {summaryAlertAccumulativeDebtsFactory, summaryAlertBalanceFactory, summaryAlertFactory} from './summaryTables';

const figures = {
  sells: {quantity: 3, value: 450},
  spends: {quantity: 0, value: 80},
  cash_closing: 450,
  debts_receivable: {quantity: 1, value: 90},
};

it.each([
  {
    what: 'the sheet',
    changed: {},
    lists: ['3 ventas por un total', '0 gastos por un total', 'Balance', '1 venta que me deben'],
  },
  {
    what: 'the picture',
    isReceipt: true,
    changed: {},
    lists: ['3 ventas por un total', 'Balance', '1 venta con deuda'],
  },
  {
    what: 'an even picture',
    isReceipt: true,
    changed: {cash_closing: 0},
    lists: ['3 ventas por un total', '1 venta con deuda'],
  },
  {what: 'another alert', type: AlertIds.DEFAULT, changed: {}, lists: []},
])('lists in $what what belongs there', ({type = AlertIds.DAILY_TRX_SUMMARY, changed, isReceipt, lists}) => {
  const summary = {
    alert: {alertTypeId: type} as InboxAlert,
    details: parseData(JSON.stringify({...figures, ...changed}))!,
    country: COUNTRIES_V2[0]!,
    translations: esCO.inBox.alerts.summaryDetails,
    isReceipt,
  };
  const rows = [
    ...summaryAlertFactory(summary).flatMap(({data}) => data),
    summaryAlertBalanceFactory(summary),
    ...summaryAlertAccumulativeDebtsFactory(summary).flatMap(({data}) => data),
  ];

  expect(rows.flatMap(({cols}) => cols.slice(0, 1)).map(({label}) => label)).toEqual(lists);
});
