import {useLayoutEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {Typography, type TypographyProps} from '../typography/Typography';

export function FittingText(props: TypographyProps) {
  const textRef = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = textRef.current as unknown as HTMLElement;
    element.style.fontSize = '';
    const {clientWidth, scrollWidth} = element;
    if (scrollWidth <= clientWidth) return;

    const fontSize = parseFloat(getComputedStyle(element).fontSize);
    element.style.fontSize = `${(fontSize * clientWidth) / scrollWidth}px`;
  });

  return <Typography numberOfLines={1} {...props} ref={textRef} />;
}
