import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';

interface FieldWithButtonProps {
  /** A field with a label above it. */
  children: ReactNode;
  icon: AppIconName;
  /** Names the button for those who can't see its icon. */
  buttonLabel: string;
  onPress: () => void;
  testID: string;
}

/** A field beside a button that helps to fill it in. */
export function FieldWithButton({children, icon, buttonLabel, onPress, testID}: FieldWithButtonProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.row}>
      <View style={style.field}>{children}</View>
      <Pressable
        role="button"
        accessibilityLabel={buttonLabel}
        onPress={onPress}
        style={({pressed}) => [style.button, pressed && style.pressed]}
        testID={testID}
      >
        <AppIcon name={icon} />
      </Pressable>
    </View>
  );
}

const createStyles = ({colors, corners, spacing, typographies}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing.xs},
    field: {flex: 1},
    button: {
      width: resPx(48),
      height: resPx(48),
      alignItems: 'center',
      justifyContent: 'center',
      // Below the label of the field.
      marginTop: typographies.s.lineHeight + spacing.xxxs,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: colors.neutrals.black,
      backgroundColor: colors.neutrals.white,
    },
    pressed: {opacity: 0.5},
  });
