import {InputPhone} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {isWholePhone, splitPhone} from '@/modules/core/country/phoneNumbers';
import {useCountriesData} from '@/modules/core/country/useCountriesData';
import {useController} from '@/modules/core/forms/useController';
import type {EmployeeForm} from './useEmployeeForm';

interface InputEmployeePhoneProps {
  control: EmployeeForm['form'];
  phoneCode?: string;
  disabled: boolean;
  openSelection: () => void;
  onPhoneCode: (code: string) => void;
}

/** The number that the employee will sign in with. */
export function InputEmployeePhone({
  control,
  phoneCode,
  disabled,
  openSelection,
  onPhoneCode,
}: InputEmployeePhoneProps) {
  const {t} = useTranslation();
  const countries = useCountriesData();
  const {field, fieldState, formState} = useController({control, name: 'numberPhone'});
  const isWrong = formState.isSubmitted && !isWholePhone(phoneCode, field.value);

  const change = (text: string) => {
    const {phoneCode: pastedCode, numberPhone} = splitPhone(text, phoneCode);
    field.onChange(numberPhone);
    if (pastedCode) onPhoneCode(pastedCode);
  };

  return (
    <InputPhone
      required
      label={t('employees.form.phoneLabel')}
      countries={countries}
      // No country has the 0, which shows no flag in place of a wrong one.
      selectedCountry={countries.find(({code}) => code === phoneCode)?.id ?? 0}
      clearTextOnFocus={false}
      autoComplete="off"
      disabled={disabled}
      value={field.value}
      error={fieldState.error?.message ?? (isWrong ? t('auth.welcome.signInPhone.phoneInvalid') : undefined)}
      onChangeText={change}
      onBlur={field.onBlur}
      onPressButton={openSelection}
    />
  );
}
