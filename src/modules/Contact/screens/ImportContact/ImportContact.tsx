/*
 * Asks for access to the phone's contacts and shows those that match the search. The permission
 * comes first, as useImportableContacts is told whether it was given; its contacts are then
 * filtered by name and passed to the list. While something is lacking, a spinner, a request, a
 * fetch status or an empty state stands in the list's place.
 */
import {useEffect, useEffectEvent} from 'react';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {findByName} from '@/modules/Contact/utils/findByName';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {Layout} from '@/modules/core/design/Layout';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ImportContactList} from './ImportContactList';
import {RequestPermissions} from './RequestPermissions';
import {useContactsPermission} from './useContactsPermission';
import {useImportableContacts} from './useImportableContacts';

/** Takes clients or suppliers from the phone's contacts. */
export function ImportContact({route}: ScreenProps<'ImportContactV2'>) {
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  const {searchText} = useGlobalSearch();
  const {hasPermission, permissionStatus, requestPermissions} = useContactsPermission();
  const {contacts, isLoading, isError, refetch} = useImportableContacts(contactTypeId, hasPermission);
  const found = findByName(contacts, searchText);
  // In both cases asking again is no use, so the request is shown without its button.
  const isBlocked = permissionStatus === 'blocked' || permissionStatus === 'unavailable';

  // Keeps requestPermissions out of the effect's dependencies: the question is put when the screen
  // mounts and not again whenever the function changes.
  const ask = useEffectEvent(requestPermissions);
  useEffect(() => void ask(), []);

  // The order matters: no status yet is a wait and not a refusal, and an empty result means no
  // match only after loading and errors are ruled out.
  const renderContent = () => {
    if (!permissionStatus) return <LoadingSpinner />;
    if (!hasPermission) return <RequestPermissions isBlocked={isBlocked} onPress={requestPermissions} />;
    if (isLoading || isError) return <FetchStatusLayout isLoading={isLoading} isError={isError} refetch={refetch} />;
    if (found.length === 0) return <EmptyState imageSource="core.search" title={t('search.title')} />;
    return <ImportContactList contacts={found} contactTypeId={contactTypeId} />;
  };

  return (
    <Layout hasKeyboardAwareScrollView={false}>
      <SpokenMatches search={searchText} count={isLoading || isError ? undefined : found.length} />
      {renderContent()}
    </Layout>
  );
}
