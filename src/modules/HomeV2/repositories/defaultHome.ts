/*
 * Builds a fixed layout of two sections, quick access and suggestions, each with its cards as
 * `blocks`. The titles are translated by the `t` that is passed in, at the time of the call, so
 * another language needs another call.
 */
import type {TFunction} from 'i18next';
import type {HomeSection} from '@/modules/HomeV2/types';

/**
 * `blocks` is a list for a section and null for a card. `offlineSupport` isn't inherited: the
 * quick access section has true while the sale card in it has false, so it has to be given for
 * each node.
 */
const node = (
  id: string,
  uiType: string,
  offlineSupport: boolean,
  data: object,
  blocks: HomeSection[] | null = null,
) => ({
  id,
  uiType,
  offlineSupport,
  data,
  blocks,
});

/** What the Home tab shows before the home service has answered for the first time. */
export const getDefaultHome = (t: TFunction): HomeSection[] => [
  node('quick_access_section', 'home_quick_access', true, {}, [
    node('create_sale', 'quick_access', false, {
      id: 1,
      key: 'sale',
      title: t('home.quickAccess.sale'),
      type: 'primary',
    }),
    node('create_expense', 'quick_access', false, {
      id: 2,
      key: 'expense',
      title: t('home.quickAccess.expense'),
      type: 'default',
    }),
  ]),
  node('suggested_section', 'home_suggested', true, {}, [
    node('debts_suggested', 'suggested_action', true, {id: 1, title: t('debts.title'), key: 'debts'}),
    node('statistics_suggested', 'suggested_action', false, {
      id: 2,
      title: t('home.statistics.title'),
      key: 'statistics',
    }),
    node('clients_suggested', 'suggested_action', true, {id: 3, title: t('contactsV2.client.header'), key: 'clients'}),
    node('providers_suggested', 'suggested_action', false, {
      id: 4,
      title: t('contactsV2.provider.header'),
      key: 'providers',
    }),
    node('employees_suggested', 'suggested_action', false, {
      id: 5,
      title: t('employees.titles.employeesList'),
      key: 'employees',
    }),
  ]),
];
