import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';

/** A small round mark, with a short text or none. */
export function Badge({text}: {text?: string}) {
  const {style} = useThemedStyleAdapter(createStyles);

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

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    circle: {
      width: resPx(20),
      height: resPx(20),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: resPx(10),
      borderColor: colors.neutrals.white,
      backgroundColor: colors.primary.primary_500,
    },
  });
