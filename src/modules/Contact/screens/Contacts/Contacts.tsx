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
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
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
  const {data, dataUpdatedAt, isError, isFetched, isFetching, refetch} = query;
  const {t} = useContactTexts(contactTypeId);
  const {t: tSupplier} = useTranslation('translation', {keyPrefix: 'contactsV2.provider.emptyState'});
  const {navigate} = useNavigation();
  const {isConnected} = useInternetConnection();
  const {searchText} = useGlobalSearch();
  useRefreshOnReturn(FAMILIES);
  const contacts = findByName(data, searchText);
  // The list starts out empty, which is no answer yet.
  const isLoading = dataUpdatedAt === 0;
  // Of a long one the device keeps only a part.
  const isWhole = !isLoading && isFetched;
  // Without a connection no more comes.
  const isGrowing = !isWhole && isFetching;

  const addContact = () => navigate('AddContactBottomSheetV2', {contact_type_id: contactTypeId});

  if (isLoading && !isConnected) return <Offline onPress={refetch} />;
  if (isLoading && isError) return <GenericError onPress={refetch} />;
  if (!isLoading && !isGrowing && searchText && contacts.length === 0) {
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
  if (!isLoading && contactTypeId !== CONTACT_TYPES.Client && data.length === 0) {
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
      <SpokenMatches search={searchText} count={isWhole ? contacts.length : undefined} />
      <ContactList
        data={contacts}
        contactTypeId={contactTypeId}
        header={
          isWhole || isGrowing ? (
            <ContactTotalCard contacts={contacts} isLoading={isGrowing} contactTypeId={contactTypeId} />
          ) : undefined
        }
      />
    </Layout>
  );
}
