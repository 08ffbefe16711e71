/*
 * Wraps any children in a labelled button whose touch area reaches 10 units beyond them on each
 * side.
 */
import type {ReactNode} from 'react';
import {Pressable} from 'react-native';

interface HeaderButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

export const HeaderButton = ({label, ...pressableProps}: HeaderButtonProps) => (
  <Pressable role="button" accessibilityLabel={label} hitSlop={10} {...pressableProps} />
);
