import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pulse} from 'native-ui-kit/skeletons/Pulse';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';

interface PageLoadingProps {
  /** The heights of what will stand there, from top to bottom. */
  bars: number[];
  /** Those of the buttons at the foot of the page. */
  buttons?: number[];
  /** What comes before the bars. */
  children?: ReactNode;
  testID: string;
}

/** Stands in place of a page until its data is there. */
export function PageLoading({bars, buttons = [], children, testID}: PageLoadingProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const drawBars = (heights: number[]) => heights.map((height, index) => <LoadingBlock key={index} height={height} />);

  return (
    <Pulse aria-busy style={style.page} testID={testID}>
      {children}
      {drawBars(bars)}
      {buttons.length > 0 && (
        <BottomActionsContainer containerStyle={style.buttons}>{drawBars(buttons)}</BottomActionsContainer>
      )}
    </Pulse>
  );
}

interface LoadingBlockProps {
  height: number;
  /** Without a width it takes the room that there is. */
  width?: number;
  isRound?: boolean;
}

export const LoadingBlock = ({height, width, isRound = false}: LoadingBlockProps) => (
  <View
    style={[
      {height: resPx(height), borderRadius: resPx(isRound ? height / 2 : 12), backgroundColor: '#E0E0E0'},
      width ? {width: resPx(width)} : {alignSelf: 'stretch'},
    ]}
  />
);

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, gap: spacing.m, padding: spacing.m, backgroundColor: colors.neutrals.gray_100, overflow: 'hidden'},
    buttons: {position: 'absolute', left: 0, right: 0, bottom: 0, width: 'auto', paddingVertical: spacing.s},
  });
