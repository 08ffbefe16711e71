import {CommonActions} from '@react-navigation/native';
import {useState} from 'react';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import type {PermissionSection} from '@/modules/Employees/types';

type Selection = Record<string, boolean>;

/** The rights that are ticked. Each change goes to the form below at once, however the sheet is closed then. */
export function usePermissionsForm({navigation, route}: ScreenProps<'selectPermissions'>) {
  const {initialPermissions} = route.params;
  const [permissions, setPermissions] = useState<Selection>(() =>
    Object.fromEntries(initialPermissions.map((id) => [id, true])),
  );

  const select = (changes: Selection) => {
    const next = {...permissions, ...changes};
    setPermissions(next);
    const form = navigation.getState().routes.find(({name}) => name === 'employeeDetail');
    const selectPermissions = Object.keys(next).filter((id) => next[id]);
    navigation.dispatch({...CommonActions.setParams({selectPermissions}), source: form?.key});
  };

  return {
    permissions,
    isChanged:
      Object.keys(permissions).length !== initialPermissions.length || Object.values(permissions).includes(false),
    handleCheckOption: (id: string) => () => select({[id]: !permissions[id]}),
    handleToggleSection: (section: PermissionSection['permissions'], isAllSelected: boolean) => () =>
      select(Object.fromEntries(section.map(({id}) => [id, !isAllSelected]))),
  };
}
