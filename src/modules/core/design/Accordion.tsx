/*
 * Keeps its own open state, flips it when the header is pressed and hands it to Folding, which
 * animates the height. The parent sets only the starting state and hears of changes through
 * onToggle.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactNode} from 'react';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Folding} from './Folding';
import {AppIcon} from './icons/AppIcon';

interface AccordionProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  children?: ReactNode;
  /**
   * Read on the first render only; later changes have no effect.
   */
  initiallyOpen?: boolean;
  /**
   * Gets the new state: true when a press opens the section.
   */
  onToggle?: (isOpen: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the view that Folding measures, so padding set here counts towards the opened height.
   */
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

  const toggle = () => {
    // isOpen keeps its old value until the next render, so both lines work out the same new state.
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
      <Folding isOpen={isOpen} contentStyle={[style.content, contentStyle]}>
        {children}
      </Folding>
    </View>
  );
}

/**
 * React Native allows bare text only inside a text component, so strings are wrapped; other nodes
 * pass through as they are.
 */
const Heading = ({children}: {children: ReactNode}) =>
  typeof children === 'string' ? <Typography fontWeight="800">{children}</Typography> : children;

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    container: {padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    chevron: {marginLeft: resPx(14)},
    content: {paddingTop: spacing.m},
  });
