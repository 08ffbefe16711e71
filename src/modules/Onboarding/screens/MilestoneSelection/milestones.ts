import type {OptionCardProps} from '@/modules/Onboarding/components/OptionCard';
import {MacrocategoryId} from '@/modules/Onboarding/types';

const {PRODUCTS, SERVICES, FOOD, NONE} = MacrocategoryId;
/** What a business sells, by whom the goals are for. */
export const Macrocategory = {PRODUCTS, SERVICES, RESTAURANT: FOOD, NONE} as const;

type Kind = 'others' | 'restaurant';

interface Milestone {
  key: 'salesTracking' | 'tables' | 'debtControl' | 'menu' | 'inventory' | 'stats' | 'clients' | 'tasks';
  id: number;
  /** The kinds of business that it is offered to. */
  macrocategories: Kind[];
  icon: OptionCardProps['icon'];
}

const all: Kind[] = ['others', 'restaurant'];
const tables = require('@/modules/Onboarding/pictures/tables.png');
const menu = require('@/modules/Onboarding/pictures/menu.png');

/** What an owner may want to achieve. The back end knows the ids. */
export const MILESTONES_MAP: Milestone[] = [
  {key: 'salesTracking', id: 1, macrocategories: all, icon: 'core.book'},
  {key: 'tables', id: 2, macrocategories: ['restaurant'], icon: tables},
  {key: 'debtControl', id: 3, macrocategories: all, icon: 'modules.debts.emptyDebts'},
  {key: 'menu', id: 4, macrocategories: ['restaurant'], icon: menu},
  {key: 'inventory', id: 5, macrocategories: ['others'], icon: 'core.inventory'},
  {key: 'stats', id: 6, macrocategories: all, icon: 'modules.movements.web'},
  {key: 'clients', id: 7, macrocategories: all, icon: 'modules.movements.profile'},
  {key: 'tasks', id: 8, macrocategories: all, icon: 'core.checkList'},
];

/** A goal in the owner's own words, which stands alone. */
export const CUSTOM_MILESTONE = 9;
