import {useTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/** The buttons at the foot of a bottom sheet. */
export function BottomActions({children}: {children: ReactNode}) {
  const {spacing} = useTheme().theme;
  const {bottom} = useSafeAreaInsets();

  return <View style={{paddingHorizontal: spacing.m, paddingBottom: spacing.m + bottom}}>{children}</View>;
}
