import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {BottomActionsContainer as PageFooter} from '@/modules/core/design/BottomActionsContainer';

/** The round buttons side by side at the foot of a page. */
export function BottomActionsContainer({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);
  return <PageFooter containerStyle={style.row}>{children}</PageFooter>;
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      paddingHorizontal: spacing.xs,
      borderTopLeftRadius: resPx(16),
      borderTopRightRadius: resPx(16),
    },
  });
