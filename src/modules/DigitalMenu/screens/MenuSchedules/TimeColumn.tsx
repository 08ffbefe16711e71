import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useRef} from 'react';
import {Pressable, ScrollView, StyleSheet, View, type LayoutChangeEvent} from 'react-native';

const ROW = resPx(48);
const SHOWN_ROWS = 5;

interface TimeColumnProps {
  label: string;
  options: string[];
  chosen: string;
  describe?: (option: string) => string;
  onChoose: (option: string) => void;
}

/** The hours or the minutes to choose from; it opens at the chosen one. */
export function TimeColumn({label, options, chosen, describe = (option) => option, onChoose}: TimeColumnProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const list = useRef<ScrollView>(null);
  const showChosen = ({nativeEvent}: LayoutChangeEvent) =>
    list.current?.scrollTo({y: options.indexOf(chosen) * ROW - (nativeEvent.layout.height - ROW) / 2, animated: false});

  return (
    <View style={style.column}>
      <Typography variant="s" fontWeight="800" textStyle={style.label}>
        {label}
      </Typography>
      <ScrollView ref={list} role="radiogroup" aria-label={label} style={style.list} onLayout={showChosen}>
        {options.map((option) => {
          const isChosen = option === chosen;
          return (
            <Pressable
              key={option}
              role="radio"
              aria-checked={isChosen}
              style={[style.option, isChosen && style.chosen]}
              onPress={() => onChoose(option)}
            >
              <Typography fontWeight={isChosen ? '800' : '400'}>{describe(option)}</Typography>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    column: {flex: 1, gap: spacing.xs},
    label: {textAlign: 'center', color: colors.neutrals.gray_800},
    // Lower in a low window, where the button has to stay in view.
    list: {
      flexGrow: 0,
      flexBasis: SHOWN_ROWS * ROW,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.gray_100,
    },
    option: {height: ROW, alignItems: 'center', justifyContent: 'center', borderRadius: corners.l},
    chosen: {backgroundColor: colors.primary.primary_300},
  });
