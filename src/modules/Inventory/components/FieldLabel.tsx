import {Typography, useTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {View} from 'react-native';

interface FieldLabelProps {
  text: string;
  /** A button that explains the field. Inside the label of the field itself it would become a part of its name. */
  children: ReactNode;
}

/** Stands above a field that names itself. */
export function FieldLabel({text, children}: FieldLabelProps) {
  const {spacing} = useTheme().theme;

  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginBottom: spacing.xxxs}}>
      <Typography variant="s" fontWeight="800">
        {text}
      </Typography>
      {children}
    </View>
  );
}
