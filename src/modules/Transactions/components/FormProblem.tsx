import {SpokenText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';

/** Says above the button of a form why it can't be pressed. */
export function FormProblem({text}: {text?: string}) {
  const {style} = useThemedStyleAdapter(createStyles);
  if (!text) return null;

  return (
    <SpokenText variant="s" textStyle={style.text}>
      {text}
    </SpokenText>
  );
}

const createStyles = ({colors}: TallimoTheme) => StyleSheet.create({text: {color: colors.semantic.danger.danger_500}});
