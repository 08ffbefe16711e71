import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import {getRoleLabel} from '@/modules/Employees/utils/getRoleLabel';
import {PermissionCard} from './PermissionCard';
import {usePermissions} from './usePermissions';
import {usePermissionsForm} from './usePermissionsForm';

/** What an employee may do in the store, to be ticked. */
export function PermissionsModal(props: ScreenProps<'selectPermissions'>) {
  const {navigation, route} = props;
  const {t} = useTranslation('translation', {keyPrefix: 'employees'});
  const {spacing} = useTheme().theme;
  const {getRoleTranslation} = useRoleTranslation();
  const {data: catalogue, isError, refetch} = usePermissions();
  const {permissions, isChanged, handleCheckOption, handleToggleSection} = usePermissionsForm(props);

  return (
    <ModalBottomSheet
      title={t('titles.permissionsForRole', {role: getRoleTranslation(getRoleLabel(route.params.role))})}
      modalContentStyle={{paddingHorizontal: 0}}
      onClose={navigation.goBack}
      footer={
        <BottomActions>
          <PrimaryButton
            text={t('actions.updatePermissions')}
            disabled={!isChanged}
            containerStyle={{marginTop: spacing.m}}
            onPress={navigation.goBack}
          />
        </BottomActions>
      }
    >
      {catalogue?.map((section) => (
        <PermissionCard
          key={section.id}
          section={section}
          selection={permissions}
          onOption={handleCheckOption}
          onSection={handleToggleSection}
        />
      )) ?? <LoadStatus isError={isError} refetch={refetch} />}
    </ModalBottomSheet>
  );
}
