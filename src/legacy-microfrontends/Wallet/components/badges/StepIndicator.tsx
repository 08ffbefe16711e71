/*
 * Draws a centred row of dots with the current one in another colour, and presents the row to
 * screen readers as a single labelled image.
 */
import {themes, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';

/**
 * Read once from a fixed theme at load, while the spacing below comes through the hook.
 */
const {primary, neutrals} = themes.tallimoTheme.colors;

/** A dot for each step, counted from 1. */
export function StepIndicator({total = 0, selected = 0}: {total?: number; selected?: number}) {
  const {style} = useThemedStyleAdapter(StepIndicatorStyles);
  // A total of 3 gives 1, 2, 3; a selected step of 0 matches no dot.
  const steps = Array.from({length: total}, (_, index) => index + 1);

  return (
    <View
      accessible
      role="img"
      aria-label={`Paso ${selected} de ${total}`}
      style={style.steps}
      testID="wallet-step-indicator"
    >
      {steps.map((step) => (
        <View
          key={step}
          style={[style.dot, {backgroundColor: step === selected ? primary.primary_600 : neutrals.gray_500}]}
        />
      ))}
    </View>
  );
}

function StepIndicatorStyles({spacing}: TallimoTheme) {
  return StyleSheet.create({
    steps: {flexGrow: 1, flexDirection: 'row', justifyContent: 'center', marginBottom: spacing.s},
    dot: {height: spacing.hp.xs, aspectRatio: 1, margin: spacing.xxxs, borderRadius: 50},
  });
}
