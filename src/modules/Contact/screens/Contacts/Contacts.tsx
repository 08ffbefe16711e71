import {useNavigation} from '@react-navigation/native';
import type {DefinedUseQueryResult} from '@tanstack/react-query';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import type {StoreContact} from '@/modules/Contact/types';
import {findByName} from '@/modules/Contact/utils/findByName';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
import {countMatches} from '@/modules/core/query/countMatches';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {CONTACT_TYPES, type CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {ContactList} from './ContactList';
import {ContactTotalCard} from './ContactTotalCard';

const FAMILIES = ['clients', 'providers'] as const;

interface ContactsProps {
  contactTypeId: CONTACT_TYPE_ID;
  query: DefinedUseQueryResult<StoreContact[]>;
}

export function Contacts({contactTypeId, query}: ContactsProps) {
  const {data, refetch} = query;
  const {t} = useContactTexts(contactTypeId);
  const {t: tSupplier} = useTranslation('translation', {keyPrefix: 'contactsV2.provider.emptyState'});
  const {navigate} = useNavigation();
  const {isConnected} = useInternetConnection();
  const {searchText} = useGlobalSearch();
  useRefreshOnReturn(FAMILIES);
  const contacts = findByName(data, searchText);
  const count = countMatches(query, contacts.length);
  const isLoading = count === undefined && query.isFetching && isConnected;

  const addContact = () => navigate('AddContactBottomSheetV2', {contact_type_id: contactTypeId});

  if (count === undefined && !isLoading && contacts.length === 0) return <LoadStatus isError refetch={refetch} />;
  if (count === 0 && searchText) {
    return (
      <EmptyState
        isProblem
        imageSource="core.search"
        title={t('search.title')}
        subtitle={t('search.description')}
        cta={{title: t('search.cta'), onPress: addContact}}
      />
    );
  }
  if (count === 0 && contactTypeId !== CONTACT_TYPES.Client) {
    return (
      <EmptyState
        imageSource="core.noInventory"
        title={tSupplier('title')}
        subtitle={tSupplier('description')}
        cta={{title: tSupplier('cta'), onPress: addContact}}
      />
    );
  }

  return (
    <Layout
      hasKeyboardAwareScrollView={false}
      footer={<PrimaryButton text={t('ctaButtonAddContact')} onPress={addContact} />}
    >
      <SpokenMatches search={searchText} count={count} />
      <ContactList
        data={contacts}
        contactTypeId={contactTypeId}
        header={
          // Without a connection nobody can say how many there are.
          count !== undefined || isLoading ? (
            <ContactTotalCard contacts={contacts} isLoading={isLoading} contactTypeId={contactTypeId} />
          ) : undefined
        }
      />
    </Layout>
  );
}
