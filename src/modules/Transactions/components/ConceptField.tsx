import {InputV2} from 'native-ui-kit';
import type {FieldValues} from 'react-hook-form';
import {useField, type FieldOf} from '@/modules/core/forms/useField';

interface ConceptFieldProps {
  label: string;
  placeholder: string;
  testID?: string;
}

/** What a sale, an expense or a payment is called, in its form. */
export function ConceptField<Values extends FieldValues, Output>({
  control,
  name,
  testID = 'concept-input',
  ...texts
}: ConceptFieldProps & FieldOf<string | undefined, Values, Output>) {
  const {value = '', onChange, onBlur} = useField({control, name});

  return (
    <InputV2
      {...texts}
      value={value}
      clearTextOnFocus={false}
      onChangeText={onChange}
      onBlur={onBlur}
      testID={testID}
    />
  );
}
