import type {Ref} from 'react';
import type {TextInput, TextInputProps} from 'react-native';

export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
}
