import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import type {ComponentType, ReactElement} from 'react';
import {useTranslation} from 'react-i18next';
import {STORE_PERSONAL} from '@/data/storeTypes/storeTypes';
import {Divider} from '@/modules/core/design/Divider';
import {Icons} from '@/modules/core/design/icons/Icons';
import {IconButtonIcons} from '@/modules/core/design/legacy/icons/IconButtonIcons';
import {printer} from '@/platform/printer';
import type {MenuEvents} from './useMenuEvents';

export interface MenuOption {
  id: number;
  title: string;
  icon: ReactElement;
  /** The member of the menu's events that answers a press. */
  event: keyof MenuEvents;
  /** Where the option is offered; everywhere without it. */
  countriesAvailable?: number | number[];
}

interface DrawnElement {
  id: number;
  render: () => ReactElement;
  countriesAvailable?: undefined;
}

export type MenuElement = MenuOption | DrawnElement;

const draw = (Drawing: ComponentType<DrawingProps>, color?: string) => (
  <Drawing width={22} height={22} color={color} fill={color} />
);

/** What the profile menu offers for a kind of store, from top to bottom. */
export function useMenuContent({storeName}: {storeName?: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'menu'});

  const personal: MenuElement[] = [
    {
      id: 4,
      title: t('collectionContacts'),
      icon: draw(IconButtonIcons.HandCoins),
      event: 'collectionContactsEvent',
    },
    {id: 5, title: t('paymentContacts'), icon: draw(IconButtonIcons.HandBasket), event: 'paymentContactsEvent'},
  ];

  const business: MenuElement[] = [
    {id: 1, title: t('addBusiness'), icon: draw(IconButtonIcons.Store), event: 'addBusinessEvent'},
  ];
  if (printer.isAvailable) {
    business.push({id: 15, title: t('printer'), icon: draw(Icons.printer), event: 'handlePrinterV2'});
  }

  const common: MenuElement[] = [
    {id: 12, render: () => <Divider height={1} containerStyle={{marginVertical: 15}} />},
    {id: 8, title: t('joinTelegram'), icon: draw(IconButtonIcons.Telegram), event: 'joinTelegram'},
    {id: 9, title: t('joinFacebook'), icon: draw(IconButtonIcons.Facebook), event: 'joinFacebook'},
    {id: 20, title: t('joinWhatsapp'), icon: draw(Icons.whatsapp, 'black'), event: 'joinWhatsapp'},
    {id: 10, title: t('shareTallimoWithFriends'), icon: draw(IconButtonIcons.ShareSocial), event: 'share'},
    {id: 11, title: t('termsAndConditions'), icon: draw(IconButtonIcons.Document), event: 'termsAndConditions'},
    {id: 14, title: t('dataTreatmentTitle'), icon: draw(IconButtonIcons.Shield), event: 'dataTreatment'},
    // Both app stores want it in the app itself.
    {
      id: 13,
      title: t('deleteAccountQuestion'),
      icon: draw(IconButtonIcons.Document),
      event: 'handleDeleteAccount',
    },
  ];

  const head = storeName === STORE_PERSONAL ? personal : business;
  // Some communities don't exist in every language, and their names are empty there.
  const menuOptions = [...head, ...common].filter((element) => 'render' in element || element.title);

  return {menuOptions};
}
