import {TextField} from 'native-ui-kit/fields/TextField';
import {noFocusRing} from 'native-ui-kit/theme/noFocusRing';
import type {Ref} from 'react';
import type {TextInput, TextInputProps} from 'react-native';
import {resolveBoxProps, type BoxTokens} from './boxStyle';

type BoxLook = Pick<BoxTokens, 'radius' | 'height' | 'padding' | 'background' | 'border' | 'paddingNormalization'>;

export interface InputProps extends BoxLook, TextInputProps {
  ref?: Ref<TextInput>;
}

/** Its text is its value; phones refuse a field that has children as well. */
export function Input({style, children: _children, ...props}: InputProps) {
  return <TextField {...resolveBoxProps({...props, style: [noFocusRing, style]})} />;
}
