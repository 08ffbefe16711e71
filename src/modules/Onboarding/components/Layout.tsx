import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {AboveKeyboard} from 'native-ui-kit/keyboard/AboveKeyboard';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {useOnboardingSteps} from '@/modules/Auth/hooks/useOnboardingSteps';
import {useFieldInView} from '@/modules/core/design/keyboard/useFieldInView';
import {ProgressBar} from './ProgressBar';

interface LayoutProps {
  currentStep?: number;
  title?: string;
  /** Stands before the title. */
  titleIcon?: ReactNode;
  description?: string;
  /** Of the whole screen; white without it. */
  backgroundColor?: string;
  children: ReactNode;
  /** Stays below the screen's body while that scrolls. */
  Footer?: ReactNode;
}

/** The frame of every step to the first store. */
export function Layout({
  currentStep = 3,
  title,
  titleIcon,
  description,
  backgroundColor,
  children,
  Footer,
}: LayoutProps) {
  const {maxSteps} = useOnboardingSteps();
  const fieldInView = useFieldInView();
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets(), backgroundColor});

  return (
    <AboveKeyboard style={style.screen}>
      <ScrollView
        {...fieldInView}
        contentContainerStyle={style.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ProgressBar step={currentStep} maxSteps={maxSteps} />
        <View style={style.titleRow}>
          {titleIcon}
          <View style={style.header} testID="step-screen-header-testID">
            {title && (
              <Typography role="heading" variant="xl" fontWeight="800" textStyle={style.title}>
                {title}
              </Typography>
            )}
            {description && <Typography textStyle={style.description}>{description}</Typography>}
          </View>
        </View>
        {children}
      </ScrollView>
      {Footer && <View style={style.footer}>{Footer}</View>}
    </AboveKeyboard>
  );
}

interface StyleValues {
  insets: EdgeInsets;
  backgroundColor?: string;
}

const createStyles = ({
  colors,
  corners,
  spacing,
  insets,
  backgroundColor = colors.neutrals.white,
}: TallimoTheme & StyleValues) =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor},
    content: {flexGrow: 1, padding: spacing.m, paddingBottom: spacing.l},
    titleRow: {flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s, marginTop: resPx(36)},
    header: {flex: 1, gap: spacing.xxxs},
    title: {color: colors.neutrals.gray_900},
    description: {color: colors.neutrals.gray_800},
    footer: {
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
      boxShadow: '0 -4px 12px rgba(26, 39, 50, 0.1)',
      backgroundColor,
      userSelect: 'none',
    },
  });
