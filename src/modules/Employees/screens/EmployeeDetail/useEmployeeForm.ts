import {zodResolver} from '@hookform/resolvers/zod';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import {getCountries} from '@/modules/core/country/getCountries';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import {storeEmployeesRepository} from '@/modules/Employees/repositories/storeEmployeesRepository';
import {getStoreEmployees} from '@/modules/Employees/repositories/useCases';
import type {StoreEmployee} from '@/modules/Employees/types';
import {splitPhone} from './splitPhone';

/** The given employee as the store has them by now: somebody may have changed them on another phone. */
function useFreshEmployee(opened?: StoreEmployee) {
  const {store} = useSession();
  const {data: employees} = useStoreEmployees();
  const findIn = (staff: StoreEmployee[]) => staff.find(({id}) => id === opened?.id) ?? opened;

  return {
    employee: opened && findIn(employees),
    /** Asks the back end once more; without its answer the employee stays as last known. */
    readEmployee: () => getStoreEmployees(storeEmployeesRepository)(store.id).then(findIn, () => findIn(employees)),
  };
}

/** The form of an employee. What its sheets offer comes back in the params of the screen. */
export function useEmployeeForm({navigation, route}: ScreenProps<'employeeDetail'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'employees.form'});
  const {selectRole, selectPermissions, selectCountry} = route.params ?? {};
  const {employee, readEmployee} = useFreshEmployee(route.params?.employee);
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
  useFollowRecord({form, record: employee && record});

  const submitForm = handleSubmit(async ({name, numberPhone}) => {
    if (!role) return;
    if (employee) {
      // All fields are sent, and those left alone must not bring back a right that was taken away meanwhile.
      const latest = (await readEmployee()) ?? employee;
      const changes = {
        name: name === record.name ? latest.name : name,
        role: selectRole ?? latest.role,
        permissions: selectPermissions ?? latest.permissions,
      };
      navigation.navigate('confirmEmployee', {employee: {...latest, ...changes}});
    } else if (phoneCode) {
      const phone = `${phoneCode}${numberPhone}`;
      navigation.navigate('confirmEmployee', {employee: {name, numberPhone, phoneCode, phone, role, permissions}});
    } else {
      navigation.navigate('selectCountry');
    }
  });

  return {
    form: control,
    isEditing: employee !== undefined,
    isSubmitting: formState.isSubmitting,
    phoneCode,
    role,
    roleError: formState.isSubmitted && !role ? t('inputRequired') : undefined,
    handlers: {
      openCountries: () => navigation.navigate('selectCountry'),
      openRoles: () => navigation.navigate('selectRole', {selectRole: role, selectPermissions: permissions}),
      deleteEmployee: () => employee && navigation.navigate('deleteEmployee', {employee}),
      submitForm: () => void submitForm(),
      /** A pasted number may bring its dial code. */
      changePhoneCode: (code: string) => navigation.setParams({selectCountry: code}),
    },
  };
}

export type EmployeeForm = ReturnType<typeof useEmployeeForm>;
