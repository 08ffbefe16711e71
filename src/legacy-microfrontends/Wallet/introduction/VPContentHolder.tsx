import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {StepIndicator} from '../components/badges/StepIndicator';
import {Text} from '../components/foundations/Text';
import {spacing} from '../components/foundations/tokens';
import {WalletColors} from '../header/routeOptions';
import type {VPSection} from './VPSections';

const TOTAL_SECTIONS = 3;

/** One section of the introduction, with what leads on from it at the end. */
export function VPContentHolder({values, children}: {values: VPSection; children: ReactNode}) {
  const {bottom} = useSafeAreaInsets();
  const {bgImage, mainTitle, secondaryTitle, currentStep} = values;

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, {paddingBottom: bottom + spacing.l}]}
      testID="wallet-vp-holder"
    >
      <Text.L bold wrap role="heading" align="center">
        {mainTitle}
      </Text.L>
      <Image source={bgImage} resizeMode="contain" alt="" style={styles.picture} />
      <Text wrap align="center" margin={{bottom: 'm'}}>
        {secondaryTitle}
      </Text>
      <View style={styles.steps}>
        <StepIndicator total={TOTAL_SECTIONS} selected={currentStep} />
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: WalletColors.wallet_value_prop},
  content: {flexGrow: 1, paddingTop: spacing.m, paddingHorizontal: spacing.l},
  picture: {flexGrow: 1, width: '100%', height: 180, marginVertical: spacing.m},
  steps: {flexDirection: 'row', marginBottom: spacing.xs},
});
