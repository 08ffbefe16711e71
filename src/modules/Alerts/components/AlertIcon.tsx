import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {HomeIcon, WarningIcon} from 'native-ui-kit/icons/outlines';
import {StyleSheet, View} from 'react-native';
import {AlertIds} from '@/modules/Alerts/types';
import {Icons} from '@/modules/core/design/icons/Icons';

const drawings = {
  Info: Icons.info,
  Money: Icons.receipt,
  Alert: WarningIcon,
  Home: HomeIcon,
  Inventory: Icons.product,
  TrendUp: Icons.statsTrendUp,
  TrendDown: Icons.statsTrendDown,
  JuridicalBalance: Icons.balance,
};

export type AlertIconName = keyof typeof drawings;

export function AlertIcon({iconName, ...drawingProps}: DrawingProps & {iconName: AlertIconName}) {
  const Drawing = drawings[iconName];
  return <Drawing {...drawingProps} />;
}

type PictogramName = 'Info' | 'Money' | 'Inventory';

const pictograms: Record<AlertIds, PictogramName> = {
  [AlertIds.DAILY_TRX_SUMMARY]: 'Money',
  [AlertIds.WEEKLY_TRX_SUMMARY]: 'Money',
  [AlertIds.MONTHLY_TRX_SUMMARY]: 'Money',
  [AlertIds.TRX_CXP_CXC]: 'Money',
  [AlertIds.WEEKLY_INVENTORY_INSIGHTS]: 'Inventory',
  [AlertIds.DEFAULT]: 'Info',
};

/** Tells the kinds of alert apart at a glance. */
export function AlertPictogram({alertTypeId, testID}: {alertTypeId: AlertIds; testID?: string}) {
  const iconName = pictograms[alertTypeId];
  const {style} = useThemedStyleAdapter(createStyles, {iconName});

  return (
    <View style={style.disc} testID={testID}>
      <AlertIcon iconName={iconName} fill={style.icon.color} width={resPx(24)} height={resPx(24)} />
    </View>
  );
}

function createStyles({colors, iconName}: TallimoTheme & {iconName: PictogramName}) {
  const {success, info} = colors.semantic;
  const [backgroundColor, color] = {
    Money: [success.success_100, success.success_700],
    Inventory: [colors.primary.primary_100, colors.neutrals.gray_900],
    Info: [colors.neutrals.white, info.info_700],
  }[iconName] as [string, string];

  return StyleSheet.create({
    disc: {
      width: resPx(48),
      height: resPx(48),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(24),
      backgroundColor,
    },
    icon: {color},
  });
}
