/*
 * Draws a back button as an `IconButton` with a margin on its left, leaving drawing, colours and
 * size open to the caller. Its spoken label comes from `useIconLabels` and cannot be set by a
 * prop.
 */
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {ArrowBackV2} from 'native-ui-kit/icons/outlines';
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {useIconLabels} from '../../useIconLabels';
import {IconButton} from './IconButton';
import {theme} from './theme';

const {H, HEIGHT, W, PALETTE} = theme.TallimoTheme;

interface GoBackArrowProps {
  arrowIcon?: ComponentType<DrawingProps>;
  onPress?: () => void;
  border?: boolean;
  styleBackground?: string;
  color?: string;
  height?: number;
}

export function GoBackArrow({
  arrowIcon = ArrowBackV2,
  onPress,
  border = true,
  styleBackground = PALETTE.primary,
  color = PALETTE.secondary,
  height = HEIGHT.l * 1.5,
}: GoBackArrowProps) {
  const {back} = useIconLabels();

  // `IconButton` lays its own border over `containerIcon`, so the width is 1.7 or 0 and not the 2
  // named there. The arrow function keeps the press event from `onPress`.
  return (
    <View style={{marginLeft: W.m}}>
      <IconButton
        icon={arrowIcon}
        accessibilityLabel={back}
        name="ArrowLeft"
        color={color}
        height={height}
        padding={H.s * 1.2}
        border={border}
        backgroundColor={styleBackground}
        containerStyle={theme.MainNavigationStyles.containerIcon}
        onPress={() => onPress?.()}
      />
    </View>
  );
}
