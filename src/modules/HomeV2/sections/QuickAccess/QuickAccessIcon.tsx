/*
 * Finds the drawing for a card's key and colours it by type and state.
 */
import {resPx, useTheme} from 'native-ui-kit';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import * as kit from 'native-ui-kit/icons/outlines';
import type {ComponentType} from 'react';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';
import {drawTabIcon} from '@/modules/core/design/legacy/icons/drawTabIcon';
import type {quickAccessActions} from './quickAccessActions';

export const QuickAccessItemType = {PRIMARY: 'primary', DEFAULT: 'default'} as const;

/**
 * The record is typed by the keys of quickAccessActions, so a new action without a drawing here
 * doesn't compile.
 */
const drawings: Record<keyof typeof quickAccessActions, ComponentType<DrawingProps>> = {
  generate_incomes: kit.CoinsIcon,
  promos: kit.LabelIcon,
  purchases: kit.CartIcon,
  buy_product: kit.BasketIcon,
  sale_history: kit.ReceiptIcon,
  expense: kit.BillIcon,
  sale: kit.MoneyIcon,
  recharge: kit.PhoneIcon,
  recharge_account: kit.WalletIcon,
  stock: kit.PackageIcon,
  streaming: kit.PlayIcon,
  see_menu: drawTabIcon('MenuInventory'),
};

interface QuickAccessIconProps extends DrawingProps {
  /** The key of the card; another name draws nothing. */
  name?: string;
  type?: string;
  disabled?: boolean;
}

export function QuickAccessIcon({name = '', type, disabled = false, ...drawingProps}: QuickAccessIconProps) {
  const {primary} = useTheme().theme.colors;
  const {secondarys, neutrals} = TallimoTheme.PALETTE;
  // Looks at own keys only: a name such as 'toString' exists on every object and would otherwise
  // pass for a drawing.
  if (!Object.hasOwn(drawings, name)) return null;

  const Drawing = drawings[name as keyof typeof drawings];
  // Only 'default' gets the secondary colour; a missing or unknown type is drawn in the primary
  // one.
  const ownColor = type === QuickAccessItemType.DEFAULT ? secondarys.secondary700 : primary.primary_500;
  const color = disabled ? neutrals.neutralsGray600 : ownColor;
  // The caller's drawing props come last and so replace this colour and size.
  return <Drawing color={color} fill={color} width={resPx(20)} height={resPx(20)} {...drawingProps} />;
}
