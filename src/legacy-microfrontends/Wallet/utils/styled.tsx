import {useTheme, type TallimoTheme} from 'native-ui-kit';
import type {ComponentType} from 'react';
import type {StyleProp} from 'react-native';

/** Makes an element that takes its looks from the theme and from properties of its own. */
export function styled<Style, Props extends {style?: StyleProp<Style>}, Own = unknown>(
  Element: ComponentType<Props>,
  createStyle: (theme: TallimoTheme, own: Own) => NoInfer<Style>,
) {
  return function StyledElement(props: Props & Own) {
    const {theme} = useTheme();
    return <Element {...props} style={[createStyle(theme, props), props.style]} />;
  };
}
