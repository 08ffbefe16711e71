/*
 * Wraps a section in the common margins and puts a heading above it when there is a title.
 */
import {Typography} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TallimoTheme} from '@/modules/core/design/legacy/appTheme';

interface SectionTitleContainerProps {
  id?: string;
  data?: {title?: string};
  children?: ReactNode;
  testID?: string;
}

/**
 * The title is turned into a boolean before the check, since an empty text left over from it would
 * land straight in a View, which React Native doesn't allow on phones.
 */
export function SectionTitleContainer({data, children, testID = 'nav-section'}: SectionTitleContainerProps) {
  return (
    <View style={styles.section} testID={testID}>
      {Boolean(data?.title) && <SectionTitle title={data?.title} />}
      {children}
    </View>
  );
}

function SectionTitle({title}: {title?: string}) {
  return (
    <Typography role="heading" fontWeight="800" textStyle={styles.title}>
      {title}
    </Typography>
  );
}

const {HEIGHT, WIDTH, FONT_SIZE, PALETTE} = TallimoTheme;

const styles = StyleSheet.create({
  section: {marginTop: HEIGHT.lg, paddingHorizontal: WIDTH.md},
  title: {fontSize: FONT_SIZE.m, lineHeight: FONT_SIZE.m, color: PALETTE.secondary, marginBottom: HEIGHT.m},
});
