import {Icon, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

/** The box alone: the row around it takes the press. */
export function CheckBox({isChecked, style: callerStyle}: {isChecked: boolean; style?: StyleProp<ViewStyle>}) {
  const {style} = useThemedStyleAdapter(createStyles, {isChecked});

  return (
    <View style={[style.box, callerStyle]} testID={isChecked ? 'checked' : 'unchecked'}>
      {isChecked && <Icon name="CheckBtnIcon" width={resPx(16)} height={resPx(16)} fill={style.mark.color} />}
    </View>
  );
}

const createStyles = ({colors, corners, isChecked}: TallimoTheme & {isChecked: boolean}) => {
  const {chateauGreen, gray_600, white} = colors.neutrals;

  return StyleSheet.create({
    box: {
      width: resPx(24),
      height: resPx(24),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: corners.s,
      borderColor: isChecked ? chateauGreen : gray_600,
      backgroundColor: isChecked ? chateauGreen : white,
    },
    mark: {color: white},
  });
};
