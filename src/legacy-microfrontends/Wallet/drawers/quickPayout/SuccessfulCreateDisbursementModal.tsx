import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {CloseLine} from '../../components/icons/Interface';
import {EVENT_NAME, eventHandler} from '../../events';
import {ROUTES} from '../../routes';
import {describeResult} from '../results/describeResult';
import {ResultAction} from '../results/ResultAction';
import {ResultScreen} from '../results/ResultScreen';
import {PayoutAmounts} from './PayoutAmounts';
import type {PayoutResultProps} from './PayoutResultProps';

export function SuccessfulCreateDisbursementModal({options, onDismiss, isVisible, ...modalProps}: PayoutResultProps) {
  const {navigate} = useNavigation<AppNavigation>();

  useEffect(() => {
    if (isVisible) eventHandler(['amplitude', 'braze'], EVENT_NAME.DISBURSEMENT_ON_DEMAND_CONFIRMED);
  }, [isVisible]);

  const finish = () => {
    navigate(ROUTES.WALLET_NAVIGATION_STACK, {screen: ROUTES.WALLET_HOME, pop: true});
    onDismiss();
  };

  return (
    <ResultScreen
      {...modalProps}
      isVisible={isVisible}
      outcome="success"
      {...describeResult.payoutSent(options)}
      actions={
        <ResultAction outcome="success" Icon={CloseLine} onPress={finish}>
          Finalizar
        </ResultAction>
      }
    >
      <PayoutAmounts options={options} />
    </ResultScreen>
  );
}
