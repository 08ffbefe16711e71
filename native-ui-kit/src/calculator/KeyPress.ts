import type {NativeSyntheticEvent} from 'react-native';

/** A key of a real keyboard. */
export type KeyPress = NativeSyntheticEvent<{
  key: string;
  ctrlKey?: boolean;
  metaKey?: boolean;
  altKey?: boolean;
  repeat?: boolean;
}>;
