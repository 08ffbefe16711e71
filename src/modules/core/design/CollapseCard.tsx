import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useState, type ReactNode} from 'react';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Folding} from './Folding';
import {AppIcon} from './icons/AppIcon';

interface CollapseCardProps {
  /** May hold controls of its own. */
  header: ReactNode;
  /** What the card is called, for screen readers. */
  label?: string;
  children?: ReactNode;
  /** Whether the card starts open; later changes don't move it. */
  open?: boolean;
  /** Keeps the card as it is; controls in the header still answer. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bordered card whose header opens and closes it. */
export function CollapseCard({header, label, children, open = false, disabled = false, style}: CollapseCardProps) {
  const {style: own} = useThemedStyleAdapter(createStyles);
  const [expanded, setExpanded] = useState(open);
  const toggle = () => setExpanded(!expanded);

  return (
    <View style={[own.card, style]}>
      {/* The arrow speaks for the row, so that readers still find the controls beside it. */}
      <Pressable accessible={false} tabIndex={-1} disabled={disabled} style={own.header} onPress={toggle}>
        <View style={own.heading}>{header}</View>
        <Pressable
          role="button"
          accessibilityLabel={label}
          aria-expanded={expanded}
          disabled={disabled}
          style={arrowTarget}
          onPress={toggle}
        >
          <AppIcon name={expanded ? 'chevronUp' : 'chevronDown'} size={ARROW} />
        </Pressable>
      </Pressable>
      <Folding isOpen={expanded} contentStyle={own.content} testID="expand-card-container">
        {children}
      </Folding>
    </View>
  );
}

const ARROW = resPx(14);
const arrowTarget = touchTarget(ARROW);

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: spacing.m,
      marginBottom: spacing.m,
      paddingVertical: spacing.m,
      borderWidth: 1,
      borderRadius: spacing.m,
      borderColor: colors.neutrals.gray_300,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.s,
      paddingHorizontal: spacing.m,
    },
    heading: {flexShrink: 1},
    // As wide as the card, or the focus of the controls would be cut off.
    content: {paddingHorizontal: spacing.m},
  });
