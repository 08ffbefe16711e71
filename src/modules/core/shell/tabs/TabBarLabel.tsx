import {Typography, useTheme} from 'native-ui-kit';

interface TabBarLabelProps {
  focused: boolean;
  color: string;
  children: string;
}

export function TabBarLabel({focused, color, children}: TabBarLabelProps) {
  const {spacing} = useTheme().theme;

  return (
    <Typography
      variant="xs"
      fontWeight={focused ? '800' : '400'}
      color={color}
      allowFontScaling={false}
      numberOfLines={1}
      textStyle={{paddingBottom: spacing.xs}}
    >
      {children}
    </Typography>
  );
}
