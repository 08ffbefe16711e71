import {SkeletonRect, WalletDetailCard, WalletDetailCardSection} from 'native-ui-kit';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Content} from '../components/foundations/Content';
import {spacing} from '../components/foundations/tokens';

/** The widths of the texts on each line of a section, from the left to the right edge. */
const SECTIONS = [
  [[165, 80], [157]],
  [[45], [100]],
  [[82], [183, 55], [111, 46], [109, 64], [192, 16]],
  [[85, 79]],
  [
    [80, 155],
    [102, 56],
  ],
];

/** Stands in for the card of a sale or charge; one that has failed has an alert and a help button too. */
export function TransactionDetailLoader({hasError = false}: {hasError?: boolean}) {
  return (
    <Content lined padding="0 m">
      <ScrollView testID="wallet-transaction-detail-loading">
        <WalletDetailCard>
          {SECTIONS.map((lines, section) => (
            <WalletDetailCardSection key={section} style={styles.section}>
              {lines.map((widths, line) => (
                <View key={line} style={styles.line}>
                  {widths.map((maxWidth, column) => (
                    <View key={column} style={[styles.block, {maxWidth}]}>
                      <SkeletonRect row={1} column={1} />
                    </View>
                  ))}
                </View>
              ))}
              {hasError && section === 0 && (
                <View style={styles.alert}>
                  <SkeletonRect row={1} column={1} />
                </View>
              )}
            </WalletDetailCardSection>
          ))}
        </WalletDetailCard>
      </ScrollView>
      {hasError && (
        <View style={styles.help}>
          <SkeletonRect row={1} column={1} rx={spacing.l} />
        </View>
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  section: {gap: spacing.xs},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs},
  block: {flex: 1, height: 16},
  alert: {height: 44},
  help: {height: 42, marginVertical: spacing.m},
});
