import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {Screens} from '@/modules/core/navigation/ScreenProps';

interface LinkDetailButtonProps {
  transactionId?: string;
  isSale: boolean;
}

/** Leads from a payment to the sale or expense that it was made on. */
export function LinkDetailButton({transactionId, isSale}: LinkDetailButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation<StackNavigationProp<Screens>>();

  const openTransaction = () => {
    // To navigate would only change what this screen shows. A second press finds the new one in front.
    if (transactionId && navigation.isFocused()) navigation.push('TransactionDetail', {transactionId});
  };

  return (
    <PrimaryButton type="LINK" text={t(isSale ? 'goToSaleDetail' : 'goToExpenseDetail')} onPress={openTransaction} />
  );
}
