import {resPx} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import type {ReactNode, Ref} from 'react';
import {Pressable, type View} from 'react-native';

interface HeaderButtonProps {
  ref?: Ref<View>;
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
