import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl, StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import {accessibleRows} from '@/modules/core/design/accessibleRows';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {useSession} from '@/modules/core/session/SessionContext';
import {isManager, ROLE} from '@/modules/core/tables/roles';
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
  const {data, dataUpdatedAt, isError, isRefetching, refetch} = useStoreEmployees();
  useRefreshOnReturn(['employees']);
  const employees = data.filter(({role}) => role !== ROLE.OWNER);
  // The list starts out empty, which is no answer yet.
  const isUnknown = dataUpdatedAt === 0;
  const mayChange = isManager(userType);

  const openForm = (employee?: StoreEmployee) => navigation.navigate('employeeDetail', {employee});

  return (
    <Layout
      hasKeyboardAwareScrollView={false}
      footer={
        mayChange && employees.length > 0 ? (
          <PrimaryButton text={t('create')} disabled={!isConnected} onPress={() => openForm()} />
        ) : undefined
      }
    >
      <FlatList
        {...accessibleRows({count: employees.length})}
        data={employees}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <EmployeeItem
            employee={item}
            onEdit={mayChange && item.userId !== user.id ? () => openForm(item) : undefined}
          />
        )}
        ListEmptyComponent={
          isUnknown ? (
            <LoadStatus isError={isError} refetch={refetch} />
          ) : (
            <EmptyState onCreate={mayChange ? () => openForm() : undefined} />
          )
        }
        refreshControl={<RefreshControl refreshing={isRefetching && !isUnknown} onRefresh={refetch} />}
        contentContainerStyle={employees.length > 0 ? style.list : style.emptyList}
      />
    </Layout>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({list: {gap: spacing.m, padding: spacing.m}, emptyList: {flexGrow: 1}});
