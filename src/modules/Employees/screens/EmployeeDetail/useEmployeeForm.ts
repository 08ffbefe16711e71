import {zodResolver} from '@hookform/resolvers/zod';
import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {isWholePhone, splitPhone} from '@/modules/core/country/phoneNumbers';
import {isChanged} from '@/modules/core/forms/isChanged';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useSession} from '@/modules/core/session/SessionContext';
import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import {employeeToConfirm} from '@/modules/Employees/screens/ConfirmEmployee/employeeToConfirm';
import type {StoreEmployee} from '@/modules/Employees/types';
import {useSaveEmployee} from './useSaveEmployee';

/** The given employee as the store has them by now: somebody may have changed them on another phone. */
function useFreshEmployee(opened?: StoreEmployee) {
  const {data: employees} = useStoreEmployees();
  return opened && (employees.find(({id}) => id === opened.id) ?? opened);
}

/** The form of an employee. What its sheets offer comes back in the params of the screen. */
export function useEmployeeForm({navigation, route}: ScreenProps<'employeeDetail'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const {selectRole, selectPermissions, selectCountry} = route.params ?? {};
  const employee = useFreshEmployee(route.params?.employee);
  const {user} = useSession();
  const {country} = useGlobalContext();

  const storedPhone = employee && splitPhone(employee.phone);
  const ownCode = getCountries().find(({id}) => id === user.country_id)?.code ?? country.code;
  const phoneCode = storedPhone ? storedPhone.phoneCode : (selectCountry ?? ownCode);
  const role = selectRole ?? employee?.role;
  const permissions = selectPermissions ?? employee?.permissions ?? [];

  const required = z.string().trim().min(1, t('inputRequired'));
  const record = {name: employee?.name ?? '', numberPhone: storedPhone?.numberPhone ?? ''};
  const form = useForm({
    resolver: zodResolver(z.object({name: required, numberPhone: required})),
    defaultValues: record,
    // On a small phone the keyboard would cover the role, which may be missing too.
    shouldFocusError: false,
  });
  const {control, formState, handleSubmit} = form;
  const seen = useFollowRecord({form, record: employee && record});
  const [seenRights, setSeenRights] = useState<Pick<StoreEmployee, 'role' | 'permissions'>>();
  const save = useSaveEmployee(navigation);
  const hasNewRights = isChanged({role, permissions}, employee);
  useLeaveGuard({hasUnsavedChanges: formState.isDirty || hasNewRights, isSaving: save.isSaving});

  const submitForm = handleSubmit(({name, numberPhone}) => {
    if (!role) return;
    if (employee) {
      const before = {...employee, ...seenRights, name: seen.name};
      const after = {...employee, name, role, permissions};
      employeeToConfirm.setState({save: () => save.change({before, after})});
      navigation.navigate('confirmEmployee', {employee: after});
    } else if (phoneCode) {
      if (!isWholePhone(phoneCode, numberPhone)) return;
      const phone = `${phoneCode}${numberPhone}`;
      const created = {name, numberPhone, phoneCode, phone, role, permissions};
      employeeToConfirm.setState({save: () => save.create(created)});
      navigation.navigate('confirmEmployee', {employee: created});
    } else {
      navigation.navigate('selectCountry');
    }
  });

  const openRoles = () => {
    // What the sheets show is what the user changes, also when somebody else changes it meanwhile.
    if (employee) setSeenRights((current) => current ?? {role: employee.role, permissions: employee.permissions});
    navigation.navigate('selectRole', {selectRole: role, selectPermissions: permissions});
  };

  return {
    form: control,
    isEditing: employee !== undefined,
    isSubmitting: formState.isSubmitting,
    phoneCode,
    role,
    roleError: formState.isSubmitted && !role ? t('inputRequired') : undefined,
    handlers: {
      openCountries: () => navigation.navigate('selectCountry'),
      openRoles,
      deleteEmployee: () => employee && navigation.navigate('deleteEmployee', {employee}),
      submitForm: () => void submitForm(),
      /** A pasted number may bring its dial code. */
      changePhoneCode: (code: string) => navigation.setParams({selectCountry: code}),
    },
  };
}

export type EmployeeForm = ReturnType<typeof useEmployeeForm>;
