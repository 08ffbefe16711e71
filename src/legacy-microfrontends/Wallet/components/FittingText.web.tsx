import {keepMeasured} from 'native-ui-kit/layout/keepMeasured';
import {useLayoutEffect, useRef} from 'react';
import {Text, type TextProps} from './foundations/Text';

export function FittingText(props: TextProps) {
  const textRef = useRef<HTMLElement>(null);
  const sizes = useRef({own: '', fitting: ''});

  useLayoutEffect(() => {
    const element = textRef.current;
    return element ? keepMeasured(element, () => shrinkToFit(element, sizes.current)) : undefined;
  });

  return <Text lines={1} {...props} {...{ref: textRef}} />;
}

function shrinkToFit(element: HTMLElement, sizes: {own: string; fitting: string}) {
  const {style} = element;
  // React writes a size once and then takes it to be there still.
  if (style.fontSize !== sizes.fitting) sizes.own = style.fontSize;
  style.fontSize = sizes.own;

  const {clientWidth, scrollWidth} = element;
  if (scrollWidth > clientWidth) {
    const fontSize = parseFloat(getComputedStyle(element).fontSize);
    // Rounded down, since a browser cuts a text that is too wide by a fraction.
    style.fontSize = `${Math.floor((fontSize * clientWidth * 10) / scrollWidth) / 10}px`;
  }
  sizes.fitting = style.fontSize;
}
