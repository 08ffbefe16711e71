import {resPx} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import type {ReactNode} from 'react';
import {Pressable} from 'react-native';

interface HeaderButtonProps {
  label: string;
  testID?: string;
  /** Side of the icon. */
  size?: number;
  onPress: () => void;
  children: ReactNode;
}

export const HeaderButton = ({label, size = 24, ...pressableProps}: HeaderButtonProps) => (
  <Pressable role="button" accessibilityLabel={label} style={touchTarget(resPx(size))} {...pressableProps} />
);
