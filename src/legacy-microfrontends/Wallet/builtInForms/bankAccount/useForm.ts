import {zodResolver} from '@hookform/resolvers/zod';
import {useNavigation} from '@react-navigation/native';
import {useForm as useFormState} from 'react-hook-form';
import {z} from 'zod';
import {isRefused} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {ACCOUNT_NUMBER_RULES} from '../../banks';
import {useGlobalContext} from '../../context/GlobalContext';
import {EVENT_NAME, eventHandler} from '../../events';
import {useSaveBankInformation} from '../../hooks';
import {ROUTES, type WalletNavigation} from '../../routes';
import {wait} from '../../utils/wait';

const {required, pattern, maxLength} = ACCOUNT_NUMBER_RULES;

const schema = z.object({
  bankId: z.number().positive(),
  accountTypeId: z.number().positive(),
  accountNumber: z
    .string()
    .min(1, {error: required, abort: true})
    .regex(new RegExp(pattern.value), pattern.message)
    .max(maxLength.value, maxLength.message),
});

type BankAccount = z.infer<typeof schema>;

/** No bank has the number -1. */
const initialValues: BankAccount = {bankId: -1, accountTypeId: -1, accountNumber: ''};

/** The account that is to receive the payouts. Saving leads back to where it is shown. */
export function useForm() {
  const {store} = useSession();
  const {globalAlert} = useGlobalContext().sharedModals;
  const {navigate} = useNavigation<WalletNavigation>();
  const {query} = useSaveBankInformation({onMount: false, throwOnErrors: true});
  const {control, formState, handleSubmit} = useFormState({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: initialValues,
  });

  const leaveWith = (type: 'success' | 'warning' | 'danger', message: string) => {
    navigate(ROUTES.BANK_INFORMATION, undefined, {pop: true});
    void wait(350).then(() => globalAlert.open({type, message}));
  };

  const {write, isWriting} = useWrite({
    run: async (account: BankAccount, {update}) => {
      await update('account', (key) => query(account, key));
    },
    refreshes: 'nothing',
    onSuccess(_, {bankId}) {
      eventHandler(['amplitude'], EVENT_NAME.WALLET_BANK_INFO_COMPLETED, {
        store_id: store.id,
        bank_id: bankId,
      });
      leaveWith('success', 'La información de tu cuenta bancaria se actualizó exitosamente');
    },
    onFailure: (error) =>
      isRefused(error)
        ? leaveWith('danger', 'No se guardó la información de tu cuenta bancaria, por favor intenta nuevamente')
        : leaveWith('warning', 'Aún no sabemos si se guardó tu cuenta bancaria. Revísala antes de hacerlo otra vez.'),
  });

  return {control, isValid: formState.isValid, savingBankInfo: isWriting, submit: handleSubmit(write)};
}
