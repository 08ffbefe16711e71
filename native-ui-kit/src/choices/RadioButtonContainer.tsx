/*
 * Draws a group of radio rows and remembers which position is chosen. A press reports the position
 * to the parent and then moves the mark, so the group doesn't wait for the parent to answer.
 */
import {useState} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {colors} from '../theme/colors';
import {resPx} from '../theme/sizes';
import {RadioButton, type RadioButtonStyles} from './RadioButton';

interface RadioItem {
  /**
   * Used as the React key, so it must be unique within the data; the choice itself goes by
   * position.
   */
  id: string | number;
  name?: string;
  description?: string;
  disabled?: boolean;
}

interface RadioButtonContainerProps extends RadioButtonStyles {
  data: RadioItem[];
  /** Called with the position of the pressed row. */
  setValue: (index: number) => void;
  /** The row that is chosen at first; the group follows its own presses from then on. */
  activeIndex?: number;
  disabledGroup?: boolean;
  backgroundColor?: string;
  activeOpacity?: number;
  customContainer?: StyleProp<ViewStyle>;
  customRadioButtonContainer?: StyleProp<ViewStyle>;
}

export function RadioButtonContainer({
  data,
  setValue,
  activeIndex = 0,
  disabledGroup = false,
  backgroundColor = colors.neutrals.gray_100,
  activeOpacity,
  customContainer,
  customRadioButtonContainer,
  ...radioButtonStyles
}: RadioButtonContainerProps) {
  // An index outside the data, such as -1, leaves the group with no chosen row.
  const [chosenIndex, setChosenIndex] = useState(activeIndex);
  // Used for the group and for each row, so after the last row the margin of 20 is applied twice.
  const box = {backgroundColor, marginBottom: resPx(20)};

  // Pressing the row already chosen calls setValue again with the same index.
  const choose = (index: number) => {
    setValue(index);
    setChosenIndex(index);
  };

  return (
    <View role="radiogroup" style={[box, customContainer]}>
      {data.map(({id, name, description, disabled}, index) => (
        <View key={id} style={[box, customRadioButtonContainer]}>
          <RadioButton
            {...radioButtonStyles}
            selected={index !== chosenIndex}
            disabled={disabled || disabledGroup}
            text={name}
            description={description}
            activeOpacity={activeOpacity}
            onPressRadioButton={() => choose(index)}
          />
        </View>
      ))}
    </View>
  );
}
