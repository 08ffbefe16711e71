/*
 * Wraps a tab's icon as a component that takes drawing props, with the height as its size.
 */
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {TabIcon, type TabIconName} from '@/modules/core/design/tabs/TabIcon';

export const drawTabIcon = (name: TabIconName) =>
  function DrawnTabIcon({color = '#1A2732', height = 24}: DrawingProps) {
    return <TabIcon name={name} color={color} size={Number(height)} />;
  };
