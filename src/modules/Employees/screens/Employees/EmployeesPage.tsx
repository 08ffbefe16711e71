import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl, StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {LoadStatus} from '@/modules/Employees/components/LoadStatus';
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
  const {
    data: employees,
    dataUpdatedAt,
    isError,
    isRefetching,
    refetch,
  } = useStoreEmployees({queryParams: {onlyEmployees: true}});
  // The list starts out empty, which is no answer yet.
  const isUnknown = dataUpdatedAt === 0;
  const isManager = userType === ROLE.OWNER || userType === ROLE.ADMIN;

  const openForm = (employee?: StoreEmployee) => navigation.navigate('employeeDetail', {employee});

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
        ListEmptyComponent={
          isUnknown ? (
            <LoadStatus isError={isError} refetch={refetch} />
          ) : (
            <EmptyState onCreate={isManager ? () => openForm() : undefined} />
          )
        }
        refreshControl={<RefreshControl refreshing={isRefetching && !isUnknown} onRefresh={refetch} />}
        contentContainerStyle={style.list}
      />
    </Layout>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({list: {flexGrow: 1, gap: spacing.m, padding: spacing.m}});
