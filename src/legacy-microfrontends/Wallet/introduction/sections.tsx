import {Button, IconButton} from 'native-ui-kit';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {Row} from '../components/foundations/Box';
import {colors} from '../components/foundations/tokens';
import {ROUTES, type WalletScreenProps} from '../routes';
import {fsTag} from '../utils/fsTag';
import {useVPCompleted} from './useVPCompleted';
import {VPContentHolder} from './VPContentHolder';
import {renderVPSection, VPSections} from './VPSections';

export const VPFirstSection = ({navigation}: WalletScreenProps<'vp-wallet-first'>) => (
  <VPContentHolder values={renderVPSection(VPSections.ValuePropFirstSection)}>
    <NextButton
      testID={fsTag`vp-second-section-cta`}
      onPress={() => navigation.navigate(ROUTES.VALUE_PROP_WALLET_SECOND_SECTION)}
    />
  </VPContentHolder>
);

export const VPSecondSection = ({navigation}: WalletScreenProps<'vp-wallet-second'>) => (
  <VPContentHolder values={renderVPSection(VPSections.ValuePropSecondSection)}>
    <NextButton
      testID={fsTag`vp-final-section-cta`}
      onPress={() => navigation.navigate(ROUTES.VALUE_PROP_WALLET_FINAL_SECTION)}
    />
  </VPContentHolder>
);

export function VPFinalSection() {
  const {complete, isBusy} = useVPCompleted();

  return (
    <VPContentHolder values={renderVPSection(VPSections.ValuePropFinalSection)}>
      <Button
        useRadius
        useNunito
        type="defaultV2"
        size="m"
        Label="IR A MI DINERO"
        loading={isBusy}
        disabled={isBusy}
        dataTestId={fsTag`home-cta`}
        onPress={complete}
      />
    </VPContentHolder>
  );
}

const NextButton = ({testID, onPress}: {testID: string; onPress: () => void}) => (
  <Row justify="center">
    <IconButton
      icon="ArrowRight"
      iconColor={colors.neutrals.white}
      backgroundColor={colors.neutrals[900]}
      accessibilityLabel={getSpokenLabel('next')}
      dataTestId={testID}
      onPress={onPress}
    />
  </Row>
);
