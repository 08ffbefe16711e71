import {Children, type ReactNode, type Ref} from 'react';
import {View, type ViewProps} from 'react-native';
import {resolveBoxProps, type BoxTokens} from './boxStyle';
import {keepDrawable} from './serverValues';
import {Text} from './Text';

export interface BoxProps extends BoxTokens, ViewProps {
  ref?: Ref<View>;
}

export function Box({children, ...boxProps}: BoxProps) {
  return <View {...resolveBoxProps(boxProps)}>{wrapTexts(children)}</View>;
}

export function Row(props: BoxProps) {
  return <Box {...props} row />;
}

/** Phones refuse a text that stands in a box by itself. */
export function wrapTexts(children: ReactNode): ReactNode {
  const nodes = keepDrawable(children);
  if (!Array.isArray(nodes)) return wrapText(nodes);
  return nodes.some(isText) ? Children.map(nodes, wrapText) : nodes;
}

const wrapText = (node: ReactNode) => (isText(node) ? <Text>{node}</Text> : node);

const isText = (node: ReactNode) => typeof node === 'number' || (typeof node === 'string' && node !== '');
