/*
 * Draws a themed circle with a border and puts the text, if there is one, in its middle.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';

/** A small round mark, with a short text or none. */
export function Badge({text, size = 20}: {text?: string; size?: number}) {
  // The size is scaled once, before the styles are made, so that width, height and corner radius
  // all come from the same number. The radius is half of it, which keeps the shape a circle at
  // every size.
  const {style} = useThemedStyleAdapter(createStyles, {size: resPx(size)});

  return (
    <View style={style.circle} testID="badge">
      {text && (
        <Typography variant="xs" fontWeight="800">
          {text}
        </Typography>
      )}
    </View>
  );
}

const createStyles = ({colors, size}: TallimoTheme & {size: number}) =>
  StyleSheet.create({
    circle: {
      width: size,
      height: size,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: size / 2,
      borderColor: colors.neutrals.white,
      backgroundColor: colors.primary.primary_500,
    },
  });
