import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';

export function MessageError({textError}: {textError: string}) {
  const {style} = useThemedStyleAdapter(createStyles);
  if (!textError) return null;

  return (
    <Typography variant="s" role="alert" textStyle={style.text}>
      {textError}
    </Typography>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({text: {textAlign: 'center', color: colors.semantic.danger.danger_500}});
