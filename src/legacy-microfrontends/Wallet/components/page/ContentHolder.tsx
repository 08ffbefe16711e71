/*
 * Lays a page's content over a coloured band that shows as a strip above it. Both exported holders
 * pick a set of styles and leave the drawing to the same inner component.
 */
import {themes, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Box} from '../foundations/Box';

interface ContentHolderProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Frames a page with a band that continues the header above it. */
export function ContentHolder(props: ContentHolderProps) {
  const {style} = useThemedStyleAdapter(ContentHolderStyles);
  return <Holder {...props} band={style.band} content={style.content} />;
}

export function ContentHolderDetail(props: ContentHolderProps) {
  const {style} = useThemedStyleAdapter(ContentHolderDetailStyles);
  return <Holder {...props} band={style.band} content={style.content} />;
}

interface HolderProps extends ContentHolderProps {
  band: ViewStyle;
  content: ViewStyle;
}

/**
 * The caller's style lands on the content, after the preset, and doesn't reach the band.
 */
function Holder({band, content, style, testID, children}: HolderProps) {
  // An empty testID counts as none, and both holders then share the default.
  return (
    <View style={band} testID={testID || 'wallet-content-holder'}>
      <Box style={[content, style]}>{children}</Box>
    </View>
  );
}

/**
 * Read once when the module loads, whereas colours and corners come from the theme handed over at
 * render.
 */
const {spacing} = themes.tallimoTheme;

function ContentHolderStyles({colors, corners}: TallimoTheme) {
  // The band's colour also shows behind the content's rounded corners.
  return StyleSheet.create({
    band: {flex: 1, paddingTop: spacing.s, backgroundColor: colors.primary.primary_500},
    content: {
      flex: 1,
      borderTopLeftRadius: corners.xl,
      borderTopRightRadius: corners.xl,
      backgroundColor: colors.neutrals_old.gray_100,
    },
  });
}

function ContentHolderDetailStyles({colors}: TallimoTheme) {
  return StyleSheet.create({
    band: {flex: 1, paddingTop: spacing.xxl, backgroundColor: colors.primary.primary_500},
    content: {flex: 1, backgroundColor: colors.neutrals.white},
  });
}
