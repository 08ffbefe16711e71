import {FontTypes, Icon, resPx, useThemedStyleAdapter, type IconName, type TallimoTheme} from 'native-ui-kit';
import type {ComponentProps, ComponentType, ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {Text, type TextProps} from '../foundations/Text';
import {Touchable, type TouchableProps} from '../foundations/Touchable';

type KitIconProps = ComponentProps<typeof Icon>;

/** A value for the usual element, or a function that draws with that element as it likes. */
type RenderProp<Value, Props> = Value | ((Inner: ComponentType<Props>) => ReactNode);

interface WalletButtonProps extends TouchableProps {
  icon?: RenderProp<IconName, KitIconProps>;
  iconProps?: KitIconProps;
  text?: RenderProp<string, TextProps>;
  textProps?: TextProps;
  fullWidth?: boolean;
  styleButton?: StyleProp<ViewStyle>;
}

export function WalletButton({
  icon,
  iconProps,
  text,
  textProps,
  children,
  fullWidth = true,
  styleButton,
  testID = 'wallet-button',
  ...touchableProps
}: WalletButtonProps) {
  const {style} = useThemedStyleAdapter(WalletButtonStyles);

  return (
    <Touchable {...touchableProps} style={[style.touchable, fullWidth && style.fullWidth, styleButton]} testID={testID}>
      {icon && resolveRenderProp(icon, InnerIcon, iconProps, 'name')}
      {text ? resolveRenderProp(text, InnerText, textProps, 'children') : children}
    </Touchable>
  );
}

function resolveRenderProp<Value extends string, Props extends object>(
  value: RenderProp<Value, Props>,
  Inner: ComponentType<Props>,
  props: Props | undefined,
  key: keyof Props,
) {
  return typeof value === 'function' ? value(Inner) : <Inner {...(props as Props)} {...{[key]: value}} />;
}

const InnerIcon = (props: KitIconProps) => <Icon {...props} width={resPx(17)} height={resPx(17)} />;

function InnerText(props: TextProps) {
  const {style} = useThemedStyleAdapter(WalletButtonStyles);
  return <Text {...props} style={[style.text, props.style]} />;
}

function WalletButtonStyles({colors, spacing, typographyOld}: TallimoTheme) {
  const {white, black} = colors.neutrals;

  return StyleSheet.create({
    touchable: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: spacing.s,
      paddingVertical: spacing.s,
      borderWidth: 2,
      borderColor: black,
      borderRadius: spacing.s,
      backgroundColor: white,
    },
    fullWidth: {width: '100%'},
    text: {...typographyOld.s, fontFamily: FontTypes.Roboto700, color: black},
  });
}
