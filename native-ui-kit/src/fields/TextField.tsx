import {TextInput} from 'react-native';
import type {TextFieldProps} from './TextFieldProps';

export function TextField(props: TextFieldProps) {
  return <TextInput allowFontScaling={false} {...props} />;
}
