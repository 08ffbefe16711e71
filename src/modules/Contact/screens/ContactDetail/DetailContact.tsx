import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {ContactStatus} from '@/modules/Contact/components/ContactStatus';
import {useGetBalanceContactDebts} from '@/modules/Contact/hooks/useGetBalanceContactDebts';
import {useStoreContact} from '@/modules/Contact/hooks/useStoreContact';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {ContactDetailFooter} from './ContactDetailFooter';
import {ContactInfo} from './ContactInfo';
import {DebtList} from './DebtList';
import {SummaryPanel} from './SummaryPanel';

const FAMILIES = ['clients', 'providers', 'balance-debts-by-contact', 'debts-by-contact'] as const;

/** A client or supplier, and what is still owed between them and the store. */
export function DetailContact({navigation, route}: ScreenProps<'ContactDetailV2'>) {
  const {contactId} = route.params;
  const contactTypeId = readContactType(route.params);
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {isAllowedEditContacts} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();
  const {contact, ...status} = useStoreContact({contactId, contactTypeId});
  const {data: balance, isLoading, isError, refetch} = useGetBalanceContactDebts(contactId);
  useRefreshOnReturn(FAMILIES);
  // All zeros also stand for a balance that isn't there yet.
  const isBalanceKnown = balance.debts !== 0 || (!isLoading && !isError && isConnected);

  if (!contact) return <ContactStatus contactTypeId={contactTypeId} {...status} />;

  const open = (name: 'EditContactV2' | 'DeleteContactBottomSheetV2') => {
    if (!isAllowedEditContacts) return showPermissionDeniedToast();
    navigation.navigate(name, {contactId, contact_type_id: contactTypeId});
  };

  return (
    <Layout
      hasKeyboardAwareScrollView={false}
      footer={
        <ContactDetailFooter
          contactTypeId={contactTypeId}
          onEdit={() => open('EditContactV2')}
          onDelete={() => open('DeleteContactBottomSheetV2')}
        />
      }
    >
      {isBalanceKnown ? (
        <DebtList contact={contact} contactTypeId={contactTypeId} balance={balance} />
      ) : (
        <View style={style.page}>
          <SummaryPanel>
            <ContactInfo name={contact.name} phone={contact.phone} />
          </SummaryPanel>
          <ContactStatus contactTypeId={contactTypeId} isGone={false} isError={isError} refetch={refetch} />
        </View>
      )}
    </Layout>
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({page: {flex: 1, padding: spacing.m}});
