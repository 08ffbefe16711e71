import {FontTypes, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {SMALLEST_TARGET} from 'native-ui-kit/theme/touchTarget';
import {Pressable, StyleSheet, View, type ViewStyle} from 'react-native';

export interface ToggleBarButton {
  isActive: boolean;
  label: string;
  onPress: () => void;
  /** Colours of the active side. */
  color?: string;
  backgroundColor?: string;
}

interface ToggleBarProps {
  leftButton: ToggleBarButton;
  rightButton: ToggleBarButton;
}

/** Two sides of which one is chosen, such as paid and on credit. */
export function ToggleBar({leftButton, rightButton}: ToggleBarProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  const renderSide = ({isActive, label, onPress, color, backgroundColor}: ToggleBarButton, activeStyle: ViewStyle) => (
    <Pressable
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[style.side, isActive && [activeStyle, backgroundColor !== undefined && {backgroundColor}]]}
    >
      <Typography
        variant="s"
        fontFamily={FontTypes.NunitoSemiBold}
        color={isActive ? (color ?? style.activeLabel.color) : undefined}
      >
        {label}
      </Typography>
    </Pressable>
  );

  return (
    <View role="radiogroup" style={style.bar}>
      {renderSide(leftButton, style.left)}
      {renderSide(rightButton, style.right)}
    </View>
  );
}

const BORDER = 2;

function createStyles({colors, corners}: TallimoTheme) {
  const {white, gray_300} = colors.neutrals;
  const {success, danger} = colors.semantic;

  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      height: SMALLEST_TARGET + 2 * BORDER,
      borderWidth: BORDER,
      borderRadius: corners.l,
      borderColor: gray_300,
      backgroundColor: white,
    },
    side: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: corners.m},
    activeLabel: {color: white},
    left: {backgroundColor: success.success_500},
    right: {backgroundColor: danger.danger_900},
  });
}
