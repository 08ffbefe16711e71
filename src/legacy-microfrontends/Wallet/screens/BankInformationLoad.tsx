import {CommonActions} from '@react-navigation/native';
import {repeat, SkeletonLoading, SkeletonRect} from 'native-ui-kit';
import {useEffect} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {Content} from '../components/foundations/Content';
import {spacing} from '../components/foundations/tokens';
import {UnsafeCard} from '../components/foundations/UnsafeCard';
import {useReturnKey} from '../hooks/useReturnKey';
import {ROUTES, type WalletScreenProps} from '../routes';
import {StoreView} from '../views/StoreView';

export function BankInformationLoad({navigation}: WalletScreenProps<'bank-information'>) {
  const {user} = useSession();
  const returnKey = useReturnKey();

  // A link opens the form alone. Once it is saved the account lies over it, and "back" would show it empty.
  useEffect(() => {
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({name}) => name !== ROUTES.EDIT_BANK_INFORMATION);
      return CommonActions.reset({...state, routes, index: routes.length - 1});
    });
  }, [navigation]);

  return (
    <StoreView
      view="walletBankInformation"
      props={{userFullname: `${user?.first_name ?? ''} ${user?.last_name ?? ''}`, iconSize: spacing.m}}
      refetchOn={[returnKey]}
      Consuming={BankInformationLoader}
    />
  );
}

function BankInformationLoader() {
  return (
    <Content lined padding="0 m">
      <UnsafeCard>
        <SkeletonLoading inferHeight rows={repeat(16, 3, 8)} columns={['1fr']}>
          <SkeletonRect row={1} column={1} width={130} />
          <SkeletonRect row={2} column={1} width={170} />
          <SkeletonRect row={3} column={1} width={100} />
        </SkeletonLoading>
      </UnsafeCard>
    </Content>
  );
}
