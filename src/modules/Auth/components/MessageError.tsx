import {SpokenText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';

export function MessageError({textError}: {textError: string}) {
  const {style} = useThemedStyleAdapter(createStyles);
  if (!textError) return null;

  return (
    <SpokenText isUrgent variant="s" textStyle={style.text}>
      {textError}
    </SpokenText>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({text: {textAlign: 'center', color: colors.semantic.danger.danger_500}});
