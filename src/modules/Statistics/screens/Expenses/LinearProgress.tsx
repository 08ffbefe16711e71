/*
 * Draws a horizontal bar as a filled view inside a track, with colours and sizes from the theme
 * unless the caller gives others.
 */
import {useTheme} from 'native-ui-kit';
import {View, type StyleProp, type ViewStyle} from 'react-native';

interface LinearProgressProps {
  /** In percent; the bar ends where 100 does. */
  progress: number;
  color?: string;
  backgroundColor?: string;
  height?: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The share that something has of a whole. */
export function LinearProgress({progress, containerStyle, testID, ...look}: LinearProgressProps) {
  const {colors, corners, spacing} = useTheme().theme;
  const {
    color = colors.semantic.success.success_500,
    backgroundColor = colors.neutrals.gray_200,
    height = spacing.xxxs,
    borderRadius = corners.s,
  } = look;
  // Held within bounds: 130 gives '100%' and -5 gives '0%'. The const assertion keeps the type a
  // percentage, which a style's width accepts where it would refuse a plain string.
  const width = `${Math.min(Math.max(progress, 0), 100)}%` as const;

  return (
    <View style={[{height, borderRadius, backgroundColor, overflow: 'hidden'}, containerStyle]} testID={testID}>
      <View style={{width, height: '100%', borderRadius, backgroundColor: color}} />
    </View>
  );
}
