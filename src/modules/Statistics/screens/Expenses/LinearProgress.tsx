import {useTheme} from 'native-ui-kit';
import {View} from 'react-native';

interface LinearProgressProps {
  /** In percent; the bar ends where 100 does. */
  progress: number;
  color?: string;
  testID?: string;
}

export function LinearProgress({progress, color, testID}: LinearProgressProps) {
  const {colors, corners, spacing} = useTheme().theme;
  const bar = {height: spacing.xxxs, borderRadius: corners.s};

  return (
    <View style={{...bar, overflow: 'hidden', backgroundColor: colors.neutrals.gray_200}} testID={testID}>
      <View
        style={{
          ...bar,
          width: `${Math.min(Math.max(progress, 0), 100)}%`,
          backgroundColor: color ?? colors.semantic.success.success_500,
        }}
      />
    </View>
  );
}
