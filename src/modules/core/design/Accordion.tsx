import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {Typography} from 'native-ui-kit/typography';
import {useState, type ReactNode} from 'react';
import {Animated, Easing, Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppIcon} from './icons/AppIcon';

interface AccordionProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  children?: ReactNode;
  initiallyOpen?: boolean;
  onToggle?: (isOpen: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A section whose header opens and closes it. */
export function Accordion({
  title,
  subtitle,
  children,
  initiallyOpen = false,
  onToggle,
  containerStyle,
  contentStyle,
  testID,
}: AccordionProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [isOpen, setIsOpen] = useState(initiallyOpen);
  const [progress] = useState(() => new Animated.Value(initiallyOpen ? 1 : 0));
  const [contentHeight, setContentHeight] = useState(0);

  const toggle = () => {
    Animated.timing(progress, {
      toValue: isOpen ? 0 : 1,
      duration: 300,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false,
    }).start();
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };

  return (
    <View testID={testID} style={[style.container, containerStyle]}>
      <Pressable role="button" aria-expanded={isOpen} testID="button-accordion" onPress={toggle}>
        <View style={style.header}>
          <Heading>{title}</Heading>
          <AppIcon
            name={isOpen ? 'chevronUp' : 'chevronDown'}
            size={resPx(14)}
            style={style.chevron}
            testID="icon-arrow"
          />
        </View>
        <Heading>{subtitle}</Heading>
      </Pressable>
      <Animated.View
        aria-hidden={!isOpen}
        style={[style.window, {height: Animated.multiply(progress, contentHeight)}]}
      >
        <View
          style={[style.content, contentStyle]}
          onLayout={({nativeEvent}) => setContentHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const Heading = ({children}: {children: ReactNode}) =>
  typeof children === 'string' ? <Typography fontWeight="800">{children}</Typography> : children;

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    chevron: {marginLeft: resPx(14)},
    window: {overflow: 'hidden'},
    // Out of the flow it keeps its full height while the window around it grows.
    content: {position: 'absolute', bottom: 0, width: '100%', paddingTop: spacing.m},
  });
