import {Link, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';

interface QuestionLinkProps {
  question: string;
  label: string;
  onPress(): void;
}

/** The way over from signing in to signing up, and back. */
export function QuestionLink({question, label, onPress}: QuestionLinkProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.row}>
      <Typography variant="xs">{question}</Typography>
      <Link label={label} type="underline" size="xs" fontWeight="800" containerStyle={style.link} onPress={onPress} />
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xxs},
    link: {width: 'auto', paddingVertical: spacing.s, marginVertical: -spacing.s},
  });
