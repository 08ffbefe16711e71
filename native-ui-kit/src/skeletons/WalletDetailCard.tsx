/*
 * Draws a bordered card and puts a line before each section but the first. `Children.toArray`
 * drops null and booleans, so a section left out by a condition leaves no stray line. A fragment
 * still counts as one section.
 */
import {Children, Fragment, type ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';

/** A bordered card of sections with a line between each two. */
export function WalletDetailCard({children}: {children?: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.card}>
      {Children.toArray(children).map((section, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={style.line} />}
          {section}
        </Fragment>
      ))}
    </View>
  );
}

interface WalletDetailCardSectionProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The padding belongs to the section and not to the card, so the lines reach the card's edges; the
 * caller's style comes last and can replace it.
 */
export function WalletDetailCardSection({style: ownStyle, children}: WalletDetailCardSectionProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  return <View style={[style.section, ownStyle]}>{children}</View>;
}

function createStyles({colors, spacing, corners}: TallimoTheme) {
  const {white, gray_400} = colors.neutrals;

  return StyleSheet.create({
    card: {borderWidth: 1, borderColor: gray_400, borderRadius: corners.l, backgroundColor: white},
    section: {padding: spacing.m},
    line: {height: 1, backgroundColor: gray_400},
  });
}
