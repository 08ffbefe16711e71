/*
 * Draws a row of five buttons, 1 to 5, of which one at most is marked. The component holds no
 * choice of its own: a press only reports its number through `onChoose`, and the mark moves once
 * the parent passes that number back as `score`.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';

const SCORES = [1, 2, 3, 4, 5];

interface ScoreButtonsProps {
  score?: number;
  onChoose: (score: number) => void;
}

export function ScoreButtons({score, onChoose}: ScoreButtonsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View role="radiogroup" style={style.row}>
      {SCORES.map((value) => {
        // While `score` is undefined this is false for each value, so nothing is marked before the
        // first choice. With 4, only the fourth button gets the heavier text and the filled
        // background.
        const isChosen = value === score;
        return (
          <Pressable
            key={value}
            role="radio"
            aria-checked={isChosen}
            aria-label={String(value)}
            style={[style.button, isChosen && style.chosen]}
            onPress={() => onChoose(value)}
          >
            <Typography fontWeight={isChosen ? '800' : '400'}>{value}</Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs},
    button: {
      flex: 1,
      maxWidth: resPx(60),
      height: resPx(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.neutrals.gray_500,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
    chosen: {borderColor: colors.primary.primary_500, backgroundColor: colors.primary.primary_500},
  });
