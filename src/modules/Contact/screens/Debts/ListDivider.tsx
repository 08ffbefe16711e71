/*
 * Draws an empty view as high as the theme's small spacing; containerStyle comes last, so it can
 * override that.
 */
import {useTheme} from 'native-ui-kit';
import {View, type StyleProp, type ViewStyle} from 'react-native';

/** The room between two rows. */
export function ListDivider({containerStyle}: {containerStyle?: StyleProp<ViewStyle>}) {
  const {spacing} = useTheme().theme;
  return <View style={[{height: spacing.s}, containerStyle]} testID="item-separator" />;
}
