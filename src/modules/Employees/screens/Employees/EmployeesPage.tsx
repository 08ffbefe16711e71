import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl, StyleSheet} from 'react-native';
import {Layout} from '@/modules/Contact/components/Layout';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/GenericError';
import {LoadingSpinner} from '@/modules/core/design/LoadingSpinner';
import {Offline} from '@/modules/core/design/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import type {StoreEmployee} from '@/modules/Employees/types';
import {EmployeeItem} from './EmployeeItem';
import {EmptyState} from './EmptyState';

/** Who works in the store besides its owner. */
export function EmployeesPage({navigation}: ScreenProps<'employees'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.actions'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {user, userType} = useSession();
  const query = useStoreEmployees({queryParams: {onlyEmployees: true}});
  const {data: employees, dataUpdatedAt, isError, isRefetching, refetch} = query;
  // The list starts out empty, which is no answer yet.
  const isUnknown = dataUpdatedAt === 0;
  const isManager = userType === ROLE.OWNER || userType === ROLE.ADMIN;

  const openForm = (employee?: StoreEmployee) => navigation.navigate('employeeDetail', {employee});

  const renderPlaceholder = () => {
    if (!isUnknown) return <EmptyState onCreate={isManager ? () => openForm() : undefined} />;
    if (!isConnected) return <Offline onPress={refetch} />;
    return isError ? <GenericError onPress={refetch} /> : <LoadingSpinner />;
  };

  return (
    <Layout
      hasKeyboardAwareScrollView={false}
      footer={
        isManager && employees.length > 0 ? (
          <PrimaryButton text={t('create')} disabled={!isConnected} onPress={() => openForm()} />
        ) : undefined
      }
    >
      <FlatList
        data={employees}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <EmployeeItem
            employee={item}
            onEdit={isManager && item.userId !== user.id ? () => openForm(item) : undefined}
          />
        )}
        ListEmptyComponent={renderPlaceholder()}
        refreshControl={<RefreshControl refreshing={isRefetching && !isUnknown} onRefresh={refetch} />}
        contentContainerStyle={style.list}
      />
    </Layout>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({list: {flexGrow: 1, gap: spacing.m, padding: spacing.m}});
